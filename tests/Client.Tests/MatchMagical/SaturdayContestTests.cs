/*
 * Follows the weekly contest through sign-up, the four rounds of Saturday, the bets on them and
 * the bow to the champion. The first tests call Play, which starts a server on the same state file
 * and clock each time, lets one client act and shuts both down, so whatever a later step sees has
 * gone through the file. Values carried from one step to the next are therefore ids and numbers,
 * not live objects. The last four tests use a ClientHost instead and check that screens and popups
 * follow the clock and recover from lost answers.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class SaturdayContestTests : IDisposable
{
    readonly string file = Path.Combine(Directory.CreateTempSubdirectory("sixfold").FullName, "world.db");
    /// <summary>
    /// Shared by the servers that Play starts one after the other, so time goes on from where the
    /// last one stopped.
    /// </summary>
    readonly FakeClock clock = new();

    public void Dispose() => Directory.Delete(Path.GetDirectoryName(file)!, true);

    T Play<T>(Func<Server, TestClient, T> play)
    {
        // The seed is fixed, so the draws of each server repeat from run to run.
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", StateFile = file, Clock = clock, Random = new Random(5) });
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        return play(server, client);
    }

    /// <summary>
    /// Moves on to the next moment that fits the text: at 8:00, "9:00" is 3600 seconds away.
    /// </summary>
    static void GoTo(Server server, string time) => server.World.Later(TimeSpan.FromSeconds(server.World.Next(time) - server.World.Now));

    static MatchMagicalVO Look(TestClient client) => ObjectHelper.Get<MatchMagicalVO>(client.Ask(21, 1));

    /// <summary>
    /// The "is var" pattern matches any reply and only gives it a name inside the expression, so
    /// the default branch is not reached.
    /// </summary>
    static (List<MagicBattleReviseVO> Rounds, int Left) Bracket(TestClient client) => client.Ask(21, 4) is var reply ? (ObjectHelper.Get<List<MagicBattleReviseVO>>(reply["listvo"]), reply.Int("lefttime")) : default;

    /// <summary>The server is stopped and started between any two things.</summary>
    [Fact]
    public void ASaturdayIsFoughtBetAndPaidByTheClock()
    {
        Play(static (_, client) =>
        {
            Assert.Equal((MatchMagicalVO.SignUpOpen, 4), (Look(client).sign_status, Bracket(client).Rounds.Count));
            Assert.Equal(1, client.Ask(21, 2)["result"]);
            Assert.Equal(0, client.Ask(21, 2)["result"]);
            // Assert.Single returns the contest it has checked, which gives Play the result it
            // needs.
            return Assert.Single([Look(client)], static contest => contest.sign_status == MatchMagicalVO.SignedUp);
        });
        var (won, silver) = (0, 0L);
        // Each pair is an hour before a round, when the bet is placed, and the hour at which the
        // round is fought.
        foreach (var (before, after) in new[] { ("9:00", "10:00"), ("11:00", "12:00"), ("13:00", "14:00"), ("19:00", "20:00") })
        {
            var (round, match) = Play((server, client) =>
            {
                GoTo(server, "Sat " + before);
                var (rounds, left) = Bracket(client);
                // The round to come is the last in the list, and the bet goes on its first match.
                var (next, first) = (rounds[^1], rounds[^1].battle_info[0]);
                Assert.Equal((3600, 1, MagicBattleInfo.NotFought), (left, first.sup, first.win));
                silver = server.See(static player => player.User.silver);
                Assert.Equal(1, client.Ask(21, 5, new { round_id = next.round, id = first.id, ctype = 2, win = 1 })["result"]);
                // A second bet on the match is refused, even on the other side.
                Assert.Equal(0, client.Ask(21, 5, new { round_id = next.round, id = first.id, ctype = 2, win = 0 })["result"]);
                // ctype 2 takes the second stake of the round, and exactly that sum must leave the
                // player's silver.
                Assert.Equal(next.support[1].num, silver - server.See(static player => player.User.silver));
                // One bet closes the whole round: no match in it can be supported any more.
                Assert.All(Bracket(client).Rounds[^1].battle_info, static match => Assert.Equal(0, match.sup));
                return (next.round, first.id);
            });
            // Each bet was on win = 1, so adding the results counts the bets that came right.
            won += Play((server, client) =>
            {
                GoTo(server, "Sat " + after);
                return Bracket(client).Rounds.Find(fought => fought.round == round)!.battle_info.Find(fought => fought.id == match)!.win;
            });
        }

        Play((server, client) =>
        {
            GoTo(server, "Sat 23:30");
            var games = ObjectHelper.Get<List<MatchMagicalMyGameVO>>(client.Ask(21, 6)["listvo"]);
            var player = server.See(static player => player);
            // Some were right and some were not.
            Assert.InRange(won, 1, 3);
            Assert.Equal(won, player.Part<RewardCenter.State>().Grants.Count(static grant => grant.Title == "比武助威" && grant.Reward == "9,99902,12"));
            var letters = player.Part<Mailbox.State>().Letters.Where(static letter => letter.Sender == "比武大会").ToList();
            // Each of the four bets is told of once: a right one as a grant, a wrong one as a
            // letter. With 3 right there is 1 letter.
            Assert.Equal(4 - won, letters.Count(static letter => letter.Title == "助威"));
            var wins = games.Count(static game => game.win == 1);
            // The letter about the player's own fights carries a reward only if he won at least
            // one.
            Assert.Equal(wins > 0, letters.Single(static letter => letter.Title == "战绩").Reward.Length > 0);
            Assert.NotEmpty(games);
            Assert.Equal(MatchMagicalVO.SignUpClosed, Look(client).sign_status);
            // The recorded fight must have the same winner as the list of games.
            Assert.All(games, game => Assert.Equal(game.win == 1, HasWon(player, client.Ask<BattleFightValue>(20, 4, new { game.battle_key }))));
            return Look(client).lefttime;
        });
    }

    [Fact]
    public void WhoStaysAwayForMonthsHearsHowTheFinalEndedOnWhichHeHadBet()
    {
        var name = Play(static (server, client) =>
        {
            GoTo(server, "Sat 19:00");
            var final = Bracket(client).Rounds[^1];
            Assert.Equal(1, client.Ask(21, 5, new { round_id = final.round, final.battle_info[0].id, ctype = 2, win = MagicBattleInfo.LeftWins })["result"]);
            return final.battle_info[0].ak_name;
        });
        // No server runs during these ninety days, so the next one has to catch up on the final
        // when it starts.
        clock.Advance(TimeSpan.FromDays(90));
        // Whether the bet came right is left open, so both places are searched. There must be
        // exactly one message between them.
        var told = Play(static (server, _) => server.See(static player => player.Part<RewardCenter.State>().Grants.Where(static grant => grant.Title == "比武助威").Select(static grant => grant.Text)
            .Concat(player.Part<Mailbox.State>().Letters.Where(static letter => letter.Title == "助威").Select(static letter => letter.Text)).ToList()));
        Assert.StartsWith($"你助威的{name}在决赛", Assert.Single(told));
    }

    /// <summary>
    /// The player has won if he attacked and the attacker won, or if he defended and the attacker
    /// did not: two equal answers mean a victory.
    /// </summary>
    static bool HasWon(Player player, BattleFightValue fight) => fight.battleInfo!.btResult == "ATTACKER" == (fight.battleInfo.akObj!.userid == $"{player.Id}");

    [Fact]
    public void ChampionsChangeAndAreBowedToOnceADay() => Play(static (server, client) =>
    {
        var champions = new List<int>();
        for (var week = 0; week < 12; week++)
        {
            // Read before the clock moves, so the first entry is the champion who was there at the
            // start.
            champions.Add(Look(client).last_champ.cuid);
            GoTo(server, "Sat 20:00");
        }

        Assert.InRange(champions.Distinct().Count(), 5, 12);
        // Nothing comes back by itself above the usual.
        server.Do(static player => player.User.endurace = 100);
        Assert.Equal(1, client.Ask(21, 7, new { ctype = 0 })["result"]);
        // The other kind of bow is refused as well, since both share the one bow of the day.
        Assert.Equal(0, client.Ask(21, 7, new { ctype = 1 })["result"]);
        // One bow adds 5, from 100 to 105.
        Assert.Equal(105, server.See(static player => player.User.endurace));
        Assert.Equal(0, Look(client).Remaining);
        // Midnight brings the next day and with it a new bow.
        GoTo(server, "0:00");
        return Assert.Single([Look(client)], static contest => contest.Remaining == 1);
    });

    [Fact]
    public void NobodyIsCalledToBowBeforeThereIsAChampion()
    {
        // A Saturday morning in a new world, some hours before the first final.
        clock.Start = new DateTimeOffset(2026, 5, 23, 9, 0, 0, TimeSpan.Zero);
        var told = Play(static (server, client) =>
        {
            (int Mark, int Allowed) Look() => (server.See(static player => player.User.ext_icon![Marks.Tournament]), SaturdayContestTests.Look(client).Allowed);
            var before = Look();
            GoTo(server, "Sat 20:00");
            return new[] { before, Look() };
        });
        // Before the final there is neither a mark nor a bow allowed; after it there is one of
        // each.
        Assert.Equal([(0, 0), (1, 1)], told);
    }

    [Fact]
    public void SomebodyIsCheeredOnTheBracketThatSaturdayOpensWith()
    {
        const string Screen = "Modules/MatchMagical/MagicBattleRevise/";
        using var host = new ClientHost();
        host.Enter();
        // The round of 10:00 is over by now, so the bracket opens with the eight who are left.
        host.WaitUntil("Sat 11:00");
        host.OpenModule(ModuleName.MatchMagical);
        host.Run(1);
        Assert.Equal("8进4", host.Find(Screen + "LabelPnl/LabelRun").Get<Label>()!.Text);
        host.Tap(Screen + "RevisePnl/Grid/Grid8/Match/ImgClick");
        host.Run(1);
        host.Tap("MatchMagicCheerPopup(Clone)/HeadFrameRight");
        host.Tap("MatchMagicCheerPopup(Clone)/BtnOK");
        host.RunUntil(static () => !MatchMagicCheerPopup.IsOpen);
        Assert.False(host.Find(Screen + "RevisePnl/Grid/Grid8/Match/ImgClick").Get<Button>()!.Usable);
        // The head on the right was tapped, so the bet must not be on the first fighter.
        Assert.False(Assert.Single(host.Server.World.Part<Cheers.State>().Bets).IsOnFirst);

        // The round is fought before the player's eyes, and can be seen again a page further.
        host.WaitUntil("Sat 12:00");
        host.RunUntil(() => host.Find(Screen + "LabelPnl/LabelRun").Get<Label>()!.Text == "半决赛");
        // The screen has moved on to the semifinal, so the fought match is one page back.
        host.Tap(Screen + "LabelPnl/Earlier");
        host.Run(1);
        host.Tap(Screen + "RevisePnl/Grid/Grid8/Match/Play");
        host.RunUntil(() => host.Root.Find("Battle") is not null);
    }

    /// <summary>Both leave the same page open.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NobodyIsCheeredTwiceOrAfterTheFinal(bool isLost)
    {
        using var host = new ClientHost();
        host.Enter();
        ClientHost.LogInAgain();
        host.WaitUntil("Sat 19:50");
        host.OpenModule(ModuleName.MatchMagical);
        host.Run(1);
        host.Tap("Modules/MatchMagical/MagicBattleRevise/RevisePnl/Grid/Grid2/Match/ImgClick");
        host.Run(1);
        // The popup must close by itself in both cases: when the answer to the bet is cut, and
        // when the final begins before OK was tapped.
        if (isLost)
        {
            host.Server.Switches.CutNext = true;
            host.Tap("MatchMagicCheerPopup(Clone)/BtnOK");
        }
        else
            host.WaitUntil("Sat 20:00");
        host.WaitFor(static () => !MatchMagicCheerPopup.IsOpen);
    }

    [Fact]
    public void AScreenThatStaysOpenFollowsTheClock()
    {
        const string Panel = "Modules/MatchMagical/MatchMagicalPanel/";
        using var host = new ClientHost();
        host.Enter();
        host.WaitUntil("Fri 23:50");
        host.OpenModule(ModuleName.MatchMagical);
        host.Run(1);
        // Sign-up ends at midnight while the countdown goes on, and by 1:00 that is gone too. The
        // module stays open throughout, so the screen has to change by itself.
        foreach (var (time, canSignUp, countsDown) in new[] { ("Fri 23:55", true, true), ("Sat 0:00", false, true), ("Sat 1:00", false, false) })
        {
            host.WaitUntil(time);
            host.RunUntil(() => (host.Find(Panel + "Bottom/BtnSign").Get<Button>()!.Usable, host.Find(Panel + "Card/Label").IsShown) == (canSignUp, countsDown));
        }
    }

    [Fact]
    public void ABowWhoseAnswerIsLostCountsAndIsSeen()
    {
        const string Panel = "Modules/MatchMagical/MatchMagicalPanel/";
        using var host = new ClientHost();
        host.Enter();
        ClientHost.LogInAgain();
        host.OpenModule(ModuleName.MatchMagical);
        host.Run(1);
        host.Tap(Panel + "Bottom/BtnWorship");
        host.Run(1);
        // Switched on only after the popup is open, so that it strikes the bow and not an earlier
        // request.
        host.Server.Switches.CutNext = true;
        host.Tap("MatchMagicalWorshipPopup(Clone)/Worship/Option/Panel");
        host.WaitFor(() => !MatchMagicalWorshipPopup.IsOpen);
        // The bow was counted on the server although its answer was lost, so the label must show
        // that none is left today.
        Assert.Equal("今日剩余膜拜次数：0", host.Find(Panel + "Bottom/LabelWorship").Get<Label>()!.Text);
    }
}
