/*
 * Holds rows keyed by a text id, while lv is a number.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlGVGZuHui : IXmlRecord
{
    public string id;
    public string name;
    public string info;
    public string logo_pic;
    public int lv;
}
