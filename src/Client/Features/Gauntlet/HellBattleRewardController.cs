namespace Sixfold;

/// <summary>What the stars of several passes have brought.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleReward")]
public sealed class HellBattleRewardController : SinglePopup<HellBattleRewardController>
{
    [Child("LabelDesc")] Label mLblDesc;
    [Child("Star/Label")] Label mLblStar;
    [Child("ScrollView/Grid")] Grid mGrid;

    List<ResourceValue> mRewards = [];
    (string About, int Stars) mText = ("", 0);
    Action? mClosed;

    [NotForScripts]
    public static void Show(List<ResourceValue> rewards, string about, int stars, Action? closed = null)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mRewards, popup.mText, popup.mClosed) = (ResourceValue.Merge(rewards), (about, stars), closed);
        popup.InvalidNow();
    }

    protected override void OnClosed() => mClosed?.Invoke();

    protected override void CommitData()
    {
        mLblDesc.Text = mText.About;
        mLblStar.Text = $"{mText.Stars}";
        RewardCells.Fill(mGrid, RewardCells.ByNumber(mRewards));
    }
}
