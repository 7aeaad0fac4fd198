/*
 * Plays the passes of the HellBattle module by taps: runs, fights, bonuses, the shop, skipping and
 * what midnight changes. The constructor enters the game and opens the module, so a test starts
 * from the view that is shown then. Fight and WaitFor drive the screens, while Know reads and
 * Change writes the server's Gauntlet.State directly. Requests that the screen doesn't offer go
 * through host.Ask, and a refusal comes back as InvalidOperationException.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>A day at the passes, by taps.</summary>
public sealed class GauntletTests : IDisposable
{
    const string Place = "Modules/HellBattle/";
    const string Entrance = Place + "HellBattleNormal/";
    const string Run = Place + "HellBattleCopyPanel/";
    const string Start = Entrance + "Bottom/BtnStart";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public GauntletTests()
    {
        host.Enter();
        Open();
    }

    static HellBattleModel Model => ModelManager.GetModel<HellBattleModel>();

    public void Dispose() => host.Dispose();

    void Open()
    {
        host.OpenModule(ModuleName.HellBattle);
        // Either view may come first: the entrance, or the run itself if one is going on.
        host.RunUntil(() => Shows(Entrance) || Shows(Run));
        host.Run(1);
    }

    /// <summary>
    /// The view constants end with a slash so that children can be appended, and it has to go
    /// before the view itself is looked up.
    /// </summary>
    bool Shows(string view) => host.Find(view.TrimEnd('/')).Active;

    void WaitFor(string view)
    {
        host.RunUntil(() => Shows(view));
        host.Run(1);
    }

    /// <summary>What the server knows.</summary>
    T Know<T>(Func<Gauntlet.State, T> read) => host.See(player => read(player.Part<Gauntlet.State>()));

    /// <summary>
    /// Puts a run into a situation that would take many fights to reach. Where the client has to
    /// follow at once, the test calls DoGetHellBattleRequest afterwards.
    /// </summary>
    void Change(Action<Gauntlet.State> change) => host.Do(player => change(player.Part<Gauntlet.State>()));

    /// <param name="difficulty">1 to 3; the hardest stands first.</param>
    void Fight(int difficulty)
    {
        // Turns the difficulty into the child's index: 3 gives child 0, 1 gives child 2.
        host.Tap(host.Find(Run + "CopyCanvas").Children[3 - difficulty].Find("BtnStart")!);
        FinishedFight.Leave(host);
        host.Run(2);
        // A fight can bring more than one reward popup, so they are closed until none is left. The
        // run before the loop gives the first one time to appear; without it the loop could end at
        // once.
        while (host.Root.Find("RewardPopup(Clone)") is not null)
        {
            host.Tap("RewardPopup(Clone)/Popup/Background/Confirm");
            host.Run(1);
        }
    }

    /// <summary>Between the two, neither could be closed any more.</summary>
    [Fact]
    public void ARankingStandsBeforeWhatHasOpenedMeanwhile()
    {
        // The summary is raised first and the ranking asked for after it. The taps then close them
        // the other way round, ranking first, which works only if it stands in front.
        Model.NotifyAnObserver(HellBattleEventType.FOUGHT_SEVERAL, new HellBattleAutoVO { silver = 5 });
        Model.DoGetHellOrderRequest();
        host.Run(1);
        host.Tap(Place + "HellBattleRankPanle(Clone)/Close");
        host.Run(0.5f);
        host.Tap(Place + "HellBattleAuto/Canvas/BtnOK");
    }

    [Fact]
    public void ThreePassesAreWonAndTheirStarsBuyABonusForTheNextOnes()
    {
        host.Tap(Start);
        WaitFor(Run);
        var silver = GlobalModel.GetUser().silver;
        Fight(3);
        Fight(2);
        // Difficulty and stars are the same number here: 3 + 2 = 5 after two passes.
        Assert.Equal((2, 5), (Model.Floor, Model.UseStar));
        Assert.True(GlobalModel.GetUser().silver > silver);
        Fight(3);
        // Nobody goes on before he has chosen one.
        Assert.True(Shows(Place + "HellBattleWinBuff"));
        Assert.Throws<InvalidOperationException>(() => host.Ask(33, 13, []));
        var bonuses = host.Find(Place + "HellBattleWinBuff/Grid");
        Assert.False(bonuses.Children[2].Find<Button>("Btn")!.Usable);
        host.Tap(bonuses.Children[1].Find("Btn")!);
        WaitFor(Run);
        // Three passes gave 3 + 2 + 3 = 8 stars. The second bonus took 6 of them, so 2 are left in
        // the purse, while Stars keeps the whole sum.
        Assert.Equal((8, 2, 5), Know(static state => (state.Stars, state.Purse, state.Bonuses.Values.Single())));
    }

    [Fact]
    public void TheLastPassShowsWhatItHasBroughtBeforeTheRunIsSummedUp()
    {
        host.Tap(Start);
        WaitFor(Run);
        // Only heroes with a position are raised, so that the last pass is surely within their
        // strength; the others keep their level.
        host.Do(static player => player.Things.Heroes.ForEach(static hero => hero.hero_level = hero.hpos > 0 ? 9000 : hero.hero_level));
        // Floor counts the passes already won, so Count - 1 leaves just the last one to fight.
        Change(static state => (state.Floor, state.SectionStars) = (XmlModel.GetAll<XmlHellArmy>().Count - 1, 12));
        Model.DoGetHellBattleRequest();
        host.Run(1);
        // Taps the easiest fight itself instead of calling Fight, which would close the reward
        // popups and hide the order that is tested below.
        host.Tap(host.Find(Run + "CopyCanvas").Children[2].Find("BtnStart")!);
        FinishedFight.Leave(host);
        host.Run(2);
        // The order is the point of the test: the reward of the pass, the summary of the run, then
        // another reward popup. Each is tapped by its own path, and the entrance shows only after
        // the third.
        foreach (var (popup, button) in new[] { ("RewardPopup(Clone)", "Popup/Background/Confirm"), ("HellBattleReward(Clone)", "BtnReturn"), ("RewardPopup(Clone)", "Popup/Background/Confirm") })
        {
            host.Tap($"{popup}/{button}");
            host.Run(1);
        }

        Assert.True(Shows(Entrance));
    }

    [Fact]
    public void AFightCanBeSeenAgainAndTheRunGoesOnAfterIt()
    {
        host.Tap(Start);
        WaitFor(Run);
        host.Tap(host.Find(Run + "CopyCanvas").Children[2].Find("BtnStart")!);
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        host.Run(0.5f);
        host.Find("Battle").Get<BattleController>()!.ShowReward();
        // Calls the replay on the finish screen directly. The wait for the type Report makes sure
        // that Leave then leaves the replay and not the fight before it.
        host.Find("Battle").GetBelow<FinishScreen>()[0].OnReplay();
        host.RunUntil(static () => ModelManager.GetModel<BattleModel>().Type == BattleType.Report);
        FinishedFight.Leave(host);
        host.Run(2);
        // One pass won, though the fight was shown twice.
        Assert.Equal(1, Model.Floor);
    }

    [Fact]
    public void AfterThreeDefeatsTheRunIsOver()
    {
        host.Tap(Start);
        WaitFor(Run);
        // Sets him before a pass that is too strong for him, so that each Fight below is a defeat
        // and the floor stays at 95.
        Change(static state => state.Floor = 95);
        Fight(3);
        // The first defeat leaves 2 revives. Two more defeats use up the rest and end the run.
        Assert.Equal((2, 95), Know(static state => (state.Revives, state.Floor)));
        Fight(3);
        Fight(3);
        WaitFor(Entrance);
        Assert.False(Know(static state => state.IsRunning));
    }

    [Fact]
    public void WhoEndsHisRunCanBuyAnotherOneWithVipFour()
    {
        host.Tap(Start);
        WaitFor(Run);
        host.Tap(Run + "Border/Btn");
        host.Run(0.5f);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        WaitFor(Entrance);
        host.Do(static player => player.User.vip_lv = 4);
        // Read after the first run has ended and before the second is bought, so that the
        // difference is the price alone, 50.
        var gold = GlobalModel.GetUser().gold;
        host.Tap(Start);
        host.RunUntil(() => host.Root.Find("BuyConfirmPopup(Clone)") is not null);
        host.Run(0.5f);
        host.Tap("BuyConfirmPopup(Clone)/Confirm");
        WaitFor(Run);
        Assert.Equal(gold - 50, GlobalModel.GetUser().gold);
        // No third one that day.
        Change(static state => state.IsRunning = false);
        // The run had to be ended first: while one is going on, the same request is answered
        // without a refusal, as the next test shows.
        Assert.Throws<InvalidOperationException>(() => host.Ask(33, 9, []));
    }

    [Fact]
    public void ARunThatHasBegunUnseenIsNotSoldAgain()
    {
        ClientHost.LogInAgain();
        // Set right before the tap, so that it falls on the request that begins the run.
        host.Server.Switches.CutNext = true;
        host.Tap(Start);
        host.WaitFor(() => Shows(Run));
        host.Run(1);
        Assert.Null(host.Root.Find("BuyConfirmPopup(Clone)"));
        var gold = GlobalModel.GetUser().gold;
        // Sends the start once more while the run is going on. It must pass without an exception
        // and cost nothing.
        host.Ask(33, 9, []);
        Assert.Equal(gold, GlobalModel.GetUser().gold);
    }

    [Fact]
    public void TheFirstOfADayArePaidAtMidnightAndBeginTheNextRunWithoutABonus()
    {
        // The key is the day on which the host starts, which the coming midnight turns into
        // yesterday.
        Change(state => state.StarsByDay[new DateOnly(2026, 5, 20)] = 300);
        host.WaitUntil("0:00");
        host.Run(2);
        // The assertion runs on the server's player, as the letter is looked for in his mailbox
        // and not on the screen.
        host.Do(static player => Assert.Contains(player.Part<Mailbox.State>().Letters, static letter => letter.Title == "昨日闯关" && letter.Reward.Contains("6,12093")));
        host.Tap(Start);
        WaitFor(Place + "HellBattleStart");
        host.Tap(Place + "HellBattleStart/Canvas/Btn");
        WaitFor(Run);
        Assert.Equal((true, 0, 0), Know(static state => (state.IsRunning, state.Yesterday, state.Bonuses.Count)));
    }

    [Fact]
    public void AStartingBonusWaitsOverMidnightAndIsSeenInTheRun()
    {
        // The key is the day before the host starts, so these stars already count as yesterday's
        // and a choice of bonuses comes before the run.
        Change(static state => state.StarsByDay[new DateOnly(2026, 5, 19)] = 50);
        host.Tap(Start);
        WaitFor(Place + "HellBattleBuffPanel");
        host.WaitUntil("0:00");
        host.Run(1);
        // Chosen after midnight from a panel that was opened before it. The choice must still
        // count, though the stars are by now two days old.
        host.Tap(host.Find(Place + "HellBattleBuffPanel/Grid").Children[2].Find("Btn")!);
        WaitFor(Run);
        Assert.Equal(5, Know(static state => state.Bonuses.Values.Single()));
        Assert.Contains(host.Find(Run + "Canvas/Grid").GetBelow<Label>(), static label => label.Text.Contains("物防", StringComparison.Ordinal));
    }

    [Fact]
    public void TalliesBuySeveralAtOnceAndAGiftForStarsComesOnce()
    {
        const string rows = "Modules/HellStoreNew/ScrollView/ListContent";
        var global = ModelManager.GetModel<GlobalModel>();
        host.Do(static player => player.Add(ResourceType.DirectBid, HellStoreModel.Tally, 100));
        // Waits for the client's own count, since the next line takes it as the base. At least
        // 100, because he may have had some before.
        host.RunUntil(() => global.GetDirectCountByID(HellStoreModel.Tally) >= 100);
        var tallies = global.GetDirectCountByID(HellStoreModel.Tally);
        host.Tap(Entrance + "Border/HellStore");
        host.Run(2);
        host.Tap(host.Find(rows).Children[1].Find("Buy")!);
        host.Run(1);
        host.Tap("ShopBuyWin(Clone)/InputMenu/Increase");
        host.Tap("ShopBuyWin(Clone)/YesBtn");
        host.RunUntil(() => host.Root.Find("RewardPopup(Clone)") is not null);
        host.Run(1);
        host.Tap("RewardPopup(Clone)/Popup/Background/Confirm");
        host.Run(1);
        // One tap on Increase raises the number from 1 to 2, and each piece costs 12 tallies: 24
        // in all.
        Assert.Equal(tallies - 2 * 12, global.GetDirectCountByID(HellStoreModel.Tally));

        host.Tap("Modules/HellStoreNew/TabBackground/Grid/ToggleTab4");
        host.Run(1);
        var gift = host.Find(rows).Children[0].Find("Buy")!;
        var gold = GlobalModel.GetUser().gold;
        host.Tap(gift);
        host.RunUntil(() => GlobalModel.GetUser().gold == gold + 50);
        host.Run(1);
        Assert.False(gift.Get<Button>()!.Usable);
        // The closed button binds only the client, so the server is asked directly as well.
        Assert.Throws<InvalidOperationException>(() => host.Ask(33, 16, new ASObject { ["exid"] = 17, ["num"] = 1 }));
    }

    [Fact]
    public void AGiftThatWasBoughtUnseenIsOfferedNoMore()
    {
        const string Gift = "HellBattleMysteryGiftPopup(Clone)";
        ClientHost.LogInAgain();
        Change(static state => state.StarsByDay[new DateOnly(2026, 5, 20)] = 9);
        // Makes the client load the stars that were just written on the server, before the shop is
        // opened.
        Model.DoGetHellBattleRequest();
        host.Run(1);
        host.Tap(Entrance + "Bg/BtnMysteryShop");
        host.Run(1);
        host.Server.Switches.CutNext = true;
        host.Tap(Gift + "/NormalGetButton");
        host.WaitFor(() => host.Root.Find(Gift) is null);
        // Shows that the purchase did take place on the server and that the popup didn't just
        // close after a failure.
        Assert.True(Know(static state => state.HasGift));
    }

    [Fact]
    public void WhatWasOnceWonWithAllStarsIsSkippedTheNextDay()
    {
        // Seven passes were once won with all stars, and yesterday's 30 stars bring the panel of
        // starting bonuses. The second of these is worth 3, which counts in the sum at the end.
        Change(static state => (state.HighestWithAllStars, state.StarsByDay[new DateOnly(2026, 5, 19)]) = (7, 30));
        host.Tap(Start);
        // Yesterday's stars come first.
        WaitFor(Place + "HellBattleBuffPanel");
        host.Tap(host.Find(Place + "HellBattleBuffPanel/Grid").Children[1].Find("Btn")!);
        WaitFor(Run);
        host.Tap(Run + "Border/BtnOneClick");
        host.Run(1);
        host.Tap(Place + "HellBattleOneClickReward(Clone)/BtnReturn");
        host.Run(1);
        // Whoever chooses more than his stars pay for loses none of it.
        Change(static state => state.Purse -= 4);
        // Both bonuses together take 18 of 21 stars and leave 3. With 4 fewer in the purse they
        // can't both be paid, so the whole choice is refused.
        Assert.Throws<InvalidOperationException>(() => host.Ask(33, 18, new ASObject { ["cstring"] = "3:9|6:9" }));
        Change(static state => state.Purse += 4);
        host.Tap(Place + "HellBattleOneClickWinBuff(Clone)/Confirm");
        // Skipped empties once the choice has been taken in; only then are purse and bonuses
        // final.
        host.RunUntil(() => Know(static state => state.Skipped.Count) == 0);
        host.Run(1);
        // 7 passes at 3 stars make 21, and 21 - 18 leaves 3. That it is exactly 3 also shows that
        // the refused choice took nothing.
        Assert.Equal((7, 21, 3), Know(static state => (state.Floor, state.Stars, state.Purse)));
        // The starting bonus of 3 and two bought ones of 8 each.
        Assert.Equal(3 + 2 * 8, Know(static state => state.Bonuses.Values.Sum()));
    }
}
