namespace Sixfold;

/// <summary>Goods of the item shop, and buying them.</summary>
[ForScripts]
public sealed class ShopModel : Model
{
    readonly SocketManager mSocketManager = SocketManager.GetInstance();
    ASObject? mGoods;

    /// <summary>A gift for the player's VIP level can be bought.</summary>
    public bool NewVipGift;

    /// <summary>The shelf that the shop opens with.</summary>
    public int ShowType;

    public ShopModel()
    {
        mSocketManager.RegisterCallback(22, 3, GetItemListCallback, true);
        mSocketManager.RegisterCallback(22, 4, BuyItemCallback, true);
    }

    public void DoGetItemList() => mSocketManager.Ask(22, 3);

    /// <summary>Takes "shopid" and "num".</summary>
    public void DoBuyItem(ASObject args)
    {
        mGoods = args;
        mSocketManager.PushMessage(22, 4, args);
    }

    void GetItemListCallback(ASObject? response, ASObject? request)
    {
        if (response is null || !ActionResult.Check(response["actionResult"], true))
            return;
        var level = GlobalModel.GetUser().level;
        NotifyAnObserver("Get_item_list_succ", ObjectHelper.Get<List<ShopGoodsValue>>(response["shopList"])
            .FindAll(goods => XmlModel.Get<XmlItemShop>(goods.shopid) is { } row && level >= row.open_lv && (Config.IsShowVip || row.limit_vip < 1)));
    }

    /// <summary>Requests with a type are those of others who buy through the same pair.</summary>
    void BuyItemCallback(ASObject? response, ASObject? request)
    {
        if (response is null || mGoods is null || request?.ContainsKey("type") == true || !ActionResult.Check(response, ActionResult.Type.LABEL))
            return;
        var row = XmlModel.Get<XmlItemShop>(mGoods.Int("shopid"));
        LabelAlert.Show($"购买成功,获得{mGoods["num"]}个{row?.name}");
        NotifyAnObserver("BuyItemCallbackResult", mGoods);
    }
}
