/*
 * Plays the mirror's map in the client: fights, rewards, blessings, boxes and resets. Taps and
 * script requests go through the client, while State shows what the server holds. To reach a later
 * stage quickly, a test writes to that state inside host.Do and then has the model ask for the
 * view again, as the client has not asked since the change. Reward windows have to be hidden
 * before the next tap on the map, which is what TakeRewards is for.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>On the mirror's map, by taps.</summary>
public sealed class MirrorTests : IDisposable
{
    const string Place = "Modules/AttributeGame/";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Gives the server's live object rather than a copy, so writing to it inside host.Do changes
    /// the game.
    /// </summary>
    Mirror.State State => host.See(static player => player.Part<Mirror.State>());

    /// <summary>
    /// Places count from 1 and children from 0, hence the step down by one.
    /// </summary>
    void Tap(int place)
    {
        host.Tap(host.Find(Place + "ViewCanvas/ScrollView/Background").Children[place - 1]);
        host.Run(0.5f);
    }

    void TakeRewards()
    {
        host.RunUntil(static () => RewardPopup.IsOpen);
        host.Run(0.5f);
        RewardPopup.Hide();
        host.Run(0.5f);
    }

    [Fact]
    public void FightsOpenTheWayAndEarnBoxesUntilAllBeginsAnew()
    {
        host.OpenModule(ModuleName.AttributeGame);
        host.Run(1);
        Tap(1);
        host.Tap(Place + "AttributeGameUserinfo/Panel/Confirm");
        FinishedFight.Leave(host);
        TakeRewards();
        // The fight at the first place is worth 5 points.
        Assert.Equal(5, State.Score);
        // Place 3 gives its rewards without a fight, so no fight has to be left here.
        Tap(3);
        TakeRewards();
        Assert.Equal([1, 3], State.Reached.Keys);

        // The first blessing is free, the next ones cost, and after the third there is none; the altar's way is open after the first.
        host.Do(_ => (State.Reached[4], State.Score) = (0, 30));
        var gold = GlobalModel.GetUser().gold;
        ModelManager.GetModel<AttributeGameModel>().DoOpenAttributeViewRequest();
        using var scripts = new ScriptState();
        host.Run(1);
        Tap(5);
        foreach (var blessing in (int[])[1, 2, 3])
        {
            // In this kind of string single braces stay as the script's table, and the doubled
            // ones take the number in.
            scripts.DoString($$"""ModelManager.GetModel("AttributeGameModel"):DoAddAttributeRequest({ route_id = 5, attribute_id = {{blessing}} })""");
            host.Run(0.5f);
        }

        // The second and third blessing cost 30 gold together, and 0 at place 5 says that none is
        // left there.
        Assert.Equal((0, gold - 30), (State.Reached[5], GlobalModel.GetUser().gold));
        Assert.All(host.Find(Place + "AttributeGameNatureCanvas").GetBelow<AttributeGameNatureItemRenderer>(false), static cell => Assert.True(cell.Object.Find("bg")!.Active));
        host.Tap(Place + "AttributeGameNatureCanvas/BtnClose");
        host.Run(0.3f);

        host.Tap(Place + "Pnl/Bottom/BtnShop");
        host.Run(0.5f);
        host.Tap(host.Find(Place + "AttributeGameBoxCanvas/Grid").Children[0].Find("Btn")!);
        TakeRewards();
        Assert.Equal(0, State.Score);
        host.Tap(Place + "AttributeGameBoxCanvas/BtnClose");

        host.Tap(Place + "Pnl/Bottom/BtnReset");
        host.Run(0.5f);
        // The reset happens after this answer; the button by itself merely asks.
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.Run(0.5f);
        Assert.Empty(State.Reached);
        Assert.Empty(State.Blessings);
        // Who hasn't set out yet pays for nothing.
        Assert.Throws<InvalidOperationException>(() => host.Ask(41, 8, []));
        // Whoever stood far above finds the beginning before him.
        host.Run(0.5f);
        // The tap lands on place 1 if the map has moved back to it, and the opponent's window
        // shows that he must be fought again.
        Tap(1);
        Assert.True(host.Find(Place + "AttributeGameUserinfo").Active);
    }

    /// <summary>He has six of them already.</summary>
    [Fact]
    public void WhoPaysForMoreResetsFindsThemAtOnceAtTheirPrice()
    {
        host.OpenModule(ModuleName.AttributeGame);
        // Place 1 is marked as reached so that there is something to reset.
        host.Do(static player => (player.Part<Mirror.State>().Resets, player.Part<Mirror.State>().Reached[1]) = (7, 0));
        ModelManager.GetModel<AttributeGameModel>().DoOpenAttributeViewRequest();
        host.Run(1);
        var map = host.Find(Place + "ViewCanvas/ScrollView");
        // Moves the map away from where it opens; otherwise a jump back to the start would go
        // unnoticed below.
        map.Get<ScrollView>()!.ScrollBy(new Vector2(0, -500));
        host.Run(1);
        var place = map.Position;
        // The new level reaches the client while the map is open, without the module being opened
        // again.
        host.Do(static player => player.User.vip_lv = 15);
        host.Run(1);
        // The map stays where he looks.
        Assert.Equal(place, map.Position);
        host.Tap(Place + "Pnl/Bottom/BtnReset");
        host.Run(0.5f);
        Assert.Contains("70元宝", host.Find("Alert(Clone)/Text").Get<Label>()!.Text, StringComparison.Ordinal);
    }
}
