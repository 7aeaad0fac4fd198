/*
 * Plays the contest for the district leader's seat with a real client on a local server. The
 * constructor enters as the prepared player "top", opens the module and waits for the leader's
 * data, so tests may use Value at once. Actions go through ServerLeaderModel, through taps or as
 * raw requests of group 21, and OnServer then looks at the server's own state, since the client's
 * copy follows later. Time is moved with host.Clock, and a second TestClient plays the rival.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class LeaderTests : IDisposable
{
    readonly ClientHost host = new(new HostOptions { Player = "top" });

    public LeaderTests()
    {
        host.Enter();
        host.OpenModule(ModuleName.ServerLeader);
        host.RunUntil(() => Value is not null);
    }

    static ServerLeaderModel Model => ModelManager.GetModel<ServerLeaderModel>();

    /// <summary>
    /// Null until the server has answered; the constructor waits for exactly that.
    /// </summary>
    static DistrictLeaderValue? Value => Model.OpenDistrictLeaderValue?.listvo;

    public void Dispose() => host.Dispose();

    void OnServer(Action<DistrictLeader.State, LocalServer.Player> look) =>
        host.Do(player => look(player.World.Part<DistrictLeader.State>(), player));

    [Fact]
    public void WhoSignsUpAndWinsSitsThereUntilMonday()
    {
        // Somebody holds the seat from the start, so the later win is a real change of leader.
        Assert.NotEqual(0, Value!.leader!.cuid);
        Model.DoChallengeLeader();
        host.Run(1);
        // Without signing up, a challenge must leave the seat as it was. The alert it may raise is
        // removed, so that it can't cover what follows.
        OnServer((state, player) => Assert.NotEqual(player.Id, state.Leader));
        host.Root.Find("Alert(Clone)")?.Destroy();

        Model.DoBuildLeader(0);
        host.RunUntil(() => Value!.HasSignedUp);
        Model.DoChallengeLeader();
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        // The server has already seated the winner when the battle appears on the client; the
        // fight needn't be watched to its end.
        OnServer((state, player) => Assert.Equal(player.Id, state.Leader));

        // Who takes the vacant seat is heard of, however quiet this one wants it.
        host.Ask(21, 13, new ASObject { ["type"] = 0 });
        // Seven days contain a Monday whatever day the test begins on.
        host.Clock.Advance(TimeSpan.FromDays(7));
        host.Run(2);
        OnServer((state, player) => Assert.Equal((false, true), (player.Id == state.Leader, state.IsLoud)));

        int Owed() => host.See(static player => player.Part<CandidatePay.State>().Days);
        var owed = Owed();
        // Some days of the first candidacy must still be owed, but fewer than a full term.
        // Otherwise the sum below couldn't tell adding a term from starting afresh.
        Assert.InRange(owed, 1, CandidatePay.Days - 1);
        host.Ask(21, 9, []);
        host.Ask(21, 10, new ASObject { ["type"] = 0 });
        Assert.Equal(owed + CandidatePay.Days, Owed());
    }

    /// <summary>He stands above the list of those who would like to.</summary>
    [Fact]
    public void ATouchOnTheLeadersHeadShowsHisLineUp()
    {
        host.Tap("Modules/ServerLeader/ServerLeaderMainView/BackUp");
        host.Run(0.5f);
        host.Tap("ServerLeaderBackUpPopup(Clone)/Leader/Touch");
        Assert.NotNull(host.Root.Find("CheckFormationPopup(Clone)"));
    }

    /// <summary>The other one was always a moment faster.</summary>
    [Fact]
    public void TwoWhoWantTheSeatHearOfEachOther()
    {
        using var other = new TestClient(host.Server);
        other.Enter(host.Server, "青禾");
        int Coins() => (int)host.See(static player => player.Resource(MajorType.LeaderCoin));
        // A request based on an outdated view is refused with an exception. The second that
        // follows gives the client time to fetch the new state, without which the next attempt
        // would be refused too.
        void IsRefusedAndLooksAgain(int command)
        {
            Assert.Throws<InvalidOperationException>(() => host.Ask(21, command, new ASObject { ["type"] = 0 }));
            host.Run(1);
        }

        other.Ask(21, 9);
        Assert.Equal(1, other.Ask(21, 10, new { type = 0 })["result"]);
        var coins = Coins();
        // The rival signed up after this client last looked, so its first attempt fails and must
        // cost no coins. The same request then succeeds and is paid for.
        IsRefusedAndLooksAgain(10);
        Assert.Equal(coins, Coins());
        host.Ask(21, 10, new ASObject { ["type"] = 0 });
        Assert.True(Coins() < coins);

        // Level 168 lets the rival win the seat in the challenge below, which makes this client's
        // view outdated once more.
        host.Do(static player => player.World.Players.Single(static one => one.User.nickname == "青禾").Things.Heroes.ForEach(static hero => hero.hero_level = 168));
        other.Ask(21, 9);
        other.Ask(21, 12);
        other.Ask(21, 13, new { type = 0 });
        IsRefusedAndLooksAgain(12);
        OnServer((state, player) =>
        {
            Assert.NotEqual(player.Id, state.Leader);
            // A refusal is no defeat: NextTry stays 0, so no waiting time has begun.
            Assert.Equal(0, player.Part<DistrictLeader.OwnState>().NextTry);
            // The new leader is weakened to level 1, so that the outcome of the next fight isn't
            // in doubt.
            player.World.Find(state.Leader)!.Things.Heroes.ForEach(static hero => hero.hero_level = 1);
        });

        host.Ask(21, 12, []);
        // Whether the town hears of him is for the new one to say.
        OnServer(static (state, player) => Assert.Equal((player.Id, true), (state.Leader, state.IsLoud)));
        // The last letter of the beaten leader must name the one who beat him.
        var letter = host.See(static player => player.World.Players.Single(static one => one.User.nickname == "青禾").Part<Mailbox.State>().Letters[^1]);
        Assert.Equal(GlobalModel.GetUser().nickname, letter.Sender);
    }

    [Fact]
    public void WhoHasLostWaitsNoLongerThanTheServerSaid()
    {
        const string popup = "ServerLeaderDetailPopup(Clone)/";
        host.Do(static player =>
        {
            player.World.Part<DistrictLeader.State>().Candidates.Add(player.Id);
            // The defeat is written straight into the server's state: a candidate who may try
            // again in 600 seconds. The panel is entered afterwards, so that the client learns of
            // it.
            player.Part<DistrictLeader.OwnState>().NextTry = player.World.Now + 600;
        });
        Model.DoEnterLeaderPanel();
        host.RunUntil(() => Value!.HasSignedUp);

        host.Clock.Advance(TimeSpan.FromMinutes(5));
        host.Run(1);
        host.Tap("Modules/ServerLeader/ServerLeaderMainView/Body");
        host.Run(0.5f);
        // After 300 of 600 seconds about 300 remain, less the moments that were run. A countdown
        // started afresh when the popup opens would show nearly 600.
        Assert.InRange(host.Find(popup + "Timer").Get<Countdown>()!.Left, 250, 300);
        host.Clock.Advance(TimeSpan.FromMinutes(5));
        host.RunUntil(() => host.Find(popup + "Battle").IsShown);
    }

    [Fact]
    public void TheHeadShowsTheCoinsThatTheSeatTakes()
    {
        var coins = host.See(static player => player.Resource(MajorType.LeaderCoin));
        // A count of zero could match a label that was never filled.
        Assert.True(coins > 0);
        Assert.Equal(StringHelper.FormatNumber(coins), host.Find("Modules/ServerLeader/SubUserInfo/Extra/Label").Get<Label>()!.Text);
    }

    [Fact]
    public void ABowCountsOnceADayAndBringsWhatThePopupShows()
    {
        var level = Value!.Level;
        Model.DoWorshipLeader();
        host.RunUntil(() => host.Root.Find("RewardPopup(Clone)") is not null);
        host.RunUntil(() => Value!.BowsLeft == 0);
        Model.DoWorshipLeader();
        host.Run(1);
        // Two bows were sent, but one point is counted and the level stays the same.
        OnServer((state, _) => Assert.Equal((level, 1), (state.Level, state.Points)));

        host.WaitUntil("0:00");
        // The client is told of the new day by hand once the clock stands at midnight; its bow
        // must then come back without reopening the page.
        News.Tell(new DayBegan());
        host.RunUntil(() => Value!.BowsLeft == 1);
    }
}
