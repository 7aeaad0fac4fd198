/*
 * Describes a piece of dress by id: its pictures, its base values and their growth, and what may
 * be done with it. Field names are the attribute names of the table, so renaming one here means
 * renaming it there.
 */
namespace Sixfold;

[ForScripts]
public sealed class XmlDress : IXmlRecord
{
    public int id;
    public string name;
    public string info;
    public string body_img;
    public string head_icon;
    public string head_icon_changem;
    public string halflen_img_changem;
    public string body_img_changem;
    public string head_icon_changeg;
    public string halflen_img_changeg;
    public string body_img_change;
    public int major_type;
    public int quality;
    public int qualifications;
    public int sell_able;
    public int max_stack;
    public int decompose_able;
    public int base_hp;
    public int base_attack;
    public int base_physical_defend;
    public int base_magic_defend;
    public int base_physical;
    public int base_strength;
    public int base_magic;
    public int base_final_damage;
    public int base_final_immune;
    /// <summary>
    /// Growth is text here, while XmlItemArm keeps its growth as numbers, so the two can't be read
    /// alike. Three base values, physical, strength and magic, have no growth column.
    /// </summary>
    public string grow_hp;
    public string grow_attack;
    public string grow_physical_defend;
    public string grow_magic_defend;
    public string grow_final_damage;
    public string grow_final_immune;
    public int levelup_id;
    public int can_smelt;
    public int can_recast;
    public int gender;
    public string hero_idchangem;
    public string collect_give;
    public string gain;
    public int time;
    public int if_canup;
    /// <summary>
    /// A single field whose attribute name ends in 3, not part of an array.
    /// </summary>
    public string list_attribute3;
    public int level_attribute;
    public string cost_attribute;
    public int if_show;
}
