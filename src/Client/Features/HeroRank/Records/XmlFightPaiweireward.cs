namespace Sixfold;

/// <summary>What the race for ranks brings.</summary>
[ForScripts]
public sealed class XmlFightPaiweireward : IXmlRecord
{
    public int id;
    public string reward = "";
    public int chenghao;
}
