namespace Sixfold;

/// <summary>What the shop for rune stones sells.</summary>
[ForScripts]
public sealed class XmlExploreShop : IXmlRecord
{
    public int id;

    /// <summary>1 for any number of stones of a quality, 2 for a single one that the server chooses.</summary>
    public int purchase_type;

    /// <summary>Whether the player says how many.</summary>
    public bool IsSoldInNumbers => purchase_type == 1;

    public string name;

    /// <summary>In paper; 0 for what is paid in gold.</summary>
    public int exchange_cost;
    public int exchange_costyb;
    public int quality;
    public string pic;
    public string dec;
    public int open_lv;
    public string exchange_costsj;
    public string buy_type;
}
