namespace Sixfold;

/// <summary>Something that is offered for a while after a victory.</summary>
[ForScripts]
public sealed class XmlBoughtLimit : IXmlRecord
{
    public int id;
    public string name;

    /// <summary>1 after the tower, 2 after elite stages.</summary>
    public int relate_to;

    /// <summary>What weighs twice as much comes twice as often.</summary>
    public int weaght;

    /// <summary>The goods: kind,id,count.</summary>
    public string type;
    public int price;
    public int limit_price;
}
