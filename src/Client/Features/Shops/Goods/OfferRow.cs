namespace Sixfold;

/// <summary>A row of a shop that shows how dear the thing is elsewhere. Its look is "offerRow".</summary>
public abstract class OfferRow : SaleRow
{
    const int overhang = 8;

    [Child("Name")] Label mTitle;
    [Child("Item")] UIGoodsItemRenderer mThing;
    [Child("Old")] Label mOld;
    [Child("Old/Line")] Sprite mLine;

    /// <param name="price">0 hides it.</param>
    protected void ShowOldPrice(int price)
    {
        mOld.Object.Active = price > 0;
        mOld.Text = $"原价 {StringHelper.Short(price)}";
        mLine.Width = (int)mOld.PrintedSize.X + overhang;
    }

    /// <summary>For what is a parcel of several things, with a name of its own.</summary>
    protected void ShowAsParcel(string name, Action open)
    {
        mTitle.Text = name;
        mThing.eventHandler = (_, _) => open();
    }
}
