namespace Sixfold;

/// <summary>One goods of the store for red diamonds.</summary>
[ForScripts]
[OnTemplate("DiamondBattleStore/DiamondBattleStoreItemRenderer")]
public sealed class DiamondBattleStoreItemRenderer : UIStoreGoodsRenderer
{
    protected override string BuyEvent => "buy";

    protected override void ShowGoods()
    {
        if (Data is not HellStoreItemValue goods)
            return;
        var price = XmlModel.Get<XmlRedShop>(goods.sid);
        Show(new ResourceValue { bid = goods.bid, id = goods.id, num = goods.num }, price is null ? null : ResourceValue.Parse($"{price.spend_type},{price.spend_num}"), goods.has != 0);
    }
}
