/*
 * Offers one gift at a lower price and passes the tap on the buy button to the callback it was
 * opened with. Show stores gift and callback first and asks for a redraw last, so that CommitData
 * writes the labels from the new gift.
 */
namespace Sixfold;

/// <summary>Something at half its price, for who has won enough stars today.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleMysteryGiftPopup")]
public sealed class HellBattleMysteryGiftPopup : SinglePopup<HellBattleMysteryGiftPopup>
{
    [Child("LabelDesc")] Label mLblDesc;
    [Child("GoodsItem")] UIGoodsItemRenderer goodsItem;
    [Child("OPriceLabel")] Label mOPriceLabel;
    [Child("SPriceLabel")] PriceTag mSPriceLabel;

    HellRecordItemVO mData = new();
    Action? mBuy;

    [NotForScripts]
    public static void Show(HellRecordItemVO gift, Action buy)
    {
        // Without a popup nothing is stored, and buy isn't called.
        if (OpenOne() is not { } popup)
            return;
        (popup.mData, popup.mBuy) = (gift, buy);
        popup.InvalidNow();
    }

    /// <summary>
    /// Buying leaves the popup open; closing it is up to the callback or to OnClickClose.
    /// </summary>
    public void OnClickGetReward() => mBuy?.Invoke();

    public void OnClickClose() => Close();

    protected override void CommitData()
    {
        mLblDesc.Text = $"今日得星达到[ffff00]{mData.tstar}[-]，可半价购买一次";
        goodsItem.Data = mData.gift?.ToValueByBID();
        goodsItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        mOPriceLabel.Text = $"原价 {mData.cost.r}";
        mSPriceLabel.Show(ResourceValue.Gold(mData.cost.n));
    }
}
