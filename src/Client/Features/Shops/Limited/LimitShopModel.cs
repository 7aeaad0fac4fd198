namespace Sixfold;

/// <summary>Single goods that are offered for a while after victories in the tower and in elite stages.</summary>
[ForScripts]
public sealed class LimitShopModel : RemoteModel
{
    public LimitShopModel() : base(22, ActionResult.Type.ALERT)
    {
        Answer<LimitShopValue>(9, OnOffer, refused: static _ => LimitShopPopup.Hide());
        Answer<ASObject>(10, (_, request) => NotifyAnObserver(LimitShopEventType.BUY_SHOP_GOODS_SUCCEED, request.Int("type")));
    }

    /// <summary>The offer that was asked for last.</summary>
    public LimitShopValue? Data { get; private set; }

    public void DoGetLimitShop(int type) => Ask(9, new ASObject { ["type"] = type });

    public void DoBuyShopGoods(int type) => Send(10, new ASObject { ["type"] = type });

    void OnOffer(LimitShopValue offer, ASObject request)
    {
        offer.type = request.Int("type");
        Data = offer;
        NotifyAnObserver(LimitShopEventType.GET_LIMIT_SHOP_SUCCEED, offer);
    }
}
