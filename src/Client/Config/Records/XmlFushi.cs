/*
 * Describes a fushi by id: its type and quality, what it sells for, and the costs of working on
 * it, which are kept as text.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlFushi : IXmlRecord
{
    public int id;
    public string name;
    public string head_icon;
    public int quality;
    public int major_type;
    public int minor_type;
    public int suit;
    public int sell_able;
    public int sell_type;
    public int sell_num;
    public int max_stack;
    public string next_level;
    public string stat_max;
    public string perfect_cost;
    public string normal_cost;
    public string casting_cost;
    public int star;
    public string main_num;
    public string add_time;
    public string add_num;
    /// <summary>
    /// A field of its own beside add_num; one array named add_num would look for add_num1 instead.
    /// </summary>
    public string add_num2;
    public string xilian_cost;
    public string change;
    public string refine_cost;
    public string add_new;
    public int need_lv;
}
