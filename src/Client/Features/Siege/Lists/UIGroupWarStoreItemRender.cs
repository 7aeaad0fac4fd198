namespace Sixfold;

/// <summary>One goods of the store for god jade.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarStoreItemRender")]
public sealed class UIGroupWarStoreItemRender : UIStoreGoodsRenderer
{
    protected override string BuyEvent => "click_buy";

    protected override void ShowGoods()
    {
        if (Data is not SecretStoreItemValue goods)
            return;
        var price = XmlModel.Get<XmlGvGShop>(goods.sid);
        Show(new ResourceValue { bid = goods.bid, id = goods.id, num = goods.num }, price is null ? null : ResourceValue.ParseAll($"{price.spend_type},{price.spend_num}")[0], goods.has != 0);
    }
}
