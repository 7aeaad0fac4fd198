/*
 * Plays the arena through the whole client: tests open the module, tap rows and buttons and let
 * the host run until the scene or the models show the answer. host.Do and host.See reach the
 * player on the server behind it, so a test can change ranks, endurance or heroes without the
 * client knowing yet. Open and Row are the way to the list, and Rise puts the player at rank five.
 * Since client and server are only in step after a run, each change is followed by one before
 * anything is checked on the client.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class ArenaTests : IDisposable
{
    const string Rows = "Modules/Arena/ScrollView/ListContent";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public ArenaTests() => host.Enter();

    /// <summary>
    /// Looked up at each use, as User is, so a check after a run reads the model's current state.
    /// </summary>
    static ArenaModel Arena => ModelManager.GetModel<ArenaModel>();

    static UserValue User => GlobalModel.GetUser();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Takes the first shown row whose data fits, and throws if there is none, so the list must
    /// have been filled by Open.
    /// </summary>
    SceneObject Row(Func<ArenaDefianterInfoValue, bool> isIt) =>
        host.Find(Rows).Children.First(row => row.IsShown && row.Get<UIArenaItemRenderer>()?.Data is ArenaDefianterInfoValue somebody && isIt(somebody));

    void Open(int page = 0)
    {
        // Set before the module opens, so that it opens on this page.
        Arena.ShowType = page;
        host.OpenModule(ModuleName.Arena);
        // Rows appear only once the list has arrived, so the wait is for a row and not for a fixed
        // time.
        host.RunUntil(() => host.Find(Rows).Children.Any(static row => row.IsShown));
        host.Run(1);
    }

    [Fact]
    public void WhoBeatsSomebodyBetterTakesHisPlaceAndIsPaidForIt()
    {
        Open();
        var before = Arena.athleticsVal!;
        var (gold, endurance) = (User.gold, User.endurace);
        // Nobody loses against somebody who has just arrived.
        host.Do(static player => player.Things.Heroes.ForEach(static hero => hero.hero_level = hero.hpos > 0 ? 160 : hero.hero_level));
        // A better rank is a smaller number, so this is the opponent right above. The value is
        // kept because its rank is compared after the fight, when the list has changed.
        var target = (ArenaDefianterInfoValue)Row(row => row.order_num == before.order_num - 1).Get<UIArenaItemRenderer>()!.Data!;
        host.Tap(Row(row => row == target).Find("dareBtn")!);
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        ModelManager.GetModel<BattleModel>().Result = BattleResult.Victory;
        host.RunUntil(() => host.Root.Find("Battle")?.GetBelow<BattleDragFinishController>().Count > 0, 300);
        host.Run(2);
        // A card is turned first, and only then is the end of the battle confirmed.
        host.Tap(host.Root.Find("Battle")!.GetBelow<UIBattleDrawItemRender>()[1].Object);
        host.Run(2);
        host.Tap(host.Root.Find("Battle")!.GetBelow<BattleDragFinishController>()[0].Object.Find("Button/Confirm")!);

        // First he is seen to take the place, then he hears of the reward.
        host.RunUntil(() => host.Root.Find("RewardPopup(Clone)") is not null, 20);
        // The server has already moved the player while the popup is open; the client's own rank
        // is waited for after the confirmation.
        host.Do(player => Assert.Equal(target.order_num, Ladder.RankOf(player)));
        Assert.Equal(endurance - 2, User.endurace);
        Assert.True(User.gold > gold);
        host.Run(1);
        host.Tap("RewardPopup(Clone)/Popup/Background/Confirm");
        host.RunUntil(() => Arena.athleticsVal!.order_num == target.order_num);
        Assert.Equal(target.order_num, Arena.athleticsVal!.max_order);
    }

    [Fact]
    public void ATourDoesNotCloseTheRewardOfARankUnread()
    {
        var guide = ModelManager.GetModel<GuideModel>();
        guide.Execute(0);
        // Pushed while the guide runs. The popup must be held back, not dropped: it is absent
        // after five seconds of running and appears once the guide is destroyed.
        host.Do(static player => player.Push(100, 119, new { gold = 20, order_num = 5 }));
        host.Run(5);
        Assert.Null(host.Root.Find("RewardPopup(Clone)"));
        guide.NotifyAnObserver(GuideEventType.DESTROY_GUIDE);
        host.Run(3);
        Assert.NotNull(host.Root.Find("RewardPopup(Clone)"));
    }

    [Fact]
    public void SeveralFightsAreOfferedForTheEnduranceThatIsLeft()
    {
        // From rank five there are rows below the player, which are the ones that offer several
        // fights.
        Rise();
        Open();
        host.Tap(Row(static row => row.order_num > Arena.athleticsVal!.order_num).Find("mutiDareBtn")!);
        host.Run(0.5f);
        // Changed on the server while the popup is open, so the popup must follow it. A fight
        // costs 2 endurance, hence 6 allow the 3 expected in the input.
        host.Do(static player => player.User.endurace = 6);
        host.RunUntil(() => host.Find("ArenaOneKeyPopup(Clone)/Form/Tips").Get<Label>()!.Text == "当前耐力：6");
        Assert.Equal("3", host.Find("ArenaOneKeyPopup(Clone)/Form/Input").Get<Input>()!.Text);
    }

    /// <summary>To have others drawn would cost gold.</summary>
    [Theory]
    [InlineData(-1, "dareBtn")]
    [InlineData(1, "mutiDareBtn")]
    public void WhoHasMovedMeanwhileIsSeenAtHisNewPlace(int places, string button)
    {
        Rise();
        // The list is loaded before the swap below, so the client taps a row that is out of date.
        Open();
        var rank = Arena.athleticsVal!.order_num + places;
        var first = host.See(player =>
        {
            // Ranks count from one and the list from zero. Rise leaves the player at index 4, so
            // rank 4 or 6 means index 3 or 5; its holder changes places with the first, and the
            // player stays put.
            var order = player.World.Part<Ladder.State>().Order;
            (order[0], order[rank - 1]) = (order[rank - 1], order[0]);
            return order[rank - 1];
        });
        host.Tap(Row(row => row.order_num == rank).Find(button)!);
        host.Run(1);
        // The button for several fights asks for confirmation first, the one for a single fight
        // does not.
        if (host.Root.Find("ArenaOneKeyPopup(Clone)/Confirm") is { } confirm)
            host.Tap(confirm);
        host.Run(1);
        Assert.Equal(first, ((ArenaDefianterInfoValue)Row(row => row.order_num == rank).Get<UIArenaItemRenderer>()!.Data!).userid);
    }

    [Fact]
    public void QuickExchangesCountEachForItself()
    {
        Open(2);
        // This row object is kept from before the exchanges, and its count is read from it
        // afterwards.
        var (stones, reputation) = (Arena.mExchangeList!.Cast<ArenaExchangeListValue>().First(static row => row.exid == 6), Arena.athleticsVal!.score);
        var list = host.Find("Modules/Arena/ScrollView");
        list.Get<ScrollView>()!.ScrollBy(new Vector2(0, 100));
        var place = list.Position;
        Arena.DoExchangeGoods(6, 2);
        Arena.DoExchangeGoods(8, 1);
        // Ends at the first change of the score, which may be the answer to only one of the two
        // exchanges; the run after it leaves time for the other.
        host.RunUntil(() => Arena.athleticsVal!.score != reputation);
        host.Run(1);
        Assert.Equal(place, list.Position);
        // Good 6 costs 75 and is taken twice, good 8 costs 20 and is taken once, so 170 are gone.
        Assert.Equal((2, reputation - 2 * 75 - 20), (stones.extime, Arena.athleticsVal!.score));
        Assert.Contains(host.Find(Rows).Children, static row => row.IsShown);
    }

    [Fact]
    public void ScriptsOpenThePopupsOfArenaAndLeader()
    {
        using var scripts = new ScriptState();
        // "true" says that the last popup is open, and "1" that closing the first one called its
        // function exactly once.
        Assert.Equal("true 1", scripts.DoString("""
            local closed = 0
            local popup = ArenaOneKeyPopup.Show(ArenaDefianterInfoValue(), function() closed = closed + 1 end)
            popup.Data = ArenaDefianterInfoValue()
            popup:Close()
            local reply = ASObject()
            reply.actionResult = ActionResult()
            ModelManager.GetModel("ArenaModel"):RankingShameCallback(reply, nil)
            local state = OpenDistrictLeaderValue()
            state.listvo = DistrictLeaderValue()
            ServerLeaderBackUpPopup.Show(state, nil)
            return tostring(ServerLeaderBackUpPopup.IsOpen) .. " " .. closed
            """));
    }

    /// <summary>Far ahead of most.</summary>
    void Rise() => host.Do(static player =>
    {
        // The result is dropped; the player is then taken out and put back at index 4, which is
        // rank five.
        _ = Ladder.RankOf(player);
        player.World.Part<Ladder.State>().Order.Remove(player.Id);
        player.World.Part<Ladder.State>().Order.Insert(4, player.Id);
    });

    [Fact]
    public void TheFirstDoNotPayForOpponentsWhomTheySeeAnyway()
    {
        Open();
        Assert.True(Row(static row => row.userid == GlobalModel.GetUser().id).Find("refreshBtn")!.Active);
        Rise();
        // The server already knows the new rank and refuses the paid request. The client still
        // shows the old rank until DoChallengeList has fetched the list, and then the button is
        // off.
        Assert.Throws<InvalidOperationException>(() => host.Ask(14, 2, []));
        Arena.DoChallengeList();
        host.RunUntil(static () => Arena.athleticsVal!.order_num == 5);
        Assert.False(Row(static row => row.userid == GlobalModel.GetUser().id).Find("refreshBtn")!.Active);
    }

    [Fact]
    public void ThePaymentOfRanksLeavesThePlayerWhereHeReads()
    {
        Open();
        host.Run(1);
        var list = host.Find("Modules/Arena/ScrollView");
        list.Get<ScrollView>()!.ScrollBy(new Vector2(0, -300));
        var place = list.Position;
        // Goes forward to 22:00 of the local day: from 12:00 that is ten hours.
        host.Clock.Advance(TimeSpan.FromHours(22) - host.Clock.GetLocalNow().TimeOfDay);
        host.Run(5);
        Assert.Equal(place, list.Position);
    }

    [Fact]
    public void WhoLosesHisRankToAnotherPlayerReadsItAndCanSeeTheFight()
    {
        using var other = new TestClient(host.Server);
        other.Enter(host.Server, "青禾");
        var rank = host.See(static player =>
        {
            var (rank, rival) = (Ladder.RankOf(player), player.World.Players.Single(static one => one.User.nickname == "青禾"));
            _ = Ladder.RankOf(rival);
            // Heroes in the line-up, those with hpos above zero, get level 160 so that the rival
            // wins.
            rival.Things.Heroes.ForEach(static hero => hero.hero_level = hero.hpos > 0 ? 160 : hero.hero_level);
            return rank;
        });
        other.Ask<BattleFightValue>(14, 6, new { order_num = rank, opponentid = User.id });
        var letter = host.See(static player => player.Part<Mailbox.State>().Letters[^1]);
        // The loser's letter is the last one, and names the rank one below the one he held before
        // the fight.
        Assert.Equal(("青禾", $"青禾上台挑战，赢了。你现在排在第{rank + 1}名。"), (letter.Sender, letter.Text));
        // The key in the letter must lead to the same fight, with the rival as the attacker.
        Assert.Equal("青禾", other.Ask<BattleFightValue>(20, 1, new { battle_key = letter.Battle }).battleInfo!.akObj!.nickName);
    }

    [Fact]
    public void RanksArePaidEveryEveningAndChallengersWriteWhatTheyHaveDone()
    {
        Open();
        host.Tap("Modules/Arena/TabBackground/Grid/Exchange");
        host.Run(1);
        // A day passes with the exchange page open, so an evening payment falls within it.
        host.Clock.Advance(TimeSpan.FromDays(1));
        host.Run(3);
        // The next evening is counted down to, whatever page is open.
        Assert.NotEqual(0, host.Find("Modules/Arena/Info/Time").Get<Countdown>()!.Left);
        host.Do(static player => Assert.Contains(player.Part<Mailbox.State>().Letters, letter => letter.Sender == "竞技场" && letter.Reward.Contains("99907")));
    }
}
