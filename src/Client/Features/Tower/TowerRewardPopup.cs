/*
 * Shows the silver, souls and things a sweep has won, in one window that is used again while it
 * lives. Show finds or builds that window, hands it the data and the close handler and has it
 * drawn. CommitData then splits the rewards into totals and cells, and Layout fits the window to
 * the number of lines. OnConfirm removes the window and reports to the handler, if there is one.
 */
namespace Sixfold;

/// <summary>What a sweep has brought.</summary>
[ForScripts]
[OnTemplate("LockDemonTower/TowerRewardPopup")]
public sealed class TowerRewardPopup : UIAutoCommitBehaviour
{
    const string victory = "Background/Victory";
    const int mostLines = 2;

    static TowerRewardPopup? mInstance;

    [Child("Background")] Sprite mBackground;
    [Child("Background/Title")] SceneObject mTitle;
    [Child(victory + "/Reward")] SceneObject mReward;
    [Child(victory + "/Spoils")] SceneObject mSpoilsPlace;
    [Child(victory + "/Spoils/Frame")] Sprite mFrame;
    [Child(victory + "/Reward/Silver/Value")] Label mLblSilver;
    [Child(victory + "/Reward/Soul/Value")] Label mLblSoul;
    [Child(victory + "/Spoils/ScrollView")] ScrollView mSpoils;
    [Child(victory + "/Spoils/ScrollView/Grid")] Grid mSpoilsGrid;
    [Child(victory + "/Confirm")] Button mConfirm;

    TowerMopupRewardData? mData;
    CloseEventHandler? mHandler;

    public static void Show(TowerMopupRewardData data, CloseEventHandler? closeHandler, SceneObject? parent)
    {
        if (mInstance.Live() is null)
            mInstance = AssetManager.Instace.LoadAtModule("TowerRewardPopup", ModuleName.LockDemonTower)?.Make(parent, "TowerRewardPopup").Get<TowerRewardPopup>();
        // If the window could not be loaded, nothing is shown and the handler is not called.
        if (mInstance is null)
            return;
        mInstance.Object.Position = new Vector2(0, -Config.RealHeight / 2f);
        (mInstance.mData, mInstance.mHandler) = (data, closeHandler);
        // Comes after data and handler are set, since CommitData gives up when mData is null.
        mInstance.InvalidNow();
    }

    public void OnConfirm()
    {
        PopupManager.RemovePopup(Object);
        mHandler?.Invoke(1);
    }

    protected override void CommitData()
    {
        if (mData is null)
            return;
        // Silver can come as a plain number and as entries of the list: 500 in the field and an
        // entry of 200 show as 700.
        var silver = mData.reward.Where(static reward => reward is { bid: ResourceType.ResourceBid, id: MajorType.Silver }).Sum(static reward => reward.num);
        mLblSilver.Text = StringHelper.FormatNumber(mData.silver + silver);
        mLblSoul.Text = StringHelper.FormatNumber(mData.hero_soul);
        // Entries with ResourceBid get no cell; the silver among them is in the total already.
        var things = mData.reward.Where(static reward => reward.bid != ResourceType.ResourceBid).Select(static reward => reward.ToValueByBID()).ToList();
        RewardCells.Fill(mSpoilsGrid, things);
        Layout(Math.Min(RewardCells.LinesOf(things.Count), mostLines));
        mSpoils.MeasureAgain();
        mSpoils.Reset();
    }

    /// <summary>As high as the things need; more of them are scrolled.</summary>
    void Layout(int lines)
    {
        // For two lines the frame is 310 high and its clip 300, the background 580, and top 290;
        // that puts the title at 234 and the button at -228.
        mFrame.Height = 10 + (lines * 150);
        mSpoils.Panel.ClipHeight(mFrame.Height - 10, mFrame.Height / -2);
        mBackground.Height = mFrame.Height + 270;
        var top = mBackground.Height / 2;
        mTitle.Y = top - 56;
        mReward.Y = top - 118;
        mSpoilsPlace.Y = top - 152;
        mConfirm.Object.Y = 62 - top;
    }
}
