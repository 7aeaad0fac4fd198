namespace Sixfold;

/// <summary>What another self has earned while the player was away.</summary>
[ForScripts]
public sealed class XmlOfflineReward : IXmlRecord
{
    public int id;
    public int time;
    public string reward;

    /// <summary>The payment that brings more, and what it is then.</summary>
    public int charge_num;
    public string more_reward;
}
