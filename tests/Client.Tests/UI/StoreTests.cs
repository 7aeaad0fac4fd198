/*
 * Buys in the secret store and in the shortage popup, and compares what the screen shows with the
 * client's models. The constructor enters the game, a test taps a button, and Run gives the
 * server's answer time to arrive before anything is read. Some tests prepare the player on the
 * server through host.Do, others change the client's own values to reach a state quickly.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What players buy, against the real server.</summary>
public sealed class StoreTests : IDisposable
{
    const string store = "Modules/SecretStore/";

    readonly ClientHost host = new();

    public StoreTests() => host.Enter();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Looked up at each use, as is User, so a test reads the present state and not what it held
    /// before an answer or a new login.
    /// </summary>
    static SecretStoreModel Store => ModelManager.GetModel<SecretStoreModel>();

    static UserValue User => GlobalModel.GetUser();

    /// <summary>
    /// Labels can carry markup, which is stripped so that tests compare only the words.
    /// </summary>
    string Text(string path) => Label.Strip(host.Find(path).Get<Label>()!.Text);

    void OpenStore()
    {
        host.OpenModule(ModuleName.SecretStore);
        host.Run(1);
    }

    /// <summary>
    /// Returns the cells present at the moment of the call. Call it again after a refresh if the
    /// new ones are wanted.
    /// </summary>
    UISecretStoreItemRenderer[] Cells() => [.. host.Find(store + "GoodsBackground/GoodsGrid").GetBelow<UISecretStoreItemRenderer>()];

    [Fact]
    public void TheMerchantRefreshesSellsAndPointsTheWay()
    {
        OpenStore();
        var before = Store.secretStoreValue!.shopList;
        Assert.Equal(before, Cells().Select(static cell => cell.Data));
        Assert.All(Cells(), static cell => Assert.NotEmpty(cell.Object.Find<Label>("ItemName")!.Text));
        Assert.Equal("可免费刷新1次", Text(store + "BottomInfo/RefreshTime"));

        // A second touch comes before anybody has seen the new goods.
        var gold = User.gold;
        // The first tap uses up the free refresh. The second, at the same place 0.15 seconds
        // later, must not buy another: the label still counts with the full gold, so 100 gold
        // would read as 5 refreshes at 20 each.
        host.Tap(store + "BottomInfo/Refresh");
        host.Run(0.15f);
        host.TapAt(host.Stage.Input.Position);
        host.Run(1);
        Assert.Equal($"可元宝刷新{gold / 20}次", Text(store + "BottomInfo/RefreshTime"));
        host.Tap(store + "BottomInfo/Refresh");
        host.Run(1);
        // Exactly one refresh has been paid for. Had the early second tap counted, 40 gold would
        // be gone.
        Assert.Equal(gold - 20, User.gold);
        Assert.NotEqual(before.Select(static goods => goods.sid), Store.secretStoreValue.shopList.Select(static goods => goods.sid));

        // Two goods sold for jade are needed: one is bought now, the other is tried later without
        // any jade.
        var (cell, other) = (ForJade(0), ForJade(1));
        var price = XmlModel.Get<XmlMystery>(((SecretStoreItemValue)cell.Data!).sid)!.spend_num;
        var jade = Store.secretStoreValue.seyen;
        host.Tap(cell.Object.Find("Buy")!);
        host.Run(1);
        Assert.Equal((jade - price, false, true), (Store.secretStoreValue.seyen, cell.Object.Find<Button>("Buy")!.Usable, cell.Object.Find("SoldOut")!.Active));

        // This empties the purse on the server only. Opening the store again fetches the new
        // amount of jade for the client.
        host.Do(static player => (player.User.seyen, player.User.gold) = (0, 0));
        Store.DoOpenSecretStore();
        host.Run(1);
        host.Tap(store + "BottomInfo/Refresh");
        host.Run(1);
        // Lack of gold brings up MoneyAlert, which has to be closed before the next tap. Lack of
        // jade leads to DropForwardPopup instead, and the item remains unsold.
        host.Tap("MoneyAlert(Clone)/Popup/Background/BtnClose");
        host.Tap(other.Object.Find("Buy")!);
        Assert.NotNull(host.Root.Find("DropForwardPopup(Clone)"));
        Assert.Equal(0, ((SecretStoreItemValue)other.Data!).has);
    }

    /// <summary>
    /// Picks by the currency in the table, as the goods differ from refresh to refresh. ElementAt
    /// throws if the store holds too few of them.
    /// </summary>
    UISecretStoreItemRenderer ForJade(int index) =>
        Cells().Where(static cell => XmlModel.Get<XmlMystery>(((SecretStoreItemValue)cell.Data!).sid)!.spend_type == MajorType.SoulJade).ElementAt(index);

    /// <summary>To its last second, and then the store is asked again.</summary>
    [Fact]
    public void TheNextFreeRefreshIsCountedDown()
    {
        OpenStore();
        var told = Store.secretStoreValue!;
        // Shortens the wait in the client's own value, and the event makes the view draw it. After
        // 1.9 seconds the value is still the same object; after 3.9 a new one shows that the
        // server has answered again.
        told.ctime = 3;
        Store.NotifyAnObserver(SecretStoreEventType.OPEN_SECRET_STORE_SUCCEED);
        Assert.Equal("下次获得免费刷新时间：00:00:03", Text(store + "BottomInfo/RefreshCountDown"));
        host.Run(1.9f);
        Assert.Same(told, Store.secretStoreValue);
        host.Run(2);
        Assert.NotSame(told, Store.secretStoreValue);

        // With all of them there, none is coming.
        Store.secretStoreValue!.ctime = 0;
        Store.NotifyAnObserver(SecretStoreEventType.OPEN_SECRET_STORE_SUCCEED);
        Assert.Equal("", Text(store + "BottomInfo/RefreshCountDown"));
    }

    /// <summary>Also when it is told to show another thing while it is open.</summary>
    [Fact]
    public void TheShortagePopupSellsExactlyWhatItShows()
    {
        const string popup = "ItemAlert(Clone)/Background/";
        ItemAlert.Show(ItemAlert.ENDURACE, 0);
        host.Run(1);
        Assert.Equal(("耐力", "20"), (Text(popup + "LabelItem"), Text(popup + "BtnRecharge/Gold/Label")));
        host.Tap(popup + "BtnRecharge");
        host.Run(1);
        // The price rises from 20 to 30 with the first purchase.
        Assert.Equal("30", Text(popup + "BtnRecharge/Gold/Label"));

        // The popup is still open and changes its subject at once, without any time passing. Its
        // price is 20 again, since the purchase before was of the other kind.
        ItemAlert.Show(ItemAlert.ORDERS, 0);
        Assert.Equal(("体力", "20"), (Text(popup + "LabelItem"), Text(popup + "BtnRecharge/Gold/Label")));
        var (gold, owned, orders) = (User.gold, Owned(12020), User.orders);
        host.Tap(popup + "BtnRecharge");
        host.Run(1);
        Assert.Equal((gold - 20, owned + 1), (User.gold, Owned(12020)));
        Assert.Equal($"当前拥有：{owned + 1}", Text(popup + "BtnUse/LabelHave"));
        host.Tap(popup + "BtnUse");
        host.Run(1);
        // Using one gives 48 orders, takes the owned number back to where it was and closes the
        // popup.
        Assert.Equal((orders + 48, owned), (User.orders, Owned(12020)));
        Assert.Null(host.Root.Find("ItemAlert(Clone)"));
    }

    [Fact]
    public void TheShortagePopupSellsNoMoreThanADayHas()
    {
        // Leaves exactly one purchase for the day: the button works once and is then sold out.
        host.Do(static player => player.Part<ItemShop.State>().Bought[3209] = XmlModel.Get<XmlItemShop>(3209)!.times_limit_every - 1);
        ItemAlert.Show(ItemAlert.ORDERS, 0);
        host.Run(1);
        var buy = host.Find("ItemAlert(Clone)/Background/BtnRecharge").Get<Button>()!;
        Assert.True(buy.Usable);
        host.Tap("ItemAlert(Clone)/Background/BtnRecharge");
        host.Run(1);
        Assert.Equal((false, ButtonState.SoldOut), (buy.Usable, buy.Text));
        // The limit belongs to the day, so the button must come back after midnight while the
        // popup stays open.
        host.WaitUntil("0:00");
        host.RunUntil(() => (buy.Usable, buy.Text) == (true, "购买"));
    }

    /// <summary>It has counted, so the popup asks for no second one.</summary>
    [Fact]
    public void AMealWhoseAnswerIsLostEndsTheShortage()
    {
        ClientHost.LogInAgain();
        // Two are given, so that a mistaken second use would be possible and would show as 96
        // orders instead of 48.
        host.Do(static player => player.Add("6,12020,2"));
        var orders = User.orders;
        ItemAlert.Show(ItemAlert.ORDERS, 0);
        host.Run(1);
        // Cuts off the answer to the request that the next tap sends. The orders must rise all the
        // same, and the further half second gives a second use time to show itself.
        host.Server.Switches.CutNext = true;
        host.Tap("ItemAlert(Clone)/Background/BtnUse");
        host.RunUntil(() => User.orders > orders);
        host.Run(0.5f);
        Assert.Equal(orders + 48, User.orders);
        Assert.Null(host.Root.Find("ItemAlert(Clone)"));
    }

    /// <summary>
    /// A thing that the player does not have counts as 0.
    /// </summary>
    static long Owned(int id) => ModelManager.GetModel<GlobalModel>().GetDirectByID(id)?.num ?? 0;

    /// <summary>Silver comes from the largest bag that the player owns.</summary>
    [Theory]
    [InlineData(12012, "铜币+100000")]
    [InlineData(0, null)]
    public void SilverComesFromABagOrFromElsewhere(int bag, string? gain)
    {
        var things = ModelManager.GetModel<GlobalModel>().Direct;
        things.Clear();
        // The smaller bag comes first in the list, so taking simply the first one would fail. With
        // bag 0 the list stays empty, and DropForwardPopup opens in place of ItemAlert.
        if (bag > 0)
            things.AddRange([new DirectValue { etid = 1, item_id = 12011, num = 1 }, new DirectValue { etid = 2, item_id = bag, num = 1 }]);
        ItemAlert.Show(ItemAlert.SILVER, 0);
        host.Run(1);
        Assert.Equal(gain is null, host.Root.Find("DropForwardPopup(Clone)") is not null);
        Assert.Equal(gain, host.Root.Find("ItemAlert(Clone)/Background/GoodsItemRenderer(Clone)/Name")?.Get<Label>()!.Text);
    }
}
