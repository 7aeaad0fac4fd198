namespace Sixfold;

/// <summary>A kind of box: 1 gold, 2 silver, 3 copper.</summary>
[ForScripts]
public sealed class BoxActivityItemValue
{
    public int ctid;

    /// <summary>Seconds until one is free.</summary>
    public int ctime;
    public int bkey;
    public int bbox;

    [NotForScripts]
    public int Box => 70004 - ctid;

    [NotForScripts]
    public int Key => 71004 - ctid;
}
