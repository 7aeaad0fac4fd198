/*
 * Turns a row of the store into what the shared goods cell can draw.
 */
namespace Sixfold;

/// <summary>One goods of the store of parts with its price.</summary>
[ForScripts]
[OnTemplate("TreasureEvoluation/TreasureEvoluationStoreItemRenderer")]
public sealed class UITreasureEvoluationStoreItemRenderer : UIStoreGoodsRenderer<TreasureEvoluationStoreItemValue>
{
    protected override string BuyEvent => TreasureEvoluationEventType.CLICK_BUY;

    /// <summary>
    /// The price is found by sid and is null when the table has no such row; any has but 0 is
    /// passed on as true.
    /// </summary>
    protected override void Show(TreasureEvoluationStoreItemValue goods) => Show(new ResourceValue { bid = goods.bid, id = goods.id, num = goods.num }, XmlModel.Get<XmlEvolvedShop>(goods.sid)?.Price, goods.has != 0);
}
