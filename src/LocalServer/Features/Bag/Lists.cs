namespace Sixfold.LocalServer.Features;

/// <summary>Everything a player owns, as the client loads it on entering.</summary>
static class Lists
{
    [Answers(2, 1)]
    static object Heroes(Player player) => new { herolist = player.Things.Heroes, max = Room(player, player.User.max_hero, 200) };

    [Answers(2, 2)]
    static object HeroDebris(Player player) => new { listvo = player.Things.HeroDebris };

    [Answers(3, 1)]
    static object Equips(Player player) => new { itemVO = player.Things.Equips, max = Room(player, player.User.max_equip, 150) };

    [Answers(3, 6)]
    static object EquipFragments(Player player) => new { itemVO = player.Things.EquipFragments, max = Room(player, player.User.max_equip_fragment, 100) };

    [Answers(3, 9)]
    static object Dresses(Player player) => new
    {
        dressList = player.Things.Dresses,
        max = Room(player, player.User.max_dress, 100),
        collection = player.Things.EverOwned.GetValueOrDefault(ResourceType.DressBid) ?? [],
    };

    [Answers(3, 12)]
    static object Directs(Player player) => new { itemVO = player.Things.Directs, max = Room(player, player.User.max_direct, 150) };

    [Answers(3, 14)]
    static object Treasures(Player player) => new { listvo = player.Things.Treasures, max = Room(player, player.User.max_treasure, 150) };

    [Answers(3, 41)]
    static object TreasureStones(Player player) => new { listvo = player.Things.TreasureStones };

    [Answers(3, 35)]
    static object AwakeEquips(Player player) => new { itemVO = player.Things.AwakeEquips, max = 200 };

    [Answers(6, 6)]
    static object Genuines(Player player) => new { listvo = player.Things.Genuines, max = Room(player, player.User.max_genuine, 100) };

    [Answers(31, 1)]
    static object Tactics(Player player) => new { formList = player.Things.Tactics, fargmentList = player.Things.TacticsFragments };

    [Answers(31, 6)]
    static object Stones(Player player) => new { stoneList = player.Things.Stones };

    static int Room(Player player, int own, int usual) => own > 0 ? own : usual;
}
