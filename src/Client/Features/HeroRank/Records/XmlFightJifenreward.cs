namespace Sixfold;

/// <summary>What the race for points brings.</summary>
[ForScripts]
public sealed class XmlFightJifenreward : IXmlRecord
{
    public int id;
    public string reward = "";
}
