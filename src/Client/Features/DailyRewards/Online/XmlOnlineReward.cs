namespace Sixfold;

/// <summary>One step of the rewards for staying.</summary>
[ForScripts]
public sealed class XmlOnlineReward : IXmlRecord
{
    public int id;

    /// <summary>In seconds.</summary>
    public int reward_cd;
    public string online_rewards;
}
