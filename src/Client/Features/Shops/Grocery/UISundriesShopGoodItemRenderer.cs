namespace Sixfold;

/// <summary>A <see cref="SundriesShopItemValue"/>: what is in the bundle, what it costs, and how often it can still be bought.</summary>
[ForScripts]
[OnTemplate("SundriesShop/SundriesShopGoodItemRenderer")]
public sealed class UISundriesShopGoodItemRenderer : BundleRow<SundriesShopItemValue>
{
    protected override string GetEvent => SundriesShopType.BUY_SHOP_GOODS;

    protected override void Show(SundriesShopItemValue bundle)
    {
        Show($"剩余次数:[00ff00]{bundle.hnum}[-]/{bundle.pnum}", RewardCells.ByKind(bundle.list), 1);
        Sell(bundle.Price(1), bundle.oldold, bundle.hnum > 0 ? null : ButtonState.SoldOut);
    }
}
