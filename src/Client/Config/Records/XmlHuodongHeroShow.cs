/*
 * Holds rows that carry huodongid and realid beside their own id.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlHuodongHeroShow : IXmlRecord
{
    public int id;
    public string name;
    public int huodongid;
    public string show;
    public string gift;
    public int realid;
}
