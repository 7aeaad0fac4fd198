namespace Sixfold;

/// <summary>What an evening of the siege brings: odd rows to who takes part, even ones to who wins.</summary>
[ForScripts]
public sealed class XmlGvGBattle : IXmlRecord
{
    public int id;
    public string info = "";

    /// <summary>kind:id:count, joined by |</summary>
    public string battle_reward = "";

    /// <summary>The key of an <see cref="XmlGVGZuHui"/> that comes with it.</summary>
    public string zuhui = "";
}
