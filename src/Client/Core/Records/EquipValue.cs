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
}
