namespace Sixfold;

/// <summary>A price in the store for red diamonds.</summary>
[ForScripts]
public sealed class XmlRedShop : StorePrice;
