/*
 * Turns one of the merchant's goods into a ResourceValue and looks its price up by sid; any has
 * but 0 counts as sold.
 */
namespace Sixfold;

/// <summary>One of the merchant's goods with its price.</summary>
[ForScripts]
[OnTemplate("HellStore/HellStoreItemRenderer")]
public sealed class UIHellStoreItemRenderer : UIStoreGoodsRenderer<HellStoreItemValue>
{
    protected override string BuyEvent => HellStoreEventType.CLICK_BUY;

    protected override void Show(HellStoreItemValue goods) => Show(new ResourceValue { bid = goods.bid, id = goods.id, num = goods.num }, XmlModel.Get<XmlHellShop>(goods.sid)?.Price, goods.has != 0);
}
