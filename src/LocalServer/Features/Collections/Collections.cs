namespace Sixfold.LocalServer.Features;

/// <summary>Which things a player has ever owned, and which of them he has entered for their bonuses.</summary>
static class Collections
{
    const int NeverOwned = 0;
    const int Owned = 1;

    [Answers(36, 1)]
    static object Equips(Player player) => Things(player, ResourceType.EquipBid, player.Things.EquipCollect, player.World.Tables.All<XmlItemArm>().Select(row => row.id));

    [Answers(36, 4)]
    static object Treasures(Player player) => Things(player, ResourceType.TreasureBid, player.Things.TreasuresCollect, player.World.Tables.All<XmlItemTreasure>().Select(row => row.id));

    [Answers(36, 13)]
    static object Dresses(Player player) => Things(player, ResourceType.DressBid, player.Things.DressCollect, player.World.Tables.All<XmlDress>().Select(row => row.id));

    /// <summary>Bonuses of the handbook.</summary>
    [Answers(36, 11)]
    static object Bonuses(Player player) => new { info = player.Things.HandbookAttributes };

    static object Things(Player player, int bid, List<CollectInfoVO> entered, IEnumerable<int> ids) => new
    {
        data = ids.Select(id => entered.Find(entry => entry.id == id)
            ?? new CollectInfoVO { id = id, activate = player.HasOwned(bid, id) ? Owned : NeverOwned, buff = "", type = "" }),
    };
}
