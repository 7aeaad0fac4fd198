/*
 * Keeps the player's treasures, one record for each etid; several records can share a template in
 * item_id. The constructor's hook fills a treasure's crystal list when it is added.
 */
namespace Sixfold;

public sealed partial class GlobalModel
{
    readonly Belongings<TreasureValue> mTreasures = new()
    {
        Key = item => item.etid,
        Empty = item => item.num = 0,
    };

    public List<TreasureValue> Treasures => mTreasures.Items;

    public TreasureValue? GetTreasureByTID(int etid) => mTreasures.Find(etid);

    public TreasureValue? GetTreasureByID(int templateId) => Treasures.Find(item => item.item_id == templateId);

    public void AddTreasure(TreasureValue? item) => mTreasures.Add(item);

    public void AddTreasure(List<TreasureValue>? items) => mTreasures.Add(items);

    public void RemoveTreasure(int etid) => mTreasures.Remove(etid);

    public void RemoveTreasure(TreasureValue? item) => mTreasures.Remove(item);

    public void RemoveTreasure(List<TreasureValue>? items) => mTreasures.Remove(items);

    /// <summary>
    /// Scripts are told after the fields are copied, and only if a record was found. The result is
    /// passed on, so a null still makes OnItem add the treasure. The crystal list is not copied, as
    /// it is derived from the stored crystals.
    /// </summary>
    public TreasureValue? UpdateTreasure(TreasureValue pushed) => TellScripts(GlobalEventType.UPDATE_TREASURE_INFO, mTreasures.Update(pushed.etid, stored =>
    {
        stored.item_id = pushed.item_id;
        stored.num = pushed.num;
        stored.level = pushed.level;
        stored.hero_id = pushed.hero_id;
        stored.refine = pushed.refine;
        stored.exp = pushed.exp;
        stored.major_type = pushed.major_type;
        stored.hpos = pushed.hpos;
        stored.evolve_lv = pushed.evolve_lv;
        stored.evolve_exp = pushed.evolve_exp;
    }));
}
