namespace Sixfold;

/// <summary>How far a piece is forged. One that has turned into another has a new number.</summary>
[ForScripts]
public sealed class ForgeEquipItemEvolveValue
{
    public int etid;
    public int item_id;
    public int evolve_lv;
    public int evolve_exp;
    public ForgeEquipEvolveAddValue? evolve_show;

    /// <summary>In hundredths.</summary>
    public int random;

    /// <summary>Given back for what was done to the old piece.</summary>
    public List<ForgeEquipReturnMaterialItemValue> award = [];
}
