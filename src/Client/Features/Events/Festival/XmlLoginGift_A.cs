namespace Sixfold;

/// <summary>The same of the festival.</summary>
[ForScripts]
public sealed class XmlLoginGift_A : XmlLoginGift
{
}
