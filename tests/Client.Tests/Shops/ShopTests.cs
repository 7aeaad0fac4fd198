/*
 * Plays through the shop's pages as a beginner: heroes, goods whose price rises, packs and the
 * sharing of a new hero. Open chooses the page in ShopModel and then opens the module, and the
 * tests go on by tapping paths below it. Purchases are judged twice, by the player's values in
 * GlobalModel and by what the windows show. Answers and animations take time, so each tap is
 * followed by RunUntil or Run before the next step.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class ShopTests : IDisposable
{
    const string shop = "Modules/Shop/";
    const string list = shop + "Canvas/ScrollView/ListContent";
    const int coin = 12082;
    const int buns = 3209;

    readonly ClientHost host = new(new HostOptions { Player = "begin" });

    public ShopTests() => host.Enter();

    public void Dispose() => host.Dispose();

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    /// <summary>
    /// Without an entry for the coin the count is 0, so the sums also hold once the last one is
    /// spent.
    /// </summary>
    static long Coins => Player.GetDirectByID(coin)?.num ?? 0;

    void Open(int tab)
    {
        // Set before the module opens, so that the shop comes up with this page.
        ModelManager.GetModel<ShopModel>().ShowType = tab;
        host.OpenModule(ModuleName.Shop);
        host.Run(1);
    }

    /// <summary>The tutorial has its players do exactly this.</summary>
    [Fact]
    public void ABeginnerGetsAHeroWithEachTap()
    {
        Open(0);
        var (heroes, coins) = (Player.Heroes.Count, Coins);
        for (var round = 1; round <= 2; round++)
        {
            host.Tap(shop + "PackageHeroCanvs/CenterCanvas/PackageHero1/Image");
            host.RunUntil(() => Player.Heroes.Count == heroes + round);
            host.RunUntil(() => host.Root.Find(shop + "ShopHeroShowWin(Clone)/Infomation") is { Active: true });
            // The first hero is free and the second costs one coin: with 5 coins, 5 are left after
            // round 1 (5 - 1 + 1) and 4 after round 2.
            Assert.Equal((heroes + round, coins - round + 1), (Player.Heroes.Count, Coins));
            host.Run(2);
            // The window has to be closed, as the next round taps the package again.
            host.Tap(shop + "ShopHeroShowWin(Clone)/Infomation/Close");
        }
    }

    [Fact]
    public void TenHeroesComeAtOnceForGold()
    {
        host.Do(static player => player.User.gold = 2600);
        Open(0);
        var heroes = Player.Heroes.Count;
        host.Tap(shop + "PackageHeroCanvs/CenterCanvas/PackageHero2/Image");
        host.RunUntil(() => host.Root.Find(shop + "ShopHeroShowWin(Clone)/Infomation") is { Active: true });
        // The first hero of this package costs nothing, so the gold is still 2600.
        Assert.Equal((heroes + 1, 2600L), (Player.Heroes.Count, Player.User.gold));
        host.Run(2);
        host.Tap(shop + "ShopHeroShowWin(Clone)/Infomation/Close");
        host.Tap(shop + "PackageHeroCanvs/CenterCanvas/PackageHero2/Image");
        host.Run(1);
        host.Tap(shop + "GoldHeroTearWin/TenBtn");
        // Eleven more than at the start: the free one and the ten that are paid for.
        host.RunUntil(() => Player.Heroes.Count == heroes + 11);
        host.RunUntil(() => host.Find(shop + "ShopHeroShowWin(Clone)/MoreHero").GetBelow<UIShopHeroItemRender>().Count == 10);
        // Ten heroes at once cost 2520, and 2600 - 2520 leaves 80.
        Assert.Equal(80, Player.User.gold);
        // New heroes stand at the end of the list, so Skip leaves just the eleven that came here.
        // Both bounds of the range are allowed.
        Assert.All(Player.Heroes.Skip(heroes), static hero => Assert.InRange(XmlModel.Get<XmlHero>(hero.hero_id)!.quality, 3, 8));
    }

    [Fact]
    public void SomeGoodsGrowDearerWithEachPurchase()
    {
        Open(1);
        // Looked up at each call, since a purchase may give the list other rows. Single also makes
        // sure that these goods are listed once.
        UIShopGoodsItemRenderer Row() => host.Find(list).GetBelow<UIShopGoodsItemRenderer>().Single(static row => row.Data is ShopGoodsValue { shopid: buns });
        string Price() => Label.Strip(Row().Object.Find<Label>("Price/Label")!.Text);
        var gold = Player.User.gold;
        Assert.Equal("20", Price());
        host.Tap(Row().Object.Find("Buy")!);
        host.Run(1);
        host.Tap("ShopBuyWin(Clone)/InputMenu/Increase");
        host.Tap("ShopBuyWin(Clone)/InputMenu/Increase");
        // Two increases raise the amount from 1 to 3. The price grows by 10 with each piece, so
        // they cost 20 + 30 + 40 = 90, and the next one costs 50.
        Assert.Equal("90", Label.Strip(host.Find("ShopBuyWin(Clone)/Price/Label").Get<Label>()!.Text));
        host.Tap("ShopBuyWin(Clone)/YesBtn");
        host.RunUntil(() => Player.User.gold != gold);
        host.Run(1);
        Assert.Equal((gold - 90, "50", 17), (Player.User.gold, Price(), ((ShopGoodsValue)Row().Data!).bproc));
    }

    [Fact]
    public void PacksStayWhereOneReadsWhenTheHalfHourOrANewVipLevelBegins()
    {
        host.Do(static player => player.Part<VipPacks.State>().Bought.Add(0));
        Open(2);
        host.Run(2);
        var window = host.Find(shop + "Canvas/ScrollView");
        // Moves the list away from its start, so that a jump back would change the position.
        host.Drag(host.Find(list).Children[2], 0, 400);
        host.Run(2);
        var place = window.Position;
        // The news is told directly, without moving the clock. The pause after it gives the page
        // time to rebuild, which is when the place could be lost.
        News.Tell(new HalfHourBegan());
        host.Run(2);
        Assert.Equal(place, window.Position);
        host.Do(static player => player.User.vip_lv = 1);
        host.Run(2);
        Assert.Equal(place, window.Position);
    }

    /// <summary>The day's parcels are for VIP 1 and up.</summary>
    [Fact]
    public void ANewVipLevelCallsToTheGoodsThatItOpens()
    {
        Open(0);
        Assert.False(ModelManager.GetModel<ShopModel>().NewDayVipGift);
        // Nothing but the level changes and the shop isn't opened again, so the flag has to follow
        // from the news of the level.
        host.Do(static player => player.User.vip_lv = 1);
        host.RunUntil(static () => ModelManager.GetModel<ShopModel>().NewDayVipGift);
    }

    [Fact]
    public void FriendsElsewhereHearWhoHasCome()
    {
        Open(0);
        host.Tap(shop + "PackageHeroCanvs/CenterCanvas/PackageHero1/Image");
        host.RunUntil(() => host.Root.Find(shop + "ShopHeroShowWin(Clone)/Infomation") is { Active: true });
        host.Run(2);
        host.Tap(shop + "ShopHeroShowWin(Clone)/Infomation/Share");
        Assert.Contains("ExtraFunction:99999|3", host.Lines);
        var card = host.Find(shop + "ShopHeroShowWin(Clone)/Infomation/ShareMa");
        Assert.True(card.Active);
        // Stands for the report that the sharing is done, and the card shown for it has to
        // disappear at once.
        ModelManager.GetModel<LoginModel>().NotifyAnObserver(ShopEventType.SHARE_WECHAT);
        Assert.False(card.Active);
    }
}
