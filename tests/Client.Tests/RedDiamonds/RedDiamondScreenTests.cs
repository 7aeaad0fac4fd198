/*
 * Plays red diamond digs through the screens of the client, with taps, while the host's server
 * answers. A usual test calls Open, WalkIn, Tap and Dig in this order, and TakeReward if it waits
 * for the end. Each step needs the screen or the state that the one before it has left. Tests
 * reach into the server's player with host.Do to set up what the client hasn't been told, and then
 * check what the client shows and counts.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class RedDiamondScreenTests : IDisposable
{
    const string Place = "Modules/DiamondBattle/";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public RedDiamondScreenTests()
    {
        host.Enter();
        host.Do(static player => player.Part<RedDiamonds.Today>().HasPresent = true);
    }

    /// <summary>
    /// Reads the client's own count, so a check on it also proves that the gain has reached the
    /// client.
    /// </summary>
    static long Diamonds => ModelManager.GetModel<GlobalModel>().GetDirectCountByID(RedDiamonds.Item);

    /// <summary>
    /// Both halves are needed: the gate has to be shown and the mines have to be gone.
    /// </summary>
    bool IsAtTheGate => host.Find(Place + "Background/DescCanvas").Active && !host.Find(Place + "BattleCanvas").Active;

    public void Dispose() => host.Dispose();

    void Open()
    {
        host.OpenModule(ModuleName.DiamondBattle);
        host.Run(1);
    }

    void WalkIn()
    {
        host.Tap(Place + "Background/DescCanvas/BtnStart");
        host.Run(1.5f);
    }

    void Tap(int mine)
    {
        // Mines appear and become touchable only some time after walking in, so the tap waits for
        // both. The index starts at 0, while the server counts places from 1: mine 4 is pos 5.
        host.RunUntil(() => host.Find(Place + "BattleCanvas/Canvas/Mines").Children.ElementAtOrDefault(mine)?.Get<TouchArea>()!.Enabled == true);
        host.Tap(host.Find(Place + "BattleCanvas/Canvas/Mines").Children[mine]);
    }

    /// <summary>The server has heard of the mine that was picked.</summary>
    void Dig(int meeting = 0)
    {
        // A ctime above 0 in the client's user record is the sign that the server has accepted the
        // pick. Only then is there a dig whose meeting can be replaced.
        host.RunUntil(static () => GlobalModel.GetUser().diamond is { ctime: > 0 });
        host.Do(player => player.Part<Digs.State>().Present!.Meeting = meeting > 0 ? host.Server.World.Now + meeting : 0);
    }

    void TakeReward()
    {
        // One second more than the 30 that a dig lasts.
        host.Run(31);
        host.WaitFor(() => host.Root.Find("RewardPopup(Clone)") is not null);
        host.Run(1);
        host.Tap("RewardPopup(Clone)/Popup/Background/Confirm");
        host.Run(1);
        Assert.True(IsAtTheGate);
    }

    [Fact]
    public void WhoLeavesAndComesBackFindsHisDigAndWhatWasInIt()
    {
        Open();
        WalkIn();
        Tap(4);
        // He goes back right after the tap, so the pick has to be carried through without the
        // screen.
        host.Tap(Place + "Head/BtnBack");
        Dig();
        host.Run(5);
        Open();
        Assert.False(IsAtTheGate);
        var mines = host.Find(Place + "BattleCanvas/Canvas/Mines").GetBelow<DiamondBattleBattleItemRenderer>();
        // Only the mine that was picked is drawn on the way back, not the whole choice.
        Assert.Equal(5, ((DiamondBattleMineVal)Assert.Single(mines).Data!).pos);
        TakeReward();
        Assert.InRange(Diamonds, 8, 22);
        // One of the five digs is used up.
        Assert.Contains("4", host.Find(Place + "Background/DescCanvas/BtnStart/LabelTimes").Get<Label>()!.Text);
    }

    [Fact]
    public void WhoHasPickedAMineEarlyIsNotAskedForAnotherOne()
    {
        Open();
        WalkIn();
        Tap(4);
        Dig();
        Assert.Equal("", host.Find(Place + "BattleCanvas/Canvas/Label").Get<Label>()!.Text);
    }

    [Fact]
    public void ADigThatOnlyThePlayersRecordTellsOfIsTakenUp()
    {
        const int number = 5000;
        Open();
        // The server's own answer to this request must not come in between, as the test hands over
        // one by hand.
        host.Server.Switches.Lost.Add((39, 1));
        GlobalModel.GetUser().diamond = new DiamondBattleUserVal { pos = 3, ctime = 20 };
        SocketManager.GetInstance().PushMessage(39, 1, sn: number);
        ((ISocketListener)SocketManager.GetInstance()).OnReceive(new SocketProtocol
        {
            Sn = number, Dest = 39, Cmd = 1, Response = new ASObject { ["stat"] = 1, ["actionResult"] = new ASObject { ["result"] = 1 } },
        });
        host.Run(0.5f);
        Assert.False(IsAtTheGate);
    }

    [Fact]
    public void SomebodyComesByAndBothSeeTheFight()
    {
        Open();
        WalkIn();
        Tap(0);
        Dig(meeting: 2);
        // Runs past the meeting at 2 seconds.
        host.Run(3);
        host.WaitFor(() => host.Root.Find("Battle") is not null);
        var fight = ModelManager.GetModel<BattleModel>();
        Assert.Equal((BattleType.Diamond, 1), (fight.Type, fight.RewardValue!.otherRewards!.Count));
        FinishedFight.Leave(host);
        Assert.True(IsAtTheGate);
        Assert.True(Diamonds > 0);
    }

    [Fact]
    public void AFightThatIsWatchedGoesOn()
    {
        Open();
        WalkIn();
        Tap(0);
        Dig(meeting: 3);
        (ModelManager.GetModel<BattleModel>().Type, ModelManager.GetModel<BattleModel>().IsBattle) = (BattleType.BOSS, true);
        host.Run(5);
        host.WaitFor(static () => Diamonds > 0);
        host.Run(1);
        Assert.Equal(BattleType.BOSS, ModelManager.GetModel<BattleModel>().Type);
    }

    [Fact]
    public void AnEndThatNobodyHasHeardOfLeadsBackToTheGate()
    {
        Open();
        WalkIn();
        Tap(0);
        Dig();
        // The dig ends on the server without a word to the client, which finds out only by the
        // request that follows.
        host.Do(static player => player.Part<Digs.State>().Present = null);
        ModelManager.GetModel<DiamondBattleModel>().DoGetDiamondBattleInfoRequest();
        host.Run(1);
        Assert.True(IsAtTheGate);
    }

    [Fact]
    public void WhoIsTurnedAwayStandsAtTheGateAgain()
    {
        Open();
        // The digs are used up after the screen has opened, so the button still lets the player in
        // and the refusal comes from the server.
        host.Do(static player => player.Part<RedDiamonds.Today>().Digs = RedDiamonds.MostDigs);
        WalkIn();
        host.Run(1);
        Assert.True(IsAtTheGate);
    }

    [Fact]
    public void TheStoreTakesRedDiamondsAndLeadsBackToTheForge()
    {
        _ = host.ModulePlace;
        host.Do(static player => player.Add("6,12113,500"));
        EquipPromotePopup.Show(EquipPromoteType.Forge, ModelManager.GetModel<GlobalModel>().GetEquipsByHPos(1)[0], null, null, 0);
        host.Run(1);
        host.Tap("EquipPromotePopup(Clone)/ForgeEquipView/Bottom/RedDiamond");
        host.Run(2);
        const string store = "Modules/DiamondBattleStore";
        // Picks the first goods that are paid for with the item added above; others would leave
        // the count as it was.
        var goods = host.Find(store).GetBelow<DiamondBattleStoreItemRenderer>().First(static cell => cell.Data is HellStoreItemValue goods && XmlModel.Get<XmlRedShop>(goods.sid)!.spend_type == "6,12113");
        host.Tap(goods.Object.Find("Buy")!);
        host.Run(1);
        // Something was paid out of the 500, but no more than 200.
        Assert.InRange(Diamonds, 300, 499);
        host.Tap(store + "/Back");
        host.Run(0.5f);
        Assert.NotNull(host.Root.Find("EquipPromotePopup(Clone)/ForgeEquipView"));
        Assert.Equal(ModuleName.DiamondBattle, DiamondBattleShopController.RES_OPEN_MODULE);
    }
}
