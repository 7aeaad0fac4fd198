namespace Sixfold;

/// <summary>One of the prizes.</summary>
[ForScripts]
public sealed class CupPlayValue
{
    public int bid;
    public string ctype;
    public int id;
    public long num;

    /// <summary>1 for one that was won.</summary>
    public int get;

    [NotForScripts]
    public ResourceValue Prize => new() { bid = bid, ctype = ctype, id = id, num = num };
}
