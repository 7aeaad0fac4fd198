namespace Sixfold;

/// <summary>One learned row of the talent tree; <see cref="num"/> is the level of a talent that has only one row.</summary>
[ForScripts]
public sealed class NatureSkillValue
{
    public int id;
    public int num;
}
