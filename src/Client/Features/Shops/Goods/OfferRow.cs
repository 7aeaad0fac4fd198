namespace Sixfold;

/// <summary>A row of a shop that shows how dear the thing is elsewhere. Its look is "offerRow".</summary>
public abstract class OfferRow<T> : SaleRow<T>
{
    [Child("Name")] Label mTitle;
    [Child("Item")] UIGoodsItemRenderer mThing;
    [Child("Old")] OldPrice mOldPrice;
    [Child("Buy/RedDot")] SceneObject mRedDot;

    /// <param name="price">0 hides it.</param>
    protected void ShowOldPrice(int price) => mOldPrice.Show(price);

    /// <summary>What the red dot on the list's tab is about.</summary>
    protected void CallOut(bool isGift) => mRedDot.Active = isGift;

    /// <summary>For what is a parcel of several things, with a name of its own.</summary>
    protected void ShowAsParcel(string name, Action open)
    {
        mTitle.Text = name;
        mThing.eventHandler = (_, _) => open();
    }
}
