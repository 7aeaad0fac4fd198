namespace Sixfold;

/// <summary>The talents of the player's own hero.</summary>
[ForScripts]
public sealed class SkillTreeModel : Model
{
    /// <summary><see cref="SkillTreeItemValue"/>s; none before they were asked for.</summary>
    public ListCollection? SkillTreeListCollection { get; set; }
}
