using System.Diagnostics.CodeAnalysis;
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What the server does with rune stones, and what it never does.</summary>
public sealed class StoneWorkshopTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("stones").FullName;
    Server server;
    TestClient client;
    Player player;

    public StoneWorkshopTests() => Start();

    [MemberNotNull(nameof(server), nameof(client), nameof(player))]
    void Start()
    {
        server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "begin", StateFile = Path.Combine(folder, "world.db"), Clock = new FakeClock(), Random = new Random(3) });
        client = new TestClient(server);
        client.Enter(server, "石匠");
        player = server.See(static player => player);
        server.Do(static player => player.User.level = 50);
    }

    void Stop()
    {
        client.Dispose();
        server.Dispose();
    }

    public void Dispose()
    {
        Stop();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>There is no seventh star, but there are lines.</summary>
    [Fact]
    public void TheBestStonesBecomeOneWithLines()
    {
        int[] three = [.. Enumerable.Range(0, 3).Select(_ => Add(14161).etid)];
        Assert.Equal(1, Ask(8, new { etid1 = three[0], etid2 = three[1], etid3 = three[2] }));
        Assert.Equal((6, true), (Stones[^1].quality, Stones[^1].stone_add_data!.Length >= 2));
    }

    /// <summary>Of too much food only what the last level takes is eaten.</summary>
    [Fact]
    public void AFullStoneLeavesTheRest()
    {
        var stone = Add(14111, 29);
        var food = Enumerable.Range(0, 9).Select(_ => Add(14112)).ToList();
        Assert.Equal(1, Feed(stone, food));
        Assert.Equal((30, 0, 5), (stone.level, stone.exp, Stones.Count - 1));
        Assert.Equal(0, Feed(stone, Stones.Where(one => one != stone)));
    }

    /// <summary>Only who has the shop open as its stones change may mean another one.</summary>
    [Theory]
    [InlineData(4, 0)]
    [InlineData(5, 1)]
    public void WhoComesBackToTheShopBuysAtOnce(int hours, int sold)
    {
        server.Do(static player => player.User.gold = 10_000);
        Ask(14, new { });
        server.World.Later(TimeSpan.FromHours(hours));
        Ask(14, new { });
        Assert.Equal(sold, Ask(15, new { etid = server.World.Tables.All<XmlExploreShop>().First(static row => !row.IsSoldInNumbers).id }));
    }

    /// <summary>He would have paid for stones that are gone a moment later.</summary>
    [Theory]
    [InlineData(3, 20)]
    [InlineData(4, 0)]
    public void WhoAsksForOtherStonesAsTheyChangePaysNothing(int hours, int price)
    {
        int[] Offered() => server.See(static player => player.Part<RuneShop.State>().Offers.Select(static offer => offer.Stone).ToArray());
        server.Do(static player => player.User.gold = 100);
        Ask(14, new { });
        server.World.Later(TimeSpan.FromHours(hours));
        Assert.Equal(1, Ask(16, new { }));
        var offered = Offered();
        Ask(14, new { });
        Assert.Equal(offered, Offered());
        Assert.Equal(100 - price, server.See(static player => player.User.gold));
    }

    /// <summary>After ten washes without a sure gain the next one gains, and nothing is ever announced that can't be kept.</summary>
    [Fact]
    public void WashedValuesStayWithinWhatAStoneCanHold()
    {
        var stone = Add(14111, 5);
        var row = server.World.Tables.Get<XmlFushi>(14111);
        server.Do(static player => (player.User.silver, player.User.gold) = (10_000_000, 10_000_000));
        var before = 0;
        for (var i = 1; Ask(20, new { stone.etid, line = 1, wtype = 4, proc = 1 }) == 1; i++, before = Value(stone))
        {
            var change = int.Parse(stone.stone_wash_data![0]!.list![0]!.value);
            Assert.InRange(before + change, 0, StoneRules.Most(row, stone.stone_wash_data[0]!.list![0]!.type, 5)!.Value);
            if (i % 11 == 0)
                Assert.True(change > 0 || before > 0);
            Assert.Equal(1, Ask(21, new { stone.etid, od = 1, line = 1 }));
            Assert.Equal(before + change, Value(stone));
        }

        // Nobody pays for a full line. It has room again when the stone grows.
        Assert.Equal(StoneRules.Most(row, stone.stone_add_data![0]!.type, 5), Value(stone));
        server.Do(player => player.Own<StoneValue>(stone.etid).level++);

        // A line that isn't open yet, a result that is gone, a way that costs less.
        Assert.Equal([0, 0, 0], [Ask(20, new { stone.etid, line = 2, wtype = 4, proc = 1 }), Ask(21, new { stone.etid, od = 1, line = 1 }), Ask(20, new { stone.etid, line = 1, wtype = 4, proc = 50 })]);

        var blank = Add(14121, 6);
        var washed = Value(stone);
        // The result of another wash is paid for, and would be gone.
        Assert.Equal([1, 0, 1], [Ask(20, new { stone.etid, line = 1, wtype = 4, proc = 1 }), Ask(22, new { etid1 = stone.etid, etid2 = blank.etid }), Ask(21, new { stone.etid, od = 0, line = 1 })]);
        Assert.Equal(1, Ask(22, new { etid1 = stone.etid, etid2 = blank.etid }));
        Assert.Equal((0, washed), (Value(stone), Value(blank)));
        Assert.Equal(0, Feed(stone, [blank]));
    }

    /// <summary>What is worn, named twice or not of one kind is refused, and nothing of it is lost.</summary>
    [Fact]
    public void NothingIsMeltedByMistake()
    {
        var (worn, first, second, better) = (Add(14111), Add(14112), Add(14113), Add(14123));
        Assert.Equal(1, Ask(7, new { suit = 1, worn.etid }));
        Assert.Equal([0, 0, 0, 0], [Smelt(worn, first, second), Smelt(first, first, second), Smelt(first, second, better), Ask(19, new { worn.etid, istr = "" })]);
        Assert.Equal(4, Stones.Count);
        Assert.Equal(0, Ask(7, new { suit = 5, first.etid }));
    }

    /// <summary>A stone stays where it was set in, and four fifths of what washing has cost still come back.</summary>
    [Fact]
    public void ARestartForgetsNothing()
    {
        var stone = Add(14111, 5);
        server.Do(static player => player.User.gold = 100);
        Assert.Equal([1, 1, 1], [Ask(7, new { suit = 1, stone.etid }), Ask(20, new { stone.etid, line = 1, wtype = 5, proc = 10 }), Ask(21, new { stone.etid, od = 1, line = 1 })]);
        var washed = Value(stone);
        Stop();
        Start();
        Assert.Equal((1, 5, washed, 0L), (Stones[0].suit, Stones[0].level, Value(Stones[0]), player.User.gold));
        Assert.Equal(1, Ask(23, new { stone.etid, line = 1 }));
        Assert.Equal((80L, 0), (player.User.gold, Value(Stones[0])));
    }

    /// <summary>Whoever parts with a stone gets the paper for its levels, and what he would get for emptying its lines: from the shop, the table for stones and the workshop.</summary>
    [Theory]
    [InlineData(3, 5, 71)]
    [InlineData(31, 19, 80)]
    [InlineData(26, 3, 80)]
    public void WhatWasSpentOnAStoneComesBack(int module, int command, int paper)
    {
        var stone = Add(14131, 8);
        server.Do(static player => player.User.gold = 100);
        Assert.Equal(1, Ask(20, new { stone.etid, line = 1, wtype = 5, proc = 10 }));
        var before = player.Count(ResourceType.DirectBid, StoneRules.Paper);
        Assert.Equal(1, client.Ask(module, command, new { bid = ResourceType.StoneBid, istr = module == 3 ? $"{stone.etid}:1|" : $"{stone.etid}", etid = 0, type = 7, smelt_list = $"{stone.etid}," })["result"]);
        Assert.Equal((0, 80L, paper), (Stones.Count, player.User.gold, player.Count(ResourceType.DirectBid, StoneRules.Paper) - before));
    }

    /// <summary>Also when nothing of it was kept, and other lines take its place or another stone eats this one.</summary>
    [Theory]
    [InlineData(true, 160)]
    [InlineData(false, 80)]
    public void WhatWashingInVainHasCostIsNotForgotten(bool isMoved, long gold)
    {
        var (stone, other) = (Add(14131, 8), Add(14131, 8));
        server.Do(static player => player.User.gold = 350);
        for (var kept = 0; kept < 2; kept++)
        {
            var washed = kept == 0 ? stone : other;
            Assert.Equal([1, 1], [Ask(20, new { washed.etid, line = 1, wtype = 5, proc = 10 }), Ask(21, new { washed.etid, od = kept, line = 1 })]);
        }

        if (isMoved)
            Assert.Equal([1, 1], [Ask(22, new { etid1 = other.etid, etid2 = stone.etid }), Ask(23, new { stone.etid, line = 1 })]);
        else
            Assert.Equal(1, Feed(other, [stone]));
        Assert.Equal(gold, player.User.gold - (isMoved ? 0 : 150));
    }

    /// <summary>What washing has cost comes back once, and nothing counts that a stone of the first level couldn't show.</summary>
    [Fact]
    public void AStoneMadeAsItCameHasNoLines()
    {
        var stone = Add(14131, 8);
        server.Do(static player => player.User.gold = 200);
        Assert.Equal([1, 1], [Ask(20, new { stone.etid, line = 1, wtype = 5, proc = 10 }), Ask(21, new { stone.etid, od = 1, line = 1 })]);
        Assert.NotEqual(0, Value(stone));
        Assert.Equal(1, client.Ask(26, 4, new { type = 7, recastid = stone.etid, is_start = 1 })["result"]);
        // The workshop takes 30.
        Assert.Equal((1, 0, 150L), (stone.level, Value(stone), player.User.gold));
        Assert.Equal(0, Ask(23, new { stone.etid, line = 1 }));
    }

    /// <summary>As far as the first level can hold them.</summary>
    [Fact]
    public void AStoneMadeAsItCameKeepsTheLinesThatItCameWith()
    {
        var stone = Add(14131, 8);
        var row = player.World.Tables.Get<XmlFushi>(stone.item_id);
        var attribute = StoneRules.AttributesOf(row, 2)[0];
        server.Do(player => (player.User.gold, stone.stone_add_data) = (200, [new() { type = attribute, line = 2, value = "9999" }]));
        Assert.Equal([1, 1], [Ask(20, new { stone.etid, line = 1, wtype = 5, proc = 10 }), Ask(21, new { stone.etid, od = 1, line = 1 })]);
        Assert.Equal(2, stone.stone_add_data!.Length);
        client.Ask(26, 4, new { type = 7, recastid = stone.etid, is_start = 1 });
        var left = Assert.Single(stone.stone_add_data)!;
        Assert.Equal((2, $"{StoneRules.Most(row, attribute, 1)}"), (left.line, left.value));
    }

    List<StoneValue> Stones => player.Things.Stones;

    StoneValue Add(int id, int level = 1)
    {
        StoneValue? stone = null;
        server.Do(player =>
        {
            player.Add(ResourceType.StoneBid, id, 1);
            stone = Stones[^1];
            stone.level = level;
        });
        return stone!;
    }

    int Feed(StoneValue stone, IEnumerable<StoneValue> food) => Ask(18, new { stone.etid, istr = string.Join(',', food.Select(static one => one.etid)) });

    int Smelt(StoneValue first, StoneValue second, StoneValue third) => Ask(8, new { etid1 = first.etid, etid2 = second.etid, etid3 = third.etid });

    int Ask(int command, object content) => (int)client.Ask(31, command, content)["result"]!;

    /// <summary>Of the first line, as it is kept: a refusal puts other records in the place of those that it undoes.</summary>
    int Value(StoneValue stone) => StoneText.ValueOf(Stones.Find(one => one.etid == stone.etid)!.stone_add_data?.FirstOrDefault());
}
