/*
 * Sets redDot on equipment and treasure entries to 1 or 0. A changed item marks its own entry,
 * while a new tally of the collecting item or a newly listed collection marks whole lists.
 */
namespace Sixfold;

/// <summary>Marks collection entries that can be raised.</summary>
[ForScripts]
public static class EquipBuffRedDot
{
    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    public static void SetEquipBuffRedDot(int id) => Mark(Player.GetEquipCollectByID(id), CollectionEntry.OfEquip);

    public static void SetTreasureBuffRedDot(int id) => Mark(Player.GetTreasuresCollectByID(id), CollectionEntry.OfTreasure);

    /// <summary>
    /// An id without an entry gives null, and nothing is then read or set. Otherwise the mark needs
    /// activate 2, a level below the top and a price that can be paid: level 4 of 5 may get 1,
    /// level 5 of 5 gets 0.
    /// </summary>
    static void Mark(CollectInfoVO? entry, Func<CollectInfoVO, CollectionEntry?> read) =>
        entry?.redDot = entry.activate == 2 && read(entry) is { } raised && raised.Level < raised.Top && CollectionCost.CanPay(raised.NextPrice) ? 1 : 0;

    [Hears]
    static void OnEquip(Change<EquipValue> change) => SetEquipBuffRedDot(change.Thing.item_id);

    [Hears]
    static void OnTreasure(Change<TreasureValue> change) => SetTreasureBuffRedDot(change.Thing.item_id);

    /// <summary>All of them are raised with it.</summary>
    [Hears]
    static void OnTally(Change<DirectValue> change)
    {
        if (change.Thing.item_id != NavigationHelper.collectItem)
            return;
        MarkEquips();
        MarkTreasures();
    }

    [Hears]
    static void OnListed(Listed listed)
    {
        // The lists are told apart by identity, not by what they hold.
        if (listed.List == Player.EquipCollect)
            MarkEquips();
        else if (listed.List == Player.TreasuresCollect)
            MarkTreasures();
    }

    static void MarkEquips() => Player.EquipCollect.ForEach(static entry => SetEquipBuffRedDot(entry.id));

    static void MarkTreasures() => Player.TreasuresCollect.ForEach(static entry => SetTreasureBuffRedDot(entry.id));
}
