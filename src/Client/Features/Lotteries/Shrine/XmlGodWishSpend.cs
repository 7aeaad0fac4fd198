namespace Sixfold;

/// <summary>For gold that was spent during the event.</summary>
[ForScripts]
public sealed class XmlGodWishSpend : IXmlRecord
{
    public int id;
    public string name;
    public int cost;
    public string reward;
}
