/*
 * Draws goods and packs into the one list that both tabs share, and handles the purchase of goods.
 * The model's answers reach ShowGoods and ShowPacks, which refresh the red dots first and draw
 * only while their own tab is on. Buy sends the order, and OnBought then corrects the counts in
 * mListCollection.
 */
namespace Sixfold;

public sealed partial class ShopController
{
    const float untilPlaced = 0.1f;
    const float strength = 8;
    const int mostAtOnce = 99;

    void ShowList(string renderer, ListCollection rows)
    {
        mCanvas.Active = true;
        mList.ItemRenderer = Load(renderer);
        mList.DataProvider = rows;
    }

    void ShowGoods(ListCollection goods)
    {
        CheckRedDot();
        // Popups over the shop ask for the goods, too.
        if (!mTabGoods.IsOn)
            return;
        mListCollection = goods;
        ShowList("ShopGoodsItemRenderer", goods);
        // OnTab sets mAnimate and the first list uses it up, so later answers on the same tab do
        // not slide in again.
        if (mAnimate)
            mList.InvalidAnimateNow(1);
        mAnimate = false;
    }

    /// <summary>One is bought at once where the day has no more.</summary>
    void Buy(ShopGoodsValue goods)
    {
        if (goods.Row is not { } row || ResourceValue.Parse(row.goods_show) is not { } thing)
            return;
        void Buy(int count) => mModel.DoBuyItem(new ASObject { ["shopid"] = goods.shopid, ["num"] = count });
        var isLimited = row.times_limit_every > 0;
        // A limited row with bproc 5 opens the window with 5 as the most; with 1 or less the order
        // for one goes out directly.
        if (isLimited && goods.bproc < 2)
            Buy(1);
        else
            ShopBuyWin.Show(thing, isLimited ? goods.bproc : mostAtOnce, count => ResourceValue.Gold(row.PriceOf(goods.proc_count, count)), Buy,
                row.PriceAfter(0) != row.PriceAfter(1) ? "此商品元宝价格会随着购买次数递增" : "");
    }

    void OnBought(ASObject bought)
    {
        var (id, count) = (bought.Int("shopid"), bought.Int("num"));
        // ToList finishes the search before UpdateItem touches the collection being searched.
        foreach (var goods in mListCollection.OfType<ShopGoodsValue>().Where(goods => goods.shopid == id).ToList())
        {
            (goods.bproc, goods.proc_count) = (Math.Max(goods.bproc - count, 0), goods.proc_count + count);
            mListCollection.UpdateItem(goods);
        }

        mModel.NewDayVipGift = mListCollection.OfType<ShopGoodsValue>().Any(static goods => goods.IsReadyParcel);
        Waiting.AskAgain();
        CheckRedDot();
    }

    void ShowPacks(ListCollection packs)
    {
        CheckRedDot();
        if (!mTabPacks.IsOn)
            return;
        ShowList("ShopPacksItemRenderer", packs);
        // FindIndex gives -1 when all are bought, and 0 is already at the top; neither scrolls.
        var first = packs.OfType<ShopPacksValue>().ToList().FindIndex(static pack => pack.isBuy == 0);
        // What the game asks by itself leaves the player where he reads.
        if (first > 0 && !SocketManager.IsUnasked)
            UIDelayCall.Begin(mList.Object, untilPlaced, () => GoTo(first, packs.Count));
    }

    /// <summary>Never past the end of the list.</summary>
    void GoTo(int row, int count)
    {
        var window = mList.Object.Parent!;
        // With 20 rows of step 100 in a window 450 high, row 18 gives 1550, not 1800; a list
        // shorter than the window gives a negative offset and stays put.
        var offset = Math.Min(row * mList.Step, count * mList.Step - window.Get<Panel>()!.Clip!.Value.Size.Y);
        if (offset > 0)
            Spring.Begin(window, window.Position + new Vector2(0, offset), strength);
    }

    void CheckRedDot()
    {
        RedDot.Show(mTabPacks.Object, mModel.NewVipGift);
        RedDot.Show(mTabGoods.Object, mModel.NewDayVipGift && Config.IsShowVip);
    }
}
