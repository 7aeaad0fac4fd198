/*
 * Plays the VIP pages through a ClientHost and compares what they show with what the server's
 * player owns. The constructor enters the game before each test, because xUnit builds a new
 * instance for each one. A test opens a page by event id, taps objects by their path and lets the
 * host run until the answer has reached the model. Some tests skip the page and send requests or
 * change the player on the server's side, to reach a state that taps alone would not give.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What VIP levels bring, on the pages of the hub.</summary>
public sealed class VipPageTests : IDisposable
{
    /// <summary>
    /// Item id that the boxes and packs pay out. It comes back as the middle part of the reward
    /// text "6,12071,2", whose last part is the count.
    /// </summary>
    const int stones = 12071;

    readonly ClientHost host = new();
    /// <summary>
    /// Read before a test can change it, so that Dispose can put the static value back for the
    /// tests that follow.
    /// </summary>
    readonly int rate = Config.ChargeRate;

    public VipPageTests() => host.Enter();

    public void Dispose()
    {
        Config.ChargeRate = rate;
        host.Dispose();
    }

    /// <summary>
    /// Asks the model at each access, so a value from before a tap has to be copied out first, as
    /// the tests do with gold and silver.
    /// </summary>
    static UserValue User => GlobalModel.GetUser();

    /// <summary>
    /// The popup comes some time after the tap that earns the reward, so it is awaited. The runs
    /// around the tap on Confirm give it time to open and to close.
    /// </summary>
    void CloseReward()
    {
        host.RunUntil(() => host.Root.Find("RewardPopup(Clone)") is not null);
        host.Run(1);
        host.Tap("RewardPopup(Clone)/Popup/Background/Confirm");
        host.Run(1);
    }

    void ConfirmPreview()
    {
        host.Run(1);
        host.Tap("RewardPreviewPopup(Clone)/Popup/Confirm");
        host.Run(1);
    }

    [Fact]
    public void TheBowlTurnsGoldIntoSilverAndItsBoxesOpenOnce()
    {
        host.See(static player => { player.Add(MajorType.Gold, 1000); return 0; });
        var page = host.OpenEvent(5001, ModuleName.Cornucopia);
        var model = ModelManager.GetModel<CornucopiaModel>();
        Assert.False(Waiting.At(ModuleName.Cornucopia));
        var told = 0;
        model.AddObserver("BowlRedDot", _ => told++);
        for (var use = 1; use <= 5; use++)
        {
            var (gold, silver) = (User.gold, User.silver);
            host.Tap(page.Find("Use")!);
            host.RunUntil(() => model.Used == use);
            // The price climbs by 10 with each use: 10, 20, 30, 40 and 50, together 150 of the
            // 1000 gold added above.
            Assert.Equal(gold - 10 * use, User.gold);
            // Whole division of the gain by the coin amount for the user's level leaves the
            // multiplier, which may be 1, 2 or 3.
            Assert.Contains((User.silver - silver) / XmlModel.Get<XmlBuyCoin>(User.level)!.get_coin, new long[] { 1, 2, 3 });
            CloseReward();
        }

        Assert.True(Waiting.At(ModuleName.Cornucopia));
        // One notice for five uses: the observer hears of the dot once, not at each use.
        Assert.Equal(1, told);
        var before = EventPages.Count(stones);
        host.Tap(page.Find("Boxes/Box1")!);
        ConfirmPreview();
        // Opened lists the first box under 5, not under its place in the row.
        host.RunUntil(() => model.Opened.Contains(5));
        Assert.Equal(before + 2, EventPages.Count(stones));
        Assert.False(Waiting.At(ModuleName.Cornucopia));
        CloseReward();
        // The next one only shows what it holds.
        host.Tap(page.Find("Boxes/Box2")!);
        // The run after the tap would give a payout time to arrive, so the unchanged count means
        // that none came.
        ConfirmPreview();
        Assert.Equal(before + 2, EventPages.Count(stones));
    }

    /// <summary>It was paid for.</summary>
    [Fact]
    public void ABoxLeftClosedAtMidnightWaitsInTheRewardCenter()
    {
        host.Do(static player => player.Add(MajorType.Gold, 1000));
        for (var use = 1; use <= 5; use++)
            host.Ask(24, 48, []);
        host.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(0, host.Ask(24, 47, []).Int("num"));
        // Asked a second time, because the list below must hold exactly one grant however often
        // the new day is noticed.
        host.Ask(24, 47, []);
        // The same item and count that the opened box pays in the test above.
        Assert.Equal(["6,12071,2"], host.See(static player => player.Part<RewardCenter.State>().Grants.Where(static grant => grant.Title == "聚宝盆").Select(static grant => grant.Reward).ToArray()));
    }

    [Fact]
    public void AGiftADayAndAPackAWeekForEachLevel()
    {
        host.See(static player => { player.Add(MajorType.Gold, 1000); return 0; });
        var page = host.OpenEvent(19, ModuleName.VipWelfare);
        var (mine, next) = (page.Find<VipWelfareInfoController>("DayView/VipWelfare")!, page.Find<VipWelfareInfoController>("DayView/VipWelfareNext")!);
        Assert.Equal((User.vip_lv, User.vip_lv + 1), (mine.Data!.vip_lv, next.Data!.vip_lv));
        host.Tap(mine.Object.Find("GetWelfare")!);
        CloseReward();
        Assert.Equal(2, mine.Data.rewardStatue);

        host.Tap(page.Find("Weekly")!);
        host.RunUntil(() => page.Rows<VipWeekShopValue>().Count > 0);
        var (gold, before) = (User.gold, EventPages.Count(stones));
        var pack = page.Rows<VipWeekShopValue>()[0];
        host.Tap(pack.Row.Find("Get")!);
        CloseReward();
        // The pack is read again after the purchase: its second reward is the stones, and hnum has
        // gone down to 0.
        Assert.Equal((gold - pack.Data.gold, before + pack.Data.list[1].num, 0), (User.gold, EventPages.Count(stones), pack.Data.hnum));
    }

    [Theory]
    [InlineData(19, ModuleName.VipWelfare, "Weekly")]
    [InlineData(75, ModuleName.RechargeRelax, "Gifts")]
    [InlineData(5101, ModuleName.SpecialMonthCard, "Levels")]
    public void APageStaysWhereOneReadsAfterAPayment(int id, string module, string tab)
    {
        host.Do(static player => player.User.vip_lv = 5);
        var page = host.OpenEvent(id, module);
        host.Tap(page.Find(tab)!);
        host.Run(1);
        var window = page.Find("ScrollView")!;
        window.Get<ScrollView>()!.ScrollBy(new Vector2(0, 200));
        var place = window.Position;
        // The push reaches the open page as a payment would. A page that built itself anew from
        // the top would lose the 200 units scrolled above.
        host.Do(static player => player.Push(100, 113, new { msg = "谢谢", payvalue = 30 }));
        host.Run(1);
        Assert.Equal(place, window.Position);
    }

    [Theory]
    [InlineData(6001)]
    [InlineData(6101)]
    public void TheTownsLevelsFillBoxesForEverybody(int id)
    {
        var page = host.OpenEvent(id, ModuleName.VipServerGift);
        var tier = page.Rows<VipShareServerListValue>()[0];
        // Kept from before the tap, because for 6101 this number goes down by one, while for 6001
        // it becomes 2.
        var people = tier.Data.list[1][1];
        Assert.Equal(host.See(player => Town.All(player.World).Count(citizen => citizen.Vip >= (id == 6001 ? 1 : 8))), tier.Data.cur_num);
        host.Tap(tier.Row.Find("Boxes/Box2")!);
        ConfirmPreview();
        // The rows are fetched anew at each turn, so the check does not hang on the row object
        // from before the tap.
        host.RunUntil(() => page.Rows<VipShareServerListValue>()[0].Data.list[1][1] == (id == 6001 ? 2 : people - 1));
        // This one is for higher levels.
        host.Tap(page.Rows<VipShareServerListValue>()[0].Row.Find("Boxes/Box4")!);
        ConfirmPreview();
        // A missing key and a stored 0 both read as 0, so either counts as not taken.
        Assert.Equal(0, host.See(player => LadderProgress.Of(player, id, Calendar.Get(player, id).First).Taken.GetValueOrDefault(14)));
    }

    [Fact]
    public void TheContactIsToldToWhoeverHasPaidEnough()
    {
        Config.ChargeRate = 10;
        host.OpenModule(ModuleName.VipOnly);
        string Contact() => host.Find("Modules/VipOnly/Center/Contact").Get<Label>()!.Text;
        host.RunUntil(() => Contact() == "********");
        // The points are set twice, for the server's player and for the client's own value.
        // Setting a field tells nobody, so the observers are notified by hand.
        host.See(static player => player.User.vip_point = 10000);
        User.vip_point = 10000;
        ModelManager.GetModel<GlobalModel>().NotifyAnObserver(GlobalEventType.UPDATE_USER_AFTER, null);
        host.Run(0.5f);
        Assert.NotEqual("********", Contact());
        host.Tap("Modules/VipOnly/Center/Copy");
        // Who asks her for friendship gets a friend, and a present.
        host.Do(player => Habits.Ask(player, Town.Find(player.World, host.Desktop.Clipboard!)!.Person!));
        host.RunUntil(() => host.See(static player => player.Part<RewardCenter.State>().Grants.Exists(static grant => grant.Title == "神秘大礼包")));
    }

    [Fact]
    public void TheContactIsFoundHoweverDeepAServiceTellsIt()
    {
        var file = Path.Combine(host.Desktop.DataFolder, "contact.txt");
        File.WriteAllText(file, """{"data":{"money":500,"wx":"灯小笼","content":"说吧"}}""");
        // A post is answered with the file written above, so the nested JSON takes the way of a
        // real answer without a network.
        Services.Web = new OtherWeb(post: (web, _) => web.Get("file://" + file));
        Config.ChargeRate = 0;
        host.OpenModule(ModuleName.VipOnly);
        string Text(string label) => host.Find($"Modules/VipOnly/Center/{label}").Get<Label>()!.Text;
        host.RunUntil(() => Text("Desc") == "说吧");
        Assert.Contains("500元", Text("Condition"), StringComparison.Ordinal);
    }
}
