/*
 * Holds the name, quality, description and two icons of one resource.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlResourceBaseCell : IXmlRecord
{
    public int id;
    public string name;
    public int quality;
    public string head_icon;
    public string desc;
    public string head_icon_2;
}
