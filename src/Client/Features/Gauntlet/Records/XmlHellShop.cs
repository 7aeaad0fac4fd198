namespace Sixfold;

/// <summary>A price of the merchant behind the passes.</summary>
[ForScripts]
public sealed class XmlHellShop : StorePrice;
