namespace Sixfold;

/// <summary>A kind of blessing.</summary>
[ForScripts]
public sealed class XmlAttributegameAltar : IXmlRecord
{
    public int id;
    public string name;
    public string info;

    /// <summary>Attribute and amount.</summary>
    public string add_attribute;
    public string icon;
}
