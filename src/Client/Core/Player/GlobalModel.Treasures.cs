namespace Sixfold;

public sealed partial class GlobalModel
{
    readonly Belongings<TreasureValue> mTreasures = new()
    {
        Key = item => item.etid,
        Empty = item => item.num = 0,
        Removed = item => EquipBuffRedDot.SetTreasureBuffRedDot(item.item_id),
    };

    public List<TreasureValue> Treasures => mTreasures.Items;

    public TreasureValue? GetTreasureByTID(int etid) => mTreasures.Find(etid);

    public TreasureValue? GetTreasureByID(int templateId) => Treasures.Find(item => item.item_id == templateId);

    public void AddTreasure(TreasureValue? item) => mTreasures.Add(item);

    public void AddTreasure(List<TreasureValue>? items) => mTreasures.Add(items);

    public void RemoveTreasure(int etid) => mTreasures.Remove(etid);

    public void RemoveTreasure(TreasureValue? item) => mTreasures.Remove(item);

    public void RemoveTreasure(List<TreasureValue>? items) => mTreasures.Remove(items);

    void TreasureAdded(TreasureValue item)
    {
        SetCrystals(item);
        NavigationHelper.CheckTreasureStone();
        NavigationHelper.CheckTreasure(item);
        EquipBuffRedDot.SetTreasureBuffRedDot(item.item_id);
    }

    public TreasureValue? UpdateTreasure(TreasureValue pushed)
    {
        if (GetTreasureByTID(pushed.etid) is not { } stored)
            return null;
        if ((stored.level, stored.hpos, stored.refine) != (pushed.level, pushed.hpos, pushed.refine))
            InvalidateWearers(stored.hpos, pushed.hpos);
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
        EquipBuffRedDot.SetTreasureBuffRedDot(pushed.item_id);
        NavigationHelper.CheckTreasureStone();
        TellScripts(GlobalEventType.UPDATE_TREASURE_INFO, stored);
        return stored;
    }
}
