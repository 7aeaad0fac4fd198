/*
 * Holds one row of a gem table, with add_attribute left as raw text for its readers.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlItemTreasureGem : IXmlRecord
{
    public int id;
    public string name;
    public int major_type;
    public int type;
    public int quality;
    public string add_attribute;
    public int up_id;
    public string icon;
    public int maxup_id;
}
