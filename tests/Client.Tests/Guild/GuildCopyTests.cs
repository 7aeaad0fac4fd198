/*
 * Runs the guild's boss copies and its team fights from end to end, with a client host on one side
 * and the local server's world on the other. The constructor enters the game and joins a guild, so
 * Guilds.Own(player) has a value when a test starts. Tests press buttons or call ArmyGroupModel on
 * the client, reach into the server's state through host.Do and host.See, and use host.RunUntil to
 * wait until one side has caught up with the other. Where a test needs both fallen bosses and the
 * screen, FellAll comes before Open, so that the rows are built from the changed health.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Bosses that a guild wears down together.</summary>
public sealed class GuildCopyTests : IDisposable
{
    /// <summary>
    /// The guild module's place in the scene tree. Paths are appended directly, hence the slash at
    /// the end.
    /// </summary>
    const string Place = "Modules/ArmyGroup/";

    /// <summary>
    /// xUnit makes a new instance of the class for each test, so each starts with its own host.
    /// </summary>
    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public GuildCopyTests()
    {
        host.Enter();
        host.Do(static player => Guilds.Join(player.World, Guilds.Find(player.World, "半山茶社")!, player.Id));
        // Join changes the server's world, and the client hears of it later. Waiting for the
        // guild's id here keeps tests from asking for guild data too early.
        host.RunUntil(static () => GlobalModel.GetUser().family_id > 0);
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Looked up in the model at each use, so a list that a later answer has replaced is not held
    /// on to. It can still be null before the first answer, and a test that waits from the very
    /// start has to allow for that.
    /// </summary>
    static GetFamilyBpBossListVO Bosses => ModelManager.GetModel<ArmyGroupModel>().FamilyBpBossList;

    /// <summary>
    /// Goes from the module's main view into building 200003 and returns once the bosses' rows
    /// exist. It needs a player who is in a guild, and leaves short pauses so that the next tap
    /// meets a settled window.
    /// </summary>
    void Open()
    {
        host.OpenModule(ModuleName.ArmyGroup);
        host.RunUntil(() => host.Root.Find(Place + "Main") is { IsShown: true });
        host.Run(1);
        host.Tap(Place + "Main/200003/Title");
        host.RunUntil(() => host.Root.GetBelow<UIArmyCopyItemRenderer>(false).Count > 0);
        host.Run(0.5f);
    }

    /// <summary>
    /// Sets health to 0 from the first boss on and spares the last ones: with left = 1 the loop
    /// ends before Health.Count - 1, so the final boss keeps what he had. It writes to the server's
    /// state directly, so no fight is used up and no reward is claimed.
    /// </summary>
    void FellAll(int left = 0)
    {
        // Asked for before Health is touched. The same request makes the bosses stand again when
        // the week has changed, so a first request after the zeros could undo them.
        host.Ask(9, 64, []);
        host.Do(player =>
        {
            var health = player.World.Part<GuildCopy.State>().Of[Guilds.Own(player).Id].Health;
            for (var boss = 0; boss < health.Count - left; boss++)
                health[boss] = 0;
        });
    }

    /// <summary>
    /// The scripts work on the same models as the C# code. Rewards are split at "|", and the index
    /// counts from zero, so [1] is "6,12071,3" with the id 12071. In the comparison weak.hp keeps
    /// its default of 0 against 5, and a positive result puts the stronger blow first.
    /// </summary>
    [Fact]
    public void ScriptsReadRewardsAndCompareBlows()
    {
        using var scripts = new ScriptState();
        Assert.Equal("12071 true", scripts.DoString("""
            local guild = ModelManager.GetModel("ArmyGroupModel")
            local weak, strong = GetFamilyFubenListVO(), GetFamilyFubenListVO()
            strong.hp = 5
            return guild:GetRewardItemValue("9,99901,20|6,12071,3")[1].id .. " " .. tostring(guild:SortFBossTop(weak, strong) > 0)
            """));

        // The observer is added before the request goes out, so the answer can't be missed. It
        // leaves the id in the script's global "last", where the C# side can poll for it.
        scripts.DoString("""
            local guild = ModelManager.GetModel("ArmyGroupModel")
            guild:AddObserver("Get_fuben_succ", function(copies) last = tostring(copies.list[0].fuid) end)
            guild:OnOpenFuBen()
            """);
        // Before the observer has run, "last" is nil and the type test fails, so the wait goes on.
        // The first copy in the answer has to be the last dungeon of the table.
        host.RunUntil(() => scripts.DoString("return last") is string last && last == $"{XmlModel.GetAll<XmlBpDungeon>()[^1].id}");
    }

    /// <summary>
    /// Plays one fight by its buttons against a boss with 5 health left, then claims the reward and
    /// opens a formation from the ranking.
    /// </summary>
    [Fact]
    public void ABlowHurtsAndIsPaidAndTheFallenOneIsClaimedOnce()
    {
        Open();
        // Only a breath is left of him.
        var current = Array.FindIndex(Bosses.fblist, static boss => boss.opend == 1);
        // Kept from before the fight, because the checks afterwards are about the difference.
        var (left, silver) = (Bosses.fightnum, GlobalModel.GetUser().silver);
        // The index comes from the client's list and is used on the server's, so both have to keep
        // the bosses in the same order.
        host.Do(player => player.World.Part<GuildCopy.State>().Of[Guilds.Own(player).Id].Health[current] = 5);
        // The first row has to be the boss at "current"; otherwise the wait for his opend to
        // become 2 would not end.
        host.Tap(host.Root.GetBelow<UIArmyCopyItemRenderer>(false)[0].Object);
        host.Run(0.5f);
        host.Tap(host.Root.GetBelow<ArmyCopyFightWin>(false).Single().Object.Find("Fight")!);
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        // Damage is cut to the health that was left, so it is 5 however strong the blow was.
        Assert.Equal(5, ModelManager.GetModel<BattleModel>().RewardValue!.damage);
        FinishedFight.Leave(host);
        // In opend, 1 marks the boss who can be fought and 2 the one who has fallen.
        host.RunUntil(() => Bosses.fblist[current].opend == 2);
        // One fight is used, the next boss has opened, and the fallen one stands at exactly 0, not
        // below.
        Assert.Equal((left - 1, 1, 0L), (Bosses.fightnum, Bosses.fblist[current + 1].opend, Bosses.fblist[current].hp));
        Assert.True(GlobalModel.GetUser().silver > silver);

        host.Run(1);
        host.Tap(Place + "Copy/GetReward");
        // An rstatus of 1 is a reward that waits to be claimed, so the claim is through when no
        // boss has it.
        host.RunUntil(() => Array.TrueForAll(Bosses.fblist, static boss => boss.rstatus != 1));
        // The same claim for the whole batch finds nothing more to pay. A refusal by the server
        // reaches the test as this exception.
        Assert.Throws<InvalidOperationException>(() => host.Ask(9, 67, new ASObject { ["fbid"] = 0, ["batch"] = 1 }));

        host.Run(1);
        RewardPopup.Hide();
        host.Tap(Place + "Copy/HurtRank");
        host.RunUntil(() => host.Root.GetBelow<UIArmyCopyDangerItemRenderer>(false).Count > 0);
        host.Run(0.5f);
        host.Tap(host.Root.GetBelow<UIArmyCopyDangerItemRenderer>(false)[0].Object.Find("Touch")!);
        host.RunUntil(() => host.Root.GetBelow<CheckFormationPopup>(false).Count > 0);
    }

    /// <summary>Once with mates whom the player calls, and once with those who take him along.</summary>
    [Fact]
    public void TeamsFightTheTroopsAndTheFirstVictoryOfADayIsPaid()
    {
        // This window hangs at the root and not below Place.
        const string Window = "ArmyCopyRankWin(Clone)/";
        Open();
        host.Tap(Place + "Copy/Team");
        host.Run(0.5f);
        host.Tap(Window + "Btns/CreateRankBtn");
        var guild = ModelManager.GetModel<ArmyGroupModel>();
        // With one member the leader is alone and calls the first mate; with two he calls the
        // second. The popup is opened anew in each round, after the previous mate has arrived.
        for (var members = 1; members < 3; members++)
        {
            host.RunUntil(() => guild.CopySmallTeamList.Count == members);
            host.Run(0.5f);
            host.Tap(Window + "InviteHelper");
            host.Run(0.5f);
            host.Tap("ArmyGroupCopyInvitePopup(Clone)/ScrollView/ListContent/TreasureMapFriendRender(Clone)/Invite");
        }

        host.RunUntil(() => guild.CopySmallTeamList.Count == 3);
        host.Run(0.5f);
        // Read before the fight, as the payment is checked against the exact sum.
        var (silver, coins) = (GlobalModel.GetUser().silver, XmlModel.Get<XmlBpDungeon>(guild.openTeamFubenID)!.coins);
        host.Tap(Window + "ScrollView/ListContent/ArmyCopySmallTeamItemRenderer(Clone)/FightBtn");
        host.RunUntil(() => GlobalModel.GetUser().silver == silver + coins);
        // The label now says that today's reward has been had.
        host.RunUntil(() => host.Find(Window + "FirstWin").Get<Label>()!.Text == "今日已得");

        guild.OnTeamJoin(guild.CopyBigTeamList[0].team_id, 0);
        // The leader comes first in the list and has pri 1. He must be somebody else, which shows
        // that the player is now a guest in the team.
        host.RunUntil(() => guild.CopySmallTeamList is [{ pri: 1 } leader, ..] && leader.userid != GlobalModel.GetUser().id);
        host.WaitFor(() => guild.CopySmallTeamList.Count == 0);
        // The second victory of the day adds nothing, so silver stays at the sum after the first.
        Assert.Equal(silver + coins, GlobalModel.GetUser().silver);
    }

    /// <summary>One finds the other's team, and calls him into his own afterwards.</summary>
    [Fact]
    public void PlayersOfAGuildFightInOneTeamAndEachIsPaid()
    {
        // A second client on the same server. As a local it is disposed at the end of the method,
        // before Dispose ends the host.
        using var other = new TestClient(host.Server);
        other.Enter(host.Server, "青禾");
        // Looks him up by nickname at each call; Single fails the test if nobody or more than one
        // has that name.
        Sixfold.LocalServer.Player Other() => host.See(static player => player.World.Players.Single(static one => one.User.nickname == "青禾"));
        host.Do(player => Guilds.Join(player.World, Guilds.Own(player), Other().Id));
        var guild = ModelManager.GetModel<ArmyGroupModel>();
        var copy = XmlModel.GetAll<XmlBpDungeon>()[0];
        // Counts the messages with destination 100 that the other client was sent unasked.
        int Heard(int push) => other.Received.Count(heard => heard.Dest == 100 && heard.Cmd == push);
        // Speaks for the other player. As used below, 29 founds a team, 28 lists teams, 30 calls a
        // mate or joins, and 35 begins the fight; called stays 0 where nobody is invited.
        ASObject Ask(int command, int called = 0) => other.Ask(9, command, new { fuben_id = copy.id, team_id = "", invite_id = called });
        // Leaves out those whom World.Find knows, so that neither client's own player is called as
        // a mate.
        var mates = host.See(static player => Guilds.Own(player).Members.Where(member => player.World.Find(member.Id) is null).Select(static member => member.Id).ToList());

        Ask(29);
        guild.OnGetFuBenTeamInfo(copy.id);
        host.RunUntil(() => guild.CopyBigTeamList.Exists(static team => team.teamname == "青禾"));
        // A team bears its leader's nickname, which is how the right one is found in the list.
        guild.OnTeamJoin(guild.CopyBigTeamList.Find(static team => team.teamname == "青禾")!.team_id, 0);
        // The pattern asks for exactly two members with the other player in front, as he leads.
        host.RunUntil(() => guild.CopySmallTeamList is [{ nickname: "青禾" }, _]);
        Assert.Equal(2, ((object?[])Ask(28)["small_team"]!).Length);
        guild.OnTeamOut();
        host.RunUntil(() => guild.CopySmallTeamList.Count == 0);
        // The leader's own team outlives the guest's leaving, with him alone in it.
        Assert.Single((object?[])Ask(28)["small_team"]!);

        Ask(30, mates[0]);
        Ask(30, GlobalModel.GetUser().id);
        host.RunUntil(() => guild.CopySmallTeamList.Count == 3);
        // Both sums are taken while the team is complete but before 35 starts the fight, which
        // pays at once.
        var (own, others) = (GlobalModel.GetUser().silver, Other().User.silver);
        Assert.Equal(1, Ask(35)["result"]);
        host.RunUntil(() => host.Root.Find(ModuleName.BattleTeam) is not null);
        Assert.Equal((own + copy.coins, others + copy.coins), (GlobalModel.GetUser().silver, Other().User.silver));
        // Exactly one such message, so the other client is not told of the fight twice.
        Assert.Equal(1, Heard(111));
        host.RunUntil(() => guild.CopySmallTeamList.Count == 0);

        // Who was called while he was away takes his own place in a team that is full.
        host.Do(player => (player.Part<TeamCopy.State>().Copy, player.Part<TeamCopy.State>().Mates) = (copy.id, [Other().Id, mates[1]]));
        // The state written above makes a full team of leader and two mates. Joining works all the
        // same, because the one who asks is already among the mates; the count below therefore
        // stays at 3 and doesn't become 4.
        Assert.Equal(1, other.Ask(9, 30, new { fuben_id = copy.id, team_id = $"{GlobalModel.GetUser().id}", invite_id = 0 })["result"]);
        Assert.Equal(3, ((object?[])Ask(28)["small_team"]!).Length);

        // Who leaves the guild leaves the team, and so do mates whom the leader sends away.
        host.Do(player => Guilds.Leave(player.World, Other().Id));
        host.RunUntil(() => guild.CopySmallTeamList.Count == 2);
        host.Do(player => Guilds.Leave(player.World, mates[1]));
        // Exactly one member is left, and he is the leader.
        host.RunUntil(() => guild.CopySmallTeamList is [{ pri: 1 }]);
        // A Copy of 0 means that he belongs to no team.
        Assert.Equal(0, host.See(player => Other().Part<TeamCopy.State>().Copy));
    }

    /// <summary>
    /// Joins the first team on offer and checks that the leader of the second is not a mate in it.
    /// Leaders change from day to day, so six days try several line-ups.
    /// </summary>
    [Fact]
    public void WhoLeadsATeamIsInNoOther()
    {
        var guild = ModelManager.GetModel<ArmyGroupModel>();
        // The local Ask takes its dungeon from openTeamFubenID, so the model has to be told first
        // which one is meant.
        guild.OnGetFuBenTeamInfo(XmlModel.GetAll<XmlBpDungeon>()[0].id);
        ASObject Ask(int command, string team = "") => host.Ask(9, command, new ASObject { ["fuben_id"] = guild.openTeamFubenID, ["team_id"] = team, ["invite_id"] = 0 });
        // Sends a new request at each call and picks one field from the rows as text.
        IEnumerable<string> Read(string list, string field) => ((object?[])Ask(28)[list]!).Select(one => ((ASObject)one!)[field]!.ToString()!);
        // Others lead each day.
        for (var day = 0; day < 6; day++)
        {
            var leaders = Read("big_team", "team_id").ToList();
            Ask(30, leaders[0]);
            // A team's id is its leader's user id, so the two fields can be compared.
            Assert.DoesNotContain(leaders[1], Read("small_team", "userid"));
            // Leaves the team again, so that the next day's joining starts without one.
            Ask(32);
            host.WaitUntil("0:00");
        }
    }

    /// <summary>
    /// Covers both ways of claiming, the button in a row and the one for the whole list. Neither
    /// may throw the reader back to the top.
    /// </summary>
    [Fact]
    public void WhoIsPaidForAFallenBossStaysWhereHeReads()
    {
        FellAll();
        Open();
        var window = host.Find(Place + "Copy/ScrollView");
        window.Get<ScrollView>()!.ScrollBy(new Vector2(0, 300));
        // Five seconds also run off the countdown. If a claim set it back to the value the list
        // first came with, it would show about five more than "left", and the comparison below
        // would fail.
        host.Run(5);
        int Left() => host.Find(Place + "Copy/Time").Get<Countdown>()!.Left;
        var (place, left) = (window.Y, Left());
        var stage = Bosses.fblist[3];
        // The row is found by the very object it shows, and rstatus is then awaited on that
        // object, so the model has to change the boss in place.
        host.Tap(host.Root.GetBelow<UIArmyCopyItemRenderer>(false).Find(row => row.Data == stage)!.Object.Find("RewardBtn")!);
        host.RunUntil(() => stage.rstatus == 2);
        host.Run(1);
        Assert.Equal(place, window.Y, 0.01f);
        Assert.True(Left() < left);

        RewardPopup.Hide();
        host.Tap(Place + "Copy/GetReward");
        host.RunUntil(() => Array.TrueForAll(Bosses.fblist, static boss => boss.rstatus != 1));
        host.Run(1);
        Assert.Equal(place, window.Y, 0.01f);
    }

    /// <summary>Nor is what was claimed then missing now.</summary>
    [Fact]
    public void BossesThatFellOnAClockThatWasAheadStandAgain()
    {
        var claim = new ASObject { ["fbid"] = 0, ["batch"] = 1 };
        // The first round moves the clock a week ahead, where the bosses are felled and claimed.
        // The second moves it back, so a stamp from the future must not pass for the current week.
        foreach (var days in (int[])[7, -7])
        {
            host.Clock.Start += TimeSpan.FromDays(days);
            host.Clock.Advance(TimeSpan.FromMinutes(10));
            host.Ask(9, 64, []);
            // In the second round the last boss had been set to 0 by the first, so health above 0
            // proves that he was renewed.
            Assert.True(host.See(static player => player.World.Part<GuildCopy.State>().Of[Guilds.Own(player).Id].Health[^1] > 0));
            FellAll();
            // Needs no assertion: a refused claim would throw.
            host.Ask(9, 67, claim);
        }
    }

    /// <summary>
    /// With no boss standing, both offers, 65 and 66, have to be refused. The day's three fights
    /// are marked as used, so that wanting another would otherwise make sense.
    /// </summary>
    [Fact]
    public void NobodyPaysForFightsWhenAllHaveFallen()
    {
        FellAll();
        host.Do(static player => player.Part<GuildCopy.Today>().Fought = 3);
        foreach (var offer in (int[])[65, 66])
            Assert.Throws<InvalidOperationException>(() => host.Ask(9, offer, []));
    }

    /// <summary>
    /// Here the bosses still stand, so the refusal comes from the fights alone. With a bpfb_time of
    /// 2, for example, five of 3 + 2 are fought and both extra ones are bought.
    /// </summary>
    [Fact]
    public void NobodyPaysForCourageWhenTheDayHasNoFightLeft()
    {
        host.Do(static player => (player.Part<GuildCopy.Today>().Fought, player.Part<GuildCopy.Today>().Bought) = (3 + player.Vip.bpfb_time, player.Vip.bpfb_time));
        Assert.Throws<InvalidOperationException>(() => host.Ask(9, 65, []));
    }

    /// <summary>
    /// The mark calls the player to fights he has left. It has to go out when no boss remains, even
    /// though fights do.
    /// </summary>
    [Fact]
    public void NobodyIsCalledWhenTheLastOneHasFallen()
    {
        FellAll(left: 1);
        // One point of health, so a single fight fells him.
        host.Do(static player => player.World.Part<GuildCopy.State>().Of[Guilds.Own(player).Id].Health[^1] = 1);
        var model = ModelManager.GetModel<ArmyGroupModel>();
        model.DoOpenFamilyFuben();
        host.RunUntil(static () => Bosses?.fblist is { Length: > 0 } && GlobalModel.GetUser().GetMark(Marks.GuildCopy) > 0);
        model.DoBeginFamilyFubenFight(Bosses.fblist[^1].fuben_id);
        // One of the day's three fights is spent and two remain.
        host.RunUntil(static () => Bosses.fightnum == 2);
        Assert.Equal(0, GlobalModel.GetUser().GetMark(Marks.GuildCopy));
        // Another guild's bosses still stand.
        host.Do(static player => Guilds.Join(player.World, Guilds.All(player.World).First(guild => guild != Guilds.Own(player) && !guild.IsFull), player.Id));
        // The fights belong to the player's day and not to the guild, so the same two count again
        // where bosses stand.
        Assert.Equal(2, host.See(static player => player.User.GetMark(Marks.GuildCopy)));
    }

    /// <summary>
    /// Opening and closing the fight window must leave the list's offset untouched, which is
    /// compared exactly.
    /// </summary>
    [Fact]
    public void WhoTurnsAwayFromABossStaysWhereHeReads()
    {
        FellAll(left: 3);
        Open();
        var window = host.Find(Place + "Copy/ScrollView");
        window.Get<ScrollView>()!.ScrollBy(new Vector2(0, 70));
        host.Run(1);
        var place = window.Y;
        host.Tap(host.Root.GetBelow<UIArmyCopyItemRenderer>(false)[0].Object);
        host.Run(1);
        host.Root.GetBelow<ArmyCopyFightWin>(false).Single().OnClose();
        host.Run(1);
        Assert.Equal(place, window.Y);
    }

    [Fact]
    public void WhoCallsAMateAgainStaysWhereHeReads()
    {
        // Up to ten more members make the list long enough to scroll. The last one is entered as
        // already called today, so that the request below is a repeated call.
        var mate = host.See(static player =>
        {
            var guild = Guilds.Own(player);
            foreach (var person in player.World.People.Where(static person => person.Level > 20).Take(10))
                Guilds.Join(player.World, guild, person.Id);
            player.Part<PearlGrab.Today>().Called.Add(guild.Members[^1].Id);
            return guild.Members[^1].Id;
        });
        ArmyGroupCopyInvitePopup.Show();
        host.Run(1);
        var window = host.Find("ArmyGroupCopyInvitePopup(Clone)/ScrollView");
        window.Get<ScrollView>()!.ScrollBy(new Vector2(0, 300));
        var place = window.Y;
        ModelManager.GetModel<GrabPearlModel>().DoGrabTeamBuyRequest(new ASObject { ["cuser_id"] = mate });
        host.Run(1);
        Assert.Equal(place, window.Y);
    }

    /// <summary>
    /// The connection is dropped while he leads a team. The alert has to say that the team was
    /// dissolved, and the client's own list has to become empty as well.
    /// </summary>
    [Fact]
    public void WhoWasAwayHearsThatHisTeamIsGone()
    {
        ClientHost.LogInAgain();
        Open();
        host.Tap(Place + "Copy/Team");
        host.Run(0.5f);
        host.Tap("ArmyCopyRankWin(Clone)/Btns/CreateRankBtn");
        var guild = ModelManager.GetModel<ArmyGroupModel>();
        host.RunUntil(() => guild.CopySmallTeamList.Count == 1);
        host.Server.DropConnections();
        host.WaitFor(() => host.Root.Find<Label>("LabelAlert(Clone)/Text")?.Text == "网络连接异常，组队已解散");
        host.WaitFor(() => guild.CopySmallTeamList.Count == 0);
    }

    /// <summary>Closing the window would break it up.</summary>
    [Fact]
    public void ATeamWaitsWhileItsLeaderWritesToTheGuildAndTakesWhatABossHasLeft()
    {
        const string Window = "ArmyCopyRankWin(Clone)/";
        FellAll();
        Open();
        host.Tap(Place + "Copy/Team");
        host.Run(0.5f);
        host.Tap(Window + "Btns/CreateRankBtn");
        var guild = ModelManager.GetModel<ArmyGroupModel>();
        host.RunUntil(() => guild.CopySmallTeamList.Count == 1);
        host.Run(0.5f);
        host.Tap(Window + "ChatBtn");
        host.Run(1);
        // Nothing of the guild's screen lies over what is written.
        Assert.Empty(host.Root.GetBelow<ArmyCopyWin>(false));
        host.Tap("Modules/Chat/Form/ButtonClose");
        host.Run(0.5f);
        // The team has come through both the opening and the closing of the chat.
        Assert.Single(guild.CopySmallTeamList);
        host.Tap(Window + "RewardBtn");
        // The team window's own button claims too; 2 is the state of a reward that was paid.
        host.RunUntil(static () => Bosses.fblist[^1].rstatus == 2);
    }

    /// <summary>A usual guild fells most of them in a week, and finds new ones on Monday.</summary>
    [Fact]
    public void TheWeekGoesOnWhereNobodyLooks()
    {
        // Reads the state without asking for the boss list, so the count shows what the world did
        // by itself.
        int Fallen()
        {
            var fallen = host.See(player => player.World.Part<GuildCopy.State>().Of[Guilds.Own(player).Id].Health.Count(static health => health == 0));
            return fallen;
        }

        // From a Wednesday.
        host.Clock.Advance(TimeSpan.FromDays(4.8));
        Assert.InRange(Fallen(), 4, 9);
        host.Clock.Advance(TimeSpan.FromDays(6.9));
        // 6.9 days more reach the end of the second week. The next day crosses into a new one,
        // where at most a few have fallen.
        Assert.InRange(Fallen(), 6, 9);
        host.Clock.Advance(TimeSpan.FromDays(1));
        Assert.InRange(Fallen(), 0, 3);
        // What the player hasn't claimed is kept.
        Assert.True(host.See(static player => player.Part<RewardCenter.State>().Grants.Exists(static grant => grant.Title == "演武场")));
    }

    /// <summary>Whoever stands before a later boss on Sunday night has to begin with the first one.</summary>
    [Fact]
    public void ANewWeekClosesTheWayAgain()
    {
        Open();
        host.Tap(host.Root.GetBelow<UIArmyCopyItemRenderer>(false)[0].Object);
        host.Run(0.5f);
        host.WaitUntil("Mon 0:00");
        // Nobody closes the window here; the client has to do it when the week changes.
        host.RunUntil(() => host.Root.GetBelow<ArmyCopyFightWin>(false).Count == 0);
        Assert.Equal(1, Bosses.fblist[0].opend);
    }

    /// <summary>Also to who leaves, and not again by another guild.</summary>
    [Fact]
    public void WhatHasFallenIsPaidOnce()
    {
        ASObject Look() => host.Ask(9, 64, []);
        // Fells the current guild's first boss without claiming him, then moves the player to the
        // named guild and returns how many grants wait for him. Health is set before Join, because
        // afterwards Guilds.Own would be the new guild.
        int Kept(string guild)
        {
            Look();
            return host.See(player =>
            {
                player.World.Part<GuildCopy.State>().Of[Guilds.Own(player).Id].Health[0] = 0;
                Guilds.Join(player.World, Guilds.Find(player.World, guild)!, player.Id);
                return player.Part<RewardCenter.State>().Grants.Count;
            });
        }

        var before = host.See(static player => player.Part<RewardCenter.State>().Grants.Count);
        // Leaving turns the unclaimed reward into one grant. On the way back the second guild's
        // first boss has fallen too, but the count stays at before + 1.
        Assert.Equal(before + 1, Kept("长明社"));
        Assert.Equal(before + 1, Kept("半山茶社"));
    }
}
