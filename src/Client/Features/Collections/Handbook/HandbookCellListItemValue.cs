namespace Sixfold;

/// <summary>One of the things that a group asks for.</summary>
[ForScripts]
public sealed class HandbookCellListItemValue
{
    public int id;
    public object itemData;

    /// <summary>How high it stands in its collection, and how high it has to.</summary>
    public int level;
    public int openLevel;

    internal bool IsReached => level >= openLevel;
}
