namespace Sixfold;

/// <summary>What the orchard's shop may have. Only the server reads it.</summary>
[ForScripts]
public sealed class XmlFactoryShop : IXmlRecord
{
    public int id;
    public string name;

    /// <summary>The goods.</summary>
    public string num;
    public string price;

    /// <summary>What is left of the price while things are cheaper, as a fraction.</summary>
    public string discount;
    public int weight;
    public int level;
}
