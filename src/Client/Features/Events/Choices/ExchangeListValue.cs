namespace Sixfold;

/// <summary>One of these gifts.</summary>
[ForScripts]
public sealed class ExchangeListValue
{
    public int sid;
    public int bid;
    public string ctype;
    public int id;
    public int num;

    /// <summary>Known to the client only.</summary>
    public bool isCanGet;
}
