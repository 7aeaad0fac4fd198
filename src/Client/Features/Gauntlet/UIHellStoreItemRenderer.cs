namespace Sixfold;

/// <summary>One of the merchant's goods with its price.</summary>
[ForScripts]
[OnTemplate("HellStore/HellStoreItemRenderer")]
public sealed class UIHellStoreItemRenderer : UIStoreGoodsRenderer
{
    protected override string BuyEvent => HellStoreEventType.CLICK_BUY;

    protected override void ShowGoods()
    {
        if (Data is not HellStoreItemValue goods)
            return;
        var price = XmlModel.Get<XmlHellShop>(goods.sid);
        Show(new ResourceValue { bid = goods.bid, id = goods.id, num = goods.num }, price is null ? null : ResourceValue.ParseAll($"{price.spend_type},{price.spend_num}")[0], goods.has != 0);
    }
}
