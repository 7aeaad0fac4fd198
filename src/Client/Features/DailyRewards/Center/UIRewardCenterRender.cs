/*
 * Draws one waiting reward as a cell: its title, date, text and a grid of items. Its button passes
 * the record to the list's handler, where RewardCenterController reads the tid and sends the
 * claim.
 */
namespace Sixfold;

/// <summary>One <see cref="RewardCenterValue"/>.</summary>
[ForScripts]
[OnTemplate("RewardCenter/RewardCenterRender")]
public sealed class UIRewardCenterRender : Cell<RewardCenterValue>
{
    [Child("Title/Label")] Label mTitle;
    [Child("Time")] Label mTime;
    [Child("Description")] Label mDescription;
    [Child("ScrollView/Grid")] Grid mGrid;
    [Child("ScrollView")] ScrollView mScrollView;

    protected override void Show(RewardCenterValue grant)
    {
        var day = TimeHelper.GetTime(grant.mtime);
        mTitle.Text = grant.title;
        // Month and day get no leading zeros, so the third of July ends in 7/3.
        mTime.Text = $"{day.Year}/{day.Month}/{day.Day}";
        mDescription.Text = grant.content;
        RewardCells.Fill(mGrid, grant.rewarddata.ConvertAll(static reward => reward.ToValue()));
        mScrollView.Reset();
    }

    public void OnGetReward() => eventHandler?.Invoke("GetReward", Record);
}
