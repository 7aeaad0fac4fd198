namespace Sixfold;

/// <summary>Several things for one price, with what they cost elsewhere. Its look is "bundleRow".</summary>
public abstract class BundleRow<T> : RewardRow<T>
{
    [Child("Old")] OldPrice mOldPrice;
    [Child("Price")] PriceTag mPrice;

    /// <param name="oldPrice">In gold; 0 for none.</param>
    /// <param name="refusal">Why it can't be bought, such as <see cref="ButtonState.SoldOut"/>; none when it can.</param>
    /// <param name="isAhead">The player can still earn the right to buy it, so what it costs matters to him.</param>
    protected void Sell(ResourceValue price, int oldPrice, string? refusal = null, bool isAhead = false)
    {
        var isPriced = refusal is null || isAhead;
        mOldPrice.Show(isPriced ? oldPrice : 0);
        mPrice.Object.Active = isPriced;
        mPrice.Show(price);
        if (refusal is null)
            mGet.Offer("购买");
        else
            mGet.Refuse(refusal);
    }
}
