namespace Sixfold;

/// <summary>Something that crystal shards buy; gold does where they have no price.</summary>
[ForScripts]
public sealed class XmlGemExchange : IXmlRecord
{
    public int id;
    public string name;

    /// <summary>Kind, id and count.</summary>
    public string direct_id;
    public int buy_cuilian;
    public int buy_price;
}
