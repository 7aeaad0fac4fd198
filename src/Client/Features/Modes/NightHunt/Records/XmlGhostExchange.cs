namespace Sixfold;

/// <summary>A step of the bounty and what it can bring.</summary>
[ForScripts]
public sealed class XmlGhostExchange : IXmlRecord
{
    public int id;
    public int exchange_quality;
    public string exchange_gitem;
    public int ghost_need;

    /// <summary>One of them is offered: kind,id,count joined by |.</summary>
    public string reflesh_best;
}
