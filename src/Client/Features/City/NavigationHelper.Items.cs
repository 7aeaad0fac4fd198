/*
 * Decides from items, fragments and collections whether the Bag, Tactics and Training buttons
 * deserve a flag. Overloads that take an etid look up the owned value and hand it to the overload
 * with the rule. Gated rules return before touching a flag while their module is not reached. The
 * tactics and collection rules can only raise a flag, which then stays until RemoveFlag, whereas
 * CheckTreasureStone writes either state.
 */
namespace Sixfold;

/// <summary>Consumables, tactics and crystals.</summary>
public static partial class NavigationHelper
{
    /// <summary>Takes heroes to their next life.</summary>
    internal const int reliveItem = 12071;

    /// <summary>Wakes what the collections hold.</summary>
    internal const int collectItem = 12093;
    const int heroCollectCost = 10;
    const int equipCollectCost = 8;
    const int treasureCollectCost = 115;

    public static void CheckDirect(int etid) => Check(Player.GetDirectByTID(etid), CheckDirect);

    /// <summary>
    /// The field goes by reference, so the item itself remembers being new along with the button.
    /// </summary>
    public static void CheckDirect(DirectValue item) => MarkNew(ModuleName.Bag, ref item.isNew);

    public static void CheckDirectRelive(int etid) => Check(Player.GetDirectByTID(etid), CheckDirectRelive);

    public static void CheckDirectRelive(DirectValue item)
    {
        if (item.item_id == reliveItem)
            CheckHeroRelive();
    }

    public static void CheckTactics(int etid) => Check(Player.GetTacticsFragmentByTID(etid), CheckTactics);

    /// <summary>Of all tactics made from the same fragments only the first one counts.</summary>
    public static void CheckTactics(TacticsFragmentValue fragment)
    {
        if (!ModuleGate.IsReached(ModuleName.Tactics))
            return;
        foreach (var tactics in Player.Tactics)
        {
            if (XmlModel.Get<XmlFormation>(tactics.fid) is not { } row || row.fragment_id != fragment.item_id)
                continue;
            // With fragment_nums 20, 30 fragments raise the flag if combine is 0. If this first
            // match has another combine value, the search still ends here without a flag.
            if (tactics.combine == 0 && fragment.num >= row.fragment_nums)
                City.UpdateFlag(ModuleName.Tactics, true, 0);
            return;
        }
    }

    public static void CheckTactics()
    {
        if (!ModuleGate.IsReached(ModuleName.Tactics))
            return;
        // Here a combined tactic does not end the search. Fragments the player lacks give null,
        // and null >= a number is false, so they raise nothing.
        foreach (var tactics in Player.Tactics)
            if (tactics.combine == 0 && XmlModel.Get<XmlFormation>(tactics.fid) is { } row
                && Player.GetTacticsFragmentByID(row.fragment_id)?.num >= row.fragment_nums)
                City.UpdateFlag(ModuleName.Tactics, true, 0);
    }

    public static void CheckCollect(int etid) => CheckCollect(Player.GetDirectByTID(etid));

    public static void CheckCollect(DirectValue? item)
    {
        // The pattern also turns away null, which the etid overload passes on when the lookup
        // finds nothing.
        if (item is not { item_id: collectItem })
            return;
        // One collection is enough, but its gate, price and candidate must hold together. With 9
        // items, a ready piece of equipment counts (9 >= 8), while a hero waiting to be entered
        // does not (9 < 10).
        if ((ModuleGate.IsReached("HeroCollect", isOpenWithout: false) && item.num >= heroCollectCost && Player.DaohengHeroes.Exists(static hero => hero is { is_have: 1, activate: not 1 }))
            || (ModuleGate.IsReached("EquipCollect", isOpenWithout: false) && item.num >= equipCollectCost && Player.EquipCollect.Exists(IsReady))
            || (ModuleGate.IsReached("TreasureCollect", isOpenWithout: false) && item.num >= treasureCollectCost && Player.TreasuresCollect.Exists(IsReady)))
            City.UpdateFlag(ModuleName.Training, true, 0);
    }

    /// <summary>The one rule that also takes its mark away: is there a crystal that some treasure has room for?</summary>
    public static void CheckTreasureStone()
    {
        if (!ModuleGate.IsReached(ModuleName.TreasureStone))
            return;
        // Treasures are searched only when a spare stone exists. The result goes to both the flag
        // and the model, so the two agree after each full run.
        var hasRoom = Player.isHasLeisureTreasureStone()
            && Player.Treasures.Exists(TreasureStoneHelper.HasRoom);
        City.UpdateFlag(ModuleName.Bag, hasRoom, 0);
        Player.isHasTreasureCanInsert = hasRoom;
    }

    /// <summary>
    /// CollectionEntry reads activate 1 as owned but still at level 0, and redDot 1 on an entered
    /// thing as able to rise.
    /// </summary>
    static bool IsReady(CollectInfoVO entry) => entry.activate == 1 || entry.redDot == 1;
}
