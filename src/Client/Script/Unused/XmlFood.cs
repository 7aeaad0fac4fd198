/*
 * Holds one record: name, info and head_icon are text, and the rest, sell_able included, are whole
 * numbers.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlFood : IXmlRecord
{
    public int id;
    public string name;
    public string info;
    public string head_icon;
    public int major_type;
    public int quality;
    public int sell_able;
    public int sell_type;
    public int sell_num;
    public int max_stack;
    public int award_gifts;
}
