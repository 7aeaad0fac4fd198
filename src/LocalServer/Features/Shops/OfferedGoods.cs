namespace Sixfold.LocalServer.Features;

/// <summary>One goods; sid names the row of its price.</summary>
public sealed class OfferedGoods
{
    public int bid;
    public string ctype = "";
    public int id;
    public int sid;
    public long num;
    public int has;
}
