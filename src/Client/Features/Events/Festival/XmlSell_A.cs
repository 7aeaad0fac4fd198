namespace Sixfold;

/// <summary>The same of the festival.</summary>
[ForScripts]
public sealed class XmlSell_A : XmlSell
{
}
