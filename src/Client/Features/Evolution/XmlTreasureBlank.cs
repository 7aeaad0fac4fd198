namespace Sixfold;

/// <summary>A level of the pedestal.</summary>
[ForScripts]
public sealed class XmlTreasureBlank : IXmlRecord
{
    public int id;
    public string info;
    public string source_id;
    public string spend;

    /// <summary>Purple treasures that an evolution takes.</summary>
    public int purple_spend;

    /// <summary>Its chance in thousandths, above that of all.</summary>
    public string random;
    public string base_random;

    /// <summary>What an evolution costs in gold; the last price counts.</summary>
    [NotForScripts]
    public long Gold => ResourceValue.ParseAll(spend).LastOrDefault(static cost => cost.id == MajorType.Gold)?.num ?? 0;
}
