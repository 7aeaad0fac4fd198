namespace Sixfold;

/// <summary>The gift of a day, or one for what was recharged.</summary>
[ForScripts]
public class XmlLoginGift : IXmlRecord
{
    public int day_id;
    public string up_rewards;

    /// <summary>0 for the gift of the day.</summary>
    public int total_recharge;
    public string recharge_rewards;
}
