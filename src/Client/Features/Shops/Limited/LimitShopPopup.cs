namespace Sixfold;

/// <summary>One thing at a better price than usual, for a while. Who puts it off finds it beside the stages.</summary>
[ForScripts]
[OnTemplate("Controls/LimitShopPopup")]
public sealed class LimitShopPopup : SinglePopup<LimitShopPopup>
{
    const int tower = 1;

    [Child("Goods")] UIGoodsItemRenderer mGoods;
    [Child("Name")] Label mName;
    [Child("OldPrice")] OldPrice mOldPrice;
    [Child("NewPrice")] PriceTag mNewPrice;
    [Child("Description/Desc")] Label mWords;
    [Child("Description/Time")] Countdown mTime;

    readonly LimitShopModel mModel = ModelManager.GetModel<LimitShopModel>();
    LimitShopValue? mData;

    public static void Show(LimitShopValue offer)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mData = offer;
        popup.InvalidNow();
    }

    public void OnBuy() => mModel.DoBuyShopGoods(mData!.type);

    protected override void OnStart()
    {
        this.Observe(mModel, LimitShopEventType.BUY_SHOP_GOODS_SUCCEED, _ => OnBought());
        mGoods.eventHandler = UIGoodsItemRenderer.ShowTapped;
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not { } offer || XmlModel.Get<XmlBoughtLimit>(offer.buyid) is not { } row || ResourceValue.Parse(row.type) is not { } thing)
        {
            Close();
            return;
        }

        mWords.Text = offer.type == tower ? "恭喜你完成挑战，以下是为你特意准备的优惠" : "恭喜你通关成功，以下是为你特意准备的优惠";
        mTime.Begin(offer.coldtime, "领取剩余时间:[00FF00]{0}", Close);
        var value = thing.ToValueByBID();
        mGoods.Data = value;
        if (GoodsLook.Of(value) is { } look)
            mName.WriteName(look.Name, look.Quality);
        mOldPrice.Show(row.price);
        mNewPrice.Show(ResourceValue.Gold(row.limit_price));
    }

    void OnBought()
    {
        var bought = ResourceValue.ParseAll(XmlModel.Get<XmlBoughtLimit>(mData!.buyid)?.type);
        Close();
        RewardPopup.Show(bought);
    }
}
