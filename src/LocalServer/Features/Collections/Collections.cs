/*
 * Lists equipment, treasures and costumes by how far the player has got with each, and lets him
 * enter a thing and raise its entry for a price. Lists are built by Things, which puts the stored
 * entries over the record of what was ever owned. Enter adds an entry at level 1, and Raise needs
 * that entry and lifts it by one level a call. Costumes are just listed here; their entries are
 * made and raised in Wardrobe.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Which things a player has ever owned, and which of them he has entered for their bonuses.</summary>
static class Collections
{
    const int NeverOwned = 0;
    const int Owned = 1;
    /// <summary>
    /// Stored by Enter for equipment and treasures. Costume entries come from Wardrobe, which
    /// stores 1 in the same field.
    /// </summary>
    const int Entered = 2;

    [Answers(36, 1)]
    static object Equips(Player player) => Things(player, ResourceType.EquipBid, player.Things.EquipCollect, player.World.Tables.All<XmlItemArm>().Select(row => row.id));

    [Answers(36, 4)]
    static object Treasures(Player player) => Things(player, ResourceType.TreasureBid, player.Things.TreasuresCollect, player.World.Tables.All<XmlItemTreasure>().Select(row => row.id));

    [Answers(36, 13)]
    static object Dresses(Player player) => Things(player, ResourceType.DressBid, player.Things.DressCollect, player.World.Tables.All<XmlDress>().Select(row => row.id));

    /// <summary>
    /// The id comes from the request, so the row may be missing; its price is then null, and Enter
    /// refuses it like a thing that was never owned.
    /// </summary>
    [Answers(36, 2), Needs("EquipCollect")]
    static void EnterEquip(Player player, int itemid) =>
        Enter(player, ResourceType.EquipBid, player.Things.EquipCollect, itemid, player.World.Tables.Find<XmlItemArm>(itemid)?.list_attribute4);

    [Answers(36, 5), Needs("TreasureCollect")]
    static void EnterTreasure(Player player, int treasureid) =>
        Enter(player, ResourceType.TreasureBid, player.Things.TreasuresCollect, treasureid, player.World.Tables.Find<XmlItemTreasure>(treasureid)?.list_attribute2);

    [Answers(36, 3), Needs("EquipCollect")]
    static void RaiseEquip(Player player, int itemid)
    {
        var row = player.World.Tables.Find<XmlItemArm>(itemid);
        Raise(player, player.Things.EquipCollect.Find(entry => entry.id == itemid), row?.level_attribute, row?.cost_attribute);
    }

    [Answers(36, 7), Needs("TreasureCollect")]
    static void RaiseTreasure(Player player, int itemid)
    {
        var row = player.World.Tables.Find<XmlItemTreasure>(itemid);
        Raise(player, player.Things.TreasuresCollect.Find(entry => entry.id == itemid), row?.level_attribute, row?.cost_attribute);
    }

    /// <summary>
    /// Being owned once is enough, as the record of everything ever owned is asked and not the
    /// present stock. Both refusals stand before the payment, so a refused entry costs nothing.
    /// </summary>
    static void Enter(Player player, int bid, List<CollectInfoVO> entered, int id, string? price)
    {
        if (string.IsNullOrEmpty(price) || !player.HasOwned(bid, id))
            throw new Refusal("尚未拥有过它");
        if (entered.Exists(entry => entry.id == id))
            throw new Refusal("已经激活过了");
        player.Pay(price);
        entered.Add(new CollectInfoVO { id = id, activate = Entered, level = 1, buff = "", type = "" });
    }

    /// <summary>
    /// A missing row makes both top and price null. The price must be checked first, because
    /// comparing a level with a null top is false and would set no limit.
    /// </summary>
    static void Raise(Player player, CollectInfoVO? entry, int? top, string? price)
    {
        if (entry is null || string.IsNullOrEmpty(price))
            throw new Refusal("请先激活");
        if (entry.level >= top)
            throw new Refusal("已升至满级");
        // Each cost goes through the Pay of this class and not straight to the player, since
        // equipment and treasures are paid with single copies that have to be chosen.
        foreach (var cost in Goods.Read(price))
            Pay(player, cost);
        entry.level++;
    }

    /// <summary>Copies are given only as they came: what somebody has worked on is never taken.</summary>
    static void Pay(Player player, ResourceValue cost)
    {
        // Null means that the cost isn't paid in copies and goes to the player's general payment.
        // An empty list means that it is, but that he has no untouched copy, so it must not be
        // treated alike.
        var copies = cost.bid switch
        {
            ResourceType.EquipBid => player.Things.Equips.Where(piece => piece.item_id == cost.id && piece.IsUntouched()).ToList<object>(),
            ResourceType.TreasureBid => player.Things.Treasures.Where(treasure => treasure.item_id == cost.id && treasure.IsUntouched()).ToList<object>(),
            _ => null,
        };
        if (copies is null)
        {
            player.Pay(cost.bid, cost.id, cost.num);
            return;
        }

        // Counted before the first copy is used: with three wanted and two untouched, neither of
        // the two is lost.
        if (copies.Count < cost.num)
            throw new Refusal("没有足够的未强化材料");
        foreach (var copy in copies.Take((int)cost.num))
            player.Use(copy);
    }

    /// <summary>Bonuses of the handbook.</summary>
    [Answers(36, 11)]
    static object Bonuses(Player player) => new { info = player.Things.HandbookAttributes };

    /// <summary>
    /// A stored entry wins, and ownership is asked only for ids without one. The placeholders are
    /// not added to the player's list, so looking at a list enters nothing. The query runs when the
    /// answer is enumerated, not when this returns.
    /// </summary>
    static object Things(Player player, int bid, List<CollectInfoVO> entered, IEnumerable<int> ids) => new
    {
        data = ids.Select(id => entered.Find(entry => entry.id == id)
            ?? new CollectInfoVO { id = id, activate = player.HasOwned(bid, id) ? Owned : NeverOwned, buff = "", type = "" }),
    };
}
