namespace Sixfold;

/// <summary>What a place among yesterday's first at the passes brings.</summary>
[ForScripts]
public sealed class XmlHellReward : IXmlRecord
{
    /// <summary>The place.</summary>
    public int id;
    public int rank;
    public string reward;
}
