/*
 * Holds one row of a treasure table. Numbers are parsed on loading, while costs and attributes
 * written as text are kept as they stand, and are "" when the cell is missing.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlItemTreasure : IXmlRecord
{
    public int id;
    public string name;
    public string info;
    public string body_img;
    public string head_icon;
    public int major_type;
    public int minor_type;
    public int quality;
    public int qualifications;
    public int sell_able;
    public int sell_type;
    public int sell_num;
    public int max_stack;
    public string base_attr1;
    public string active_skill;
    public int value_exp;
    public int level_exp;
    public int upgrade_cost;
    public int level_max;
    /// <summary>
    /// Text, although id itself is a number.
    /// </summary>
    public string fragment_id;
    public string refine_attr;
    public string refine_cost;
    public string refine_item;
    public string refine_newitem;
    public string union_id;
    public int can_smelt;
    public int can_reborn;
    /// <summary>
    /// The digit is part of the name. TableLayout numbers the cells of an array field from 1, so an
    /// array field list_attribute of length 2 would claim these same two attributes.
    /// </summary>
    public string list_attribute1;
    public string list_attribute2;
    public string add_attribute;
    public int level_attribute;
    public string cost_attribute;
    public string add_position;
    public int refine_able;
    public int refine_limitlv;
    public int distillation_cost;
    public string distillation_upgrade;
    public int become_treasure;
    public string refine_item2;
}
