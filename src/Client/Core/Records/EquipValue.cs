namespace Sixfold;

/// <summary>One piece of equipment; <see cref="hpos"/> is the slot of its wearer, 0 in the bag.</summary>
[ForScripts]
public sealed class EquipValue
{
    public int etid;
    public int item_id;
    public int major_type;
    public int level;
    public int hero_id;
    public long num;
    public long sellPrice;
    public int hpos;
    public AttributeAddValue? property_add;
    public AttributeAddValue? wash_data;
    public int onSuit_Count;
    public bool isNew;
    public int isWash;
    public ForgeEquipEvolveAddValue? evolve_show;
    public int evolve_lv;
    public int refine;
    public int refine_exp;

    public bool WasWashed() => property_add is not (null or { hp_area: 0, attack_area: 0, phy_def: 0, mag_def: 0, attack_add: 0, def_reduce: 0 });

    /// <summary>Whether it is as it was found, and in the bag.</summary>
    public bool IsUntouched() => this is { hpos: 0, level: 1, refine: 0, refine_exp: 0, evolve_lv: 0 } && !WasWashed();
}
