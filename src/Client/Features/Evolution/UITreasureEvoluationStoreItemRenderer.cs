namespace Sixfold;

/// <summary>One goods of the store of parts with its price.</summary>
[ForScripts]
[OnTemplate("TreasureEvoluation/TreasureEvoluationStoreItemRenderer")]
public sealed class UITreasureEvoluationStoreItemRenderer : UIStoreGoodsRenderer
{
    protected override string BuyEvent => TreasureEvoluationEventType.CLICK_BUY;

    protected override void ShowGoods()
    {
        if (Data is not TreasureEvoluationStoreItemValue goods)
            return;
        var price = XmlModel.Get<XmlEvolvedShop>(goods.sid);
        Show(new ResourceValue { bid = goods.bid, id = goods.id, num = goods.num }, price is null ? null : ResourceValue.ParseAll($"{price.spend_type},{price.spend_num}")[0], goods.has != 0);
    }
}
