/*
 * Checks the daily duels from three sides: by taps in the client, by plain requests to the server,
 * and on a server whose player has gone away. Duels are fought when the clock reaches their hours,
 * so the tests are built on moving the clock and on whether the player joined before or after
 * that. A test makes its own host or server, because the moment of entering is part of what is
 * tested. Day and Tokens read the client's models afresh at each use and thus follow the replies
 * as they come in.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Three duels a day.</summary>
public sealed class DailyDuelTests
{
    const string Place = "Modules/Fighting/";
    /// <summary>
    /// The item paid for duels won, one for each win.
    /// </summary>
    const int Token = 12132;

    /// <summary>
    /// Throws until the first reply has filled the model, so wait for mFightingInfoVO before using
    /// it.
    /// </summary>
    static FightingInfoVO Day => ModelManager.GetModel<FightingModel>().mFightingInfoVO!.info;

    static long Tokens => ModelManager.GetModel<GlobalModel>().GetDirectCountByID(Token);

    [Fact]
    public void WhoJoinsLateFightsWhatHeHasMissedAndTheLastDuelComesByItself()
    {
        using var host = new ClientHost(new HostOptions { Player = "middle" });
        host.Enter();
        // One minute before the last duel at 22:00, so joining now brings the two missed ones and
        // leaves the third to come.
        host.WaitUntil("21:59");
        host.OpenModule(ModuleName.Fighting);
        host.RunUntil(static () => ModelManager.GetModel<FightingModel>().mFightingInfoVO is not null);
        host.Run(0.3f);
        // Counted before joining, because the missed duels pay tokens as well.
        var tokens = Tokens;
        host.Tap(Place + "BackgroundOne/FightButton");
        host.RunUntil(static () => Day.battle.Length == 2);
        host.Run(0.3f);

        // The first bonus is free.
        var gold = GlobalModel.GetUser().gold;
        // Waits for costnum to follow before the next tap. Draw 1 costs nothing and draw 2 costs
        // 10, hence the 10 gold below.
        for (var draw = 1; draw <= 2; draw++)
        {
            host.Tap(Place + "BackgroundTwo/GetFightAdd");
            host.RunUntil(() => Day.akinfo.costnum == draw);
            host.Run(0.7f);
        }

        Assert.Equal(gold - 10, GlobalModel.GetUser().gold);

        host.Tap(Place + "BackgroundTwo/LootButton");
        host.Run(0.5f);
        host.Clock.Advance(TimeSpan.FromMinutes(1));
        host.RunUntil(static () => Day.battle.Length == 3);
        // With the third duel fought there is none left to wait for, and ttime says so with -1.
        Assert.Equal(-1, Day.ttime);
        Assert.Equal(Day.battle.Count(static duel => duel.win == 1), Day.win);
        Assert.Equal(tokens + Day.win, Tokens);

        host.Run(0.3f);
        // The button was tapped while there were two duels, so three rows show that the list has
        // taken in the one that came later.
        Assert.Equal(3, host.Find("FightingTodayInfoWin(Clone)/ScrollView/ListContent").GetBelow<FightingInfoItemRenderer>(false).Count);
        host.Tap("FightingTodayInfoWin(Clone)/ScrollView/ListContent/FightingInfoItemRenderer(Clone)/Button");
        FinishedFight.Leave(host);
    }

    [Fact]
    public void NobodyHasFoughtBeforeHeWasThere()
    {
        using var host = new ClientHost(new HostOptions { Player = "middle" });
        // The clock is moved before the player enters. In the other order he would have been there
        // for the earlier hours.
        host.WaitUntil("18:30");
        host.Enter();
        // Asks the server anew at each call and returns the hours of the duels on record.
        int[] Hours() => [.. ObjectHelper.Get<FightingInfoVO>(host.Ask(34, 1, new ASObject { ["active"] = 1 })["info"]).battle.Select(static duel => duel.time)];
        Assert.Empty(Hours());
        host.WaitUntil("22:00");
        Assert.Equal([22], Hours());
    }

    [Fact]
    public void ScriptsReadPrices()
    {
        using var host = new ClientHost();
        using var scripts = new ScriptState();
        Assert.Equal("9 99902 20", scripts.DoString("""
            local price = ModelManager.GetModel("FightingModel"):GetResourceValue("9,99902,20")
            return price.type .. " " .. price.id .. " " .. tostring(price.count)
            """));
    }

    [Fact]
    public void WhoIsAwayFightsOnForAWeekAndReadsOfIt()
    {
        var clock = new FakeClock();
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, Clock = clock, Random = new Random(1), StartingPlayer = "middle" });
        // The inner block ends the connection, which is what makes the player go away; the server
        // lives on.
        using (var client = new TestClient(server))
        {
            client.Enter(server, "远行人");
            client.Ask(34, 4);
        }

        var player = server.See(static player => player);
        // The server notices the lost connection in its own time, so this waits in real time.
        // Moving the clock sooner could count the days as spent online.
        while (player.IsOnline)
            Thread.Sleep(1);
        clock.Advance(TimeSpan.FromDays(12));
        server.World.Do(static () => { });
        // Three duels a day for seven days make 21 letters, and the range leaves room for one more
        // day. Twelve days without a limit would give about 36.
        Assert.InRange(player.Part<Mailbox.State>().Letters.Count(static letter => letter.Sender == "切磋场"), 21, 24);
        Assert.Empty(player.Part<DailyDuels.State>().Duels);
    }
}
