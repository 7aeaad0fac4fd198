/*
 * Answers the client's requests for its lists, mostly with the collections of player.Things as
 * they stand. Where a list has a max, it's usually asked from Bags.Room, which takes the player's
 * own size if that is above 0 and the table's initial one otherwise. The property names, such as
 * itemVO and listvo, differ between answers and are part of them, so renaming one changes what the
 * client gets.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Everything a player owns, as the client loads it on entering.</summary>
static class Lists
{
    [Answers(2, 1)]
    static object Heroes(Player player) => new { herolist = player.Things.Heroes, max = Bags.Room(player, ResourceType.HeroBid) };

    [Answers(2, 2)]
    static object HeroDebris(Player player) => new { listvo = player.Things.HeroDebris };

    [Answers(3, 1)]
    static object Equips(Player player) => new { itemVO = player.Things.Equips, max = Bags.Room(player, ResourceType.EquipBid) };

    [Answers(3, 6)]
    static object EquipFragments(Player player) => new { itemVO = player.Things.EquipFragments, max = Bags.Room(player, ResourceType.EquipFragmentBid) };

    /// <summary>
    /// The collection comes from EverOwned rather than from the dresses held now, and is empty if
    /// nothing was recorded.
    /// </summary>
    [Answers(3, 9)]
    static object Dresses(Player player) => new
    {
        dressList = player.Things.Dresses,
        max = Bags.Room(player, ResourceType.DressBid),
        collection = player.Things.EverOwned.GetValueOrDefault(ResourceType.DressBid) ?? [],
    };

    [Answers(3, 12)]
    static object Directs(Player player) => new { itemVO = player.Things.Directs, max = Bags.Room(player, ResourceType.DirectBid) };

    [Answers(3, 14)]
    static object Treasures(Player player) => new { listvo = player.Things.Treasures, max = Bags.Room(player, ResourceType.TreasureBid) };

    [Answers(3, 41)]
    static object TreasureStones(Player player) => new { listvo = player.Things.TreasureStones };

    /// <summary>
    /// The max is fixed because Bags keeps no size field for this kind, and Room would throw
    /// without one.
    /// </summary>
    [Answers(3, 35)]
    static object AwakeEquips(Player player) => new { itemVO = player.Things.AwakeEquips, max = 200 };

    [Answers(6, 6)]
    static object Genuines(Player player) => new { listvo = player.Things.Genuines, max = Bags.Room(player, ResourceType.GenuineEnergyBid) };

    [Answers(31, 1)]
    static object Tactics(Player player) => new { formList = player.Things.Tactics, fargmentList = player.Things.TacticsFragments };

    [Answers(31, 6)]
    static object Stones(Player player) => new { stoneList = player.Things.Stones };
}
