namespace Sixfold;

/// <summary>A socket of the chosen treasure.</summary>
[ForScripts]
public sealed class TreasureStoneInsertValue
{
    /// <summary>From 1.</summary>
    public int pos;

    /// <summary>The refinement that opens it.</summary>
    public int openLevel;
    public bool isLock;
    public TreasureStoneValue? treasureStone;
}
