using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Pieces of treasures are won in fights and put together.</summary>
public sealed class SnatchingTests : IDisposable
{
    const string screen = "Modules/SnatchTreasure/";
    const int buffalo = 31002;

    readonly ClientHost host = new();

    public SnatchingTests()
    {
        host.Enter();
        host.See(static player =>
        {
            player.Things.TreasureFragments.Clear();
            player.Things.Treasures.Clear();
            player.Part<Snatching.State>().HasBegun = false;
            return player.User.endurace = 30;
        });
        ClientHost.LogInAgain();
        host.Enter();
        host.OpenModule(ModuleName.SnatchTreasure);
        host.RunUntil(() => Of(buffalo) is not null);
        host.Run(1);
    }

    public void Dispose() => host.Dispose();

    static SnatchTreasureModel Model => ModelManager.GetModel<SnatchTreasureModel>();

    static SnatchTreasureItemValue? Of(int treasure) => Model.snatchTreasureValue?.fragment.Find(other => other.treaid == treasure);

    /// <summary>The first treasure lacks one piece, and the first who has it loses it.</summary>
    [Fact]
    public void TheFirstFightCompletesTheFirstTreasure()
    {
        Assert.Equal([1, 1, 0, 1], Of(buffalo)!.frag.Select(static piece => piece.num));
        LookForOwners();
        host.Tap(screen + "Enemy/ScrollView/ListContent/SnatchTreasureEnemyItemRenderer(Clone)/Snatch");
        host.RunUntil(() => host.See(static player => player.User.endurace) == 28);
        var battle = ModelManager.GetModel<BattleModel>();
        host.RunUntil(() => battle.RewardValue is not null);
        battle.FinishBattle();
        host.RunUntil(() => Of(buffalo)!.Complete == 1);
        host.Run(0.5f);
        Assert.Null(host.Root.Find(screen + "Enemy"));
        Assert.True(Waiting.At(ModuleName.SnatchTreasure));

        Model.DoFragmentSynthesis(buffalo);
        host.RunUntil(() => host.Root.Find("TreasureUnionPopup(Clone)") is not null);
        Assert.Contains(ModelManager.GetModel<GlobalModel>().Treasures, static treasure => treasure.item_id == buffalo);
        host.RunUntil(() => Of(buffalo)!.frag.TrueForAll(static piece => piece.num == 0));
    }

    void LookAt(int treasure)
    {
        host.Tap(host.Find(screen + "Treasure/Heads/ListContent").GetBelow<UISnatchTreasureHeadItemRenderer>().First(head => head.Object.IsShown && head.Data is SnatchTreasureItemValue value && value.treaid == treasure).Object.Find("Item")!);
        host.Run(1);
    }

    /// <summary>Taps the missing piece of the first treasure.</summary>
    void LookForOwners()
    {
        LookAt(buffalo);
        var body = host.Find(screen + "Treasure/TreasureBody/Grid").GetBelow<UISnatchTreasureBodyItemRenderer>().First(static body => body.Object.IsShown && body.Treasure.treaid == buffalo);
        host.Tap(body.Object.Find("frag2")!);
        host.RunUntil(() => host.Root.Find(screen + "Enemy") is not null);
        host.Run(0.5f);
    }

    [Fact]
    public void WhatWasWonWithoutAWordIsSoughtNoMore()
    {
        LookForOwners();
        host.Server.Switches.CutNext = true;
        host.Tap(screen + "Enemy/ScrollView/ListContent/SnatchTreasureEnemyItemRenderer(Clone)/Five");
        host.RunUntil(() => Of(buffalo)!.Complete == 1);
        host.Run(0.5f);
        Assert.Null(host.Root.Find(screen + "Enemy"));
    }

    [Fact]
    public void ScriptsKnowWhatIsChosenAndChangeWhoHasAPiece()
    {
        using var scripts = new ScriptState();
        LookForOwners();
        Assert.Equal($"{buffalo} true 0 true", scripts.DoString("""
            local model = ModelManager.GetModel("SnatchTreasureModel")
            model.snatchTreasureStartStealValue = SnatchTreasureStartStealValue()
            local hadOwners = #model:GetEnemyList() > 0
            model.snatchTreasureIndianaListValue.userlist:Clear()
            model:NotifyAnObserver("after_change_enemy", nil)
            return model.selectTreasure.treaid .. " " .. tostring(hadOwners) .. " " .. model:GetOneKeyComposeCount() .. " " .. tostring(#model:GetTreasureByType(1) > 0)
            """));
        host.Run(0.5f);
        Assert.Empty(host.Find(screen + "Enemy").GetBelow<UISnatchTreasureEnemyItemRenderer>(false));
    }

    [Fact]
    public void WhoIsTiredIsOfferedWine()
    {
        host.See(static player => player.User.endurace = 1);
        LookForOwners();
        host.Tap(screen + "Enemy/ScrollView/ListContent/SnatchTreasureEnemyItemRenderer(Clone)/Snatch");
        host.RunUntil(() => host.Root.Find("ItemAlert(Clone)") is not null);
        Assert.NotNull(host.Root.Find(screen + "Enemy"));
    }

    [Fact]
    public void OwnersOfTheLargeCardWinAllPiecesAtOneClick()
    {
        // Who has none is led to it, and back.
        LookAt(buffalo);
        host.Tap(screen + "Treasure/Bottom/OneKeySnatch");
        host.Run(0.5f);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.Run(1);
        Assert.Equal(ModuleName.MoreActivity, ModuleManager.Current!.Name);
        ModuleManager.Current.Get<MoreActivityController>()!.OnClose();
        host.Run(1);
        host.See(static player =>
        {
            var card = player.Part<MonthCards.State>().Cards[1];
            (card.Begin, card.Paid) = (player.World.Today, 0);
            return player.Part<Snatching.State>().HasWon = true;
        });
        Model.DoGetFragmentList(1, 0);
        host.RunUntil(() => Model.isCanOneKeySnatch);
        LookAt(buffalo);
        host.Tap(screen + "Treasure/Bottom/OneKeySnatch");
        host.Run(0.5f);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.RunUntil(() => host.Root.Find("SnatchTreasureOneKeySnatchRewardPopup(Clone)") is not null);
        host.RunUntil(() => Of(buffalo)!.Complete == 1);
        host.Tap("SnatchTreasureOneKeySnatchRewardPopup(Clone)/Close");
        host.Run(0.5f);
        host.Tap(screen + "Treasure/Bottom/Compose");
        // The treasure is still on its way.
        host.RunUntil(() => host.Find(screen + "Treasure/Bottom/OneKeySnatch").IsShown);
        Assert.Null(host.Root.Find("TreasureUnionPopup(Clone)"));
        host.RunUntil(() => host.Root.Find("TreasureUnionPopup(Clone)") is not null);
    }

    [Fact]
    public void AThiefTakesASparePieceAtNightUnlessThereIsATruce()
    {
        const int piece = 40021;
        long Left() => host.See(static player => player.Count(ResourceType.TreasureFragmentBid, piece));
        host.See(static player =>
        {
            player.User.battle_num = 1;
            player.Things.Heroes.RemoveAll(static hero => hero.is_on != 1);
            return player.Add(ResourceType.TreasureFragmentBid, piece, 2);
        });
        var before = Left();
        host.Server.DropConnections();
        Assert.True(SpinWait.SpinUntil(() => host.See(static player => !player.IsOnline), FakeClock.Patience));
        host.Do(static player => player.Part<Snatching.State>().TruceUntil = player.World.Now + 80000);
        host.Clock.Advance(TimeSpan.FromHours(20));
        Assert.Equal(before, Left());
        host.Clock.Advance(TimeSpan.FromDays(2));
        Assert.True(Left() < before);
        Assert.True(Left() > 0);
    }
}
