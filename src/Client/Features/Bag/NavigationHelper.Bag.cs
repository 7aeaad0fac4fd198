/*
 * Decides when things in the bag put a mark on its button. Changes of consumables and treasures
 * arrive in the two methods with Hears, while the checks by etid look the thing up in Player first
 * and then use the same overloads. The Remove methods reset isNew on the things themselves.
 */
namespace Sixfold;

// The button of the bag, which holds treasures, too.
public static partial class NavigationHelper
{
    /// <summary>Takes heroes to their next life.</summary>
    internal const int reliveItem = 12071;

    public static void CheckDirect(int etid) => Check(Player.GetDirectByTID(etid), CheckDirect);

    public static void CheckDirect(DirectValue item) => MarkNew(ModuleName.Bag, ref item.isNew);

    public static void CheckDirectRelive(int etid) => Check(Player.GetDirectByTID(etid), CheckDirectRelive);

    public static void CheckDirectRelive(DirectValue item)
    {
        if (item.item_id == reliveItem)
            CheckHeroRelive();
    }

    public static void CheckTreasure(int etid) => Check(Player.GetTreasureByTID(etid), CheckTreasure);

    public static void CheckTreasure(TreasureValue treasure)
    {
        // Without a table row the comparison is between null and Purple, which is false, so such a
        // treasure stays unmarked.
        if (XmlModel.Get<XmlItemTreasure>(treasure.item_id)?.quality >= Quality.Purple)
            MarkNew(ModuleName.Bag, ref treasure.isNew);
    }

    public static void RemoveDirectNew() => Player.Direct.ForEach(static item => item.isNew = false);

    public static void RemoveTreasureNew() => Player.Treasures.ForEach(static treasure => treasure.isNew = false);

    [Hears]
    static void OnDirect(Change<DirectValue> change)
    {
        if (change.IsNew)
            CheckDirect(change.Thing);
        // What follows also runs when a stack that was there before changes, not just for a new
        // one. Without After there is no stack left to check.
        if (change.After is not { } item)
            return;
        CheckDirectRelive(item);
    }

    [Hears]
    static void OnTreasure(Change<TreasureValue> change)
    {
        if (change.IsNew)
            CheckTreasure(change.Thing);
    }
}
