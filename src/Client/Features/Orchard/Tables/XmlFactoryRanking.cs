namespace Sixfold;

/// <summary>What the week's peaches bring.</summary>
[ForScripts]
public sealed class XmlFactoryRanking : IXmlRecord
{
    public int id;

    /// <summary>The lowest level of the region.</summary>
    public int belong;
    public int ranking;

    /// <summary>One thing.</summary>
    public string reward;
}
