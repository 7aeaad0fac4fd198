/*
 * Runs the orchard's shop on top of the general store page. AskForOffer sends the request, and the
 * model's event brings the offer to OpenFactoryShopSucceed, which fills in money, refreshes and
 * countdowns. The goods themselves come from the model's collection, through UpdateGoods. A
 * purchase goes out by OnClickBuy and returns as an event that shows what was bought.
 */
namespace Sixfold;

/// <summary>The orchard's page with its shop.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryStoreView")]
public sealed class FactoryStoreController : SecretStoreController
{
    [Child("TopInfo/DiscountTime")] Countdown mLblDiscountTime;

    readonly FactoryModel mFactoryModel = ModelManager.GetModel<FactoryModel>();

    protected override (string Module, string Template) Place => (ModuleName.Factory, "FactoryStoreItemRender");

    protected override void InitView()
    {
        base.InitView();
        mTitle.Object.Active = false;
        mLabelJingyuan.Text = $"您当前{XmlModel.Get<XmlResourceBaseCell>(MajorType.OrchardCoin)?.name}数:";
    }

    protected override void InitEvent()
    {
        this.Observe(mFactoryModel, FactoryTypeEvent.OPEN_FACTORY_SHOP_SUCCEED, shop => OpenFactoryShopSucceed((OpenFactoryShopValue)shop!));
        this.Observe(mFactoryModel, FactoryTypeEvent.BUY_FACTORY_STORE_ITEM_SUCCEED, goods => RewardPopup.Show([((FactoryShopValue)goods!).give]));
        this.KeepAsking(AskForOffer);
    }

    protected override void AskForOffer() => mFactoryModel.DoOpenFactoryShop();

    public void OnRefresh() => mFactoryModel.DoRefreshFactoryStore();

    void OpenFactoryShopSucceed(OpenFactoryShopValue shop)
    {
        ComeIn();
        mLabelJingyuanValue.Text = $"[FFFF00]{StringHelper.Short(shop.vgold)}[-]";
        ShowRefreshes(shop.fcount, shop.ngold);
        CountDown(shop.ctime);
        mLblDiscountTime.Object.Active = shop.distime > 0;
        // The doubled braces leave a plain {0} in the finished text, for the countdown to put its
        // time in.
        mLblDiscountTime.Begin(shop.distime, $"折扣失效时间: {CostText.Red}{{0}}[-]", AskForOffer);
        UpdateGoods();
    }

    protected override void UpdateGoods() => Show(mFactoryModel.FactoryStoreItemCollection);

    protected override void OnClickBuy(string type, object? data)
    {
        if (data is not FactoryShopValue goods)
            return;
        // The model's selection is set before the request goes out, so that it is already there
        // when the purchase is handled.
        mFactoryModel.SelectedItem = goods;
        mFactoryModel.DoBuyFactoryStoreItem(goods.sid, goods.oid);
    }
}
