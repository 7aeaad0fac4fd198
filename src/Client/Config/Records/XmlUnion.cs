/*
 * Holds one row on a group of heroes; both lists of heroes stay raw text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlUnion : IXmlRecord
{
    public int id;
    public string name;
    public string info;
    public string group_heros_id;
    public string attribute_type;
    public string group_heros_id2;
}
