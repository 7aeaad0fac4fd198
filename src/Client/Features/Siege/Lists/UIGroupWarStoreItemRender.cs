/*
 * Hands goods to the base class as a resource, a price and whether they are bought.
 */
namespace Sixfold;

/// <summary>One goods of the store for god jade.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarStoreItemRender")]
public sealed class UIGroupWarStoreItemRender : UIStoreGoodsRenderer<SecretStoreItemValue>
{
    protected override string BuyEvent => "click_buy";

    /// <summary>
    /// The price is looked up by sid and is null without a row.
    /// </summary>
    protected override void Show(SecretStoreItemValue goods) => Show(new ResourceValue { bid = goods.bid, id = goods.id, num = goods.num }, XmlModel.Get<XmlGvGShop>(goods.sid)?.Price, goods.has != 0);
}
