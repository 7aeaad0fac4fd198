/*
 * Lets the player choose a count of one thing and hands it to the caller. Show stores the thing,
 * the limit and the two callbacks; CommitData draws them and starts the count form with the limit
 * that Affordable finds.
 */
namespace Sixfold;

/// <summary>Asks how many to buy, and shows what that costs.</summary>
[ForScripts]
[OnTemplate("Controls/ShopBuyWin")]
public sealed class ShopBuyWin : SinglePopup<ShopBuyWin>
{
    [Child("Title")] Label mName;
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("HasNum")] Label mOwned;
    [Child("InfoLabel")] Label mInfo;
    [Child("InputMenu")] CountForm mForm;
    [Child("Price")] PriceTag mPrice;

    ResourceValue mThing = new();
    Func<int, ResourceValue> mPriceOf = static _ => new ResourceValue();
    Action<int>? mBuy;
    string mNote = "";
    int mMost;

    /// <param name="most">As many as there are to be had. The player is offered no more than he can pay.</param>
    /// <param name="priceOf">Of so many.</param>
    [NotForScripts]
    public static void Show(ResourceValue thing, int most, Func<int, ResourceValue> priceOf, Action<int> buy, string note = "")
    {
        if (OpenOne() is not { } window)
            return;
        (window.mThing, window.mMost, window.mPriceOf, window.mBuy, window.mNote) = (thing, most, priceOf, buy, note);
        window.InvalidNow();
    }

    public void OnYes()
    {
        // The count is read before closing, and the callback runs after it, so a window that the
        // callback opens is not closed by this.
        var count = mForm.Count;
        Close();
        mBuy?.Invoke(count);
    }

    protected override void CommitData()
    {
        var thing = mThing.ToValueByBID();
        mItem.Data = thing;
        if (GoodsLook.Of(thing) is { } look)
            mName.WriteName(look.Name, look.Quality);
        mOwned.Text = ModelManager.GetModel<GlobalModel>().Owned(mThing) is { } owned ? $"共拥有[ffff00] {StringHelper.Short(owned)} [-]个" : "";
        mInfo.Text = mNote;
        // Set before Begin, so that counts reported from then on reach the price.
        mForm.onChange = count => mPrice.Show(mPriceOf(count));
        mForm.Begin(Affordable());
    }

    int Affordable()
    {
        // Halves the range, which needs a price that doesn't fall as the count rises. With 10 to
        // be had at 3 each and 14 to spend it tries 5, 2, 3 and 4, and returns 4.
        var (low, high) = (0, mMost);
        while (low < high)
        {
            // Rounds up: with low 3 and high 4, rounding down would try 3 forever.
            var middle = (low + high + 1) / 2;
            if (CostText.CanPay(mPriceOf(middle)))
                low = middle;
            else
                high = middle - 1;
        }

        return low;
    }
}
