/*
 * Tells whether something can be entered into the hero, equipment or treasure collection now. Each
 * check wants the feature reached, enough of the collecting item in hand, and at least one entry
 * that is ready. CheckCollect has these questions asked again when the item in question is the
 * collecting one.
 */
namespace Sixfold;

// The three collections: heroes, equipment and treasures that are woken with one thing.
public static partial class NavigationHelper
{
    /// <summary>Wakes what the collections hold.</summary>
    internal const int collectItem = 12093;
    const int heroCollectCost = 10;
    const int equipCollectCost = 8;
    const int treasureCollectCost = 8;

    public static void CheckCollect(int etid) => CheckCollect(Player.GetDirectByTID(etid));

    public static void CheckCollect(DirectValue? item)
    {
        if (item is { item_id: collectItem })
            Waiting.AskAgain();
    }

    [Waits(ModuleName.CollectActivity)]
    static bool CanCollect() => CanCollectHeroes() || CanCollectEquips() || CanCollectTreasures();

    internal static bool CanCollectHeroes() => HasFor("HeroCollect", heroCollectCost) && Player.DaohengHeroes.Exists(static hero => hero is { is_have: 1, activate: not 1 });

    internal static bool CanCollectEquips() => HasFor("EquipCollect", equipCollectCost) && Player.EquipCollect.Exists(IsReady);

    internal static bool CanCollectTreasures() => HasFor("TreasureCollect", treasureCollectCost) && Player.TreasuresCollect.Exists(IsReady);

    /// <summary>
    /// Enough means at least the cost: with 9 of the item, heroes at 10 fail while equipment and
    /// treasures at 8 pass.
    /// </summary>
    static bool HasFor(string feature, int cost) => ModuleGate.IsReached(feature, isOpenWithout: false) && Player.GetDirectCountByID(collectItem) >= cost;

    static bool IsReady(CollectInfoVO entry) => entry.activate == 1 || entry.redDot == 1;
}
