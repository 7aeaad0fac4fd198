namespace Sixfold;

/// <summary>A size of single payments.</summary>
[ForScripts]
public sealed class XmlOneCharge : IXmlRecord
{
    public string id;
    public string text;
}
