/*
 * Checks the recharge window, the limited offers and the till that takes payment forms, for the
 * player named "begin". Row and Bonus find an offer by its price; Buy taps it, waits for the gold
 * and closes the notice that follows, so it needs the window to be open. The tests compare what
 * client and server hold afterwards. Several set the server's switches or move its clock between
 * two steps, and there the order of the steps is what is being tested.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Gold for money that nobody pays.</summary>
public sealed class RechargeTests : IDisposable
{
    const string popup = "RechargePopup(Clone)/";
    const string offers = popup + "RechargeCanvas/ScrollView/ListContent";

    readonly ClientHost host = new(new HostOptions { Player = "begin" });

    public RechargeTests() => host.Enter();

    public void Dispose() => host.Dispose();

    static UserValue User => GlobalModel.GetUser();

    /// <summary>
    /// Single throws when no row or more than one has the price, so a price stands for exactly one
    /// offer.
    /// </summary>
    UIRechargeItemRenderer Row(int price) =>
        host.Find(offers).GetBelow<UIRechargeItemRenderer>().Single(row => row.Data is XmlCharge goods && goods.price == price);

    string Bonus(int price) => Row(price).Object.Find<Label>("Gold/Song/RightGoldNum")!.Text;

    /// <summary>
    /// Gold and notice are awaited one after the other, as they need not come together. The notice
    /// says that nothing was spent, and it is closed so that it does not lie over the next tap.
    /// </summary>
    void Buy(int price)
    {
        var gold = User.gold;
        host.Tap(Row(price).Object.Find("RechargeBtn")!);
        host.RunUntil(() => User.gold > gold);
        host.RunUntil(() => host.Root.Find("Alert(Clone)") is not null);
        host.Run(1);
        Assert.Contains("没有花费", host.Find("Alert(Clone)/Text").Get<Label>()!.Text);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.Run(1);
    }

    [Fact]
    public void TheFirstPurchaseAtAPriceBringsMoreAndVipLevelsBringGifts()
    {
        var gold = User.gold;
        RechargePopup.Show(1);
        host.Run(1);
        Assert.Equal("60", Bonus(6));
        Buy(6);
        // The gold of the first gift and of VIP 1 is none, their hero is one.
        Assert.Equal((gold + 120, 1, 60, 1, 6), (User.gold, User.vip_lv, User.vip_point, User.haspay, User.money));
        Assert.Contains(ModelManager.GetModel<GlobalModel>().Heroes, static hero => hero.hero_id == 11008);
        Assert.False(Row(6).Object.Find("Gold/Song")!.Active);
        Assert.Equal("VIP1", host.Find(popup + "Progress/ProgressBar/VipIcon").Get<Label>()!.Text);

        Buy(6);
        // The bonus was used up by the first purchase, so the second brings 60: 120 + 60 = 180.
        Assert.Equal((gold + 180, 12), (User.gold, User.money));
        Buy(30);
        // Another price still has its bonus: 780 - 180 = 600 gold for 30, the same 20 for one as
        // in the first purchase, 120 for 6.
        Assert.Equal((gold + 780, 2), (User.gold, User.vip_lv));
    }

    [Fact]
    public void TheOffersStayWhereOneHasBought()
    {
        RechargePopup.Show(1);
        host.Run(1);
        var window = host.Find(popup + "RechargeCanvas/ScrollView");
        window.Get<ScrollView>()!.ScrollBy(new Vector2(0, 150));
        host.Run(1);
        var place = window.Position;
        Buy(98);
        Assert.Equal(place, window.Position);
    }

    /// <summary>Or he would pay again.</summary>
    [Fact]
    public void APaymentIsSeenAlsoWhenItsNewsIsLost()
    {
        RechargePopup.Show(1);
        host.Run(1);
        ClientHost.LogInAgain();
        // Set right before the tap, so that it falls on the payment and not on an earlier
        // exchange.
        host.Server.Switches.CutNext = true;
        host.Tap(Row(6).Object.Find("RechargeBtn")!);
        // Nothing more is tapped: the window has to find out by itself that the offer was bought
        // and the VIP level has risen.
        host.RunUntil(() => !Row(6).Object.Find("LimitedLabel")!.Active && host.Find(popup + "Progress/ProgressBar/VipIcon").Get<Label>()!.Text == "VIP1");
    }

    [Fact]
    public void ALimitedOfferIsPaidOnce()
    {
        host.Do(static player => player.User.level = 12);
        var road = ModelManager.GetModel<HandUpModel>();
        road.DoVipConsGuideLimit();
        host.RunUntil(() => road.VipLimitConsGuide is { status: > 0 });
        VipLimitPopup.Show(road.VipLimitConsGuide!.listvo[0]);
        host.Run(1);
        var letters = Count(12130);
        host.Tap("VipLimitPopup(Clone)/BtnGet");
        host.RunUntil(() => road.VipLimitConsGuide is { status: 0 });
        host.Run(1);
        // One from the offer, two from the first payment, one from VIP 1.
        Assert.Equal(letters + 4, Count(12130));
        Assert.Null(host.Root.Find("VipLimitPopup(Clone)"));
    }

    /// <summary>Whoever pays and stays away for a day would never see it.</summary>
    [Fact]
    public void ALimitedOffersTimeBeginsWhenItIsFirstShown()
    {
        host.Do(static player => player.User.level = 12);
        RechargePopup.Show(1);
        host.Run(1);
        Buy(6);
        host.Clock.Advance(TimeSpan.FromHours(1));
        var offer = ObjectHelper.Get<VipLimitConsGuideValue>(host.Ask(25, 23, [])).listvo[0];
        // An hour has passed since the payment, yet the full time is left. The table gives hours
        // and the offer seconds, so 2 would become 7200.
        Assert.Equal(XmlModel.Get<XmlLimitCharge>(offer.id)!.time * 3600, offer.cimte);
    }

    [Fact]
    public void AnOfferFirstSeenOnAClockThatWasAheadIsThereOnceItIsRight()
    {
        // Puts the beginning 40 * 24 * 3600 = 3,456,000 seconds ahead of the server's clock.
        host.Do(static player => (player.User.level, player.Part<LimitedOffers.State>().Begun[1]) = (12, player.World.Now + (40 * 24 * 3600)));
        Assert.NotEmpty(ObjectHelper.Get<VipLimitConsGuideValue>(host.Ask(25, 23, [])).listvo);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(10, 0)]
    public void APaymentThatWasOnItsWayWhenTheOfferEndedBringsItsGoods(int minutes, int gifts)
    {
        host.Do(static player => player.User.level = 12);
        // The first request starts the offer's time; without it the day that follows would not
        // count.
        host.Ask(25, 23, []);
        host.Clock.Advance(TimeSpan.FromDays(1) + TimeSpan.FromMinutes(minutes));
        Assert.Empty(ObjectHelper.Get<VipLimitConsGuideValue>(host.Ask(25, 23, [])).listvo);
        // The offer has left the list in both cases. One minute after its end a payment still
        // brings its goods, ten minutes after it no longer does.
        Assert.Equal(gifts, host.See(static player => LimitedOffers.Take(player, 1, 6).Count()));
    }

    /// <summary>The next one, which is dearer, has taken its place.</summary>
    [Fact]
    public void WhoTouchesAnOfferAsItEndsPaysForNoOther()
    {
        var road = ModelManager.GetModel<HandUpModel>();
        void See(int level, int offers)
        {
            host.Do(player => player.User.level = level);
            road.DoVipConsGuideLimit();
            host.RunUntil(() => road.VipLimitConsGuide?.listvo.Count == offers);
        }

        See(12, 1);
        // The second offer begins twelve hours later than the first, so it is still there when the
        // first one ends.
        host.Clock.Advance(TimeSpan.FromHours(12));
        See(20, 2);
        VipLimitPopup.Show(road.VipLimitConsGuide!.listvo[0]);
        host.Run(1);
        // `cimte` is the time left in seconds, so the clock lands just on the end of the first
        // offer.
        host.Clock.Advance(TimeSpan.FromSeconds(road.VipLimitConsGuide.listvo[0].cimte));
        host.RunUntil(() => road.VipLimitConsGuide.listvo.Count == 1);
        // Touches a spot on the screen instead of a named button, just after the offers have
        // changed. That must cost nothing, while the later tap on the button pays 30 for the offer
        // that is now shown.
        host.TapAt(new Vector2(320, 209));
        host.Run(1.5f);
        Assert.Equal(0, User.money);
        host.Tap("VipLimitPopup(Clone)/BtnGet");
        host.RunUntil(static () => User.money == 30);
    }

    [Fact]
    public void WhoTouchesTwicePaysOnce()
    {
        RechargePopup.Show(1);
        host.Run(1);
        // The answer takes two seconds, so the second touch at 1.2 seconds falls into the first
        // payment. The five seconds at the end leave time for a second one to show: 12 instead of
        // 6.
        host.Server.Switches.Delay = TimeSpan.FromSeconds(2);
        var button = Row(6).Object.Find("RechargeBtn")!;
        host.Tap(button);
        host.Run(1.2f);
        host.TapAt(host.Stage.Input.Position);
        host.Server.Switches.Delay = TimeSpan.Zero;
        host.RunUntil(static () => User.money > 0);
        host.Run(5);
        Assert.Equal(6, User.money);
    }

    /// <summary>
    /// A thing that the player does not have may be missing from the store, which counts as 0.
    /// </summary>
    static long Count(int item) => ModelManager.GetModel<GlobalModel>().GetDirectByID(item)?.num ?? 0;

    /// <summary>Whoever speaks to the till himself gets nothing that he has no ticket for, and nothing twice.</summary>
    [Theory]
    [InlineData("6", "", "ok")]
    [InlineData("1", "", "fail")]
    [InlineData("6", "x", "fail")]
    public void TheTillLooksAtItsOrders(string price, string forged, string answer)
    {
        var form = new ASObject
        {
            ["roleid"] = $"{User.id}", ["order_id"] = $"{User.id}_1_5_1", ["pay_money"] = price, ["ptime"] = "5", ["product_id"] = "1",
            ["ticket"] = TestPayment.Ticket(User.id, "5") + forged,
        };
        string? Post() => host.Server.World.HandleForm("/api/centerpay/gs_pay_mol.php", form)?.Split(':')[0];
        // The same form is posted twice. A good order is accepted once and then refused as used; a
        // wrong price or an altered ticket fails both times.
        Assert.Equal(answer, Post());
        Assert.Equal("fail", Post());
    }
}
