namespace Sixfold;

/// <summary>A row of the shop, with the stone that lies there if it sells a single one.</summary>
[ForScripts]
public sealed class ExploreShopValue
{
    public XmlExploreShop xml;
    public StoneValue? stone;
}
