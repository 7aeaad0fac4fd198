namespace Sixfold;

/// <summary>One of the three places of the chain.</summary>
[ForScripts]
public sealed class LinkageCellValue
{
    public LinkageValue? item;
    public int pos;
    public bool isLock;

    /// <summary>The player's level from which on it is there.</summary>
    public int openLV;
}
