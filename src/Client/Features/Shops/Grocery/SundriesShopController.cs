/*
 * Connects the grocery's page with its model: INIT_SUCCEED restarts the countdown and refills the
 * list, and a tap on a bundle leads through ShopBuyWin to the model's purchase.
 */
namespace Sixfold;

/// <summary>The grocery, a page of the hub of events.</summary>
[ForScripts]
[OnTemplate("SundriesShop/SundriesShopModule")]
public sealed class SundriesShopController : Controller
{
    [Child] EventPage page;

    readonly SundriesShopModel mModel = ModelManager.GetModel<SundriesShopModel>();

    protected override void OnStart()
    {
        (page.Title, page.About) = ("杂货店", "掌柜说，进货的船只靠岸三天。\n每样都有限量，卖完就收摊。");
        page.Handler = (_, bundle) => Buy((SundriesShopItemValue)bundle!);
        this.Observe(mModel, SundriesShopType.INIT_SUCCEED, data =>
        {
            var shop = (SundriesShopValue)data!;
            page.Begin(shop.remainingTime, text: "活动剩余时间：\n[00ff00]{days}[-]");
            page.Fill(new ListCollection(shop.listInfo));
        });
        this.KeepAsking(mModel.DoInitialize);
    }

    void Buy(SundriesShopItemValue bundle)
    {
        // The first thing stands for the whole bundle, and an empty list opens nothing. Price is
        // handed over as a method, so the cost can follow the count: gold 50 for 3 gives 150.
        if (bundle.list is [var first, ..])
            ShopBuyWin.Show(first, (int)bundle.hnum, bundle.Price, count => mModel.DoBuyShopGoods(bundle.id, count), bundle.list.Count > 1 ? "每份包含全部物品" : "");
    }
}
