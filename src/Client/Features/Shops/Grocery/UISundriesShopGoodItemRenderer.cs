namespace Sixfold;

/// <summary>A <see cref="SundriesShopItemValue"/>: what is in the bundle, what it costs, and how often it can still be bought.</summary>
[ForScripts]
[OnTemplate("SundriesShop/SundriesShopGoodItemRenderer")]
public sealed class UISundriesShopGoodItemRenderer : RewardRow
{
    [Child("Old")] OldPrice mOldPrice;
    [Child("Price")] PriceTag mPrice;

    protected override string GetEvent => SundriesShopType.BUY_SHOP_GOODS;

    protected override void CommitData()
    {
        if (mData is not SundriesShopItemValue bundle)
            return;
        var isLeft = bundle.hnum > 0;
        Show($"剩余次数 [00ff00]{bundle.hnum}[-]/{bundle.pnum}", RewardCells.ByKind(bundle.list), 1);
        mOldPrice.Show(isLeft ? bundle.oldold : 0);
        mPrice.Object.Active = isLeft;
        mPrice.Show(bundle.Price(1));
        if (isLeft)
            mGet.Offer("购买");
        else
            mGet.Refuse(ButtonState.SoldOut);
    }
}
