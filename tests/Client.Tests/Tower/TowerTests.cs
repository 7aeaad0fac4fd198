/*
 * Drives the tower screen by taps on a ClientHost and compares the model, the labels and the
 * player's purse afterwards. The constructor opens the module and waits for the first tower data,
 * so each test starts with a loaded screen, and Dispose closes the host. Where a test needs a
 * state that taps would reach slowly, it writes it into the server's player with host.Do, asks for
 * the tower list if the client must fetch it, and waits with RunUntil until it arrives. Sweep and
 * Agree hold the tap sequences that the longest test repeats.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>A day in the tower, by taps.</summary>
public sealed class TowerTests : IDisposable
{
    const string Place = "Modules/LockDemonTower/";
    const string Buttons = Place + "InteractionPanel/";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public TowerTests()
    {
        host.OpenModule(ModuleName.LockDemonTower);
        // The waits below compare with floors and counts of the server, so nothing may begin
        // before cur has risen above zero.
        host.RunUntil(() => Tower.cur > 0);
        host.Run(1);
    }

    /// <summary>
    /// Looked up again at each use, so a test sees the current data even if the model has put
    /// another object in its place.
    /// </summary>
    static LockDemonTowerData Tower => ModelManager.GetModel<LockDemonTowerModel>().mLockDemonTowerData;

    public void Dispose() => host.Dispose();

    void Agree()
    {
        // The alert must have appeared before its button can be found by path.
        host.Run(0.5f);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
    }

    /// <summary>
    /// Expects num to be 5 at the start, because the wait ends at 4. With num already at 4 it would
    /// return at once, before the answer to this sweep, so a reset has to come between two calls.
    /// </summary>
    void Sweep()
    {
        host.Tap(Place + "LastFloorButton");
        host.Run(2);
        host.Tap(Buttons + "MopUpButton");
        Agree();
        host.RunUntil(() => Tower.num == 4);
        host.Run(1);
    }

    [Fact]
    public void WhoHasClimbedItAllCanSweepTheLastFloorAtOnce()
    {
        // Highest is set to the number of rows in the tower table, which means the last floor is
        // won. The client hears of it only through the list requested next.
        host.Do(static player => player.Part<LocalServer.Features.Tower.State>().Highest = player.World.Tables.All<XmlTower>().Count());
        ModelManager.GetModel<LockDemonTowerModel>().DoGetTowerList();
        host.RunUntil(() => host.Find(Buttons + "MopUpButton").IsShown);
    }

    [Fact]
    public void AFloorIsWonSweptAndClimbedAgainAfterAReset()
    {
        var (first, silver) = (Tower.cur, GlobalModel.GetUser().silver);
        host.Tap(Buttons + "FightButtn");
        // The half hour may turn during the fight, and the server knows its end already.
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        ModelManager.GetModel<LockDemonTowerModel>().DoGetTowerList();
        host.RunUntil(() => Tower.max == first);
        FinishedFight.Leave(host);
        host.Run(4);
        // A victory may have brought an offer.
        LimitShopPopup.Hide();
        // Winning moves cur one floor up and leaves max at the floor just won: a start at floor 7
        // gives 8 and 7.
        Assert.Equal((first + 1, first), (Tower.cur, Tower.max));
        Assert.True(GlobalModel.GetUser().silver > silver);

        // Nobody loses a reset for nothing.
        host.Tap(Buttons + "ResetButton");
        host.Run(0.5f);
        Assert.Null(host.Root.Find("Alert(Clone)"));
        // Read anew so that the fight's reward stays out of the difference, which must match the
        // amount in the sweep's popup.
        silver = GlobalModel.GetUser().silver;
        Sweep();
        Assert.Equal(StringHelper.FormatNumber(GlobalModel.GetUser().silver - silver), host.Find(Place + "TowerRewardPopup/Background/Victory/Reward/Silver/Value").Get<Label>()!.Text);
        host.Tap(Place + "TowerRewardPopup/Background/Victory/Confirm");

        Image Wall() => host.Find(Place + "Floors/Background").Get<Picture>()!.Image!;
        var wall = Wall();
        host.Tap(Buttons + "ResetButton");
        Agree();
        host.RunUntil(() => Tower.num == 5 && Tower.cur == first + 1);
        host.Run(2);
        // The reset leaves cur at the same floor, so the background must still be the very same
        // image object, not merely an equal one.
        Assert.Same(wall, Wall());
        // The next one costs gold, and is used as soon as it is paid.
        var gold = GlobalModel.GetUser().gold;
        Sweep();
        host.Tap(Place + "TowerRewardPopup/Background/Victory/Confirm");
        host.Tap(Buttons + "ResetButton");
        host.Run(0.5f);
        host.Tap("GoldBuyWin(Clone)/Cofirm");
        host.RunUntil(() => Tower.num == 5);
        // The paid reset is spent at once, so reset_num stays at zero although one was bought, and
        // the best floor survives.
        Assert.Equal((0, first), (Tower.reset_num, Tower.max));
        Assert.True(GlobalModel.GetUser().gold < gold);
    }

    [Fact]
    public void ASpecialRewardIsTakenOnce()
    {
        Tower.cur = 5;
        // Only the client's copy of cur was changed, and no answer from the server follows to
        // refresh the screen, so CommitData is called by hand.
        host.Find(Place.TrimEnd('/')).Get<LockDemonTowerModule>()!.CommitData();
        var chest = host.Find(Buttons + "SpecialReward");
        Assert.True(chest.Active);
        host.Tap(Place + "RewardPreview");
        host.Run(1);
        var row = host.Find(Place + "TowerAllSpecialReward(Clone)/ScrollView/ListContent").Children[0];
        var gold = GlobalModel.GetUser().gold;
        host.Tap(row.Find("Get")!);
        host.RunUntil(() => GlobalModel.GetUser().gold > gold);
        host.Run(1);
        Assert.False(row.Find<Button>("Get")!.Usable);
        Assert.False(chest.Active);
        // The screen has closed the way by now, so the request is sent past it: the server must
        // refuse a second reward for floor 5 by itself.
        Assert.Throws<InvalidOperationException>(() => host.Ask(8, 10, new ASObject { ["floor"] = 5 }));
    }

    /// <summary>The same popup serves the road, by the kind of the line.</summary>
    [Fact]
    public void ScriptsShowTheRanking()
    {
        host.Tap(Place + "Ranking");
        host.RunUntil(static () => ModelManager.GetModel<LockDemonTowerModel>().mSelfRankInfo is not null);
        using var scripts = new ScriptState();
        scripts.SetGlobal("ranking", host.Find(Place + "RankController(Clone)").Get<RankController>());
        // Assigning Data from Lua has to reach the C# setter, which writes the label: floor 37
        // becomes "37关".
        scripts.DoString("""
            local own = TowerOrderVO()
            own.floor = 37
            ranking.Data = own
            """);
        Assert.Equal("37关", host.Find(Place + "RankController(Clone)/Mine/Reached").Get<Label>()!.Text);
    }

    [Fact]
    public void ALostAnswerIsSeenWhereThePlayerLooks()
    {
        ClientHost.LogInAgain();
        host.Tap(Place + "LastFloorButton");
        host.Run(2);
        var floor = Tower.cur;
        host.Tap(Place + "RewardPreview");
        host.Run(1);
        var taken = host.Find(Place + "TowerAllSpecialReward(Clone)/ScrollView/ListContent").Children[0].Find<Button>("Get")!;
        // Set right before the tap, after the list is open, so that it hits the claim's own answer
        // and no earlier one. The button must still become unusable, and cur must stay at the
        // floor the player had jumped to.
        host.Server.Switches.CutNext = true;
        host.Tap(taken.Object);
        host.WaitFor(() => !taken.Usable);
        Assert.Equal(floor, Tower.cur);
    }

    /// <summary>The road brings experience meanwhile.</summary>
    [Fact]
    public void AFloorOpensWhileThePlayerStandsBeforeIt()
    {
        var fight = host.Find(Buttons + "FightButtn").Get<Button>()!;
        var level = GlobalModel.GetUser().level;
        host.Do(static player => player.User.level = 1);
        // The lower level must reach the client before the list is requested. Later the level goes
        // back up without another request, so the button has to react to the level itself.
        host.RunUntil(static () => GlobalModel.GetUser().level == 1);
        ModelManager.GetModel<LockDemonTowerModel>().DoGetTowerList();
        host.RunUntil(() => !fight.Usable);
        host.Do(player => player.User.level = level);
        host.RunUntil(() => fight.Usable);
    }

    [Fact]
    public void WhoPaysForMoreResetsFindsThemAtOnce()
    {
        var reset = host.Find(Buttons + "ResetButton").Get<Button>()!;
        // With three resets used and two bought the button is closed at this player's vip level.
        // Raising vip_lv alone must open it, with no new list request.
        host.Do(static player => (player.Part<LocalServer.Features.Tower.State>().Resets, player.Part<LocalServer.Features.Tower.State>().Bought) = (3, 2));
        ModelManager.GetModel<LockDemonTowerModel>().DoGetTowerList();
        host.RunUntil(() => !reset.Usable);
        host.Do(static player => player.User.vip_lv = 15);
        host.RunUntil(() => reset.Usable);
    }
}
