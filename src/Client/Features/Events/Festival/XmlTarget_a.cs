namespace Sixfold;

/// <summary>The same of the festival.</summary>
[ForScripts]
public sealed class XmlTarget_a : XmlTarget
{
}
