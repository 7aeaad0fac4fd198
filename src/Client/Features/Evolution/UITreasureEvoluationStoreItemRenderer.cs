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
        var currency = price?.spend_type switch { "6,12118" => "Common/Growth:daoju_lingjian", "9,99902" => "Common/Controls:daoju_05", _ => null };
        Show(new ResourceValue { bid = goods.bid, id = goods.id, num = goods.num }, currency, price?.spend_num, goods.has != 0);
    }
}
