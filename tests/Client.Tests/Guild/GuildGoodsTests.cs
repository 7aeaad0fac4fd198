/*
 * Checks the guild's shops, wheel and stock by bare commands, without a screen. A TestClient sends
 * them to a server whose clock and random seed the test sets, while server.Do and server.See
 * prepare and read the world behind it. In the replies a result of 1 means done and 0 refused, and
 * the tests compare what is owned afterwards to show that refusals took nothing.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What a guild's members buy, win and are given.</summary>
public sealed class GuildGoodsTests : IDisposable
{
    /// <summary>
    /// Shared with the server, so advancing it here moves the server's day.
    /// </summary>
    readonly FakeClock clock = new();
    readonly Server server;
    readonly TestClient client;

    public GuildGoodsTests()
    {
        server = new Server(new WorldOptions { ContentFolder = Project.Content, Clock = clock, Random = new Random(1), StartingPlayer = "middle" });
        client = new TestClient(server);
        client.Enter(server, "墨白");
        server.Do(player =>
        {
            Guilds.Join(player.World, Guilds.Find(player.World, "半山茶社")!, player.Id);
            player.Add(MajorType.Contribution, 1000);
        });
    }

    public void Dispose()
    {
        // The client goes first, as it was made on top of the server.
        client.Dispose();
        server.Dispose();
    }

    object? Result(int command, object? content = null) => client.Ask(9, command, content)["result"];

    List<ASObject> Rows(int command, string name) => [.. ((object?[])client.Ask(9, command)[name]!).Cast<ASObject>()];

    /// <summary>Both shops sell what they show, for what it costs, and no more than the day has of it.</summary>
    [Theory]
    [InlineData(15, 16)]
    [InlineData(17, 18)]
    public void GoodsAreSoldUntilTheDayHasNoMore(int show, int buy)
    {
        // The first offer stands for the shop. Its own num is ordered, since price is for one such
        // lot and not for one piece.
        var goods = Rows(show, "shopListVO")[0];
        var order = new { item_id = goods["id"], num = goods["num"], nlevel = 0 };
        var (before, owned) = server.See(player => (player.Resource(MajorType.Contribution), player.Count(goods.Int("bid"), goods.Int("id"))));
        for (var i = 0; i < goods.Int("limit"); i++)
            Assert.Equal(1, Result(buy, order));
        Assert.Equal(0, Result(buy, order));
        Assert.Equal(0, Result(buy, order with { num = 999 }));
        // With price 50, num 5 and limit 2, contribution falls by 100 and ten pieces are added.
        // The two refused orders must not show in either sum.
        Assert.Equal((before - goods.Int("price") * goods.Int("limit"), owned + goods.Int("num") * goods.Int("limit")),
            server.See(player => (player.Resource(MajorType.Contribution), player.Count(goods.Int("bid"), goods.Int("id")))));
        clock.Advance(TimeSpan.FromDays(1));
        // The offers are read again, as the new day may show others.
        Assert.Equal(1, Result(buy, new { item_id = Rows(show, "shopListVO")[0]["id"], num = Rows(show, "shopListVO")[0]["num"] }));
    }

    [Fact]
    public void EachTurnOfTheWheelCostsACoinAndBringsAPrize()
    {
        Assert.Equal(0, Result(63, new { num = 1 }));
        server.Do(player => player.Add("6,12137,25"));
        // Refused although 25 coins would pay for it, so one request has a limit of its own.
        Assert.Equal(0, Result(63, new { num = 21 }));
        var reply = client.Ask(9, 63, new { num = 20 });
        var won = (object?[])reply["charr"]!;
        Assert.Equal(20, won.Length);
        var prizes = ((object?[])reply["drawlist"]!).Cast<ASObject>().ToDictionary(static prize => prize["id"]!, static prize => (ASObject)prize["gift"]!);
        Assert.Equal(10, prizes.Count);
        var coins = won.Select(prize => prizes[prize!]).Where(static gift => gift.Int("id") == 12137).Sum(static gift => gift.Int("num"));
        // 25 coins less 20 turns leave 5, plus those the wheel itself gave as prizes.
        Assert.Equal(5 + coins, server.See(static player => player.Count(ResourceType.DirectBid, 12137)));
    }

    [Fact]
    public void WhatTheLeaderHandsOutComesByLetter()
    {
        clock.Advance(TimeSpan.FromDays(1));
        // Somebody in town leads, and does it every morning.
        Assert.Contains(Rows(51, "listVO"), static gift => Equals(gift["nickname"], "墨白"));
        Assert.Equal(0, Result(50, new { to_userid = 900003, reward_str = "12061:1" }));
        server.Do(static player =>
        {
            var guild = Guilds.Own(player);
            Guilds.Appoint(player.World, guild, player.Id, GuildMember.Leader);
            guild.Stock[12071] = 3;
        });
        // Stock is 3. Refused are an empty order, 4 pieces, a negative number, two entries that
        // only together exceed the stock, and a thing it doesn't hold.
        foreach (var wrong in new[] { "", "12071:4", "12071:-1", "12071:2,12071:2", "13001:1" })
            Assert.Equal(0, Result(50, new { to_userid = 900003, reward_str = wrong }));
        Assert.Equal(1, Result(50, new { to_userid = server.See(static player => player.Id), reward_str = "12071:2" }));
        var stones = server.See(static player => player.Count(ResourceType.DirectBid, 12071));
        client.Ask(12, 2);
        // At least two more, because other letters may bring stones as well.
        Assert.True(server.See(static player => player.Count(ResourceType.DirectBid, 12071)) >= stones + 2);
        Assert.Equal(1, server.See(static player => Guilds.Own(player).Stock[12071]));
    }
}
