/*
 * Checks the calendar, the counts of gold and deeds, and the waiting rewards against a server
 * whose clock moves only when a test moves it. Most of it runs on small tables written into a
 * temporary folder, so that the events of a given day are known exactly. The state file lies in
 * the same folder, which lets a second server carry on from the first. Tests change the world
 * directly through Do and See, or ask as a client, and then compare what both say.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What all events stand on: days, gold, deeds, and the place where rewards wait.</summary>
public sealed class CalendarTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("sixfold").FullName;

    /// <summary>Noon of a first day.</summary>
    readonly FakeClock clock = new() { Start = new DateTimeOffset(2026, 5, 25, 12, 0, 0, TimeSpan.Zero) };
    /// <summary>
    /// Not readonly, because a test puts a restarted server in its place; Dispose then closes
    /// whichever is current.
    /// </summary>
    Server server;

    public CalendarTests()
    {
        Directory.CreateDirectory(Path.Combine(folder, "tables", "lists"));
        // Days count from 0 within a fortnight and until is the last day included. Event 100 runs
        // from 13 to 14, over the end of the fortnight, so it is also running on day 0.
        File.WriteAllText(Path.Combine(folder, "tables", "lists", "events.xml"), """
            <events>
              <event id="7" module="Always" />
              <event id="2" module="Newcomers" unpaid="1" />
              <event id="14" module="Short" from="0" until="1" series="2" />
              <event id="21" module="Late" from="12" until="13" />
              <event id="30" module="SignIn" from="0" until="0" own="1" />
              <event id="100" module="Long" from="13" until="14" own="1" />
            </events>
            """);
        // A letter, pair 12/3, counts as many times as its num says: one with num 3 adds 3 to the
        // deed write.
        File.WriteAllText(Path.Combine(folder, "tables", "lists", "deeds.xml"), """<deeds><deed id="write" pairs="12/3" times="num" /></deeds>""");
        server = NewServer();
    }

    /// <summary>
    /// The same state file and clock are used each time, so a new server finds what the last one
    /// stored. The old one has to be disposed of first.
    /// </summary>
    Server NewServer() => new(new WorldOptions { StateFile = Path.Combine(folder, "world.json"), ContentFolder = folder, Clock = clock, Random = new Random(1) });

    public void Dispose()
    {
        server.Dispose();
        Directory.Delete(folder, true);
    }

    /// <summary>
    /// Gives id and series in the order of the answer, so 14.2 is event 14 in its second series.
    /// </summary>
    static string Events(TestClient client) =>
        string.Join(' ', ObjectHelper.Get<List<MoreActivityActiveValue>>(client.Ask(24, 12)["active"]).Select(static active => $"{active.id}.{active.seri}"));

    [Fact]
    public void WhoHasClaimedEverythingIsCalledToWhatComesNext()
    {
        // This test needs the real content and a clock that starts before noon, so it leaves the
        // shared server alone.
        var morning = new FakeClock { Start = new DateTimeOffset(2026, 5, 25, 10, 0, 0, TimeSpan.Zero) };
        using var town = new Server(new WorldOptions { ContentFolder = Project.Content, Clock = morning });
        using var client = new TestClient(town);
        client.Enter(town, "墨白");
        int Mark() => town.See(static player => player.User.GetMark(Marks.Offers));
        void Reach(int level)
        {
            town.Do(player => player.User.level = level);
            // The mark is read straight after the level changes, so the work of the next second is
            // run by hand.
            town.World.RunEverySecond();
        }

        // With the steps up to 25 paid, the fund has nothing to give at level 29; reaching 30 at
        // the end calls the player again.
        town.Do(static player => player.Part<GrowthFunds.State>().Paid[3] = [15, 20, 25]);
        Reach(29);
        Assert.Equal(1, Mark());
        // The sign-in and the free box are what is still open at this point. Both have to be taken
        // before the mark can go out.
        client.Ask(24, 4, new { day = 1 });
        town.Do(static player => LuckyBoxes.TakeFree(player, 3));
        client.Ask(24, 12);
        Assert.Equal(0, Mark());

        // Noon has something to eat.
        morning.Advance(TimeSpan.FromHours(2));
        town.Do(static player => Deeds.Count(player, "campaign"));
        client.Ask(24, 1);
        Assert.Equal(1, Mark());
        client.Ask(24, 2);
        client.Ask(24, 12);
        Assert.Equal(0, Mark());

        Reach(30);
        Assert.Equal(1, Mark());
    }

    [Fact]
    public void EventsComeAndGoWithTheDaysOfAFortnight()
    {
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        Assert.Equal("7.1 2.1 14.1", Events(client));
        // Today's gift of the one that lies elsewhere calls nobody to the hub.
        Assert.Equal(0, server.See(static player => player.User.GetMark(Marks.Offers)));
        Assert.True(server.See(static player => Calendar.IsRunning(player.World, 100)));
        // It is noon of day 0 and the event lasts through day 1: 12 hours of today and 24 of
        // tomorrow.
        Assert.Equal(36 * 3600, server.See(player => Calendar.Get(player, 14).Left(player.World)));

        clock.Advance(TimeSpan.FromDays(2));
        // Event 2 is for those who haven't paid, so it leaves the list now, while 14 has simply
        // run out.
        server.See(player => player.User.haspay = 1);
        Assert.Equal("7.1", Events(client));
        client.WaitFor(() => client.Received.Exists(static push => push is { Dest: 100, Cmd: 102 }));
        // Calling an event that isn't running starts it today for its usual length: 21 takes two
        // days, here the 27th and the 28th. Calling it again ends it.
        Assert.Equal("21 runs until 2026-05-28", server.See(player => Calendar.Call(player.World, 21)));
        Assert.Equal("7.1 21.1", Events(client));
        Assert.Equal("21 is over", server.See(player => Calendar.Call(player.World, 21)));

        // Fourteen days after the start it is day 0 again. Event 14 has two series and comes with
        // the second; in the third fortnight, below, it is back at the first.
        clock.Advance(TimeSpan.FromDays(12));
        Assert.Equal("7.1 14.2", Events(client));

        clock.Advance(TimeSpan.FromDays(3));
        Assert.Equal("14 runs until 2026-06-12", server.See(player => Calendar.Call(player.World, 14)));
        clock.Advance(TimeSpan.FromDays(11));
        Assert.Equal("7.1 14.1", Events(client));
    }

    [Fact]
    public void WhenTheClockGoesBackNothingComesTwice()
    {
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        // Noon and twelve and a half hours make 00:30 of the next day, so one hour back crosses
        // midnight into the day before.
        clock.Advance(TimeSpan.FromHours(12.5));
        object? SignIn() => client.Ask(24, 4, new { day = 1 })["result"];
        Assert.Equal(1, SignIn());
        // Each jump is followed by its opposite, so the clock visits an earlier time and returns.
        // The sign-in is asked for again only after the short ones; the single grant must hold
        // after all four.
        foreach (var hours in (int[])[-1, 1, -80, 80])
        {
            clock.Start += TimeSpan.FromHours(hours);
            if (Math.Abs(hours) == 1)
                Assert.Equal(0, SignIn());
            Assert.Single(server.See(static player => player.Part<RewardCenter.State>().Grants));
        }
    }

    [Fact]
    public void GoldAndDeedsAreCountedByDayAndOnlyWhenTheyHappen()
    {
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        server.See(player => player.Add(MajorType.Gold, 100));
        var monday = server.See(player => player.World.Today);
        // The refusal comes after the gold was paid, and the payment must leave no trace: the
        // ledger says 30 below, not 130.
        Assert.Throws<Refusal>(() => server.Do(static player =>
        {
            player.Pay(MajorType.Gold, 100);
            throw new Refusal("no");
        }));
        server.Do(player => player.Pay("9,99902,30"));
        // A letter to somebody who doesn't exist is no deed, so write stays at 0.
        client.Ask(12, 3, new { name = "nobody", title = "", content = "", num = 3 });
        Assert.Equal((30, 0), server.See(player => (Ledger.Spent(player, monday, monday), Deeds.Ever(player, "write"))));

        using var friend = new TestClient(server);
        friend.Enter(server, "阿满");
        client.Ask(12, 3, new { name = "阿满", title = "", content = "hello", num = 3 });
        clock.Advance(TimeSpan.FromDays(1));
        client.Ask(12, 3, new { name = "阿满", title = "", content = "hello", num = 2 });
        server.Do(player =>
        {
            Ledger.Recharge(player, 60);
            // Three were written on Monday and two on the day after: five in all, two today, and
            // three when only Monday is asked for.
            Assert.Equal((5, 2, 3), (Deeds.Ever(player, "write"), Deeds.Today(player, "write"), Deeds.Since(player, "write", monday, monday)));
            // The recharge happened on the second day, so a span that ends with Monday doesn't
            // contain it.
            Assert.Equal((60, 0), (Ledger.Recharged(player, monday, player.World.Today), Ledger.Recharged(player, monday, monday)));
        });
    }

    [Fact]
    public void AGrantWaitsUntilItIsClaimedAndIsPaidOnce()
    {
        // The client is closed before the restart, as the server it talks to is about to go.
        using (var client = new TestClient(server))
            client.Enter(server, "墨白");
        server.Do(player =>
        {
            RewardCenter.Give(player, "灯会", "", "9,99902,5");
            RewardCenter.Give(player, "灯会", "", "9,99902,7|9,99901,100");
        });
        server.Dispose();
        server = NewServer();

        using var returned = new TestClient(server);
        returned.Enter(server, "墨白");
        var (gold, grants) = (server.See(player => player.User.gold), ObjectHelper.Get<List<RewardCenterValue>>(returned.Ask(10, 1)["awardList"]));
        // The later grant is listed first, so grants[1] is the one of 5 gold.
        Assert.Equal([7, 5], grants.Select(static grant => grant.rewarddata[0].num));
        // The same grant is claimed twice: the first time it pays, the second time it is refused.
        Assert.Equal([1, 0], new[] { 1, 2 }.Select(_ => returned.Ask(10, 2, new { tid = grants[1].tid })["result"]));
        returned.Ask(10, 3);
        // The 5 claimed alone and the 7 claimed with the rest make 12; with nothing left the mark
        // goes out.
        Assert.Equal((gold + 12, 0), server.See(player => (player.User.gold, player.User.GetMark(Marks.Rewards))));
    }
}
