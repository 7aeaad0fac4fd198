namespace Sixfold;

/// <summary>A price in the store for god jade.</summary>
[ForScripts]
public sealed class XmlGvGShop : StorePrice;
