/*
 * Turns one goods of the item shop into an offer row: the price follows from how many were bought
 * already, and a refusal takes the place of the day's remaining count. Rows with a VIP limit also
 * show an old price and open their contents through OPEN_PACKS_SHOW.
 */
namespace Sixfold;

/// <summary>Goods for gold, some of them limited for each day. Those for VIP levels are parcels.</summary>
[ForScripts]
[OnTemplate("Shop/ShopGoodsItemRenderer")]
public sealed class UIShopGoodsItemRenderer : OfferRow<ShopGoodsValue>
{
    protected override string BuyEvent => ShopEventType.BUY_GOODS;

    protected override void Show(ShopGoodsValue goods)
    {
        if (goods.Row is not { } row || ResourceValue.Parse(row.goods_show) is not { } thing)
            return;
        var isLimited = row.times_limit_every > 0;
        // The VIP level is checked before the day's limit: at vip_lv 2 with limit_vip 3 the VIP
        // text wins, even if bproc is 0.
        var refusal = row.limit_vip > GlobalModel.GetUser().vip_lv ? UserText.Vip(row.limit_vip) : isLimited && goods.bproc < 1 ? ButtonState.SoldOut : null;
        Show(thing, ResourceValue.Gold(row.PriceAfter(goods.proc_count)), row.desc + (isLimited && refusal is null ? $"\n今天可买数量[00ff00]{goods.bproc}[-]次" : ""), refusal);
        ShowOldPrice(row.limit_vip > 0 ? row.gold_cost_ex : 0);
        CallOut(goods.IsReadyParcel);
        if (row.limit_vip > 0)
            ShowAsParcel(row.name, () => eventHandler?.Invoke(ShopEventType.OPEN_PACKS_SHOW, row));
    }
}
