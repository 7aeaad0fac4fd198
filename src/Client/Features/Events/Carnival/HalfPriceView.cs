/*
 * Shows the one thing on sale at half price and whether it can be bought. Show finds the sale by
 * the id in the state and sets prices, rewards, stock and button; OnBought then adjusts stock and
 * button after a purchase, without a new answer from the server.
 */
namespace Sixfold;

/// <summary>What is sold at half price on a day, as long as there is some of it.</summary>
public sealed class HalfPriceView : Component
{
    const int offered = 1;
    const int bought = 2;

    [Child("Old")] OldPrice mOld;
    [Child("Price")] PriceTag mPrice;
    [Child("LabelDesc")] Label mLblDesc;
    [Child("Rewards")] Grid mRewards;
    [Child("BtnBuy")] Button mBtnBuy;

    long mLeft;
    XmlSell? mSale;

    /// <summary>
    /// 0 as long as no sale was found.
    /// </summary>
    public int Id => mSale?.sell_id ?? 0;

    public List<ResourceValue> Rewards { get; private set; } = [];

    internal void Show(SevenDayTaskVO? state, Func<int, XmlSell?> find)
    {
        mSale = state is null ? null : find(state.id);
        if (mSale is null)
            return;
        Rewards = ResourceValue.ParseAll(mSale.sell_rewards);
        RewardCells.Fill(mRewards, RewardCells.ByKind(Rewards));
        mOld.Show(mSale.price);
        mPrice.Show(ResourceValue.Gold(mSale.half_price));
        // A sell_sum of 100 with 40 in num leaves 60.
        mLeft = mSale.sell_sum - state!.num;
        // When it is neither offered nor bought, the remaining stock decides between Over and
        // SoldOut.
        if (state.finish == offered)
            mBtnBuy.Offer("购买");
        else
            mBtnBuy.Refuse(state.finish == bought ? "已购买" : mLeft > 0 ? ButtonState.Over : ButtonState.SoldOut);
        Write();
    }

    internal void OnBought()
    {
        mLeft--;
        mBtnBuy.Refuse("已购买");
        Write();
    }

    /// <summary>
    /// Needs mSale, so Show returns before this when there is none.
    /// </summary>
    void Write() => mLblDesc.Text = $"仅限前[ffd502]{mSale!.sell_sum}[-]人购买（剩余[00ff00]{mLeft}[-]件）";
}
