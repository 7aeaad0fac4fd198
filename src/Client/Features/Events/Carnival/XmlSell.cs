namespace Sixfold;

/// <summary>What is sold at half price on a day.</summary>
[ForScripts]
public class XmlSell : IXmlRecord
{
    public int sell_id;
    public int price;
    public int half_price;
    public string sell_rewards;

    /// <summary>For so many in town.</summary>
    public int sell_sum;
}
