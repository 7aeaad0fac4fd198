namespace Sixfold;

/// <summary>A skill that several heroes make together.</summary>
[ForScripts]
public sealed class XmlLinkage : IXmlRecord
{
    public int id;
    public string name;
    public string icon_1;
    public string png_name;
    public string link_brushes;
    public string link_effect;
}
