/*
 * Keeps the player's equipment and answers what is worn at a position, what lies in the bag and
 * whether the bag holds something better. A record carries its own state, such as hpos, which is 0
 * in the bag. Type and quality come from the XmlItemArm template that item_id points to, so
 * queries on them look up a template for each piece.
 */
namespace Sixfold;

public sealed partial class GlobalModel
{
    readonly Belongings<EquipValue> mEquips = new()
    {
        Key = item => item.etid,
        Empty = item => item.num = 0,
    };

    public List<EquipValue> Equips => mEquips.Items;

    public EquipValue? GetEquipByTID(int etid) => mEquips.Find(etid);

    public void AddEquip(EquipValue? item) => mEquips.Add(item);

    public void AddEquip(List<EquipValue>? items) => mEquips.Add(items);

    public void RemoveEquip(int etid) => mEquips.Remove(etid);

    public void RemoveEquip(EquipValue? item) => mEquips.Remove(item);

    public void RemoveEquip(List<EquipValue>? items) => mEquips.Remove(items);

    /// <summary>
    /// Copies field by field into the stored record, then TellScripts gets the result with the
    /// event name. A field that is not listed here keeps its old value.
    /// </summary>
    public EquipValue? UpdateEquip(EquipValue pushed) => TellScripts(GlobalEventType.UPDATE_EQUIP_INFO, mEquips.Update(pushed.etid, stored =>
    {
        stored.item_id = pushed.item_id;
        stored.level = pushed.level;
        stored.hero_id = pushed.hero_id;
        stored.num = pushed.num;
        stored.sellPrice = pushed.sellPrice;
        stored.hpos = pushed.hpos;
        stored.property_add = pushed.property_add;
        stored.wash_data = pushed.wash_data;
        stored.evolve_lv = pushed.evolve_lv;
        stored.evolve_show = pushed.evolve_show;
        stored.refine = pushed.refine;
        stored.refine_exp = pushed.refine_exp;
    }));

    public List<EquipValue> GetBackupEquips() => Equips.FindAll(item => item.hpos == 0);

    /// <summary>
    /// Position 0 marks the bag, so without the guard a caller with an empty position would get all
    /// spare pieces.
    /// </summary>
    public List<EquipValue> GetEquipsByHPos(int hpos) => hpos <= 0 ? [] : Equips.FindAll(item => item.hpos == hpos);

    public EquipValue? GetEquipsByHPos(int hpos, int itemId) => hpos <= 0 ? null : Equips.Find(item => item.hpos == hpos && item.item_id == itemId);

    /// <summary>
    /// Has no guard for 0, unlike the lookups above: with position 0 it finds a spare piece of the
    /// type.
    /// </summary>
    public EquipValue? GetEquipsByHPosAndType(int hpos, int minorType) => Equips.Find(item => item.hpos == hpos && IsOfType(item, minorType));

    public List<EquipValue> GetEquipsByMinorType(int minorType) => Equips.FindAll(item => IsOfType(item, minorType));

    /// <summary>
    /// A piece without a template is of no type, since null never equals the number asked for.
    /// </summary>
    static bool IsOfType(EquipValue item, int minorType) => XmlModel.Get<XmlItemArm>(item.item_id)?.minor_type == minorType;

    public int GetEquipsCountCanCollectById(int templateId) => Equips.Count(item => item.item_id == templateId && item.IsUntouched());

    /// <summary>
    /// Counts copies that no hero has, leaving out the piece with the given etid, so that a piece
    /// does not count itself.
    /// </summary>
    public int GetEquipCountByID(int templateId, int etid) => Equips.Count(item => item.item_id == templateId && item.hero_id == 0 && item.etid != etid);

    /// <summary>Whether something better than this template lies in the bag; for 0, whether anything does.</summary>
    public bool GetHigherQuality(int equipId, int minorType)
    {
        // With 0 the bar lies below any usual quality, so a single spare piece of the type is
        // enough. An unknown template gives null, and a comparison with null is false, so the
        // answer is then false.
        var quality = equipId == 0 ? int.MinValue : XmlModel.Get<XmlItemArm>(equipId)?.quality;
        // Equal quality is not enough: against a piece of quality 4, a spare 4 does not count and
        // a spare 5 does.
        return GetBackupEquips().Exists(item =>
            XmlModel.Get<XmlItemArm>(item.item_id) is { } template && template.minor_type == minorType && template.quality > quality);
    }
}
