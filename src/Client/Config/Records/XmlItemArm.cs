/*
 * Describes a piece of equipment by id: its looks and types, its selling, its base values and
 * growth, and the limits and costs of improving it.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlItemArm : IXmlRecord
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
    public int decompose_able;
    public int suit;
    public int base_hp;
    public int base_attack;
    public int base_physical_defend;
    public int base_magic_defend;
    /// <summary>
    /// Each of the four base values above has its numeric growth here, in the same order.
    /// </summary>
    public int grow_hp;
    public int grow_attack;
    public int grow_physical_defend;
    public int grow_magic_defend;
    public int forge_able;
    /// <summary>
    /// The limits are text, unlike the numbers above, and have to be parsed before they are
    /// compared.
    /// </summary>
    public string forge_hp_limit;
    public string forge_atk_limit;
    public string forge_physical_defend_limit;
    public string forge_magic_defend_limit;
    public string forge_atklast_limit;
    public string forge_deflast_limit;
    public int strengthenfee_id;
    public int can_smelt;
    /// <summary>
    /// Two separate fields; an array named list_attribute would start at list_attribute1.
    /// </summary>
    public string list_attribute3;
    public string list_attribute4;
    public int level_attribute;
    public string cost_attribute;
    public int evolve_id;
    public string evolve_title;
    public int drop_des;
    public string refine_cost;
    public string refine_effect;
}
