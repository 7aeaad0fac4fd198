namespace Sixfold;

/// <summary>Several things for one price, with what they cost elsewhere. Its look is "bundleRow".</summary>
public abstract class BundleRow<T> : RewardRow<T>
{
    [Child("Old")] OldPrice mOldPrice;
    [Child("Price")] PriceTag mPrice;

    /// <param name="oldPrice">In gold; 0 for none.</param>
    /// <param name="refusal">Why it can't be bought, such as <see cref="ButtonState.SoldOut"/>; none when it can.</param>
    protected void Sell(ResourceValue price, int oldPrice, string? refusal = null)
    {
        mOldPrice.Show(oldPrice);
        mPrice.Show(price);
        if (refusal is null)
            mGet.Offer("购买");
        else
            mGet.Refuse(refusal);
    }
}
