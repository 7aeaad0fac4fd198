namespace Sixfold;

/// <summary>What reputation and badges buy in the arena.</summary>
[ForScripts]
public sealed class XmlRankingExchange : IXmlRecord
{
    public int id;
    public string name = "";

    /// <summary>kind,id,count.</summary>
    public string exchage_things = "";

    /// <summary>In reputation; 0 when it costs badges.</summary>
    public int exchange_cost;

    /// <summary>In badges.</summary>
    public int exchange_cost_hz;
    public int moretimes;
    public int times_limit_every;
    public int times_limit;
    public int exchange_resource;

    /// <summary>0 for everybody.</summary>
    public int need_rank;

    internal bool IsOpenTo(int rank) => need_rank < 1 || rank <= need_rank;
}
