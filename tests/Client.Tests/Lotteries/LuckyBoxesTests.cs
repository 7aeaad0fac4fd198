/*
 * Opens copper, silver and gold boxes on the activity's page and checks what is paid, given and
 * refused. The constructor enters as a player in mid-game and opens the page. Tests tap a box,
 * wait for its reward, and compare gold and items as the client knows them, so a change made on
 * the server must be waited for first. Copper rewards come in the common popup, silver ones in a
 * popup of the page itself, hence two helpers.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Boxes open after one tap, with all that was missing bought on the way.</summary>
public sealed class LuckyBoxesTests : IDisposable
{
    const string page = "Modules/MoreActivity/BoxActivity";
    const int silverBox = 70002;
    const int silverKey = 71002;

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public LuckyBoxesTests()
    {
        host.Enter();
        ModelManager.GetModel<MoreActivityModel>().defaultModule = ModuleName.BoxActivity;
        host.OpenModule(ModuleName.MoreActivity);
        host.Run(1);
    }

    public void Dispose() => host.Dispose();

    static long Owned(int item) => ModelManager.GetModel<GlobalModel>().GetDirectCountByID(item);

    /// <summary>
    /// The texts of the short messages that are in the scene at this moment.
    /// </summary>
    IEnumerable<string> Toasts() => host.Root.GetBelow<LabelAlert>().Select(static toast => toast.label!.Text);

    void Touch(string box) => host.Tap($"{page}/Boxes/{box}");

    void OpenSilver()
    {
        Touch("Silver");
        host.RunUntil(() => host.Find($"{page}/RewardPopup").IsShown);
        host.Run(0.5f);
    }

    void OpenCopper()
    {
        Touch("Copper");
        host.RunUntil(static () => PopupManager.Root!.Find("RewardPopup(Clone)") is not null);
        RewardPopup.Hide();
        host.Run(0.5f);
    }

    [Fact]
    public void AfterOneBoxTenMoreAreOfferedAndWhatIsMissingIsBought()
    {
        OpenSilver();
        var gold = GlobalModel.GetUser().gold;
        // Read after the first box, as that one may have used up stock. With 3 boxes and 4 keys
        // left, 7 and 6 are missing, which makes 7 * 130 + 6 * 30 = 1090 gold.
        var (boxes, keys) = (Math.Max(0, 10 - Owned(silverBox)), Math.Max(0, 10 - Owned(silverKey)));
        host.Tap($"{page}/BoxActivityBuyCanvas/BtnCanvas/BtnTen");
        host.RunUntil(static () => Owned(silverBox) == 0);
        host.Run(0.5f);
        Assert.Equal(gold - boxes * 130 - keys * 30, GlobalModel.GetUser().gold);
        host.Tap($"{page}/RewardPopup/Popup/Confirm");
        host.Run(0.5f);
        Assert.False(host.Find($"{page}/BoxActivityBuyCanvas").IsShown);
    }

    /// <summary>Of boxes and keys each, in whole ingots.</summary>
    [Fact]
    public void ADiscountIsTakenOffThePrice()
    {
        var kind = new BoxActivityItemValue { ctid = 1, ctime = -1 };
        // The discount "9.2" leaves 92 percent of the price.
        ModelManager.GetModel<BoxActivityModel>().NotifyAnObserver(BoxActivityEventType.GET_BOXKEYLIST_RESULT, new BoxActivityVO { list = [kind], dis = "9.2", time_str = "今日" });
        var (boxes, keys) = (Math.Max(0, 10 - kind.boxnum), Math.Max(0, 10 - kind.keynum));
        // Whole-number division rounds boxes and keys down separately. With none owned that is
        // 8096 for the boxes and 901 for the keys, 8997 together.
        Assert.Equal(boxes * 880 * 92 / 100 + keys * 98 * 92 / 100, kind.Price(10));
    }

    /// <summary>The gold would do for the box, but not for its key.</summary>
    [Fact]
    public void WhoCannotPayForAllOfItPaysNothing()
    {
        host.Do(static player =>
        {
            // Exactly the price of one box. With its key it would be 160.
            player.User.gold = 130;
            foreach (var item in (ReadOnlySpan<int>)[silverBox, silverKey])
                player.Pay(ResourceType.DirectBid, item, player.Count(ResourceType.DirectBid, item));
        });
        // The client must know of the loss before the tap, or it would still reckon with the old
        // stock.
        host.RunUntil(static () => GlobalModel.GetUser().gold == 130 && Owned(silverKey) == 0);
        Touch("Silver");
        host.Run(1);
        Assert.Equal((130, 0), (GlobalModel.GetUser().gold, Owned(silverBox)));
        Assert.NotNull(host.Root.Find("MoneyAlert(Clone)"));
    }

    [Fact]
    public void OneCopperBoxADayIsFreeAndNoneIsSold()
    {
        // Copper boxes and their keys. The free opening must leave both counts alone, the second
        // one takes one of each.
        var owned = (Owned(70001), Owned(71001));
        OpenCopper();
        Assert.Equal(owned, (Owned(70001), Owned(71001)));
        // The server itself refuses a second free box on the same day, whatever the client would
        // ask.
        Assert.Throws<InvalidOperationException>(() => host.Ask(3, 13, new ASObject { ["type"] = 1, ["is_free"] = 3 }));
        OpenCopper();
        Assert.Equal((owned.Item1 - 1, owned.Item2 - 1), (Owned(70001), Owned(71001)));
        host.Do(static player => player.Pay(ResourceType.DirectBid, 70001, player.Count(ResourceType.DirectBid, 70001)));
        host.RunUntil(static () => Owned(70001) == 0);
        Touch("Copper");
        host.Run(0.5f);
        Assert.Contains("需要1个铜箱", Toasts());
    }

    /// <summary>The dearest box lies under the button that closes the reward.</summary>
    [Fact]
    public void WhoTouchesTheRewardsButtonTwiceBuysNothing()
    {
        Touch("Copper");
        host.RunUntil(static () => PopupManager.Root!.Find("RewardPopup(Clone)") is not null);
        host.Run(1);
        var gold = GlobalModel.GetUser().gold;
        host.Tap("RewardPopup(Clone)/Popup/Background/Confirm");
        host.Run(0.4f);
        // The first tap has closed the reward, so this one falls on the box below, too soon to
        // count. A second later the same touch does buy, which proves that the box really lies
        // there.
        host.TapAt(host.Stage.Input.Position);
        host.Run(1);
        Assert.Equal(gold, GlobalModel.GetUser().gold);
        host.TapAt(host.Stage.Input.Position);
        host.RunUntil(() => GlobalModel.GetUser().gold < gold);
    }

    [Fact]
    public void EachGoldBoxHoldsOneOfTheThingsThatAreShownAndEqualOnesAreCounted()
    {
        host.Do(static player => player.Add("6,70003,10|6,71003,10"));
        host.RunUntil(static () => Owned(70003) >= 10);
        var box = ModelManager.GetModel<GlobalModel>().GetDirectByID(70003)!;
        var found = ObjectHelper.Get<List<ResourceValue>>(host.Ask(3, 13, new ASObject { ["type"] = 1, ["etid"] = box.etid, ["num"] = 10 })["list"]);
        var shown = ResourceValue.ParseAll(XmlModel.Get<XmlShowBaoxiang>(1)!.show);
        // Each amount divided by the amount shown gives the number of boxes it came from: 15 of a
        // thing shown as 5 counts as three. A thing that isn't shown gives null, which the sum
        // leaves out, and the total falls short of 10.
        Assert.Equal(10, found.Sum(thing => thing.num / (double?)shown.Find(one => (one.bid, one.id) == (thing.bid, thing.id))?.num));
        Assert.Equal(found.Count, found.DistinctBy(static thing => thing.id).Count());
    }

    /// <summary>The shop sells gold ones from level 20 on.</summary>
    [Fact]
    public void WhatTheShopDoesntSellYetIsNotAskedFor()
    {
        // One level short of the shop's limit.
        new Pupil(host).GrowTo(19);
        Touch("Gold");
        host.Run(0.5f);
        Assert.Contains("20级开启", Toasts());
    }

    /// <summary>The shop hears the same answers.</summary>
    [Fact]
    public void ARefusedPurchaseIsToldOnce()
    {
        // Creates the shop's model, so that it listens too and could tell the refusal a second
        // time.
        _ = ModelManager.GetModel<ShopModel>();
        // Buying none at all is what gets refused.
        ModelManager.GetModel<BoxActivityModel>().DoBuy(new ASObject { ["shopid"] = BoxActivityItemValue.ShopRow(silverBox)!.id, ["num"] = 0, ["type"] = 1 });
        host.RunUntil(() => host.Root.Find("LabelAlert(Clone)") is not null);
        Assert.Single(host.Root.GetBelow<LabelAlert>());
    }
}
