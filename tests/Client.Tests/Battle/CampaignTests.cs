/*
 * Plays the server's campaign, the visits to the god of fortune and the road that pays by time,
 * through numbered requests of a TestClient, and compares the answers with the player's state on
 * the server. Each test has a server of its own with a fixed seed and a FakeClock, so hours and
 * days pass only when a test advances them. A test usually gives the player strength and orders
 * first, sets out for a place, then fights its waves in order or sweeps it. What came of it is
 * read back through User and Place, which ask anew at each use.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Roads on which players fight, and what a day allows there.</summary>
public sealed class CampaignTests : IDisposable
{
    readonly FakeClock clock = new();
    readonly Server server;
    readonly TestClient client;

    public CampaignTests()
    {
        server = new Server(new WorldOptions { ContentFolder = Project.Content, Clock = clock, Random = new Random(4) });
        client = new TestClient(server);
        client.Enter(server, "墨白");
    }

    public void Dispose()
    {
        client.Dispose();
        server.Dispose();
    }

    /// <summary>
    /// Each read takes a fresh copy on the server. A copy kept in a local therefore stays as it
    /// was, and later reads can be compared with it.
    /// </summary>
    UserValue User
    {
        get
        {
            var user = server.See(static player => ObjectHelper.Copy(player.User));
            return user;
        }
    }

    /// <summary>
    /// Besides the level this fills the orders to 100 and empties the experience, so a second call
    /// undoes what earlier fights have spent or earned. It needs a hero whose is_on is 1, and fails
    /// without one.
    /// </summary>
    void Strengthen(int level) => server.Do(player =>
    {
        (player.User.level, player.User.exp, player.User.orders) = (level, 0, 100);
        player.Things.Heroes.Find(hero => hero.is_on == 1)!.hero_level = 150;
    });

    /// <summary>
    /// Online is looked at inside World.Do, and the captured local carries the answer out.
    /// </summary>
    bool IsAlone
    {
        get
        {
            var isAlone = false;
            server.World.Do(() => isAlone = !server.World.Online.Any());
            return isAlone;
        }
    }

    /// <summary>
    /// The answer is 1 when the player may go there and 0 when he may not.
    /// </summary>
    object? SetOut(int place, int difficulty) => client.Ask(4, 7, new { dungeon_id = 66001, npc_id = place, type_army = difficulty })["result"];

    /// <summary>
    /// Fights one wave; waves count from 1 and have to be asked for in their order.
    /// </summary>
    BattleFightValue Fight(int place, int difficulty, int wave) => client.Ask<BattleFightValue>(4, 2, new { a1 = 15032, dungeon_id = 66001, npc_id = place, type_army = difficulty, wave, token = "" });

    /// <summary>
    /// Counts from 0 within the first chapter of the list: Place(0) is 661001 and Place(1) is
    /// 661002.
    /// </summary>
    ASObject Place(int index) => (ASObject)((object?[])((ASObject)((object?[])client.Ask(4, 1)["listvo"]!)[0]!)["npc_info"]!)[index]!;

    [Fact]
    public void APlaceIsWonWaveByWaveAndBringsWhatItsRecordSays()
    {
        Strengthen(5);
        // The three are tried from left to right: a place whose forerunner isn't won, a difficulty
        // that isn't open yet, and the one way that is. The allowed one comes last, so it is the
        // one the fights below go on from.
        Assert.Equal([0, 0, 1], [SetOut(661002, 1), SetOut(661001, 2), SetOut(661001, 1)]);
        var before = User;
        // The second wave is refused before the first is won. As the state was copied before this,
        // the sums below also show that a refusal costs nothing.
        Assert.Equal(0, Fight(661001, 1, 2).actionResult!.result);
        var fight = Fight(661001, 1, 1);
        Assert.Equal("ATTACKER", fight.battleInfo!.btResult);
        // A won fight takes 5 orders, here from 100 to 95, and pays just what its answer names.
        Assert.Equal((before.silver + fight.silver, before.exp + fight.getexp, before.orders - 5), (User.silver, User.exp, User.orders));
        Assert.True(fight.silver > 0 && fight.getexp > 0);
        Assert.Equal((1, 1, 1), (Place(0).Int("degree"), Place(0).Int("fight"), Place(1).Int("show")));
        // A wave that is won can't be fought again without setting out once more.
        Assert.Equal(0, Fight(661001, 1, 1).actionResult!.result);

        // Three waves, of which only the last brings something.
        SetOut(661002, 1);
        // This win is there to open 661003, as the one at 661001 opened 661002.
        Fight(661002, 1, 1);
        SetOut(661003, 1);
        Assert.Equal([0, 0], [Fight(661003, 1, 1).silver, Fight(661003, 1, 2).silver]);
        Assert.True(Fight(661003, 1, 3).silver > 0);
    }

    [Fact]
    public void ADayAllowsTenFightsAndTheNextOneTenMore()
    {
        Strengthen(5);
        SetOut(661001, 1);
        Fight(661001, 1, 1);
        // A sweep fights all that the day has left: ten less the one above makes nine.
        var sweep = client.Ask(4, 3, new { dungeon_id = 66001, npc_id = 661001, type_army = 1 });
        Assert.Equal(9, ((object?[])sweep["rewardinfo"]!).Length);
        // Ten fights at 5 orders each, the single one and the nine of the sweep.
        Assert.Equal(100 - 50, User.orders);
        // Fifty orders are left, so it is the day's count that refuses both ways.
        Assert.Equal([0, 0], [SetOut(661001, 1), client.Ask(4, 3, new { dungeon_id = 66001, npc_id = 661001, type_army = 1 })["result"]]);

        // The price has to be asked before the purchase, to know what the purchase should take.
        var price = client.Ask(4, 20).Int("gold");
        var gold = User.gold;
        Assert.Equal(1, client.Ask(4, 21, new { dungeon_id = 66001, npc_id = 661001 })["result"]);
        Assert.Equal(gold - price, User.gold);
        // The count is read before setting out: the purchase has put it back to 0, and the place
        // is open again.
        Assert.Equal((0, 1), (Place(0).Int("fight"), SetOut(661001, 1)));
        clock.Advance(TimeSpan.FromDays(1));
        Assert.True(client.Ask(4, 20).Int("gold") == price);
    }

    /// <summary>Within a chapter later places are for higher levels, where other things lie.</summary>
    [Fact]
    public void APlaceShowsWhatItsFightsBring()
    {
        const int place = 666001;
        var found = new HashSet<int>();
        // Things fall by chance, and the sets must match exactly in the end. Sixty sweeps give
        // even seldom ones the chance to turn up; with far fewer the test could fail for want of
        // luck.
        for (var i = 0; i < 60; i++)
        {
            server.Do(player =>
            {
                player.User.orders = 100;
                // A fresh record with a degree counts as a place already won, so it can be swept
                // without a fight, and it has none of today's fights on it.
                player.Part<Chapters.State>().Places[place] = new Chapters.Place { Degree = 1 };
            });
            foreach (var fight in (object?[])client.Ask(4, 3, new { dungeon_id = 66006, npc_id = place, type_army = 1 })["rewardinfo"]!)
                found.UnionWith(ObjectHelper.Get<List<ResourceValue>>(((ASObject)fight!)["spoils"]).Select(static thing => thing.id));
        }

        var shown = server.See(player => player.World.Tables.Get<XmlStronghold>(place).mission_rewards);
        // One side is a set and the other isn't, so this also demands that the record names no
        // thing twice.
        Assert.Equal(ResourceValue.ParseAll(shown).Select(static thing => thing.id).Order(), found.Order());
    }

    [Fact]
    public void TheGodOfFortuneGivesAsMuchForASweepAsForTheBestFight()
    {
        Strengthen(27);
        client.Ask(4, 12, new { dungeon_id = 250001 });
        var won = client.Ask<BattleFightValue>(4, 13, new { a1 = 15032, dungeon_id = 250001, wave = 1, token = "" }).silver;
        // Taken after the fight, so that only the silver of the sweep is counted.
        var before = User.silver;
        client.Ask(4, 28, new { dungeon_id = 250001, batch = 1 });
        Assert.Equal(before + won, User.silver);
    }

    [Fact]
    public void ATokenOpensTheWayToTheGodOfFortuneOnceMore()
    {
        const int token = 12086;
        Strengthen(27);
        server.Do(static player => player.Add($"6,{token},1"));
        // Nothing is fought until the assertion walks through this sequence, and walking through
        // it again would fight again. Each round notes whether silver came and how many tokens are
        // left after it.
        var tokens = Enumerable.Range(0, 4).Select(_ =>
        {
            client.Ask(4, 12, new { dungeon_id = 250001 });
            var hasWon = client.Ask<BattleFightValue>(4, 13, new { a1 = 15032, dungeon_id = 250001, wave = 1, token = "" }).silver > 0;
            return (hasWon, server.See(static player => player.Count(ResourceType.DirectBid, token)));
        });
        // Two visits are free and leave the token alone, the third uses it up, and the fourth
        // finds neither and brings nothing.
        Assert.Equal([(true, 1), (true, 1), (true, 0), (false, 0)], tokens);
    }

    [Fact]
    public void WhoHasGrownShakesMoreOutOfTheGodOfFortune()
    {
        // Only level and orders are given here; the hero stays weak, so the first win is a small
        // one.
        server.Do(static player => (player.User.level, player.User.orders) = (27, 100));
        client.Ask(4, 12, new { dungeon_id = 250001 });
        var won = client.Ask<BattleFightValue>(4, 13, new { a1 = 15032, dungeon_id = 250001, wave = 1, token = "" }).silver;
        // The level stays 27, so what the sweep brings beyond the first win comes from the hero's
        // new strength.
        Strengthen(27);
        var before = User.silver;
        client.Ask(4, 28, new { dungeon_id = 250001, batch = 1 });
        Assert.True(User.silver - before > won, $"{won}, then {User.silver - before}");
    }

    /// <summary>The line-up fights on while nobody looks.</summary>
    [Fact]
    public void TheRoadPaysByTimeWhetherThePlayerIsThereOrNot()
    {
        Strengthen(20);
        Assert.Equal(1, client.Ask<BattleFightValue>(42, 2).win);
        Assert.Equal(661001, client.Ask(42, 1).Int("gid"));
        var fight = client.Ask<BattleFightValue>(42, 6);
        Assert.Equal(57, fight.actionResult!.cold_time);
        Assert.Contains(fight.rewardInfo!, reward => reward.id == MajorType.Silver && reward.num > 0);
        // The clock hasn't moved since the last fight, so the wait it named still runs and the
        // next is refused.
        Assert.Equal(0, client.Ask<BattleFightValue>(42, 6).actionResult!.result);

        client.Stop();
        // The server notices the parting in its own time. Were the clock advanced before that, the
        // hours wouldn't all count as absence.
        Assert.True(SpinWait.SpinUntil(() => IsAlone, FakeClock.Patience));
        clock.Advance(TimeSpan.FromHours(5));
        // Read after the five hours but before the return: the silver is added on entering, not
        // while he is away.
        var silver = User.silver;
        client.Connect();
        var report = (ASObject)((ASObject)client.Enter(server, "墨白")["playerVO"]!)["gj"]!;
        // The absence is told in seconds, 5 * 3600 = 18000, and the silver in the report is just
        // what the player has gained.
        Assert.Equal((5 * 3600, silver + report.Int("silver")), (report.Int("mtime"), User.silver));
    }

    [Fact]
    public void ALevelThatAnAbsenceBringsCallsToWhatItOpens()
    {
        Strengthen(41);
        // With 1 as the experience needed, whatever the road pays is enough for the next level.
        server.Do(static player => (player.User.max_exp, player.Part<Road.State>().Stage) = (1, 50));
        server.World.RunEverySecond();
        client.Stop();
        Assert.True(SpinWait.SpinUntil(() => IsAlone, FakeClock.Patience));
        clock.Advance(TimeSpan.FromHours(5));
        client.Connect();
        client.Enter(server, "墨白");
        server.World.RunEverySecond();
        // The absence lifts him by one level, from 41 to 42. The mark is looked at only after the
        // world has run a second with him back.
        Assert.Equal((42, 1), (User.level, User.GetMark(Marks.Dragon)));
    }
}
