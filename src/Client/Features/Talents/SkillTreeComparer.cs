/*
 * Sorts talents by rising skill_type; neither side may be null.
 */
namespace Sixfold;

[ForScripts]
public sealed class SkillTreeComparer : IComparer<SkillTreeItemValue>
{
    public static readonly SkillTreeComparer Instance = new();

    public int Compare(SkillTreeItemValue? a, SkillTreeItemValue? b) => a!.skill_type.CompareTo(b!.skill_type);
}
