namespace Sixfold;

/// <summary>One of the prizes.</summary>
[ForScripts]
public sealed class EggListVO
{
    public int sid;

    /// <summary>1 for one that was won.</summary>
    public int showid;
    public int bid;
    public string ctype;
    public int id;
    public int num;

    [NotForScripts]
    public ResourceValue Prize => new() { bid = bid, ctype = ctype, id = id, num = num };
}
