/*
 * Plays events against a server in the same process, with a clock that moves only when a test
 * advances it. Requests go through a TestClient, mostly by Try, while server.Do and server.See
 * change and read the player directly. A test typically calls an event up, earns something, claims
 * it more than once and compares the answers, 1 for granted and 0 for refused. What nobody claimed
 * is then looked for in the award list, after the clock has passed the end of the day or of the
 * event.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Events give what they promise, once, and to those who forget to claim it, too.</summary>
public sealed class EventPagesTests : IDisposable
{
    /// <summary>
    /// Starts at noon, which the meal test counts its hours from.
    /// </summary>
    readonly FakeClock clock = new() { Start = new DateTimeOffset(2026, 5, 25, 12, 0, 0, TimeSpan.Zero) };
    readonly Server server;
    readonly TestClient client;

    public EventPagesTests()
    {
        // The fixed seed makes draws repeat from run to run.
        server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", Clock = clock, Random = new Random(1) });
        client = new TestClient(server);
        client.Enter(server, "墨白");
    }

    public void Dispose()
    {
        // The client goes first because it was built on the server.
        client.Dispose();
        server.Dispose();
    }

    /// <summary>
    /// Sends a command of module 24 and keeps only the result. Calls inside one collection
    /// expression run from left to right, so a pair such as [1, 0] means that the first was granted
    /// and the repeat refused.
    /// </summary>
    object? Try(int command, object request) => client.Ask(24, command, request)["result"];

    [Fact]
    public void ADaysSpendingComesBackTheNextDayOrWhenTheEventIsOver()
    {
        server.Do(static player => player.Pay(MajorType.Gold, 500));
        // The day is not over yet, so nothing can be claimed for it.
        Assert.Equal(0, Try(59, new { activity_id = 5309, day = 1 }));
        clock.Advance(TimeSpan.FromDays(1));
        // Paid before the gold is read, so that the difference below holds only what the claim
        // gives: 50, a tenth of the 500 spent on the first day.
        server.Do(static player => player.Pay(MajorType.Gold, 300));
        var gold = server.See(static player => player.User.gold);
        Assert.Equal([1, 0], [Try(59, new { activity_id = 5309, day = 1 }), Try(59, new { activity_id = 5309, day = 1 })]);
        Assert.Equal(gold + 50, server.See(static player => player.User.gold));

        clock.Advance(TimeSpan.FromDays(7));
        client.Ask(24, 12);
        var grants = ObjectHelper.Get<List<RewardCenterValue>>(client.Ask(10, 1)["awardList"]);
        // The second day's 300 was never claimed; a tenth of it, 30, waits in the award list.
        Assert.Contains(grants, static grant => grant.title == "积天红包" && grant.rewarddata.Single().num == 30);
    }

    [Fact]
    public void AMealIsServedAtItsHoursAndEatenOnce()
    {
        // At noon one meal is served and a second refused. At 15:00 none is served, and at 17:00
        // there is a new one.
        Assert.Equal([1, 0], [Try(2, new { }), Try(2, new { })]);
        clock.Advance(TimeSpan.FromHours(3));
        Assert.Equal(0, Try(2, new { }));
        clock.Advance(TimeSpan.FromHours(2));
        Assert.Equal(1, Try(2, new { }));
    }

    [Fact]
    public void AsManyGiftsAreChosenAsWereEarned()
    {
        server.See(player => Calendar.Call(player.World, 5501));
        server.Do(static player => Ledger.Recharge(player, 700));
        // The recharge of 700 earned two gifts. Asking for three is refused and uses up nothing,
        // two are then given, and a third is no longer there. The order of the numbers matters for
        // this.
        Assert.Equal([0, 1, 0], new[] { 3, 2, 1 }.Select(num => Try(57, new { activity_id = 5501, sid = 1, num })));
    }

    [Fact]
    public void WhatIsMissingKeepsAnExchangeFromHappening()
    {
        server.See(player => Calendar.Call(player.World, 5401));
        server.Do(static player => player.Add("6,12061,6"));
        var before = server.See(static player => (player.Count(ResourceType.DirectBid, 12061), player.Count(ResourceType.DirectBid, 12062)));
        for (var i = 0; i < 6; i++)
            Try(61, new { activity_id = 5401, id = 2, num = 1 });
        // An exchange takes 6 of 12061 and gives 3 of 12062, and five are the limit. With 13 held,
        // two succeed, one piece is left, and the other four tries must change nothing.
        var made = Math.Min(5, before.Item1 / 6);
        Assert.Equal((before.Item1 - made * 6, before.Item2 + made * 3), server.See(static player => (player.Count(ResourceType.DirectBid, 12061), player.Count(ResourceType.DirectBid, 12062))));
    }

    [Fact]
    public void AWordIsWorthItsGiftOnce() =>
        Assert.Equal([1, 0, 0], new[] { "提灯夜行", "提灯夜行", "开门" }.Select(said => client.Ask(25, 11, new { activeNum = said })["result"]));

    [Fact]
    public void TheGodOfWealthAlwaysGivesMoreThanHeIsOffered()
    {
        server.See(player => Calendar.Call(player.World, 9));
        // The five offers add up to 1550, so the gold lasts for all of them.
        server.Do(static player => player.Add(MajorType.Gold, 2000));
        foreach (var offer in new[] { 50, 100, 200, 400, 800 })
        {
            var gold = server.See(static player => player.User.gold);
            Assert.Equal(1, Try(16, new { activity_id = 9 }));
            // The difference is what remains after the offer was paid: an offer of 800 must bring
            // a net gain of 8 to 80.
            Assert.InRange(server.See(static player => player.User.gold) - gold, offer / 100, offer / 10);
        }

        // There are five offers, so a sixth try is refused. Event 6201 differs in that it wants a
        // recharge first.
        Assert.Equal(0, Try(16, new { activity_id = 9 }));
        server.See(player => Calendar.Call(player.World, 6201));
        Assert.Equal(0, Try(16, new { activity_id = 6201 }));
        server.Do(static player => Ledger.Recharge(player, 300));
        Assert.Equal(1, Try(16, new { activity_id = 6201 }));
    }

    [Fact]
    public void ADaysRechargesTurnTheWheelAndOpenBoxesAndNothingOfItIsLost()
    {
        server.Do(player => { Calendar.Call(player.World, 24); Calendar.Call(player.World, 5601); });
        Assert.Equal(0, Try(24, new { ltype = 1, activity_id = 24 }));
        server.Do(static player => Ledger.Recharge(player, 320));
        // The recharge of 320 is good for one turn of the wheel and, separately, for three boxes.
        Assert.Equal([1, 0, 0], new[] { 1, 1, 3 }.Select(ltype => Try(24, new { ltype, activity_id = 24 })));
        Assert.Equal([1, 1, 1, 0], Enumerable.Range(0, 4).Select(_ => Try(63, new { activity_id = 5601 })));

        clock.Advance(TimeSpan.FromDays(1));
        Try(23, new { activity_id = 24 });
        Assert.Equal(0, Try(63, new { activity_id = 5601 }));
        var grants = ObjectHelper.Get<List<RewardCenterValue>>(client.Ask(10, 1)["awardList"]);
        // The wheel's grant has come through the award list by the next day. All three boxes were
        // opened, so nothing of them is left to deliver.
        Assert.Equal(1, grants.Count(static grant => grant.title == "幸运转盘"));
        Assert.DoesNotContain(grants, static grant => grant.title == "幸运开箱");
    }

    [Fact]
    public void DrawsBringPointsAndPointsAGiftThatIsKeptForWhoForgetsIt()
    {
        server.See(player => Calendar.Call(player.World, 22));
        server.Do(static player => player.Add(MajorType.Gold, 2000));
        Assert.Equal([0, 1, 1], [Try(22, new { activity_id = 22 }), Try(21, new { ltype = 3, activity_id = 22, ten = 1 }), Try(21, new { ltype = 3, activity_id = 22, ten = 1 })]);
        clock.Advance(TimeSpan.FromDays(1));
        // Command 22 was refused before any draw and is refused again now that the day has passed,
        // but the gift earned by the draws is in the award list, once.
        Assert.Equal([1, 0], [Try(20, new { activity_id = 22 }), Try(22, new { activity_id = 22 })]);
        var grants = ObjectHelper.Get<List<RewardCenterValue>>(client.Ask(10, 1)["awardList"]);
        Assert.Single(grants, static grant => grant.title == "豪华抽奖");
    }

    [Fact]
    public void WhoRecruitsMostGetsALimitedHeroInTheEnd()
    {
        server.See(player => Calendar.Call(player.World, 8));
        // Enough for the twenty recruits of type 2 below, at 280 each.
        server.Do(static player => player.Add(MajorType.Gold, 280 * 20));
        Assert.Equal([1, 0], [Try(14, new { type = 1 }), Try(14, new { type = 1 })]);
        Assert.All(Enumerable.Range(0, 20), _ => Assert.Equal(1, Try(14, new { type = 2 })));
        // While the event runs the list must be empty, so the grant found later can only come from
        // its end.
        Assert.Empty(ObjectHelper.Get<List<RewardCenterValue>>(client.Ask(10, 1)["awardList"]));
        clock.Advance(TimeSpan.FromDays(4));
        client.Ask(24, 12);
        Assert.Contains(ObjectHelper.Get<List<RewardCenterValue>>(client.Ask(10, 1)["awardList"]), static grant => grant.title == "限时神将");
    }
}
