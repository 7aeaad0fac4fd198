/*
 * Walks the road by taps, while the strength of the guards is set on the server so that each fight
 * ends as the test needs it. A fight is started by Fight, left through FinishedFight, and its
 * outcome is awaited in the client's model before the next step.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>On the road of twelve guards, by taps.</summary>
public sealed class ExpeditionTests : IDisposable
{
    const string Place = "Modules/Expedition/";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public ExpeditionTests()
    {
        host.OpenModule(ModuleName.Expedition);
        host.RunUntil(() => State is not null);
        host.Run(1);
    }

    /// <summary>
    /// Null until the server has answered, which the constructor waits for.
    /// </summary>
    static ExpeditionValue State => ModelManager.GetModel<ExpeditionModel>().Data!;

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Places count from 1, but children and floorinfo from 0: place 2 is floorinfo[1].
    /// </summary>
    SceneObject Node(int place) => host.Find(Place + "ScrollView/ExpeditionPart0").Children[place - 1];

    /// <summary>
    /// Returns once the fight is confirmed, without waiting for its end.
    /// </summary>
    void Fight(int place)
    {
        host.Tap(Node(place).Find("HeroBody")!);
        host.Run(0.5f);
        host.Tap(Place + "ExpeditionUserinfo(Clone)/Panel/Confirm");
    }

    /// <summary>
    /// Relative to the player's own strength: 0.3 lets him win, 5 makes him lose.
    /// </summary>
    void MakeGuards(double strength) => host.Do(player =>
    {
        player.Part<Expedition.State>().Guards.ForEach(guard => guard.Power = (long)(player.User.battle_num * strength));
    });

    [Fact]
    public void AGuardIsBeatenHisChestOpenedAndADefeatBoughtBack()
    {
        MakeGuards(0.3);
        Fight(1);
        FinishedFight.Leave(host);
        host.RunUntil(() => State.floorinfo[0].box == 1);
        // A new beginning would take the chest along.
        Assert.Throws<InvalidOperationException>(() => host.Ask(4, 26, new ASObject()));
        host.Run(1);
        host.Tap(Node(1).Find("Chest")!);
        host.RunUntil(() => State.floorinfo[0].box == 2);
        host.Run(1);
        RewardPopup.Hide();
        host.Run(0.5f);

        MakeGuards(5);
        Fight(2);
        var battle = ModelManager.GetModel<BattleModel>();
        host.RunUntil(() => battle.EnemyUser is not null);
        // Guards have no linked skills.
        Assert.Equal(0, battle.EnemyUser!.link_age_show);
        FinishedFight.Leave(host);
        host.RunUntil(() => State.is_break == 0);
        Assert.Equal((0, 1), (State.floorinfo[1].is_beat, State.floorinfo[1].open));

        MakeGuards(0.3);
        var gold = GlobalModel.GetUser().gold;
        Fight(2);
        host.Run(0.5f);
        // After the defeat a new attempt costs gold, and this agrees to it.
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        FinishedFight.Leave(host);
        host.RunUntil(() => State.floorinfo[1].is_beat == 1);
        Assert.True(GlobalModel.GetUser().gold < gold);
    }
}
