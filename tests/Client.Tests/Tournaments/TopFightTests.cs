/*
 * Follows the top fight on the server through whole weeks, without screens, by moving a fake clock
 * to named moments and sending requests. The clock and the folder with the state file outlive a
 * server, so Stop and Start play a restart in the middle of a week. Requests that must succeed go
 * through Ask, which checks the result; those that should be refused go to the client directly.
 * Check compares a bracket's rounds with each other and with the recorded fights.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Weeks of the top fight, by the clock.</summary>
public sealed class TopFightTests : IDisposable
{
    /// <summary>
    /// Holds the state file that a restarted server reads again.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("sixfold").FullName;
    readonly FakeClock clock = new();
    Server server;
    TestClient client;

    public TopFightTests() => Start();

    World World => server.World;

    /// <summary>
    /// Holds only while one player is in the world; with more, Single throws.
    /// </summary>
    Player Player => World.Players.Single();

    public void Dispose()
    {
        // The server goes first, as its state file lies in the folder that is deleted next.
        Stop();
        Directory.Delete(folder, true);
    }

    /// <summary>
    /// Also serves as the second half of a restart. Level and VIP are set again each time, and the
    /// random numbers begin anew from the same seed, while time goes on from where the clock
    /// stands.
    /// </summary>
    void Start()
    {
        server = new Server(new WorldOptions { ContentFolder = Project.Content, Clock = clock, Random = new Random(5), StartingPlayer = "middle", StateFile = Path.Combine(folder, "world.db") });
        client = new TestClient(server);
        client.Enter(server, "墨白");
        server.Do(static player => (player.User.level, player.User.vip_lv) = (60, 8));
    }

    void Stop()
    {
        client.Dispose();
        server.Dispose();
    }

    /// <summary>
    /// Asking for the moment that has just been reached leads a week further: "Tue 9:00" twice in a
    /// row gives two Tuesdays.
    /// </summary>
    void WaitUntil(string time) => clock.Advance(TimeSpan.FromSeconds(World.Next(time) - World.Now));

    T Ask<T>(int command, object? arguments = null) where T : new()
    {
        var reply = client.Ask(21, command, arguments ?? new { });
        // Some replies carry the result in a field of its own, others in the reply itself; either
        // way anything but 1 fails the test.
        Assert.Equal(1, ObjectHelper.Get<ActionResult>(reply["actionResult"] ?? reply).result);
        return ObjectHelper.Get<T>(reply);
    }

    /// <summary>
    /// Only the top fight's own grants, told by their title, so other rewards don't disturb the
    /// counts.
    /// </summary>
    List<RewardCenter.Grant> Grants() => server.See(static player => player.Part<RewardCenter.State>().Grants.FindAll(static grant => grant.Title == "巅峰赛"));

    /// <summary>
    /// Single also checks that exactly one stage is open at the moment asked for.
    /// </summary>
    TopFightPanelValue Stage() => ObjectHelper.Get<List<TopFightPanelValue>>(client.Ask(21, 20, new { })["listvo"]).Single(static stage => stage.open > 0);

    /// <summary>
    /// Saturday and Sunday have a command of their own. Group 0 is answered with the player's own
    /// group, whose number the tests read from the reply.
    /// </summary>
    OpenTopFightWedndayRetValue Bracket(int gid) => Ask<OpenTopFightWedndayRetValue>(World.Today.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday ? 32 : 24, new { gid });

    /// <summary>What the hub says of it.</summary>
    object Card() => ((object?[])client.Ask(39, 50)["listvo"]!).Cast<ASObject>().Single(static card => card["module"] is "StrongestMatch")["offer"]!;

    /// <summary>Everybody's game ends as the bracket says, and the winners meet.</summary>
    void Check(OpenTopFightWedndayRetValue bracket, int rounds, int games)
    {
        // The round to come is listed with those played, up to four: after 1 round there are 2,
        // after 4 still 4.
        Assert.Equal(Math.Min(rounds + 1, 4), bracket.listvo.Count);
        foreach (var (index, round) in bracket.listvo.Take(rounds).Index())
        {
            // A match is over when one side has the wins it needs, given as games: 2 in the
            // groups, 3 at the weekend.
            Assert.All(round.battle_info, match => Assert.Equal(games, Math.Max(match.ak.win, match.df.win)));
            // The order counts, too: the winners of the first two matches are the two sides of the
            // next round's first match, and so on. The last round has none to compare with.
            if (index + 1 < bracket.listvo.Count)
                Assert.Equal(round.battle_info.Select(static match => (match.ak.win > match.df.win ? match.ak : match.df).accountid),
                    bracket.listvo[index + 1].battle_info.SelectMany(static match => new[] { match.ak.accountid, match.df.accountid }));
        }

        // Samples the first match of the last round played: each recorded fight must name the same
        // winner as the bracket.
        foreach (var game in bracket.listvo[rounds - 1].battle_info[0].battle_result)
            Assert.Equal(game.win == 1 ? "ATTACKER" : "DEFENCER", client.Ask<BattleFightValue>(20, 6, new { game.battle_key }).battleInfo!.btResult);
    }

    /// <summary>Also that in which a long absence ceases to be made up for.</summary>
    [Fact]
    public void EachWeekThatHasBegunHasItsChampion()
    {
        WaitUntil("Sat 11:00");
        Ask<ASObject>(20);
        Stop();
        // 93 days are 13 weeks and 2 days, so Saturday becomes Monday and a new term has just
        // begun.
        clock.Advance(TimeSpan.FromDays(93));
        Start();
        Assert.Equal(DayOfWeek.Monday, World.Today.DayOfWeek);
        // The present term has no champion yet, so the hall holds one less than its number.
        Assert.Equal(server.See(static player => TopFightWeek.Of(player.World).Term) - 1, server.See(static player => player.World.Part<HallOfFame.State>().Terms.Count));
    }

    [Fact]
    public void AWeekGoesItsWay()
    {
        WaitUntil("Mon 9:00");
        Assert.Equal((1, 1), (Stage().id, Stage().sign));
        // This signs the player up: the sign goes from 1 on Monday to 2 on Tuesday.
        Ask<ASObject>(21);
        WaitUntil("Tue 9:00");
        Assert.Equal((2, 2), (Stage().id, Stage().sign));
        var panel = ObjectHelper.Get<TopFightTusedayPanelVO>(client.Ask(21, 22, new { })["listvo"]);
        Assert.Equal(15, panel.challenge.Count);
        foreach (var opponent in panel.challenge)
            Ask<ASObject>(23, new { opponent.accountid });
        // Each opponent can be fought once; a second try is refused.
        Assert.Equal(0, ObjectHelper.Get<ActionResult>(client.Ask(21, 23, new { panel.challenge[0].accountid })).result);
        var after = ObjectHelper.Get<TopFightTusedayPanelVO>(client.Ask(21, 22, new { })["listvo"]);
        // A fight brings 2 points and a win 8 more, so 15 fights give from 30 to 150.
        Assert.Equal(15 * 2 + 8 * after.challenge.Sum(static one => one.win), after.selfdata!.score);
        Assert.Equal(1, after.challenge[0].win);

        WaitUntil("Wed 9:00");
        // The new power has to show in the bracket after command 30, while the first round is
        // still to come.
        server.Do(static player => player.User.battle_num = 77_777);
        Ask<ASObject>(30);
        Assert.Contains(Bracket(Bracket(0).gid).listvo[0].battle_info, static match => 77_777 == (match.ak.nickname == "墨白" ? match.ak : match.df).power);

        WaitUntil("Wed 13:00");
        Assert.Contains("预选赛", Grants()[^1].Text);
        Assert.Equal((3, 2), (Stage().id, Stage().sign));
        var own = Bracket(0).gid;
        Check(Bracket(own), 1, 2);
        Assert.Contains(Bracket(own).listvo[0].battle_info, match => match.ak.nickname == "墨白" || match.df.nickname == "墨白");
        // Kept to compare after the restart: results already known must not be drawn again.
        var first = Bracket(own).listvo[0].battle_info.ConvertAll(static match => match.ak.win);

        Stop();
        Start();
        WaitUntil("Thu 20:15");
        Check(Bracket(own), 4, 2);
        Assert.Equal(first, Bracket(own).listvo[0].battle_info.ConvertAll(static match => match.ak.win));
        Assert.Contains("精英赛", Grants()[^1].Text);
        WaitUntil("Fri 13:00");
        Assert.Equal(4, Stage().id);
        WaitUntil("Sat 13:00");
        Check(Bracket(1), 1, 3);
        var card = Card();
        WaitUntil("Sun 20:00");
        Check(Bracket(1), 4, 3);
        // The hub's card must say something else once the final is over.
        Assert.NotEqual(card, Card());

        var final = Bracket(1).listvo[3].battle_info[0];
        var champions = Ask<OpenTopFightPassTopListVO>(27).listvo;
        Assert.Equal((final.ak.win > final.df.win ? final.ak : final.df).accountid, champions[0].listvo[0].accountid);
        // The newest term comes first; three came before the one played here.
        Assert.Equal([4, 3, 2, 1], champions.Select(static term => term.num));
        Assert.NotEqual(1, champions.DistinctBy(static term => term.listvo[0].accountid).Count());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AGuessIsPaid(bool isWon)
    {
        WaitUntil("Fri 13:00");
        Stage();
        server.Do(static player => player.User.gold = 5000);
        var list = Ask<OpenTopFightCheerListVO>(25);
        // A stake of type 3 is refused and costs nothing: the 2000 missing below are those of type
        // 2 alone.
        Assert.Equal(0, ObjectHelper.Get<ActionResult>(client.Ask(21, 26, new { list.listvo[3].accountid, ctype = 3 })).result);
        Ask<ASObject>(26, new { list.listvo[3].accountid, ctype = 2 });
        Assert.Equal(3000, Player.User.gold);
        // One guess a player: a second is refused, even for somebody else.
        Assert.Equal(0, ObjectHelper.Get<ActionResult>(client.Ask(21, 26, new { list.listvo[2].accountid, ctype = 2 })).result);
        var later = Ask<OpenTopFightCheerListVO>(25);
        Assert.Equal((2, list.listvo[3].accountid, list.money + 2000), (later.selflist.type, later.selflist.vote_accountid, later.money));

        WaitUntil("Sun 19:00");
        server.Do(player =>
        {
            // Only the final is left, so the choice can be set late: one of the two finalists, or
            // somebody from the field who has not won a match.
            var last = player.World.Part<TopFightWeek.State>().Last;
            player.Part<TopFight.Own>().Backed = isWon ? last.NextMatches().Single().First : last.Field.First(one => last.WinsOf(one.Id) == 0).Id;
        });
        WaitUntil("Sun 20:01");
        var reward = ResourceValue.ParseAll(Grants().Single().Reward).Single();
        // The gain depends on the odds, so only its range is checked; a lost guess brings silver
        // instead.
        if (isWon)
            Assert.InRange(reward.num, 100, 20_000);
        Assert.Equal(isWon ? MajorType.Gold : MajorType.Silver, reward.id);
    }

    /// <summary>Whoever beats people with higher numbers would else be backed at the odds of an outsider, by himself above all.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void PeopleBackPlayersByHowTheyFight(bool isUndressed)
    {
        using var top = new Server(new WorldOptions { ContentFolder = Project.Content, Clock = clock, Random = new Random(5), StartingPlayer = "top" });
        using var strong = new TestClient(top);
        strong.Enter(top, "墨白");
        strong.Ask(21, 20);
        // Read before anything is taken off, since the rivals are measured by the full strength in
        // both cases.
        var power = top.See(static player => player.User.battle_num);
        if (isUndressed)
            top.Do(static player =>
            {
                player.Things.Equips.ForEach(static piece => piece.hpos = 0);
                player.Things.Treasures.ForEach(static treasure => treasure.hpos = 0);
                player.Things.Stones.ForEach(static stone => stone.suit = 0);
            });
        // Comes after the undressing and before the power is read again for the field.
        strong.Ask(2, 12);
        top.Do(player =>
        {
            var week = player.World.Part<TopFightWeek.State>();
            // A field of 16: the player and 15 others shown with a tenth more than his full power,
            // 110,000 for 100,000. Their number is higher, but the crowd must still put most on
            // him.
            week.Last.Field = [new Contestant { Id = player.Id, Power = player.User.battle_num }, .. week.Field.Take(15).Select(one => new Contestant { Id = one.Id, Power = power * 11 / 10 })];
            TopFightGuesses.Open(player.World);
        });
        Assert.Equal(top.See(static player => player.Id), top.See(static player => player.World.Part<TopFightGuesses.State>().Crowd.MaxBy(static one => one.Value.Sum()).Key));
    }

    [Fact]
    public void WhoeverComesOnATuesdayIsInForTheFirstTime()
    {
        WaitUntil("Tue 9:00");
        Assert.Equal((2, 2), (Stage().id, Stage().sign));
        WaitUntil("Tue 9:00");
        // A week later nobody has signed up, so the sign is 1; the setting made next signs him up
        // by itself for the Tuesday after.
        Assert.Equal((2, 1), (Stage().id, Stage().sign));
        Ask<ASObject>(33, new { type = 1, value = 1 });
        WaitUntil("Tue 9:00");
        Assert.Equal((2, 2), (Stage().id, Stage().sign));
    }

    [Fact]
    public void WhoeverWantsToNeedsNotBeThereForHisFights()
    {
        WaitUntil("Mon 9:00");
        Stage();
        Ask<ASObject>(21);
        // Start gives VIP 8, which is too little for this setting; the threshold itself is enough.
        Assert.Equal(0, ObjectHelper.Get<ActionResult>(client.Ask(21, 33, new { type = 2, value = 1 })).result);
        server.Do(static player => player.User.vip_lv = TopFightStage.VipOfFights);
        Ask<ASObject>(33, new { type = 2, value = 1 });
        WaitUntil("Tue 9:00");
        // No challenge was sent, so a battle key for each opponent shows that the fights were
        // fought without him.
        Assert.All(ObjectHelper.Get<TopFightTusedayPanelVO>(client.Ask(21, 22, new { })["listvo"]).challenge, static opponent => Assert.NotEmpty(opponent.battle_key));
    }

    [Fact]
    public void EveryPlayersFightsCanBeSeenThroughTheDay()
    {
        WaitUntil("Mon 9:00");
        // The other clients leave at once, but their players stay in the world and take part.
        foreach (var name in (ReadOnlySpan<string>)["青衫", "秋水"])
        {
            using var other = new TestClient(server);
            other.Enter(server, name);
        }

        World.Do(() =>
        {
            foreach (var player in World.Players)
                (player.User.level, player.Part<TopFight.Own>().IsSignedUp, player.Part<TopFight.Own>().FightsByItself) = (60, true, true);
        });
        WaitUntil("Tue 9:00");
        // The meetings of all players are asked for through one client, so fights that are not his
        // own must be found as well.
        Assert.All(World.Players.SelectMany(static player => player.Part<TopFight.Own>().Meetings), meeting =>
            Assert.NotNull(client.Ask<BattleFightValue>(20, 6, new { battle_key = meeting.Key }).battleInfo));
    }

    /// <summary>Whatever day it is, the card of today tells how long it still takes.</summary>
    [Theory]
    [InlineData("2026-05-18 09:00:00", 1, "预选赛将在14:30:00后开始")]
    [InlineData("2026-05-18 23:10:00", 1, "数据处理中.(00:20:00)")]
    [InlineData("2026-05-19 23:40:00", 1, "数据处理中.")]
    [InlineData("2026-05-20 10:00:00", 2, "比赛进行中.(35:54:00后结束)")]
    [InlineData("2026-05-22 10:00:00", 3, "竞猜进行中.(13:30:00后结束)")]
    [InlineData("2026-05-24 10:00:00", 0, "")]
    public void TodaysCardCountsDown(string time, int card, string text)
    {
        Services.Clock = new FakeClock();
        // The text is read as UTC. Monday 9:00 and 14:30:00 more make 23:30, the same end that
        // 23:10 reaches in 20 minutes. Hours run past 24, as in 35:54:00, and Sunday has card 0
        // with no text.
        Assert.Equal((card, text), StageClock.Tell((int)new DateTimeOffset(DateTime.Parse(time, System.Globalization.CultureInfo.InvariantCulture), TimeSpan.Zero).ToUnixTimeSeconds(), "."));
    }
}
