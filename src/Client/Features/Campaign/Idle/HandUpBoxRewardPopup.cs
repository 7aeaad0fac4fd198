/*
 * Previews the box that follows the last one taken: Show stores the state and calls InvalidNow,
 * CommitData looks the box up in XmlGuajiGift and fills the grid, and a click on the button closes
 * the popup and informs the handler.
 */
namespace Sixfold;

/// <summary>What lies in the next box of the road.</summary>
[ForScripts]
[OnTemplate("HandUp/HandUpBoxRewardPopup")]
public sealed class HandUpBoxRewardPopup : SinglePopup<HandUpBoxRewardPopup>
{
    const int stagesOfBox = 5;

    [Child("Background/Title")] Label mLblTitle;
    [Child("Tips")] Label mLblTips;
    [Child("Bottom/GetReward")] Button mBtnGetReward;
    [Child("ScrollView/ListContent")] Grid mListContent;

    TypeEventHandler? mHandler;
    bool mIsCanGet;
    /// <summary>
    /// Show puts FirstStage in the place of 0, so that adding stagesOfBox gives a key of the table.
    /// </summary>
    int mHgBox;

    /// <param name="hgBox">The last one that was taken; 0 for none.</param>
    public static void Show(int hgBox, bool isCanGet, TypeEventHandler? handler)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mHgBox, popup.mIsCanGet, popup.mHandler) = (hgBox == 0 ? HandUpModel.FirstStage : hgBox, isCanGet, handler);
        popup.InvalidNow();
    }

    protected override void OnStart()
    {
        mLblTitle.Text = "关卡奖励";
        mBtnGetReward.Text = "领取奖励";
        base.OnStart();
    }

    protected override void CommitData()
    {
        mBtnGetReward.Usable = mIsCanGet;
        // With no box taken the key is 661000 + 5 = 661005, shown as stage 5. A row whose
        // next_gift is 0 is treated like a missing one: the tip then says that all boxes were
        // taken, and the grid gets no gift.
        var box = XmlModel.Get<XmlGuajiGift>(mHgBox + stagesOfBox) is { next_gift: not 0 } row ? row : null;
        mLblTips.Text = box is null ? "已领取所有关卡奖励" : $"第{box.id - HandUpModel.FirstStage}关奖励";
        RewardCells.Fill(mListContent, RewardCells.ByNumber(ResourceValue.ParseAll(box?.gift)));
    }

    public void OnClickGetReward()
    {
        Close();
        mHandler?.Invoke("OnClickMopup", stagesOfBox);
    }
}
