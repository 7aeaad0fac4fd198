namespace Sixfold;

/// <summary>A kind of box: 1 gold, 2 silver, 3 copper.</summary>
[ForScripts]
public sealed class BoxActivityItemValue
{
    public int ctid;

    /// <summary>Seconds until one is free; below 0 none will be.</summary>
    public int ctime;

    /// <summary>What boxes and keys cost at present, as a part of their price.</summary>
    public float dis = 1;
    public int bkey;
    public int bbox;

    [NotForScripts]
    public int Box => 70004 - ctid;

    [NotForScripts]
    public int Key => 71004 - ctid;
}
