/*
 * Lets the player choose a number of one shop article and shows the total for it. CommitData works
 * out the highest number allowed and gives it to the CountForm, whose changes come back to rewrite
 * the price. OnYes doesn't buy: it passes shopid and count to eventHandler and closes.
 */
namespace Sixfold;

/// <summary>How many of some goods, and what that costs.</summary>
[ForScripts]
public sealed class ShopBuyWin : DataView<ShopGoodsValue>
{
    const int mostAtOnce = 99;

    public TypeEventHandler? eventHandler;

    [Child("Title")] Label mName;
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("HasNum")] Label mOwned;
    [Child("InfoLabel")] SceneObject mGrowsDearer;
    [Child("InputMenu")] CountForm mForm;
    [Child("Price")] PriceTag mPrice;

    public void OnClose() => Object.Active = false;

    public void OnYes()
    {
        eventHandler?.Invoke(ShopEventType.CONFIRM_BUY_GOODS, new ASObject { ["shopid"] = mData!.shopid, ["num"] = mForm.Count });
        OnClose();
    }

    protected override void CommitData()
    {
        if (mData is not { Row: { } row } goods || ResourceValue.Parse(row.goods_show) is not { } thing)
            return;
        mName.Text = row.name;
        mItem.Data = thing.ToValueByBID();
        mOwned.Text = $"共拥有[ffff00] {ModelManager.GetModel<GlobalModel>().Owned(thing) ?? 0} [-]个";
        // Compares only the first two prices to tell whether the article grows dearer.
        mGrowsDearer.Active = row.PriceAfter(0) != row.PriceAfter(1);
        mForm.onChange = count => mPrice.Show(ResourceValue.Gold(PriceOf(row, goods.proc_count, count)));
        // Articles with a limit may go up to bproc, others up to 99, and gold can lower both.
        mForm.Begin(Affordable(row, goods.proc_count, row.times_limit_every > 0 ? goods.bproc : mostAtOnce));
    }

    /// <summary>
    /// Each piece has its own price: with 2 bought and 3 wanted, it adds PriceAfter(2),
    /// PriceAfter(3) and PriceAfter(4).
    /// </summary>
    static long PriceOf(XmlItemShop row, int bought, int count) => Enumerable.Range(bought, count).Sum(one => (long)row.PriceAfter(one));

    /// <summary>As many as the player's gold is enough for.</summary>
    static int Affordable(XmlItemShop row, int bought, int most)
    {
        var gold = GlobalModel.GetUser().gold;
        var count = 0;
        // Pays piece by piece from a local copy. With 100 gold and prices of 30, 40 and 50, it
        // leaves 70, then 30, then -20, so the count is 2.
        while (count < most && (gold -= row.PriceAfter(bought + count)) >= 0)
            count++;
        return count;
    }
}
