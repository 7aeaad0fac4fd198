/*
 * Mirrors an EquipValue for the bag's list. EquipController finds a row by etid and refreshes it
 * through copy when the piece has grown, while popups get a fresh EquipValue from GetEquipValue. A
 * field added here has to go into both methods, or it is lost on the way.
 */
namespace Sixfold;

/// <summary>A piece of equipment as lists show it.</summary>
[ForScripts]
public sealed class CopyEquipValue : EquipItemValue
{
    public int level;
    public int hero_id;
    public int hpos;
    public long sellPrice;
    public bool isNew;
    public int evolve_lv;
    public AttributeAddValue? property_add;
    public AttributeAddValue? wash_data;
    public ForgeEquipEvolveAddValue? evolve_show;
    public int refine;
    public int refine_exp;

    public void copy(object? value)
    {
        // Null or any other type leaves the row as it was.
        if (value is not EquipValue piece)
            return;
        etid = piece.etid;
        item_id = piece.item_id;
        level = piece.level;
        hero_id = piece.hero_id;
        hpos = piece.hpos;
        num = piece.num;
        sellPrice = piece.sellPrice;
        // This, wash_data and evolve_show are passed on as they are, both here and in
        // GetEquipValue; neither method clones them.
        property_add = piece.property_add;
        wash_data = piece.wash_data;
        isNew = piece.isNew;
        evolve_lv = piece.evolve_lv;
        evolve_show = piece.evolve_show;
        refine = piece.refine;
        refine_exp = piece.refine_exp;
    }

    /// <summary>A new record, not the stored one.</summary>
    public EquipValue GetEquipValue() => new()
    {
        etid = etid,
        item_id = item_id,
        level = level,
        hero_id = hero_id,
        hpos = hpos,
        num = num,
        sellPrice = sellPrice,
        property_add = property_add,
        wash_data = wash_data,
        isNew = isNew,
        evolve_lv = evolve_lv,
        evolve_show = evolve_show,
        refine = refine,
        refine_exp = refine_exp,
    };
}
