/*
 * Tests how pieces of treasures are won from others, put together and lost, partly through the
 * client's windows and partly in the server's state. The constructor sets the player back to the
 * beginning and logs in again, so that each test starts with the first treasure lacking one piece.
 * LookAt and LookForOwners tap their way to those who have that piece. The last two tests turn the
 * roles round and make the player the victim, of a second client and of thieves while he is away.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Pieces of treasures are won in fights and put together.</summary>
public sealed class SnatchingTests : IDisposable
{
    const string screen = "Modules/SnatchTreasure/";
    /// <summary>
    /// The number of the first treasure, which serves both as treaid in the list of pieces and as
    /// item_id once it is complete.
    /// </summary>
    const int buffalo = 31002;

    readonly ClientHost host = new();

    public SnatchingTests()
    {
        host.Enter();
        // Clears the progress on the server after a first login, so that the treasures begin anew.
        // The client still holds the old data, hence the second login below.
        host.See(static player =>
        {
            player.Things.TreasureFragments.Clear();
            player.Things.Treasures.Clear();
            player.Part<Snatching.State>().HasBegun = false;
            // See needs a result, and the assignment supplies one.
            return player.User.endurace = 30;
        });
        ClientHost.LogInAgain();
        host.Enter();
        host.OpenModule(ModuleName.SnatchTreasure);
        // The list arrives some time after the module has opened. From here on the tests may rely
        // on Of(buffalo) not being null.
        host.RunUntil(() => Of(buffalo) is not null);
        host.Run(1);
    }

    public void Dispose() => host.Dispose();

    static SnatchTreasureModel Model => ModelManager.GetModel<SnatchTreasureModel>();

    /// <summary>
    /// Null until the server has sent the list, or if the treasure isn't in it.
    /// </summary>
    static SnatchTreasureItemValue? Of(int treasure) => Model.snatchTreasureValue?.fragment.Find(other => other.treaid == treasure);

    /// <summary>The first treasure lacks one piece, and the first who has it loses it.</summary>
    [Fact]
    public void TheFirstFightCompletesTheFirstTreasure()
    {
        // The third of four pieces is missing. Counted from zero it is number 2, the "frag2" that
        // LookForOwners taps.
        Assert.Equal([1, 1, 0, 1], Of(buffalo)!.frag.Select(static piece => piece.num));
        LookForOwners();
        host.Tap(screen + "Enemy/ScrollView/ListContent/SnatchTreasureEnemyItemRenderer(Clone)/Snatch");
        // One fight costs 2 of the 30 points set in the constructor.
        host.RunUntil(() => host.See(static player => player.User.endurace) == 28);
        var battle = ModelManager.GetModel<BattleModel>();
        host.RunUntil(() => battle.RewardValue is not null);
        // The fight isn't watched to its end. It can be finished as soon as the reward is known,
        // and only then does the piece count in the list.
        battle.FinishBattle();
        host.RunUntil(() => Of(buffalo)!.Complete == 1);
        host.Run(0.5f);
        Assert.Null(host.Root.Find(screen + "Enemy"));
        Assert.True(Waiting.At(ModuleName.SnatchTreasure));

        Model.DoFragmentSynthesis(buffalo);
        host.RunUntil(() => host.Root.Find("TreasureUnionPopup(Clone)") is not null);
        Assert.Contains(ModelManager.GetModel<GlobalModel>().Treasures, static treasure => treasure.item_id == buffalo);
        // Putting the treasure together uses up one of each piece, so all four counts fall to
        // zero.
        host.RunUntil(() => Of(buffalo)!.frag.TrueForAll(static piece => piece.num == 0));
    }

    void LookAt(int treasure)
    {
        // Heads that aren't shown are passed over. The data are compared as well, as a head may
        // belong to another treasure.
        host.Tap(host.Find(screen + "Treasure/Heads/ListContent").GetBelow<UISnatchTreasureHeadItemRenderer>().First(head => head.Object.IsShown && head.Data is SnatchTreasureItemValue value && value.treaid == treasure).Object.Find("Item")!);
        host.Run(1);
    }

    /// <summary>Taps the missing piece of the first treasure.</summary>
    void LookForOwners()
    {
        // The treasure has to be chosen first, because the body with the pieces is shown for the
        // chosen one.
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
        // Set before the tap, so that it strikes the request that the tap sends. No fight is
        // finished by hand here: the piece has to appear in the list and the window of owners has
        // to close all the same.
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
        // The four parts are the chosen treasure, whether there were owners before the list was
        // cleared, the number that can be composed at one click, and whether type 1 has treasures.
        // The script then empties the list and notifies the window, which must show no owner
        // afterwards.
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
        // One point is less than the 2 a fight costs, so the tap brings up the offer instead of a
        // fight, and the owners stay on screen.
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
        // Without the card, saying yes opens the window of activities instead of a fight.
        host.Tap(screen + "Treasure/Bottom/OneKeySnatch");
        host.Run(0.5f);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.Run(1);
        Assert.Equal(ModuleName.MoreActivity, ModuleManager.Current!.Name);
        ModuleManager.Current.Get<MoreActivityController>()!.OnClose();
        host.Run(1);
        host.See(static player =>
        {
            // Gives the player the card on the server, beginning today, and marks that he has won
            // before.
            var card = player.Part<MonthCards.State>().Cards[1];
            (card.Begin, card.Paid) = (player.World.Today, 0);
            return player.Part<Snatching.State>().HasWon = true;
        });
        // The client doesn't know of the card yet. Asking for the list again brings the right to
        // win at one click.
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
        // Once the pieces are used, the button for winning them returns, while the window with the
        // finished treasure comes only later. The order of these checks proves that the list
        // doesn't wait for it.
        host.Tap(screen + "Treasure/Bottom/Compose");
        // The treasure is still on its way.
        host.RunUntil(() => host.Find(screen + "Treasure/Bottom/OneKeySnatch").IsShown);
        Assert.Null(host.Root.Find("TreasureUnionPopup(Clone)"));
        host.RunUntil(() => host.Root.Find("TreasureUnionPopup(Clone)") is not null);
    }

    [Fact]
    public void APlayerLosesOnlyWhatHeCanSpareToAnotherOneAndNothingDuringATruce()
    {
        const int piece = 40021;
        using var thief = new TestClient(host.Server);
        thief.Enter(host.Server, "青禾");
        // Finds the second client's player on the server. Single throws unless exactly one has
        // this nickname.
        static Player Thief(Player player) => player.World.Players.Single(static one => one.User.nickname == "青禾");
        (long, long) Pieces() => host.See(static player => (player.Count(ResourceType.TreasureFragmentBid, piece), Thief(player).Count(ResourceType.TreasureFragmentBid, piece)));
        // Rivals are drawn, so one draw proves little. The player counts as offered if he appears
        // in any of fifty, each made with a new state so that none depends on the one before.
        bool IsOffered() => host.See(static player => Enumerable.Range(0, 50).Any(_ => Rivals.Draw(Thief(player), new Snatching.State(), piece, "").Exists(rival => rival.id == player.Id)));
        bool Rob()
        {
            // Puts the player among those drawn for the thief, so that the attempt doesn't hang on
            // a draw. It counts as robbery only if the answer is a fight that brought this very
            // piece.
            host.Do(static player => Thief(player).Part<Snatching.State>().People = [player.Id]);
            return thief.Ask(16, 3, new { fragmentid = piece, steal_type = Rivals.OfTown, steal_id = GlobalModel.GetUser().id })["data"] is BattleFightValue { get_frag: piece };
        }

        host.Do(static player =>
        {
            // Leaves the victim few heroes and gives the thief strong ones, so that he wins his
            // fight and a failure can only come from the rules. The truce lasts 7200 seconds, or
            // two hours.
            player.Things.Heroes.RemoveAll(static hero => hero.is_on != 1);
            Thief(player).User.level = player.User.level;
            Thief(player).User.endurace = 30;
            Thief(player).Things.Heroes.ForEach(static hero => hero.hero_level = 160);
            player.Add(ResourceType.TreasureFragmentBid, piece, 2);
            player.Part<Snatching.State>().TruceUntil = player.World.Now + 7200;
        });
        var (had, none) = Pieces();
        // Rob runs only if the player wasn't offered, so the assertion holds only if both fail.
        // Below, with &&, both must succeed.
        Assert.False(IsOffered() || Rob());
        host.Do(static player => player.Part<Snatching.State>().TruceUntil = 0);
        Assert.True(IsOffered() && Rob());
        // The piece changes hands: one less here, one more there.
        Assert.Equal((had - 1, none + 1), Pieces());
        Assert.Equal("有人来抢", host.See(static player => player.Part<Mailbox.State>().Letters[^1].Title));
        // The last piece can't be spared, so a player who has just one is neither offered nor
        // robbed.
        host.Do(static player => player.Things.TreasureFragments.Find(static one => one.item_id == piece)!.num = 1);
        Assert.False(IsOffered() || Rob());
    }

    [Fact]
    public void AThiefTakesASparePieceAtNightUnlessThereIsATruce()
    {
        const int piece = 40021;
        long Left() => host.See(static player => player.Count(ResourceType.TreasureFragmentBid, piece));
        host.See(static player =>
        {
            // Made weak, so that thieves can beat him.
            player.User.battle_num = 1;
            player.Things.Heroes.RemoveAll(static hero => hero.is_on != 1);
            return player.Add(ResourceType.TreasureFragmentBid, piece, 2);
        });
        var before = Left();
        host.Server.DropConnections();
        // The server notices the lost connection on its own thread, in real time, so the fake
        // clock can't hurry it. The player has to be offline before the nights pass.
        Assert.True(SpinWait.SpinUntil(() => host.See(static player => !player.IsOnline), FakeClock.Patience));
        // 80000 seconds outlast the 20 hours below, which are 72000, so nothing may be missing
        // after them. Two days later the truce is over, and some pieces are gone but not all.
        host.Do(static player => player.Part<Snatching.State>().TruceUntil = player.World.Now + 80000);
        host.Clock.Advance(TimeSpan.FromHours(20));
        Assert.Equal(before, Left());
        host.Clock.Advance(TimeSpan.FromDays(2));
        Assert.True(Left() < before);
        Assert.True(Left() > 0);

        // Who stays away isn't robbed of everything.
        host.Do(static player => player.Add(ResourceType.TreasureFragmentBid, piece, 9));
        host.Clock.Advance(TimeSpan.FromDays(9));
        // At least one piece was left, so with nine more there were ten or more. After nine days
        // there must still be 8 to 10: the losses don't grow with each night away.
        Assert.InRange(Left(), 8, 10);
    }
}
