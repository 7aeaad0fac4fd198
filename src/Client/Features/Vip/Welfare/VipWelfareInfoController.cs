namespace Sixfold;

/// <summary>What a VIP level brings every day.</summary>
[ForScripts]
[OnTemplate("VipWelfare/VipWelfareInfo")]
public sealed class VipWelfareInfoController : DataView<VipWelfartInfoValue>
{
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
        RewardCells.Fill(mRewards, RewardCells.ByKind(VipWelfareModel.GiftOf(gift.vip_lv)));
        mGet.ShowAsMain(gift.rewardStatue > 0);
        if (gift.rewardStatue == 0)
            mGet.Offer("充值");
        else
            mGet.ShowClaim(gift.rewardStatue);
    }
}
