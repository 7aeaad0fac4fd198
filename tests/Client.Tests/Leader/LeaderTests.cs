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

    static DistrictLeaderValue? Value => Model.OpenDistrictLeaderValue?.listvo;

    public void Dispose() => host.Dispose();

    void OnServer(Action<DistrictLeader.State, LocalServer.Player> look) =>
        host.Do(player => look(player.World.Part<DistrictLeader.State>(), player));

    [Fact]
    public void WhoSignsUpAndWinsSitsThereUntilMonday()
    {
        Assert.NotEqual(0, Value!.leader!.cuid);
        Model.DoChallengeLeader();
        host.Run(1);
        OnServer((state, player) => Assert.NotEqual(player.Id, state.Leader));
        host.Root.Find("Alert(Clone)")?.Destroy();

        Model.DoBuildLeader(0);
        host.RunUntil(() => Value!.HasSignedUp);
        Model.DoChallengeLeader();
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        OnServer((state, player) => Assert.Equal(player.Id, state.Leader));

        host.Clock.Advance(TimeSpan.FromDays(7));
        host.Run(2);
        OnServer((state, player) => Assert.NotEqual(player.Id, state.Leader));
    }

    [Fact]
    public void WhoHasLostWaitsNoLongerThanTheServerSaid()
    {
        const string popup = "ServerLeaderDetailPopup(Clone)/";
        host.Do(static player =>
        {
            player.World.Part<DistrictLeader.State>().Candidates.Add(player.Id);
            player.Part<DistrictLeader.OwnState>().NextTry = player.World.Now + 600;
        });
        Model.DoEnterLeaderPanel();
        host.RunUntil(() => Value!.HasSignedUp);

        host.Clock.Advance(TimeSpan.FromMinutes(5));
        host.Run(1);
        host.Tap("Modules/ServerLeader/ServerLeaderMainView/Body");
        host.Run(0.5f);
        Assert.InRange(host.Find(popup + "Timer").Get<Countdown>()!.Left, 250, 300);
        host.Clock.Advance(TimeSpan.FromMinutes(5));
        host.RunUntil(() => host.Find(popup + "Battle").IsShown);
    }

    [Fact]
    public void TheHeadShowsTheCoinsThatTheSeatTakes()
    {
        var coins = host.See(static player => player.Resource(MajorType.LeaderCoin));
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
        OnServer((state, _) => Assert.Equal((level, 1), (state.Level, state.Points)));

        host.WaitUntil("0:00");
        News.Tell(new DayBegan());
        host.RunUntil(() => Value!.BowsLeft == 1);
    }
}
