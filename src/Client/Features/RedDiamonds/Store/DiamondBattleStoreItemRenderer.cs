/*
 * Draws one goods of the store by handing its reward, price and bought state to the base class.
 */
namespace Sixfold;

/// <summary>One goods of the store for red diamonds.</summary>
[ForScripts]
[OnTemplate("DiamondBattleStore/DiamondBattleStoreItemRenderer")]
public sealed class DiamondBattleStoreItemRenderer : UIStoreGoodsRenderer<HellStoreItemValue>
{
    protected override string BuyEvent => "buy";

    /// <summary>
    /// The price row is found by sid, not id; without such a row the price is null.
    /// </summary>
    protected override void Show(HellStoreItemValue goods) => Show(new ResourceValue { bid = goods.bid, id = goods.id, num = goods.num }, XmlModel.Get<XmlRedShop>(goods.sid)?.Price, goods.has != 0);
}
