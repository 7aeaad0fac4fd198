/*
 * Plays events against a server without a screen: a client sends numbered commands, and the tests
 * compare the answers, the player's state on the server and the grants waiting in the reward
 * center. xUnit makes a new instance for each test case, so clock, server and player begin afresh.
 * Server and tests share one fake clock, and moving it brings on the days on which events turn
 * over and end. After such a move a test often sends a request before it reads the grants, so that
 * the server has dealt with the time that passed.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Events give what they promise, once, and to those who forget to claim it, too.</summary>
public sealed class EventPagesTests : IDisposable
{
    /// <summary>
    /// Noon matters: the meal test needs an hour at which one is served, and a whole day added from
    /// here crosses one midnight and ends at noon again.
    /// </summary>
    readonly FakeClock clock = new() { Start = new DateTimeOffset(2026, 5, 25, 12, 0, 0, TimeSpan.Zero) };
    readonly Server server;
    readonly TestClient client;

    public EventPagesTests()
    {
        // The fixed seed makes the draws repeat from run to run, and the clock is the very object
        // that the tests move.
        server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", Clock = clock, Random = new Random(1) });
        client = new TestClient(server);
        client.Enter(server, "墨白");
    }

    public void Dispose()
    {
        // The client goes first, while the server it talks to still exists.
        client.Dispose();
        server.Dispose();
    }

    /// <summary>
    /// Sends a command of module 24 and hands back the bare result, 1 for a success and 0 for a
    /// refusal. Where several calls stand in one list their order counts, since a claim changes
    /// what the next call finds.
    /// </summary>
    object? Try(int command, object request) => client.Ask(24, command, request)["result"];

    /// <summary>
    /// Asks the server anew each time, so that counts from before and after a step can be compared.
    /// </summary>
    List<RewardCenterValue> Grants(TestClient? of = null) => ObjectHelper.Get<List<RewardCenterValue>>((of ?? client).Ask(10, 1)["awardList"]);

    /// <summary>
    /// A tenth comes back. The 500 of the first day bring 50, which can't be claimed on the day
    /// itself and only once on the next. The 300 and 200 of later days stay unclaimed and bring 30
    /// and 20, and the sum of 1000 brings another 100, so the grant holds 150. The 50 are missing
    /// from it because they were claimed.
    /// </summary>
    [Fact]
    public void ADaysSpendingComesBackTheNextDayOrWhenTheEventIsOver()
    {
        server.Do(static player => player.Pay(MajorType.Gold, 500));
        Assert.Equal(0, Try(59, new { activity_id = 5309, day = 1 }));
        clock.Advance(TimeSpan.FromDays(1));
        server.Do(static player => player.Pay(MajorType.Gold, 300));
        // Read after the payment of 300, so that the difference below is the claimed packet alone.
        var gold = server.See(static player => player.User.gold);
        Assert.Equal([1, 0], [Try(59, new { activity_id = 5309, day = 1 }), Try(59, new { activity_id = 5309, day = 1 })]);
        Assert.Equal(gold + 50, server.See(static player => player.User.gold));

        clock.Advance(TimeSpan.FromDays(5));
        server.Do(static player => player.Pay(MajorType.Gold, 200));
        clock.Advance(TimeSpan.FromDays(2));
        client.Ask(24, 12);
        // The packets of the second and the last day, and what comes on top for all days together.
        Assert.Equal(30 + 20 + 100, Grants().Single(static grant => grant.title == "积天红包").rewarddata.Single().num);
    }

    /// <summary>On the first day one of two steps is claimed and the other one forgotten, on the second both are. Nothing comes twice, and nothing after the end.</summary>
    [Theory]
    [InlineData(32, "充值有礼", 25, 18)]
    [InlineData(5901, "全服冲刺", 24, 67)]
    public void WhatWasReachedOnADayIsKeptOverMidnight(int id, string name, int module, int command)
    {
        server.See(player => Calendar.Call(player.World, id));
        for (var day = 0; day < 2; day++)
        {
            // Both recharges together reach both steps of the day; only the step of 60 is ever
            // claimed, and only on the first day.
            server.Do(static player => { Ledger.Recharge(player, 60); Ledger.Recharge(player, 240); });
            if (day == 0)
                Assert.Equal([1, 0], Enumerable.Range(0, 2).Select(_ => client.Ask(module, command, new { activity_id = id, sid = 1, gold = 60 })["result"]));
            clock.Advance(TimeSpan.FromDays(1));
            server.Do(Handlers.RunAtEntry);
        }

        // The newer grant comes first: the second day, with nothing claimed, holds one reward more
        // than the first.
        var kept = Grants().FindAll(grant => grant.title == name).ConvertAll(static grant => grant.rewarddata.Count);
        Assert.Equal(kept[1] + 1, kept[0]);
        clock.Advance(TimeSpan.FromDays(14));
        client.Ask(24, 12);
        // The count itself doesn't matter, only that another day after the end adds nothing to it.
        var after = Grants().Count(grant => grant.title == name);
        clock.Advance(TimeSpan.FromDays(1));
        client.Ask(24, 12);
        Assert.Equal(after, Grants().Count(grant => grant.title == name));
    }

    [Fact]
    public void WhoComesLateIsNotThankedForEarlierDaysNorForWhatHeHasNeverSeen()
    {
        server.Do(player => { Calendar.Call(player.World, 100); Calendar.Call(player.World, 25); });
        clock.Advance(TimeSpan.FromDays(6));
        using var late = new TestClient(server);
        late.Enter(server, "阿满");
        // Six days after the start it is the seventh day: its gift has id 70, and the one with id
        // 60 belongs to the day before.
        Assert.Equal([0, 1], new[] { 60, 70 }.Select(id => late.Ask(24, 43, new { id, type = 1 })["result"]));

        // Do hands over the first client's player, so the late one has to be looked up by name in
        // the world they share.
        server.Do(static first => first.World.Players.Single(static player => player.User.nickname == "阿满").User.level = 7);
        clock.Advance(TimeSpan.FromDays(3));
        late.Ask(24, 12);
        Assert.Empty(Grants(late));
        // Shows that the event did leave grants, so the empty list of the late player isn't empty
        // merely because nothing was paid at all.
        Assert.Contains(Grants(), static grant => grant.title == "有福同享");
    }

    [Fact]
    public void AnEventThatBeginsAndEndsWhileNoServerRunsPaysAsUsual()
    {
        // One jump from 25 May to 10 June, with no request in between and no Calendar.Call: the
        // event has to come from the calendar alone. Its grant must bear the midnight of its end,
        // 8 June, and not the time at which the server noticed it.
        clock.Advance(TimeSpan.FromDays(16));
        client.Ask(24, 12);
        var end = (int)new DateTimeOffset(2026, 6, 8, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();
        Assert.Equal(end, Grants().Single(static grant => grant.title == "有福同享").mtime);
    }

    /// <summary>A machine with an empty battery begins in another year, and is right again a minute later.</summary>
    [Fact]
    public void AClockThatHasGoneBackForAMomentUndoesNothing()
    {
        clock.Advance(TimeSpan.FromDays(12));
        Assert.Equal([1, 0], [Try(26, new { sid = 1 }), Try(26, new { sid = 1 })]);
        // The two moves cancel each other out, and a request is sent at both times, so the server
        // really works with the wrong date before the right one returns.
        foreach (var days in (int[])[-2107, 2107])
        {
            clock.Start += TimeSpan.FromDays(days);
            clock.Advance(TimeSpan.FromMinutes(1));
            client.Ask(24, 12);
        }

        // The gift was claimed before the clock moved; a 1 here would mean that the claim had been
        // forgotten.
        Assert.Equal(0, Try(26, new { sid = 1 }));
    }

    /// <summary>On the clock that is ahead the event has other days, or is over.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(9)]
    public void AClockThatWasAheadForAMomentClosesNoEvent(int days)
    {
        server.See(player => Calendar.Call(player.World, 5901));
        // Three days ahead is still within the seven days of the event, nine days is past them.
        // Afterwards only twenty minutes have really gone by.
        foreach (var moved in (int[])[days, -days])
        {
            clock.Start += TimeSpan.FromDays(moved);
            clock.Advance(TimeSpan.FromMinutes(10));
            client.Ask(24, 12);
        }

        // The first of its days and the last.
        for (var day = 1; day <= 7; day += 6)
        {
            // The step of 60 counts for each day by itself, so the last day needs its own recharge
            // and pays again.
            server.Do(static player => Ledger.Recharge(player, 60));
            Assert.Equal(1, Try(67, new { activity_id = 5901, sid = 1, gold = 60 }));
            clock.Advance(TimeSpan.FromDays(6));
        }
    }

    [Fact]
    public void AMealIsServedAtItsHoursAndEatenOnce()
    {
        // Served at 12:00 and eaten once, nothing at 15:00, and served again at 17:00.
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
        // 700 earn two gifts: three are refused without using up anything, two are given, and then
        // not even one is left.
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
        // Six of the first item make three of the second, five times at most. With 6 in stock one
        // exchange works and the other five tries must change nothing; with 40 it would be five,
        // leaving 10 and bringing 15.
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
        server.Do(static player => player.Add(MajorType.Gold, 2000));
        foreach (var offer in new[] { 50, 100, 200, 400, 800 })
        {
            var gold = server.See(static player => player.User.gold);
            Assert.Equal(1, Try(16, new { activity_id = 9 }));
            // The gain is what remains after the offer is paid, at least 1 and at most a tenth: up
            // to 5 for 50, up to 80 for 800.
            Assert.InRange(server.See(static player => player.User.gold) - gold, 1, offer / 10);
        }

        // Offers don't count as spending, or they would feed the events that reward it. After the
        // five offers a sixth is refused.
        Assert.Equal(0, server.See(static player => Ledger.Spent(player, player.World.Today, player.World.Today)));
        Assert.Equal(0, Try(16, new { activity_id = 9 }));
        server.See(player => Calendar.Call(player.World, 6201));
        Assert.Equal(0, Try(16, new { activity_id = 6201 }));
        // This event gives nothing before a recharge, unlike the one above, for which gold in hand
        // was enough.
        server.Do(static player => Ledger.Recharge(player, 300));
        Assert.Equal(1, Try(16, new { activity_id = 6201 }));
    }

    [Fact]
    public void ADaysRechargesTurnTheWheelAndOpenBoxesAndNothingOfItIsLost()
    {
        server.Do(player => { Calendar.Call(player.World, 24); Calendar.Call(player.World, 5601); });
        Assert.Equal(0, Try(24, new { ltype = 1, activity_id = 24 }));
        // One recharge serves both events: it gives one turn of the wheel and three boxes.
        server.Do(static player => Ledger.Recharge(player, 320));
        Assert.Equal([1, 0, 0], new[] { 1, 1, 3 }.Select(ltype => Try(24, new { ltype, activity_id = 24 })));
        Assert.Equal([1, 1, 1, 0], Enumerable.Range(0, 4).Select(_ => Try(63, new { activity_id = 5601 })));

        clock.Advance(TimeSpan.FromDays(1));
        Try(23, new { activity_id = 24 });
        Assert.Equal(0, Try(63, new { activity_id = 5601 }));
        var grants = Grants();
        // The wheel still owed something at midnight and leaves a grant; the boxes had all been
        // opened and leave none.
        Assert.Equal(1, grants.Count(static grant => grant.title == "幸运转盘"));
        Assert.DoesNotContain(grants, static grant => grant.title == "幸运开箱");
    }

    /// <summary>The server's next second, in which everybody hears of the new day, comes only after this.</summary>
    [Fact]
    public void WhoIsThereAtMidnightHasTheNewDaysGiftAtOnce()
    {
        server.See(player => Calendar.Call(player.World, 100));
        clock.Start = clock.Start.AddDays(1);
        // Id 20 is the gift of the second day, which has only just begun.
        Assert.Equal(1, Try(43, new { id = 20, type = 1 }));
    }

    [Fact]
    public void DrawsBringPointsAndPointsAGiftThatIsKeptForWhoForgetsIt()
    {
        server.See(player => Calendar.Call(player.World, 22));
        server.Do(static player => player.Add(MajorType.Gold, 2000));
        // Command 22 claims the gift and is refused before the first draw. After the draws it is
        // left out on purpose, so that the gift can only come as a grant.
        Assert.Equal([0, 1, 1], [Try(22, new { activity_id = 22 }), Try(21, new { ltype = 3, activity_id = 22, ten = 1 }), Try(21, new { ltype = 3, activity_id = 22, ten = 1 })]);
        clock.Advance(TimeSpan.FromDays(1));
        // Yesterday's points no longer claim anything today.
        Assert.Equal([1, 0], [Try(20, new { activity_id = 22 }), Try(22, new { activity_id = 22 })]);
        var grants = Grants();
        Assert.Single(grants, static grant => grant.title == "豪华抽奖");
    }

    /// <summary>
    /// An event that isn't in the list counts as having no dot, just like one whose flag isn't 1.
    /// </summary>
    bool HasDot(int id) => ObjectHelper.Get<List<MoreActivityActiveValue>>(client.Ask(24, 12)["active"]).Exists(active => active.id == id && active.active == 1);

    [Theory]
    [InlineData(14, false)]
    [InlineData(20, true)]
    public void WhoIsAmongTheFirstThreeInTheLastMinuteGetsALimitedHero(int bought, bool isFirst)
    {
        server.See(player => Calendar.Call(player.World, 8));
        server.Do(static player => player.Add(MajorType.Gold, 280 * 20));
        Assert.True(HasDot(8));
        // The free recruit works once and takes the dot with it; the others are paid from the gold
        // added above.
        Assert.Equal([1, 0], [Try(14, new { type = 1 }), Try(14, new { type = 1 })]);
        Assert.False(HasDot(8));
        Assert.All(Enumerable.Range(0, bought), _ => Assert.Equal(1, Try(14, new { type = 2 })));
        // From noon this leads to 23:59 on the last day. The rank is already readable then, but
        // grants come only with the minute that follows.
        clock.Advance(TimeSpan.FromDays(3.5) - TimeSpan.FromMinutes(1));
        Assert.Equal(isFirst, ((ASObject)client.Ask(24, 13)["listVO"]!).Int("my_rank") <= 3);
        Assert.DoesNotContain(Grants(), static grant => grant.title == "限时神将");
        clock.Advance(TimeSpan.FromMinutes(1));
        client.Ask(24, 12);
        Assert.Equal(isFirst, Grants().Exists(static grant => grant.title == "限时神将" && grant.content.Contains("名列前三", StringComparison.Ordinal)));
    }

    [Fact]
    public void OfTwoWhoHaveRecruitedEquallyOftenOnlyTheFasterOneIsFirst()
    {
        using var other = new TestClient(server);
        other.Enter(server, "青禾");
        server.Do(static player =>
        {
            Calendar.Call(player.World, 8);
            foreach (var one in player.World.Players)
                one.Add(MajorType.Gold, 280 * 20);
        });
        // Whoever recruits first is a second ahead with the same number, and that alone decides
        // the rank.
        foreach (var recruit in new[] { other, client })
        {
            Assert.All(Enumerable.Range(0, 20), _ => Assert.Equal(1, recruit.Ask(24, 14, new { type = 2 })["result"]));
            clock.Advance(TimeSpan.FromSeconds(1));
        }

        var heroes = ObjectHelper.Get<List<LimitRewardValue>>(((ASObject)client.Ask(24, 13)["listVO"]!)["newHeroVO"]);
        clock.Advance(TimeSpan.FromDays(4));
        // False sorts before true, so the faster player comes first and must have the first hero.
        // Single also fails if somebody has no such grant or two of them.
        string[] rewards = server.See(static player => player.World.Players.OrderBy(static one => one.User.nickname != "青禾")
            .Select(static one => one.Part<RewardCenter.State>().Grants.Single(static grant => grant.Title == "限时神将").Reward).ToArray());
        Assert.Equal([$"7,{heroes[0].heroid},1", $"7,{heroes[1].heroid},1"], rewards);
    }
}
