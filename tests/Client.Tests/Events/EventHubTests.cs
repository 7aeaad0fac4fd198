/*
 * Plays the hub of events and the reward centre through the client, with a server behind it that
 * the tests steer by host.Do. Calendar.Call starts an event that isn't running and ends one that
 * is, so its effect depends on what ran before. A page is chosen either through the model's
 * defaultModule and defaultId, set before the hub opens, or by a tap on its button in the strip.
 * Since answers take time, tests run the host until the client shows what they expect, and only
 * then tap or compare.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The hub of events and the place where rewards wait, by taps.</summary>
public sealed class EventHubTests : IDisposable
{
    const string Hub = "Modules/MoreActivity/";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public EventHubTests() => host.Enter();

    public void Dispose() => host.Dispose();

    static MoreActivityModel Model => ModelManager.GetModel<MoreActivityModel>();

    /// <summary>
    /// Looks only among the buttons the strip has made, and First throws if the event has none.
    /// </summary>
    SceneObject ButtonOf(int id) => host.Find(Hub + "Top/ScrollView/ListContent").GetBelow<UIMoreActivityBtnItemRenderer>()
        .First(button => ((MoreActivityBtnValue)button.Data!).id == id).Object;

    [Fact]
    public void ItOpensOnWhatWasAskedForAndShowsOnePageAtATime()
    {
        // The wish has to be in the model before the module opens, since the hub reads it to
        // choose its first page.
        host.Do(static player => Calendar.Call(player.World, 14));
        (Model.defaultModule, Model.defaultId) = (ModuleName.WelfareActivity, 14);
        host.OpenModule(ModuleName.MoreActivity);
        // The selection alone isn't enough: the title shows that the page has been filled for
        // event 14.
        host.RunUntil(() => Model.selectID == 14 && host.Find(Hub + "WelfareActivity/Center/Title").Get<Label>()!.Text == "镇妖塔双倍奖励");

        host.Run(0.5f);
        var strip = host.Find(Hub + "Top/ScrollView/ListContent").Get<UIListContent>()!;
        // The strip is moved to event 13 first, so that its button is there to be tapped.
        strip.MoveTo(strip.DataProvider!.IndexOf(Model.GetActivityData(ModuleName.WelfareActivity, 13)!));
        host.Run(0.5f);
        host.Tap(ButtonOf(13));
        host.Run(0.5f);
        Assert.Equal(13, Model.selectID);
        // Events 14 and 13 use the same kind of page, so two of them would lie side by side if the
        // old one stayed.
        Assert.Single(host.Find("Modules/MoreActivity").Children, static child => child.Name == ModuleName.WelfareActivity);
        Assert.Equal([0, 1], new[] { 14, 13 }.Select(id => Model.GetActivityData(ModuleName.WelfareActivity, id)!.select));

        host.Tap(Hub + "Head/Close");
        host.Run(0.5f);
        // Closing forgets the wish, or the next visit would be sent to the old event again.
        Assert.Null(Model.defaultModule);
    }

    [Fact]
    public void WhenThePagesEventIsOverTheFirstOneIsOpenAndItsButtonIsSeen()
    {
        const int wheel = 24;
        host.Do(static player => Calendar.Call(player.World, wheel));
        host.OpenEvent(wheel, ModuleName.LuckyPlate);
        // The second call ends the wheel while its page is open.
        host.Do(static player => Calendar.Call(player.World, wheel));
        host.Clock.Advance(TimeSpan.FromMinutes(31));
        host.RunUntil(() => Model.selectID != wheel);
        host.Run(1);
        // The player is told of the end by an alert, which has to be answered before the strip is
        // tapped.
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.Run(1);
        // The tap is itself the check: without a button for the newly selected event ButtonOf
        // would throw.
        host.Tap(ButtonOf(Model.selectID));
    }

    /// <summary>Nobody is offered what he can't get any more.</summary>
    [Theory]
    [InlineData(6101, ModuleName.VipServerGift, "Boxes/Box2", "RewardPreviewPopup(Clone)")]
    [InlineData(29, ModuleName.SundriesShop, "Get", "ShopBuyWin(Clone)")]
    public void WhatAnEventHasOpenedGoesWithIt(int id, string module, string button, string popup)
    {
        // The popup is opened from the first row of the event's page, so it belongs to something
        // only this event offers.
        host.Tap(host.OpenEvent(id, module).Rows<object>()[0].Row.Find(button)!);
        host.Run(1);
        Assert.NotNull(host.Root.Find(popup));
        // The event was running when its page opened, so this call ends it; page and popup must
        // then both go.
        host.Do(player => Calendar.Call(player.World, id));
        host.Clock.Advance(TimeSpan.FromMinutes(31));
        host.RunUntil(() => Model.selectID != id);
        host.Run(1);
        Assert.Null(host.Root.Find(popup));
    }

    /// <summary>Buttons of the road name one of two events that take turns.</summary>
    [Fact]
    public void WhoAsksForAnEventThatIsOverFindsItsSuccessor()
    {
        // Events 6 and 75 take turns, so the one that isn't running depends on the day. If 6 runs,
        // 75 is asked for, and the other way round.
        var over = host.See(static player => Calendar.IsRunning(player.World, 6)) ? 75 : 6;
        (Model.defaultModule, Model.defaultId) = (ModuleName.RechargeRelax, over);
        host.OpenModule(ModuleName.MoreActivity);
        // The page may not exist yet while the host runs, hence the null check; data in its canvas
        // shows that the running event has filled it.
        host.RunUntil(() => host.Root.Find(Hub + ModuleName.RechargeRelax)?.Find<DayDiscountCanvas>("DayDiscountCanvas")!.Data is not null);
    }

    bool HasDot(int id) => ButtonOf(id).Find("RedDot")!.Active;

    /// <summary>A look at a page puts its dot out. What waits there lights it again as soon as something is claimed, and a claim puts out its own.</summary>
    [Fact]
    public void DotsFollowWhatWaits()
    {
        const int returned = 4;
        const int daily = 75;
        host.Do(static player =>
        {
            // One recharge leaves something to claim in both events, which is why the two dots can
            // be compared.
            Ledger.Recharge(player, 60);
            Calendar.Call(player.World, returned);
        });
        host.OpenEvent(daily, ModuleName.RechargeRelax);
        host.Tap(ButtonOf(returned));
        host.Run(1);
        // The event looked at last has lost its dot though nothing was claimed there, while the
        // daily one is still lit.
        Assert.Equal((false, true), (HasDot(returned), HasDot(daily)));
        host.Tap(ButtonOf(daily));
        host.Run(1);
        host.Tap(Hub + ModuleName.RechargeRelax + "/DayRwardCanvas/ReceiveBtn");
        host.Run(1);
        // The claim puts out the daily dot and lights the other again, for the reward there is
        // still waiting.
        Assert.Equal((true, false), (HasDot(returned), HasDot(daily)));
    }

    /// <summary>Also while its surprise isn't ready, of which the city asks every half hour.</summary>
    [Fact]
    public void TheStageCallsAsLongAsSomethingWaitsInOneOfItsEvents()
    {
        host.Do(static player => Ledger.Recharge(player, 60));
        ModuleManager.Show(ModuleName.City);
        host.OpenModule(ModuleName.HeroShowActivity);
        host.Run(1);
        // The half-hourly question is asked by hand, so the test needn't let that time pass.
        ModelManager.GetModel<CityModel>().CheckHeroShowAc();
        host.Run(1);
        Assert.True(Waiting.At(ModuleName.HeroShowActivity));
    }

    /// <summary>
    /// Null until the module is open and its list has come, so tests wait for it before they tap.
    /// With several rewards it is the button of the first row found.
    /// </summary>
    static SceneObject? Claim => ModuleManager.Current?.Find("Center/ScrollView/ListContent/RewardCenterRender(Clone)/Button");

    [Fact]
    public void WhatIsOwedIsClaimedAndItsButtonGoes()
    {
        ModuleManager.Show(ModuleName.City);
        // The button is hidden while nothing is owed, so hidden ones must be searched too.
        var button = host.Find("City").GetBelow<Button>(true).First(static button => button.Object.Name == ModuleName.RewardCenter).Object;
        host.Run(1);
        Assert.False(button.Active);
        host.Do(static player => RewardCenter.Give(player, "灯会", "", "9,99902,7"));
        host.RunUntil(() => button.Active);

        // The gold is read before the claim, as the payment is recognised by the difference of 7.
        var gold = GlobalModel.GetUser().gold;
        ModuleManager.Show(ModuleName.RewardCenter);
        host.RunUntil(() => Claim is not null);
        host.Run(0.5f);
        host.Tap(Claim!);
        host.RunUntil(() => GlobalModel.GetUser().gold == gold + 7);
        host.RunUntil(() => !button.Active);
    }

    [Fact]
    public void ARewardThatComesWhileOthersAreClaimedIsSeen()
    {
        ModuleManager.Show(ModuleName.City);
        var button = host.Find("City").GetBelow<Button>(true).First(static button => button.Object.Name == ModuleName.RewardCenter).Object;
        host.Do(static player => RewardCenter.Give(player, "灯会", "", "9,99902,7"));
        ModuleManager.Show(ModuleName.RewardCenter);
        host.RunUntil(() => Claim is not null);
        host.Run(0.5f);
        var gold = GlobalModel.GetUser().gold;
        // This one comes after the page has its list, so the client claims without having seen it.
        host.Do(static player => RewardCenter.Give(player, "擂台", "", "9,99902,5"));
        ModelManager.GetModel<RewardCenterModel>().DoGetReward(1);
        // Only the first reward is paid. Had both been, the gold would have risen by 12 and this
        // wait would never end well.
        host.RunUntil(() => GlobalModel.GetUser().gold == gold + 7);
        host.Run(1);
        Assert.True(button.Active);
        // The 5 gold are still owed, so both the button and the list have to say so.
        Assert.Single(ModelManager.GetModel<RewardCenterModel>().GetAllRewards()!);
    }

    [Fact]
    public void WhoClaimsOneOfManyRewardsStaysWhereHeReads()
    {
        // Nine rewards make the list longer than its window, without which there would be nothing
        // to scroll.
        host.Do(static player => Enumerable.Range(1, 9).ToList().ForEach(day => RewardCenter.Give(player, "灯会", $"{day}", "9,99902,7")));
        ModuleManager.Show(ModuleName.RewardCenter);
        host.RunUntil(() => Claim is not null);
        host.Run(0.5f);
        var window = ModuleManager.Current!.Find("Center/ScrollView")!;
        window.Get<ScrollView>()!.ScrollBy(new Vector2(0, 80));
        // The place is noted after scrolling, so a list that jumps back to its top on a claim
        // would be noticed.
        var (place, gold) = (window.Position, GlobalModel.GetUser().gold);
        host.Tap(Claim!);
        host.RunUntil(() => GlobalModel.GetUser().gold == gold + 7);
        host.Run(0.5f);
        Assert.Equal(place, window.Position);
    }

    [Theory]
    [InlineData(15, "Hero", "heroPresentsValue")]
    [InlineData(16, "Box", "boxPresentsValue")]
    public void ScriptsReadTheNextRewardOfAnEvent(int id, string kind, string answer)
    {
        host.Do(player => Calendar.Call(player.World, id));
        using var scripts = new ScriptState();
        scripts.DoString($"""model = ModelManager.GetModel("{kind}PresentsModel"); model:DoGet{kind}Presents()""");
        host.Run(1);
        // Every call builds a new table and empties the one given out before, so a script must not
        // go on using an old result. The first table has to be the very one the model keeps, with
        // one entry for each reward in the answer.
        scripts.DoString($"""
            local rewards = model:GetPresentsRewardCollection()
            assert(#rewards > 0 and #rewards == #model.{answer}.can_get_reward and model.presentsRewardCollection == rewards)
            assert(#model:GetPresentsRewardCollection() > 0 and #rewards == 0)
            """);
    }

    [Fact]
    public void TheLastPacketIsPromisedForTomorrowOnTheDayBeforeItOpens()
    {
        host.Do(static player => player.Pay(MajorType.Gold, 500));
        host.OpenEvent(5309, ModuleName.DayRedPacket);
        // Moves the clock on and opens the page anew, so each call builds on the ones before it.
        string Promise(int days)
        {
            host.Clock.Advance(TimeSpan.FromDays(days));
            return Label.Strip(host.OpenEvent(5309, ModuleName.DayRedPacket).Find("Center/Day7/Status")!.Get<Label>()!.Text);
        }

        // The calls run from left to right and add up to 5, 6 and 7 days: still closed, then
        // promised for tomorrow, then open.
        Assert.Equal(["未开启", "明天可领", "可领取"], [Promise(5), Promise(1), Promise(1)]);
    }
}
