namespace Sixfold;

/// <summary>A row of a shop: the thing, a few words about it, its price, and the button that buys it. Its look is "saleRow".</summary>
public abstract class SaleRow<T> : Cell<T>
{
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("Name")] Label mName;
    [Child("About")] Label mAbout;
    [Child("Price")] PriceTag mPrice;
    [Child("Buy")] protected Button mBuy;

    /// <summary>What the list's handler hears with the row's record.</summary>
    protected virtual string BuyEvent => "OnClickBuy";

    public virtual void OnBuy() => eventHandler?.Invoke(BuyEvent, Record);

    /// <param name="refusal">Why it can't be bought, such as <see cref="ButtonState.SoldOut"/>; none when it can.</param>
    /// <param name="owned">What the player has, for money that only its feature counts.</param>
    protected void Show(ResourceValue goods, ResourceValue price, string about = "", string? refusal = null, long? owned = null)
    {
        var thing = goods.ToValueByBID();
        mItem.Data = thing;
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        if (thing is not null && GoodsLook.Of(thing) is { } look)
            mName.WriteName(look.Name, look.Quality);
        mAbout.Text = about;
        // What can't be had is no gift.
        mPrice.Object.Active = refusal is null || price.num > 0;
        mPrice.Show(price, owned);
        if (refusal is null)
            mBuy.Offer("购买");
        else
            mBuy.Refuse(refusal);
    }
}
