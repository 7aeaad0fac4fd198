namespace Sixfold;

/// <summary>One of the strengthenings that an answer tells of.</summary>
[ForScripts]
public sealed class EquipStrengthenStep
{
    /// <summary>The level after it.</summary>
    public int nlv;

    /// <summary>1 when it was critical.</summary>
    public int dodge;

    /// <summary>Levels gained.</summary>
    public int d_lv;
}
