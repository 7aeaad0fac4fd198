/*
 * Keeps the player's crystals and, derived from them, the list of crystals in each treasure. A
 * crystal's hpos is the etid of the treasure that holds it, or 0 while it is loose. The lists are
 * rebuilt whenever a crystal is added, removed or updated, and a newly added treasure gets its own
 * through the constructor's hook.
 */
namespace Sixfold;

public sealed partial class GlobalModel
{
    readonly Belongings<TreasureStoneValue> mTreasureStones = new()
    {
        Key = item => item.etid,
        Empty = item => item.num = 0,
    };

    public List<TreasureStoneValue> TreasureStones => mTreasureStones.Items;

    public TreasureStoneValue? GetTreasureStoneByTID(int etid) => mTreasureStones.Find(etid);

    public void AddTreasureStone(TreasureStoneValue? item) => mTreasureStones.Add(item);

    public void AddTreasureStone(List<TreasureStoneValue>? items) => mTreasureStones.Add(items);

    public void RemoveTreasureStone(int etid) => mTreasureStones.Remove(etid);

    public void RemoveTreasureStone(TreasureStoneValue? item) => mTreasureStones.Remove(item);

    public void RemoveTreasureStone(List<TreasureStoneValue>? items) => mTreasureStones.Remove(items);

    public TreasureStoneValue? UpdateTreasureStone(TreasureStoneValue pushed) => mTreasureStones.Update(pushed.etid, stored =>
    {
        stored.num = pushed.num;
        stored.hpos = pushed.hpos;
        stored.position = pushed.position;
        // Rebuilds all treasures because a move touches two: when hpos goes from 7 to 9, the
        // crystal must leave treasure 7 and appear in treasure 9.
        SetCrystals();
    });

    public void UpdateTreasureStone(List<TreasureStoneValue> pushed) => pushed.ForEach(item => UpdateTreasureStone(item));

    /// <summary>Every treasure lists exactly the crystals that are set in it.</summary>
    void SetCrystals()
    {
        foreach (var treasure in Treasures)
            SetCrystals(treasure);
    }

    void SetCrystals(TreasureValue treasure)
    {
        treasure.listStone ??= [];
        // The same list is emptied and refilled, so that whoever holds it sees the new content.
        treasure.listStone.Clear();
        // The test for 0 keeps loose crystals out even if a treasure's etid were 0.
        treasure.listStone.AddRange(TreasureStones.Where(stone => stone.hpos != 0 && stone.hpos == treasure.etid));
    }

    /// <summary>Loose crystals of one quality.</summary>
    public List<TreasureStoneValue> GetTreasureBackupByQuality(int quality) =>
        TreasureStones.FindAll(item => item.hpos == 0 && XmlModel.Get<XmlItemTreasureGem>(item.item_id)?.quality == quality);

    public bool isHasLeisureTreasureStone() => TreasureStones.Exists(item => item.hpos == 0);
}
