namespace Sixfold;

/// <summary>One of the eight places for orbs on a line-up slot.</summary>
[ForScripts]
public sealed class FormationGenuineItemValue
{
    public GenuineValue? genuine;
    public bool isEmpty;
    public bool isLock;

    /// <summary>The player's level that opens the place.</summary>
    public int lockLevel;

    /// <summary>The place, 1 to 8, and no line-up slot.</summary>
    public int hpos;

    public bool isCheckOhters;
}
