namespace Sixfold;

/// <summary>One of the goods of the merchant behind the passes.</summary>
[ForScripts]
public sealed class HellStoreItemValue
{
    public int bid;
    public string ctype;
    public int id;

    /// <summary>The row of its price.</summary>
    public int sid;
    public int num;

    /// <summary>Not 0 once it is sold.</summary>
    public int has;
}
