namespace Sixfold;

/// <summary>The gift for a day with enough payments.</summary>
[ForScripts]
public sealed class XmlNewServer2 : IXmlRecord
{
    public int id;

    /// <summary>How many such days there have to be.</summary>
    public int all_buy_days;

    /// <summary>Gold that has to be recharged on the day.</summary>
    public int need_to_buy;
    public string buy_rewards;
}
