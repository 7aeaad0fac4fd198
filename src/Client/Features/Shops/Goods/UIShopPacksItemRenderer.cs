/*
 * Shows one VIP pack as an offer row that also opens its contents through OPEN_PACKS_SHOW. A pack
 * without a row, or with goods_show that can't be parsed, leaves the cell as it was.
 */
namespace Sixfold;

/// <summary>The pack of a VIP level, which everybody can buy once.</summary>
[ForScripts]
[OnTemplate("Shop/ShopPacksItemRenderer")]
public sealed class UIShopPacksItemRenderer : OfferRow<ShopPacksValue>
{
    protected override string BuyEvent => ShopEventType.BUY_PACKS;

    protected override void Show(ShopPacksValue pack)
    {
        if (pack.item is not { } row || ResourceValue.Parse(row.goods_show) is not { } wrapping)
            return;
        var isOpen = GlobalModel.GetUser().vip_lv >= row.open_lv;
        // Bought comes before locked, and null means that neither applies.
        Show(wrapping, ResourceValue.Gold(row.gold_cost), row.desc, pack.isBuy == 1 ? "已购买" : isOpen ? null : UserText.Vip(row.open_lv));
        ShowOldPrice(row.gold_cost_ex);
        ShowAsParcel(row.name, () => eventHandler?.Invoke(ShopEventType.OPEN_PACKS_SHOW, row));
        CallOut(isOpen && pack.isBuy != 1);
    }
}
