/*
 * Runs a local server on a fake clock through the weeks of a siege and checks what it answers and
 * what it keeps. The constructor starts a server and enters it with a client. Tests then move the
 * clock with To, send commands through Ask or Refused, and read or change the server's state
 * through See and Do. End followed by Begin is a restart: both objects are replaced, while the
 * clock and the state file in the folder remain. Dispose ends the last pair and removes the
 * folder.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The siege from the server's side: a week by the clock.</summary>
public sealed class SiegeTests : IDisposable
{
    const string Name = "墨白";
    const int Minute = 60;

    /// <summary>
    /// Holds world.db and outlives each server, so that a server begun after End finds the state of
    /// the one before.
    /// </summary>
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    /// <summary>A Wednesday morning.</summary>
    FakeClock clock = new();
    /// <summary>
    /// Replaced together with the client whenever a test restarts, so neither may be kept in a
    /// local variable across End.
    /// </summary>
    Server server;
    TestClient client;

    /// <summary>
    /// The initialisers of folder and clock have run by now, and Begin needs both.
    /// </summary>
    public SiegeTests() => (server, client) = Begin();

    public void Dispose()
    {
        // The server goes first, as its state file lies in the folder that is deleted next.
        End();
        folder.Delete(true);
    }

    (Server, TestClient) Begin()
    {
        // Takes the clock field as it is at the time of the call, so a test that wants another
        // clock has to set it before Begin. The fixed seed starts the same sequence of random
        // numbers for each server, also after a restart.
        var begun = new Server(new WorldOptions { ContentFolder = Project.Content, Clock = clock, Random = new Random(1), StartingPlayer = "top", StateFile = Path.Combine(folder.FullName, "world.db") });
        var entered = new TestClient(begun);
        entered.Enter(begun, Name);
        return (begun, entered);
    }

    void End()
    {
        client.Dispose();
        server.Dispose();
    }

    /// <summary>
    /// See wants a result, so a change that has none returns true.
    /// </summary>
    void Do(Action<Player> change) => server.See(player =>
    {
        change(player);
        return true;
    });

    /// <summary>
    /// Asks the world how many seconds lie between now and the next such time, and advances by
    /// them: from 19:59, "20:00" is 60 seconds away. Without a day the time alone decides.
    /// </summary>
    void To(string time) => clock.Advance(TimeSpan.FromSeconds(server.See(player => player.World.Next(time) - player.World.Now)));

    ASObject Ask(int command, object? content = null)
    {
        var reply = client.Ask(40, command, content);
        // The message is compared along with the result, so that a refusal shows its reason in the
        // failed assertion. With result 1 it is replaced by an empty text and can't matter.
        Assert.Equal((1, ""), (reply["result"], Equals(reply["result"], 1) ? "" : reply["msg"]));
        return reply;
    }

    /// <summary>
    /// The counterpart of Ask: the command must fail with result 0, and the message is returned for
    /// the test to search.
    /// </summary>
    string Refused(int command, object? content = null)
    {
        var reply = client.Ask(40, command, content);
        Assert.Equal(0, reply["result"]);
        return (string)reply["msg"]!;
    }

    /// <summary>
    /// Each read sends command 1 again. Compare several fields on one copy, as they might otherwise
    /// come from different answers.
    /// </summary>
    GroupWarValue Week => ObjectHelper.Get<GroupWarValue>(Ask(1)["listvo"]);

    static List<T> Rows<T>(ASObject reply) where T : class, new() => ObjectHelper.Get<List<T>>(reply["listvo"]);

    /// <summary>
    /// Reads the first page only. Type 1 gives the duels on show at this moment, type 2 those that
    /// have been shown.
    /// </summary>
    List<GroupWarReportValue> Duels(int day, int type = 1) => Rows<GroupWarReportValue>(Ask(8, new { day, type, page = 1, nickname = "" }));

    /// <summary>Every duel of an evening, as the lists of records show them.</summary>
    List<GroupWarReportValue> Records(int day)
    {
        // Thursday, Friday and Saturday have commands of their own, and the other days share
        // command 8.
        ASObject Page(int page) => day switch
        {
            4 => Ask(9, new { cityid = 0, round = 1, page, ak_unique = "", df_unique = "" }),
            5 => Ask(10, new { cityid = 0, type = 2, page, nickname = "" }),
            6 => Ask(12, new { round = 1, page, ctype = 0, nickname = "" }),
            _ => Ask(8, new { day, type = 2, page, nickname = "" }),
        };
        // Page 1 is asked for twice, first for the number of pages and then for its rows. A
        // pagecount of 0 gives an empty list.
        return [.. Enumerable.Range(1, Page(1).Int("pagecount")).SelectMany(page => Rows<GroupWarReportValue>(Page(page)))];
    }

    [Fact]
    public void AWeekTakesItsCourse()
    {
        // One entry for each day from Monday to Saturday: 2 is over, 1 is today, 0 is still to
        // come. On a Wednesday that makes two days over and one running.
        Assert.Equal([2, 2, 1, 0, 0, 0], Week.round);
        To("Sun 12:00");
        var week = Week;
        Assert.Equal((3, 2, 0), (week.passhow, week.showinfo.flag, week.showinfo.cfight));

        // All points come from duels that can be seen again.
        int[] points = [3, 3, 3, 5, 1, 8];
        // The place in the array is the day less one, so a win on Thursday counts 5 and one on
        // Saturday 8. Whoever wins once on Tuesday and once on Saturday must be listed with 3 + 8
        // = 11.
        var duels = points.SelectMany((each, index) => Records(index + 1).Select(duel => (duel, each))).ToList();
        var winners = duels.GroupBy(static one => one.duel.wside == 1 ? one.duel.akinfo.name : one.duel.dfinfo.name).ToDictionary(static won => won.Key, static won => won.Sum(static one => one.each));
        var ranks = Rows<GroupWarPlayerRankValue>(Ask(6));
        Assert.Equal(30, ranks.Count);
        Assert.All(ranks, rank => Assert.Equal(winners[rank.nickname], rank.win));
        // Each duel's points go to one guild, so the scores of the guilds add up to the points of
        // all duels.
        Assert.Equal(duels.Sum(static one => one.each), Rows<GroupWarFamilyRankValue>(Ask(7)).Sum(static rank => rank.score));
        Assert.Equal(duels.Count, duels.Select(static one => one.duel.bkey).Distinct().Count());
        // Only the player's own duels are replayed, and the last one in addition, so that there is
        // something to check even if he never fought. The replay must name the same winner as
        // wside does.
        foreach (var (duel, _) in duels.Where(static one => one.duel.akinfo.name == Name || one.duel.dfinfo.name == Name).Append(duels[^1]))
            Assert.Equal(duel.wside == 1 ? "ATTACKER" : "DEFENCER", client.Ask<BattleFightValue>(20, 4, new { battle_key = duel.bkey }).battleInfo!.btResult);

        // Whoever looks on reads of his own guild, wherever it fights.
        var own = server.See(static player => Guilds.Own(player).Name);
        Assert.All(Enumerable.Range(Siege.FirstStronghold, Siege.Towns),
            city => Assert.Equal(own, ObjectHelper.Get<GroupWarMessageSelfValue>(Ask(21, new { day = Siege.StrongholdsDay, cityid = city })["selfDataVO"]).name));

        // Every building has its holder, and the one who holds the palace gives a banquet.
        var cities = ObjectHelper.Get<List<GroupWarBuildingInfoValue>>(Ask(12, new { round = 0, page = 1, ctype = 0, nickname = "" })["citylist"]);
        Assert.All(cities, static city => Assert.Equal((2, true), (city.flag, city.family_name.Length > 0)));
        Assert.Equal(cities.Single(static city => city.cityid == Siege.Palace).family_name, ObjectHelper.Get<GroupWarPartyValue>(Ask(13)["listvo"]).family_name);
        // The first visit to the banquet is accepted and the second refused.
        Ask(14);
        Assert.Contains("赴过宴", Refused(14), StringComparison.Ordinal);
        var letters = server.See(static player => player.Part<Mailbox.State>().Letters.FindAll(static letter => letter.Sender == "攻城战").ConvertAll(static letter => letter.Title));
        Assert.Contains("预选赛", letters);
        Assert.Contains("军团总积分", letters);

        To("Mon 6:00");
        Assert.Equal([1, 0, 0, 0, 0, 0], Week.round);
        // The new week starts with nobody signed up, while command 5 still reports a place.
        Assert.Empty(Rows<GroupWarSignValue>(Ask(2)));
        Assert.NotEqual(0, Ask(5).Int("order_num"));
    }

    /// <summary>Some countries set their clocks ahead at midnight.</summary>
    [Fact]
    public void AFridayMayBeginAtOne()
    {
        // The old server has to be gone before the clock is exchanged, since it was built with the
        // old one.
        End();
        // Clocks jump from 0:00 to 1:00 on 22 May, so that day has no midnight. It has to be the
        // Friday that follows the fake clock's start, or the test never crosses the jump.
        var summer = TimeZoneInfo.AdjustmentRule.CreateAdjustmentRule(DateTime.MinValue.Date, DateTime.MaxValue.Date, TimeSpan.FromHours(1),
            TimeZoneInfo.TransitionTime.CreateFixedDateRule(new DateTime(1, 1, 1), 5, 22), TimeZoneInfo.TransitionTime.CreateFixedDateRule(new DateTime(1, 1, 1), 10, 30));
        clock = new FakeClock { Zone = TimeZoneInfo.CreateCustomTimeZone("Town", default, "", "", "", [summer]) };
        (server, client) = Begin();
        To("Thu 23:00");
        To("Fri 2:00");
        Assert.Equal([2, 2, 2, 2, 1, 0], Week.round);
    }

    /// <summary>However long nobody looks, and also when nobody has looked yet.</summary>
    [Theory]
    [InlineData(true, 26)]
    [InlineData(false, 7)]
    public void WhoStaysAwayHasHisPartOfTheWeekThatHadBegun(bool hasLooked, int days)
    {
        if (hasLooked)
            Ask(1);
        // Read before the server ends, as the end of the week that was running when the player
        // left. The letter with the total must bear an earlier time, however late he returns.
        var sunday = server.See(static player => player.World.Next("Sun 0:00"));
        End();
        // Time passes while no server runs, so the next one has to catch up on it.
        clock.Advance(TimeSpan.FromDays(days));
        (server, client) = Begin();
        Ask(1);
        Assert.Contains(server.See(static player => player.Part<Mailbox.State>().Letters.ToList()), letter => letter.Title == "军团总积分" && letter.Time < sunday);
    }

    [Theory]
    [InlineData(21, true)]
    [InlineData(63, false)]
    public void WhoWasNotThereForAMonthHasNotFought(int days, bool hasFought)
    {
        End();
        // Both numbers are whole weeks, so he returns on a Wednesday morning, when this week's
        // Monday is already past. A letter about the preliminaries dated after that Monday shows
        // that he took part: after 21 days he did, after 63 he didn't.
        clock.Advance(TimeSpan.FromDays(days));
        (server, client) = Begin();
        Ask(1);
        var monday = server.See(static player => player.World.Last("Mon 0:00"));
        Assert.Equal(hasFought, server.See(player => player.Part<Mailbox.State>().Letters.Exists(letter => letter.Title == "预选赛" && letter.Time > monday)));
    }

    /// <summary>Everybody sees the same duels at the same time, and each of them once.</summary>
    [Fact]
    public void DuelsAreShownByATimetableThatSurvivesARestart()
    {
        To("19:59");
        Assert.InRange(Ask(8, new { day = 3, type = 1, page = 1, nickname = "" }).Int("ctime"), 1, Minute);
        To("20:00");
        Assert.Equal(1, Week.showinfo.flag);
        var first = Duels(3);
        Assert.Equal(3, first.Count);
        Assert.Empty(Duels(3, type: 2));
        // Running duels are listed only around their start. Five seconds later the list is empty,
        // although the evening goes on.
        clock.Advance(TimeSpan.FromSeconds(5));
        Assert.Empty(Duels(3));

        End();
        (server, client) = Begin();
        // The new server must still know the timetable: its ctime leads to the next start, where
        // other duels run and the first ones have moved, in the same order, to those already
        // shown.
        clock.Advance(TimeSpan.FromSeconds(Ask(8, new { day = 3, type = 1, page = 1, nickname = "" }).Int("ctime")));
        Assert.Empty(first.Select(static duel => duel.bkey).Intersect(Duels(3).Select(static duel => duel.bkey)));
        Assert.Equal(first.Select(static duel => duel.bkey), Duels(3, type: 2).Select(static duel => duel.bkey));
        To("21:00");
        Assert.Equal(1, Ask(8, new { day = 3, type = 1, page = 1, nickname = "" }).Int("finish"));
    }

    /// <summary>Nobody reads there who is about to fall.</summary>
    [Fact]
    public void DuelsSideBySideCountTheSameSurvivors()
    {
        To("20:00");
        // The step has to meet the starts of the duels. Between them the list is empty, which
        // would end the loop early instead of at the end of the evening. Within one batch, all
        // fighters of a guild must carry the same curnum.
        for (; Duels(3) is { Count: > 0 } duels; clock.Advance(TimeSpan.FromSeconds(20)))
            Assert.All(duels.SelectMany(static duel => new[] { duel.akinfo, duel.dfinfo }).GroupBy(static fighter => fighter.fname),
                static guild => Assert.Single(guild.Select(static fighter => fighter.curnum).Distinct()));
    }

    [Fact]
    public void WhoComesFromTheMapSeesTheFirstDuel()
    {
        To("Thu 20:00");
        clock.Advance(TimeSpan.FromSeconds(5));
        Ask(1);
        var match = server.See(static player => Siege.MatchesOf(player.World, Siege.TownsDay).First());
        var request = new { cityid = match.City, round = 4, page = 1, ak_unique = $"{match.Guilds[0]}", df_unique = $"{match.Guilds[1]}" };
        // Five seconds after 20:00 he waits out ctime, and the first row must then be the opening
        // duel of round 4, not a later one.
        clock.Advance(TimeSpan.FromSeconds(Ask(9, request).Int("ctime")));
        Assert.EndsWith("-4-0-0", Rows<GroupWarReportValue>(Ask(9, request))[0].bkey, StringComparison.Ordinal);

        // Nobody is invited to a last duel that has begun without him.
        GroupWarGroupInfoValue Shown() => ObjectHelper.Get<List<List<GroupWarGroupInfoValue>>>(Ask(9, request)["battlelist"])[0].Find(guild => guild.unique == request.ak_unique)!;
        Assert.Equal(GroupWarGroupInfoValue.Fighting, Shown().finish);
        // Two seconds before the match ends its last duel is still listed, marked with dayend 1,
        // but the guild no longer counts as fighting.
        clock.Advance(TimeSpan.FromSeconds(server.See(player => match.Ends - player.World.Now) - 2));
        Assert.Equal(1, Rows<GroupWarReportValue>(Ask(9, request))[0].dayend);
        Assert.NotEqual(GroupWarGroupInfoValue.Fighting, Shown().finish);
    }

    [Fact]
    public void NoGuildLeavesItsPlaceWithoutAFight()
    {
        Ask(1);
        server.Do(static player =>
        {
            var (world, state) = (player.World, Siege.Now(player.World));
            // The clock stands still and the counter only repeats the gathering. Except leaves the
            // signed guilds for which no warrior came, and a single one in any of the thirty
            // rounds fails the test.
            for (var evening = 0; evening < 30; evening++)
                Assert.Empty(state.Signed.Except(SiegeMuster.Gather(world, state, 1, world.Now).Warriors.Select(static warrior => warrior.Guild)));
        });
    }

    /// <summary>Whoever leaves his guild once it is settled fights in the evening all the same.</summary>
    [Fact]
    public void StrongholdsSendThoseWhomTheyName()
    {
        // Goes through the strongholds in order of their numbers. The lists are compared in
        // sequence, so the order counts as well as the names.
        List<string> Named() => [.. Enumerable.Range(Siege.FirstStronghold, Siege.Towns)
            .SelectMany(city => ObjectHelper.Get<List<GroupWarStrongholdHeroValue>>(Ask(10, new { cityid = city, type = 0, page = 1, nickname = "" })["herovo"])).Select(static hero => hero.name)];
        To("Sat 12:00");
        var named = Named();
        To("18:00");
        Ask(1);
        var sent = server.See(static player => Siege.Evening(player.World, Siege.PalaceDay)!.Warriors.FindAll(static warrior => warrior.Home != 0));
        Assert.Equal(named, sent.ConvertAll(static warrior => warrior.Name));
        // FindAll has made a list of its own, so the warriors can leave their guilds while it is
        // walked through. The names shown must stay as they were settled.
        Do(player => sent.ForEach(warrior => Guilds.Leave(player.World, warrior.Id)));
        Assert.Equal(named, Named());
    }

    [Fact]
    public void OnlyThoseInChargeSignUpAndOnlyInTime()
    {
        // Changes the rank directly in the server's state, so no right to appoint is needed.
        void Appoint(int place) => Do(player => Guilds.Appoint(player.World, Guilds.Own(player), player.Id, place));
        To("Mon 7:00");
        // A sign_flag of 1 means that he can sign his guild up, 2 that it is signed.
        Assert.Equal(1, Week.sign_flag);
        Appoint(GuildMember.Plain);
        Assert.Contains("团长", Refused(3), StringComparison.Ordinal);
        Appoint(GuildMember.Deputy);
        Ask(3);
        Assert.Equal(2, Week.sign_flag);
        Assert.NotEqual("", Refused(3));
        Assert.Contains("周五", Refused(11, new { cityid = Siege.FirstStronghold }), StringComparison.Ordinal);

        // Those that hold a town fight for the palace instead.
        To("Fri 8:00");
        Ask(1);
        // Whether the guild holds a town depends on how the fights went, so both outcomes are
        // provided for. A town itself is refused in either case, as only strongholds can be signed
        // up for.
        var isLord = server.See(static player => Enumerable.Range(Siege.FirstTown, Siege.Towns).Any(town => Siege.HolderOf(player.World, town, player.World.Now) == player.User.family_id));
        Assert.NotEqual("", Refused(11, new { cityid = Siege.FirstTown }));
        if (isLord)
            Assert.Contains("皇城", Refused(11, new { cityid = Siege.FirstStronghold }), StringComparison.Ordinal);
        else
            Ask(11, new { cityid = Siege.FirstStronghold });
        To("Mon 19:00");
        Assert.Contains("截止", Refused(3), StringComparison.Ordinal);
    }

    /// <summary>Who fights is settled at 18:00. Later changes count only when they are told.</summary>
    [Fact]
    public void TheLineUpIsThatOfSixOClock()
    {
        // Counts the fighters in the settled line-up of Wednesday, not the heroes the player has
        // on at present.
        int Standing() => server.See(static player => Siege.Evening(player.World, 3)!.Find(player.Id)!.MakeSide(player.World).Fighters.Count);
        // This machine's clock was ahead once, for years.
        Do(static player => (player.Part<Absence.State>().Left, player.Part<Absence.State>().Back, player.World.Part<Siege.State>().Since) = (1, int.MaxValue, int.MaxValue));
        clock.Advance(TimeSpan.FromSeconds(2));
        To("18:30");
        Ask(1);
        // Taking a hero off at 18:30 leaves the six of 18:00 standing. Only command 4 brings the
        // line-up down to five.
        Do(static player => player.Things.Heroes.First(static hero => hero.is_on == 2).is_on = 0);
        Assert.Equal(6, Standing());
        Ask(4);
        Assert.Equal(5, Standing());
        To("20:00");
        // The command still succeeds at 20:00, but its message points to 18:00 and the line-up
        // stays at five.
        Assert.Contains("18点", (string)Ask(4)["msg"]!, StringComparison.Ordinal);
        Assert.Equal(5, Standing());
    }
}
