/*
 * Checks guilds on the local server by sending numbered commands through a test client and
 * comparing the replies, the player's own record, his letters and the server's world. The
 * constructor gives each test a server of its own with a fake clock, seeded chance and one player
 * who has already entered. Do insists that a command succeeds and Refused that it fails, while
 * Wait moves the clock past the delay that many decisions take. Where commands would be a long way
 * round, server.Do changes the world directly and server.See reads it. What reaches a client by
 * push has to be awaited with WaitFor.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Guilds live whether players belong to them or not.</summary>
public sealed class GuildTests : IDisposable
{
    readonly FakeClock clock = new();
    readonly Server server;
    readonly TestClient client;

    public GuildTests()
    {
        // The fake clock lets Wait move the server's time without real waiting, and the fixed seed
        // makes Random give the same draws in each run. A test that wants other starting players
        // changes StartingPlayer before they enter.
        server = new Server(new WorldOptions { ContentFolder = Project.Content, Clock = clock, Random = new Random(1), StartingPlayer = "middle" });
        client = new TestClient(server);
        client.Enter(server, "墨白");
    }

    public void Dispose()
    {
        // The client goes first, since it is connected to the server.
        client.Dispose();
        server.Dispose();
    }

    /// <summary>
    /// Single throws unless exactly one player bears the name, so the other client must have
    /// entered before.
    /// </summary>
    static Player Other(Player player, string name) => player.World.Players.Single(other => other.User.nickname == name);

    UserValue User => server.See(static player => player.User);

    ASObject Do(int command, object? content = null)
    {
        var reply = client.Ask(9, command, content);
        // The message takes part in the comparison only when the command failed. A refusal then
        // shows the server's reason in the test output, and a success passes whatever msg holds.
        Assert.Equal((1, ""), (reply["result"], Equals(reply["result"], 1) ? "" : reply["msg"]));
        return reply;
    }

    string Refused(int command, object? content = null)
    {
        // The counterpart of Do: the command has to fail with result 0, and the reason goes back
        // to the caller, who may compare it or ignore it.
        var reply = client.Ask(9, command, content);
        Assert.Equal(0, reply["result"]);
        return (string)reply["msg"]!;
    }

    static List<ASObject> Rows(ASObject reply, string name) => [.. ((object?[])reply[name]!).Cast<ASObject>()];

    void Wait(TimeSpan time) => clock.Advance(time);

    [Fact]
    public void WhoAppliesIsTakenInAndWhoLeavesRests()
    {
        var guilds = Rows(Do(1, new { page_id = 1 }), "listVO");
        // Page one holds six guilds and page two none, so these six are the whole list.
        Assert.Equal(6, guilds.Count);
        Assert.Empty(Rows(Do(1, new { page_id = 2 }), "listVO"));
        var wanted = guilds.Find(guild => Equals(guild["family_name"], "半山茶社"))!["family_id"];
        // An application isn't answered at once. The search by a part of the name shows it as
        // pending, and only after the 25 seconds is the player a plain member.
        Do(4, new { family_id = wanted });
        Assert.Equal(1, Rows(Do(36, new { family_name = "茶社" }), "listVO").Single()["have_apply"]);
        Wait(TimeSpan.FromSeconds(25));
        Assert.Equal(("半山茶社", GuildMember.Plain), (User.family_name, User.family_place));
        // Seven members who were there before, and the player.
        Assert.Equal(8, Rows(Do(20), "memberInfo").Count);
        // Only those in charge decide anything.
        foreach (var (command, content) in new (int, object)[] { (3, new { desc = "" }), (23, new { }), (5, new { member_id = 900003 }), (22, new { member_id = 900003 }), (14, new { tid = GuildBuilding.Hall }) })
            Assert.NotEqual("", Refused(command, content));

        Do(6);
        Assert.Equal((0, 0), (User.family_id, User.family_place));
        Assert.Contains("24小时", Refused(4, new { family_id = wanted }), StringComparison.Ordinal);
        // Exactly 24 hours are enough; the same application that was just refused now succeeds.
        Wait(TimeSpan.FromHours(24));
        Do(4, new { family_id = wanted });
    }

    [Fact]
    public void AFoundedGuildFindsItsPeopleAndSendsThemHomeAtTheEnd()
    {
        Assert.Contains("同名", Refused(2, new { ctype = 0, family_name = "不熬夜" }), StringComparison.Ordinal);
        // Read after the refused attempt, so that the 300 are the price of the one founding that
        // succeeded.
        var gold = User.gold;
        Do(2, new { ctype = 0, family_name = "灯火阑珊" });
        Assert.Equal((300, GuildMember.Leader), (gold - User.gold, User.family_place));
        Wait(TimeSpan.FromSeconds(31));
        // The clock has moved, but the push still has to travel over the connection, so the test
        // waits for it before it reads the applicants.
        client.WaitFor(() => client.Received.Exists(static push => push is { Dest: 100, Cmd: 102 }));
        // Single also proves that just one applicant has come by now. He is used below as the
        // member who takes over.
        var first = Rows(Do(23), "listInfo").Single();
        Do(7, new { apply_id = first["user_id"], is_batch = 0 });
        // Friends of everybody leave their own guild for it, others write that they don't.
        Do(24, new { nickname = "半盏茶" });
        Do(24, new { nickname = "云深不知处" });
        Do(24, new { nickname = "青衫湿一半" });
        // Somebody of another town can't move in.
        Assert.Equal("城里没有这个人", Refused(24, new { nickname = "潮生" }));
        Wait(TimeSpan.FromSeconds(25));
        // The list keeps the order leader, accepted applicant, invited friend. Of the three who
        // were invited only one came.
        Assert.Equal(["墨白", first["nickname"], "云深不知处"], Rows(Do(20), "memberInfo").Select(static member => member["nickname"]));
        // The two who declined wrote the first two letters of the list. They are sorted by name
        // because it doesn't matter who wrote first.
        Assert.Equal(["半盏茶", "青衫湿一半"], Rows(client.Ask(12, 1, new { mtype = 5, page_id = 1 }), "mailInfoVO").Take(2).Select(static letter => letter["src_name"]).Order());

        Do(21, new { type = 1, user_id = first["user_id"] });
        Do(22, new { member_id = first["user_id"] });
        // The applicant has been given the lead by the two commands before, which leaves the
        // founder a plain member.
        Assert.Equal(GuildMember.Plain, User.family_place);
        Do(13, new { con_id = 1, need = 0 });
        // The same contribution goes through once and is refused the second time.
        Refused(13, new { con_id = 1, need = 0 });
        // The founder gave the lead away above and needs it back here: it is the leader's going
        // that ends this guild.
        server.Do(static player => Guilds.Appoint(player.World, Guilds.Own(player), player.Id, GuildMember.Leader));
        Do(6);
        Assert.Null(server.See(static player => Guilds.Find(player.World, "灯火阑珊")));
        // Whoever left a guild for the founded one is in the former guild again once it is
        // dissolved.
        Assert.Equal("半山茶社", server.See(static player => Town.Find(player.World, "云深不知处")!.Guild));
    }

    [Fact]
    public void AnInvitationLeadsInAndAnotherPlayerCanBeTakenOut()
    {
        // One invitation is waiting from the start; Single fails if there are none or several.
        var letter = Rows(client.Ask(12, 1, new { mtype = 6, page_id = 1 }), "mailInfoVO").Single();
        Do(25, new { tid = letter["id"], agree = Letter.Accepted });
        Assert.Equal("半山茶社", User.family_name);
        // An invitation can be accepted once. The second answer with the same letter is refused.
        Refused(25, new { tid = letter["id"], agree = Letter.Accepted });

        using var other = new TestClient(server);
        other.Enter(server, "青禾");
        // Command 25 is given a guild's id here instead of a letter's. The anonymous object takes
        // the name family_id from the property it reads.
        Assert.Equal(1, other.Ask(9, 25, new { User.family_id })["result"]);
        // Command 5 is refused to plain members, so the player is made leader first.
        server.Do(static player => Guilds.Appoint(player.World, Guilds.Own(player), player.Id, GuildMember.Leader));
        Do(5, new { member_id = server.See(static player => Other(player, "青禾").Id) });
        Assert.Equal(0, server.See(static player => Other(player, "青禾").User.family_id));
        // The old invitation doesn't bring him back.
        letter = Rows(other.Ask(12, 1, new { mtype = 6, page_id = 1 }), "mailInfoVO")[^1];
        Assert.Equal(0, other.Ask(9, 25, new { tid = letter["id"], agree = Letter.Accepted })["result"]);
        // Nor does anybody come back who was at home here.
        var old = server.See(static player => Guilds.Own(player).Members[0].Id);
        Do(5, new { member_id = old });
        Assert.Null(server.See(player => Guilds.Of(player.World, old)));
        // The others stay when their leader goes.
        Do(6);
        // Seven at first, nine with both players, seven after the two removals, and six when the
        // leader has gone. Unlike the founded guild above, this one outlives its leader's going.
        Assert.Equal(6, server.See(static player => Guilds.Find(player.World, "半山茶社")!.Members.Count));
    }

    [Fact]
    public void WhomTheLeaderTurnsAwayReadsIt()
    {
        Do(2, new { ctype = 0, family_name = "灯火阑珊" });
        using var other = new TestClient(server);
        other.Enter(server, "青禾");
        var who = server.See(static player => Other(player, "青禾").Id);
        // One round: the other player applies, the leader decides, and the first letter in the
        // other's box must name the guild and the outcome. Asserting the application also shows
        // that he may apply again at once after being turned away or taken out, without the 24
        // hours that follow leaving by oneself.
        void HearsAfter(string title, params (int Command, object Content)[] decisions)
        {
            Assert.Equal(1, other.Ask(9, 4, new { User.family_id })["result"]);
            foreach (var (command, content) in decisions)
                Do(command, content);
            Assert.Equal("灯火阑珊 · " + title, Rows(other.Ask(12, 1, new { mtype = 6, page_id = 1 }), "mailInfoVO")[0]["mtitle"]);
        }

        HearsAfter("申请没有通过", (8, new { apply_id = who, is_batch = 0 }));
        HearsAfter("离开军团", (7, new { apply_id = who }), (5, new { member_id = who }));
        // Has to be the last round, because the guild is gone afterwards and User.family_id no
        // longer names one to apply to.
        HearsAfter("军团解散", (7, new { apply_id = who }), (6, new { }));
    }

    [Fact]
    public void WhoAsksAPlayerThatStaysAwayIsTakenInByHisDeputy()
    {
        // Not a using variable, since going offline in the middle is part of the test.
        var other = new TestClient(server);
        other.Enter(server, "青禾");
        server.Do(static player =>
        {
            var guild = Guilds.Find(player.World, "半山茶社")!;
            Guilds.Join(player.World, guild, Other(player, "青禾").Id);
            Guilds.Appoint(player.World, guild, Other(player, "青禾").Id, GuildMember.Leader);
        });
        Do(4, new { family_id = server.See(static player => Guilds.Find(player.World, "半山茶社")!.Id) });
        Wait(TimeSpan.FromHours(9));
        // Nine hours bring no decision as long as the leader is online, for it is his to make.
        Assert.Equal(0, User.family_id);
        other.Dispose();
        // The server notices the closed connection a little later. If the clock moved on before
        // that, the leader would still count as online during the next nine hours.
        client.WaitFor(() => server.See(static player => !Other(player, "青禾").IsOnline));
        Wait(TimeSpan.FromHours(9));
        Assert.Equal("半山茶社", User.family_name);
        Wait(TimeSpan.FromDays(2));
        Assert.Equal(4, Rows(Do(20), "memberInfo").Single(static member => member["nickname"] is "青禾")["onls"]);
    }

    [Fact]
    public void WhoBeginsAtTheHeadOfAGuildLeavesItToThePlayerWhoLeadsIt()
    {
        // The player of the constructor has entered already, so this only affects the two who
        // enter below.
        server.World.Options.StartingPlayer = "top";
        using TestClient first = new(server), second = new(server);
        // The order counts: the first to enter gets the lead, and the second finds it taken and
        // becomes a plain member.
        first.Enter(server, "青禾");
        second.Enter(server, "阿满");
        Assert.Equal([("长明社", GuildMember.Leader), ("长明社", GuildMember.Plain)],
            server.See(static player => new[] { Other(player, "青禾"), Other(player, "阿满") }.Select(static one => (one.User.family_name, one.User.family_place)).ToArray()));
    }

    /// <summary>Of the player's guild.</summary>
    (TestClient Client, Guild Guild) EnterDeputy()
    {
        // The caller has to dispose the client it gets.
        var deputy = new TestClient(server);
        deputy.Enter(server, "青禾");
        return (deputy, server.See(static player =>
        {
            // Both join before they are appointed, as a place is held within a guild. The guild
            // that is returned is the server's living object, so tests see later changes in it.
            var (world, guild) = (player.World, Guilds.Find(player.World, "半山茶社")!);
            Guilds.Join(world, guild, player.Id);
            Guilds.Join(world, guild, Other(player, "青禾").Id);
            Guilds.Appoint(world, guild, player.Id, GuildMember.Leader);
            Guilds.Appoint(world, guild, Other(player, "青禾").Id, GuildMember.Deputy);
            return guild;
        }));
    }

    /// <summary>Each time one comes or goes, and also when the other one takes him in.</summary>
    [Fact]
    public void LeaderAndDeputyReadTheSameListOfApplicants()
    {
        var (deputy, guild) = EnterDeputy();
        // A deconstructed variable can't be declared with using, so a second one sees to the
        // disposal.
        using var closing = deputy;
        using var applicant = new TestClient(server);
        applicant.Enter(server, "阿满");
        var who = server.See(static player => Other(player, "阿满").Id);
        // Waits for an exact count of all such notices since the deputy entered, not for new ones.
        // One notice too many therefore fails the test as well.
        void WaitForNotices(int count) => deputy.WaitFor(() => deputy.Received.Count(static push => push is { Dest: 100, Cmd: 102, Response: ASObject notice } && notice["type"] is "apply_family") == count);

        applicant.Ask(9, 4, new { family_id = guild.Id });
        WaitForNotices(1);
        applicant.Ask(9, 9, new { family_id = guild.Id });
        WaitForNotices(2);
        applicant.Ask(9, 4, new { family_id = guild.Id });
        Do(7, new { apply_id = who, is_batch = 0 });
        // Applying, withdrawing, applying again and being taken in make four. The last two are
        // awaited together.
        WaitForNotices(4);
        Assert.Equal("他已经在军团里了", deputy.Ask(9, 7, new { apply_id = who, is_batch = 0 })["msg"]);
    }

    [Fact]
    public void WhatTheLeaderHasJustBuiltHisDeputyDoesNotBuildOnUnseen()
    {
        var (other, guild) = EnterDeputy();
        using var closing = other;
        // Enough for both levels, so that a lack of points can't be what stops the deputy.
        server.Do(_ => guild.Points = 100_000);
        var temple = new { tid = GuildBuilding.Temple };
        var level = guild.LevelOf(temple.tid);
        Do(10);
        // Both have now looked at the same level. The deputy's next order rests on this view,
        // which the leader's building makes out of date.
        other.Ask(9, 10);
        Do(14, temple);
        var points = guild.Points;
        other.Ask(9, 14, temple);
        // The deputy's order must neither raise the level again nor cost points. After he has
        // looked once more, the same order counts.
        Assert.Equal((level + 1, points), (guild.LevelOf(temple.tid), guild.Points));
        other.Ask(9, 10);
        other.Ask(9, 14, temple);
        Assert.Equal(level + 2, guild.LevelOf(temple.tid));
    }

    [Fact]
    public void AMonthInWhichNobodyLooksBuildsSomething()
    {
        Wait(TimeSpan.FromMinutes(2));
        int Built() => server.See(static player => Guilds.All(player.World).Sum(static guild => guild.Buildings.Sum()));
        // Summed as long, so that many large contributions can't overflow an int.
        long Given() => server.See(static player => Guilds.All(player.World).Sum(static guild => guild.Members.Sum(static member => (long)member.Contribution)));
        var (built, given) = (Built(), Given());
        for (var week = 0; week < 4; week++)
            Wait(TimeSpan.FromDays(7));
        Assert.InRange(Built() - built, 6, 60);
        // 33 * 28 * 10 is 9240, with 28 for the days that passed. The comparison is strict, so the
        // 1 taken off lets a gain of exactly 9240 pass.
        Assert.True(Given() > given + (33 * 28 * 10) - 1);
        // After the month each guild still has exactly one member in place 1 and one in place 2,
        // with nobody missing or doubled.
        Assert.All(server.See(static player => Guilds.All(player.World).ToList()), static guild => Assert.Equal([1, 2], guild.Members.Where(static member => member.IsInCharge).Select(static member => member.Place).Order()));
    }

    /// <summary>However long nobody looks: the field's bosses fall every week.</summary>
    [Fact]
    public void EachWeekOfALongAbsenceIsPaid()
    {
        Wait(TimeSpan.FromMinutes(2));
        server.Do(static player => Guilds.Join(player.World, Guilds.Find(player.World, "半山茶社")!, player.Id));
        // Seventy days in a single step are ten weeks, and ten grants are expected: a long leap
        // must be worked through week by week, not paid once.
        Wait(TimeSpan.FromDays(70));
        Assert.Equal(10, server.See(static player => player.Part<RewardCenter.State>().Grants.Count(static grant => grant.Title == "演武场")));
    }

    [Fact]
    public void GuildsLiveOnWhenThisMachinesClockIsSetBack()
    {
        Wait(TimeSpan.FromMinutes(2));
        // The world has already lived through a later time than the clock now shows. The
        // application must still be answered after 25 seconds, not after three days.
        clock.Start -= TimeSpan.FromDays(3);
        Do(4, new { family_id = server.See(static player => Guilds.Find(player.World, "半山茶社")!.Id) });
        Wait(TimeSpan.FromSeconds(25));
        Assert.Equal("半山茶社", User.family_name);
    }

    [Fact]
    public void WhoIsInvitedByTwoGuildsAtOnceAnswersBoth()
    {
        using var other = new TestClient(server);
        other.Enter(server, "青禾");
        server.Do(static player =>
        {
            // Each player gets the lead of a different guild, because only those in charge may
            // invite.
            foreach (var (leader, name) in new[] { (player, "半山茶社"), (Other(player, "青禾"), "长明社") })
            {
                Guilds.Join(player.World, Guilds.Find(player.World, name)!, leader.Id);
                Guilds.Appoint(player.World, Guilds.Own(leader), leader.Id, GuildMember.Leader);
            }
        });
        // Neither of the two leaves his own.
        var asked = server.See(static player => Guilds.All(player.World).Select(guild => Town.Find(player.World, guild.Leader)!).First(static leader => leader.Person is not null).Name);
        Do(24, new { nickname = asked });
        Assert.Equal(1, other.Ask(9, 24, new { nickname = asked })["result"]);
        Wait(TimeSpan.FromSeconds(25));
        // Both invitations are open at the same moment for the same person. Each inviter must find
        // an answer at the top of his letters, so one invitation may not replace the other.
        Assert.All(new[] { client, other }, one => Assert.Equal($"{asked} · 关于军团邀请", Rows(one.Ask(12, 1, new { mtype = 5, page_id = 1 }), "mailInfoVO")[0]["mtitle"]));
    }

    [Fact]
    public void PeopleOfOtherTownsAreFoundButDoNotLiveHere()
    {
        var (strangers, town) = server.See(static player => (Strangers.All(player.World).ToList(), Town.All(player.World).Select(static citizen => citizen.Id).ToHashSet()));
        Assert.Equal(50 + 256, strangers.Select(static person => person.Name).Distinct().Count());
        Assert.DoesNotContain(strangers, person => town.Contains(person.Id));
        // Town.Find knows people of other towns too, although Town.All doesn't list them.
        Assert.Equal("听潮阁", server.See(static player => Town.Find(player.World, "潮生")!.Guild));
        // Mates play on one server.
        Assert.Equal(10, strangers.Where(static person => person.Guild.Length > 0).Select(person => (person.Guild, server.See(player => Town.Find(player.World, person.Id)!.Server))).Distinct().Count());
        // The six guilds of this town and the ten of the strangers. Each of them must have an id
        // of its own, or Distinct would leave fewer than 16.
        Assert.Equal(16, server.See(static player => Guilds.All(player.World).Count + Strangers.OfGuilds(player.World).Select(person => Guilds.Of(player.World, person.Id)!.Id).Distinct().Count()));
    }
}
