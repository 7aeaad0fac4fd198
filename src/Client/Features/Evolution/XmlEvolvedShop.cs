namespace Sixfold;

/// <summary>A price in the store of parts.</summary>
[ForScripts]
public sealed class XmlEvolvedShop : StorePrice;
