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
    readonly List<SceneObject> mParts = [];
    LimitShopValue? mData;
    int mType;
    bool mIsShowIcon;
    EventHandler? mCloseHandler;

    /// <param name="type">1 for the tower's offer, 2 for that of the elite stages.</param>
    /// <param name="closeHandler">Gets the <see cref="LimitShopValue"/> with the seconds that are left; none after a purchase.</param>
    /// <param name="isShowIcon">The handler alone wants the offer, to show it elsewhere.</param>
    public static void Show(int type, EventHandler? closeHandler, bool isShowIcon)
    {
        var isOpen = IsOpen;
        if (OpenOne() is not { } popup)
            return;
        popup.mCloseHandler = closeHandler;
        if (!isOpen)
            (popup.mType, popup.mIsShowIcon) = (type, isShowIcon);
    }

    public void OnBuy() => mModel.DoBuyShopGoods(mType);

    /// <summary>Nothing is seen before there is an offer.</summary>
    protected override void OnCreated()
    {
        mParts.AddRange(Object.Children);
        mParts.ForEach(static part => part.Active = false);
    }

    protected override void OnStart()
    {
        this.Observe(mModel, LimitShopEventType.GET_LIMIT_SHOP_SUCCEED, offer => OnOffer((LimitShopValue)offer!));
        this.Observe(mModel, LimitShopEventType.BUY_SHOP_GOODS_SUCCEED, _ => OnBought());
        mGoods.eventHandler = UIGoodsItemRenderer.ShowTapped;
        mModel.DoGetLimitShop(mType);
        base.OnStart();
    }

    protected override void OnClosed()
    {
        mData?.coldtime = mTime.Left;
        mCloseHandler?.Invoke(mData);
    }

    void OnOffer(LimitShopValue offer)
    {
        if (offer.type != mType)
            return;
        mData = offer;
        mTime.Begin(offer.coldtime, "领取剩余时间:[00FF00]{0}", Close);
        if (mIsShowIcon || !offer.IsOpen || XmlModel.Get<XmlBoughtLimit>(offer.buyid) is not { } row || ResourceValue.Parse(row.type) is not { } thing)
            Close();
        else
            Present(thing.ToValueByBID(), row);
    }

    void Present(object thing, XmlBoughtLimit row)
    {
        mParts.ForEach(static part => part.Active = true);
        mWords.Text = mType == tower ? "恭喜你完成挑战，以下是为你特意准备的优惠" : "恭喜你通关成功，以下是为你特意准备的优惠";
        mGoods.Data = thing;
        if (GoodsLook.Of(thing) is { } look)
            mName.WriteName(look.Name, look.Quality);
        mOldPrice.Show(row.price);
        mNewPrice.Show(ResourceValue.Gold(row.limit_price));
    }

    void OnBought()
    {
        mTime.Begin(0);
        Close();
        GoodsAlert.Show(mGoods.Data);
    }
}
