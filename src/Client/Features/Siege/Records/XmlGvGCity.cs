namespace Sixfold;

/// <summary>What guilds fight for: four towns from 100001 on, their strongholds from 100005 on, and the palace.</summary>
[ForScripts]
public sealed class XmlGvGCity : IXmlRecord
{
    public int id;
    public string name = "";

    /// <summary>Each day, to everybody in the guild that holds it: kind:id:count, joined by |</summary>
    public string city_reward = "";
}
