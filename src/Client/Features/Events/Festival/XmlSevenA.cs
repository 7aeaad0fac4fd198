namespace Sixfold;

/// <summary>A day of the festival.</summary>
[ForScripts]
public sealed class XmlSevenA : XmlSeven
{
}
