/*
 * Describes an awakening item by id; buy_price is a number, while add_attribute and waken_resolve
 * are text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlHeroAwakenDirect : IXmlRecord
{
    public int id;
    public string name;
    public string info;
    public int major_type;
    public int quality;
    public string add_attribute;
    public int max_stack;
    public string waken_resolve;
    public string icon;
    public int buy_price;
}
