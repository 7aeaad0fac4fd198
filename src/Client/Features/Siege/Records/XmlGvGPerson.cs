namespace Sixfold;

/// <summary>What places in the siege are worth.</summary>
[ForScripts]
public sealed class XmlGvGPerson : IXmlRecord
{
    public int id;
    public string info = "";

    /// <summary>1 for people, 2 for guilds.</summary>
    public int reward_type;

    /// <summary>kind:id:count, joined by |</summary>
    public string rank_reward = "";
}
