namespace Sixfold;

/// <summary>An offer of the festival shop.</summary>
[ForScripts]
public sealed class XmlExchange : IXmlRecord
{
    public int exchang_id;

    /// <summary># stands for the currency of the festival.</summary>
    public string price;
    public string sell_rewards;
    public int sell_sum;
}
