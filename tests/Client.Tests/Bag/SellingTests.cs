/*
 * Speaks to a server directly, without any screens, as a client would: Ask sends two numbers that
 * choose the request and an object with its arguments, and the answer is read by name. Results of
 * 1 and 0 mean done and refused. The tests prepare a player through server.Do, make their
 * requests, and then compare silver, gold and the player's things on the server itself. Give is
 * the common start and returns the kind and number by which a sale names a thing.
 */
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The server's side of all bags: what new things are like, what they sell for, and how much room there is.</summary>
public sealed class SellingTests : IDisposable
{
    /// <summary>
    /// A clock of the test's own and a fixed seed keep time and chance the same in every run.
    /// </summary>
    readonly Server server = new(new WorldOptions { ContentFolder = Project.Content, Clock = new FakeClock(), Random = new Random(1) });
    readonly TestClient client;
    readonly Player player;

    public SellingTests()
    {
        client = new TestClient(server);
        client.Enter(server, "墨白");
        player = server.See(static player => player);
    }

    public void Dispose()
    {
        client.Dispose();
        server.Dispose();
    }

    /// <summary>
    /// Goods are kind, number and count; then follow how many are sold and the silver for them
    /// together. Two of the three 26006 bring 9720, so 4860 each, and two of the five 12061 bring
    /// 1000, so 500 each.
    /// </summary>
    [Theory]
    [InlineData("1,21003,1", 1, 1800)]
    [InlineData("2,26006,3", 2, 9720)]
    [InlineData("3,31002,1", 1, 900)]
    [InlineData("6,12061,5", 2, 1000)]
    [InlineData("7,11005,1", 1, 1500)]
    [InlineData("14,14121,1", 1, 1200)]
    public void EveryKindHasItsPrice(string goods, long count, long silver)
    {
        var (kind, number) = Give(goods);
        var before = player.User.silver;
        // Things to sell are listed as number:count and separated by |; a closing | is accepted.
        Assert.Equal(1, client.Ask(3, 5, new { bid = kind, istr = $"{number}:{count}|" })["result"]);
        Assert.Equal(silver, player.User.silver - before);
    }

    /// <summary>Worn, grown or good things stay, and with them everything else that was asked for.</summary>
    [Fact]
    public void WhatCannotBeSoldStaysWithTheRest()
    {
        var plain = Give("1,21002,1").Number;
        var good = Give("1,21006,1").Number;
        var worn = player.Things.Equips.First(equip => equip.hpos > 0).etid;
        var lord = player.Things.Heroes.Single(hero => hero.is_on == 1).htid;
        // In turn: a good piece, a worn one, more than there are, the same one twice, the lord
        // among the heroes, and an empty list. Where a plain piece stands beside the forbidden one
        // it must stay too, so the list is checked as a whole before anything is sold.
        foreach (var (bid, list) in new[] { (1, $"{plain}:1|{good}:1"), (1, $"{plain}:1|{worn}:1"), (1, $"{plain}:2"), (1, $"{plain}:1|{plain}:1"), (7, $"{lord}:1"), (1, "") })
            Assert.Equal(0, client.Ask(3, 5, new { bid, istr = list })["result"]);
        Assert.Contains(player.Things.Equips, equip => equip.etid == plain);
    }

    [Fact]
    public void WhatATreasureHasLearnedComesBackWithItsPrice()
    {
        const int food = 33005;
        const int sand = 12072;
        server.Do(static player =>
        {
            player.User.level = 100;
            player.User.silver = 100_000_000;
            player.Add($"3,{food},10|6,{sand},20");
        });
        (long, long, long) Owned() => (player.User.silver, player.Count(ResourceType.TreasureBid, food), player.Count(ResourceType.DirectBid, sand));
        // Noted before the treasure learns anything, so that whatever is spent on it later shows
        // as a difference.
        var (treasure, before) = (Give("3,31004,1").Number, Owned());
        var meal = player.Things.Treasures.Find(static one => one.item_id == food)!.etid;
        // The ten pieces of food share one entry, so its number is repeated once for each piece
        // eaten.
        Assert.Equal(1, client.Ask(3, 15, new { etid = treasure, istr = string.Join(',', Enumerable.Repeat(meal, 10)) })["result"]);
        Assert.Equal(1, client.Ask(3, 16, new { etid = treasure })["result"]);
        client.Ask(3, 5, new { bid = 3, istr = $"{treasure}:1|" });
        // Food and sand are back at their old counts, and silver is higher by 8100 alone: the
        // price of the treasure, with what its growth cost returned in full.
        Assert.Equal((before.Item1 + 8100, before.Item2, before.Item3), Owned());
    }

    [Fact]
    public void ASoldTreasureLeavesItsCrystals()
    {
        var treasure = Give("3,31004,1").Number;
        var crystal = Give("16,16011,1").Number;
        // A crystal's hpos holds the number of the treasure it sits in, and 0 when it is free.
        // After the sale it must not point to a treasure that is gone.
        server.Do(player => player.Own<TreasureStoneValue>(crystal).hpos = treasure);
        client.Ask(3, 5, new { bid = 3, istr = $"{treasure}:1|" });
        Assert.Equal(0, player.Things.TreasureStones.Single(stone => stone.etid == crystal).hpos);
    }

    /// <summary>Ten steps to the end, each dearer than the one before.</summary>
    [Fact]
    public void BagsGrowForGoldUpToTheirLimit()
    {
        server.Do(static player => player.User.gold = 5000);
        Assert.Equal(1, client.Ask(3, 8, new { bid = 1 })["result"]);
        // The first step costs 5000 - 4980 = 20 gold and adds 10 places.
        Assert.Equal((110, 4980), (player.User.max_equip, player.User.gold));
        for (var i = 0; i < 12; i++)
            client.Ask(3, 8, new { bid = 1 });
        // Of the twelve further requests nine succeed and three are refused without cost. The ten
        // steps took 5000 - 3900 = 1100 gold, which fits 20 + 40 + ... + 200.
        Assert.Equal((200, 3900), (player.User.max_equip, player.User.gold));
        Assert.Equal(200, client.Ask(3, 1, new { })["max"]);
    }

    [Fact]
    public void NobodyPaysForABagThatWouldStillBeTooSmall()
    {
        // With 200 pieces a step from 100 to 110 would not make room, so the request is refused
        // and the gold stays whole.
        Give("1,21001,200");
        server.Do(static player => player.User.gold = 5000);
        Assert.Equal((0, 5000), (client.Ask(3, 8, new { bid = 1 })["result"], player.User.gold));
    }

    /// <summary>Room that was bought is for more, never for fewer.</summary>
    [Fact]
    public void PiecesBecomeAHeroAsLongAsThereIsRoom()
    {
        var pieces = Give("8,81004,100").Number;
        // Fills the heroes up to exactly 200. The three requests below run from left to right: no
        // room, one step more, then the same pieces become a hero.
        server.Do(static player => player.Add(ResourceType.HeroBid, 11005, 200 - player.Things.Heroes.Count));
        Assert.Equal([0, 1, 1], [client.Ask(2, 3, new { etid = pieces })["result"], client.Ask(3, 8, new { bid = 7 })["result"], client.Ask(2, 3, new { etid = pieces })["result"]]);
    }

    [Fact]
    public void NewThingsAreWhole()
    {
        Give("1,21003,1");
        Give("12,71112,1");
        Give("14,14231,1");
        // The newest thing is the last in its list, so the last entries are the ones just given.
        Assert.Equal((1, 1), (player.Things.Equips[^1].level, player.Things.Genuines[^1].level));
        var stone = player.Things.Stones[^1];
        Assert.Equal((1, 3, 2, "7"), (stone.level, stone.quality, stone.property_add!.type, stone.property_add.value));
    }

    (int Kind, int Number) Give(string goods)
    {
        // Single demands that the goods make exactly one entry, so several kinds in one string
        // would fail here. A stack counts as one entry, whatever its size.
        var given = server.See(player => player.Add(goods).Single());
        return (given.bid, given.tid);
    }
}
