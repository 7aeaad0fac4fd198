/*
 * Shows the daily gift of one VIP level as a title, a grid of reward cells and a button.
 * CommitData draws them from mData, and rewardStatue decides both how the button looks and what
 * OnGet does with a press.
 */
namespace Sixfold;

/// <summary>What a VIP level brings every day.</summary>
[ForScripts]
[OnTemplate("VipWelfare/VipWelfareInfo")]
public sealed class VipWelfareInfoController : DataView<VipWelfartInfoValue>
{
    /// <summary>More are smaller.</summary>
    const float room = 4;
    const float cellSize = 0.9f;

    [Child("Title")] Label mTitle;
    [Child("Rewards")] Grid mRewards;
    [Child("GetWelfare")] Button mGet;

    public void OnGet()
    {
        if (mData is { rewardStatue: 0 })
            RechargePopup.Show(1);
        else
            ModelManager.GetModel<VipWelfareModel>().DoGetVipWelfareReward();
    }

    protected override void CommitData()
    {
        if (mData is not { } gift)
            return;
        mTitle.Text = $"{UserText.Vip(gift.vip_lv)} 每日福利";
        var rewards = RewardCells.ByKind(VipWelfareModel.GiftOf(gift.vip_lv));
        RewardCells.Fill(mRewards, rewards);
        // Up to 4 rewards keep the scale 0.9, while 6 give 0.9 * 4 / 6 = 0.6. With none the
        // divisor is 1, and the scale stays 0.9.
        mRewards.Object.Scale = new Vector2(cellSize * Math.Min(1, room / Math.Max(1, rewards.Count)));
        mGet.ShowAsMain(gift.rewardStatue > 0);
        if (gift.rewardStatue == 0)
            mGet.Offer("充值");
        else
            mGet.ShowClaim(gift.rewardStatue);
    }
}
