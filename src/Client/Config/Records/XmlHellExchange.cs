namespace Sixfold;

[ForScripts]
public sealed class XmlHellExchange : IXmlRecord
{
    public int id;
    public string name;
    public string exchage_things;
    public string exchange_cost;
    public int need_stat;
    public int times;
    public int times_day;
    public int shop_type;
    public int num;

    /// <summary>Attached by the gauntlet; no attribute of the table.</summary>
    public HellExchangeVO? vo;

    /// <summary>In tallies; 0 for a gift.</summary>
    [NotForScripts] public long Price => PriceOf(1).num;

    [NotForScripts] public ResourceValue PriceOf(int count) => ResourceValue.ParseAll(exchange_cost)[0].Times(count);
}
