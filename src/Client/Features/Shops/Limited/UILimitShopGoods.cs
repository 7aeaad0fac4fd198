namespace Sixfold;

/// <summary>Beside the stages: an offer that runs. The screen asks for one when it opens and after each victory. It is shown at once, unless it waits here already.</summary>
[ForScripts]
[OnTemplate("Controls/LimitShopGoods")]
public sealed class UILimitShopGoods : UIScriptBehaviour
{
    const int tower = 1;

    /// <summary>1 the tower's, 2 the elite stages'.</summary>
    public int type;

    [Child("Button")] SceneObject mButton;
    [Child("Button/Goods")] UIGoodsItemRenderer mGoods;
    [Child("Button/CoolTime")] Countdown mTime;

    readonly LimitShopModel mModel = ModelManager.GetModel<LimitShopModel>();

    /// <summary>Until the player comes back to the stages.</summary>
    public void Hide() => Show(false);

    public void Ask() => mModel.DoGetLimitShop(type);

    public void OnOpen() => LimitShopPopup.Show(type, OnPutOff, false);

    protected override void OnStart()
    {
        this.Observe(mModel, LimitShopEventType.GET_LIMIT_SHOP_SUCCEED, offer => OnOffer((LimitShopValue)offer!));
        this.Observe(mModel, LimitShopEventType.BUY_SHOP_GOODS_SUCCEED, bought => Show(mButton.Active && !type.Equals(bought)));
        mGoods.eventHandler = (_, _) => OnOpen();
        base.OnStart();
    }

    protected override void CommitData()
    {
        var offer = (LimitShopValue)mData!;
        Show(offer.IsOpen);
        if (!offer.IsOpen || XmlModel.Get<XmlBoughtLimit>(offer.buyid) is not { } row || ResourceValue.Parse(row.type) is not { } thing)
            return;
        mGoods.Data = thing.ToValueByBID();
        mTime.Begin(offer.coldtime, over: () => Show(false));
    }

    protected override void OnDestroyed() => Show(false);

    void Show(bool isOpen)
    {
        mButton.Active = isOpen;
        if (type == tower)
            LockDemonTowerModel.isShowingLimitShopGoods = isOpen;
        else
            DungeonModel.isShowingLimitShopGoods = isOpen;
    }

    void OnOffer(LimitShopValue offer)
    {
        if (offer.type != type)
            return;
        var isKnown = mButton.Active;
        Data = offer;
        if (offer.IsOpen && !isKnown)
            OnOpen();
    }

    void OnPutOff(object? offer)
    {
        if (offer is not null && !IsDestroyed)
            Data = offer;
    }
}
