/*
 * Shows the final gift, whether it can be claimed, and sends the claim through the model. Taking
 * it closes the window without waiting for the answer.
 */
namespace Sixfold;

/// <summary>The gift for the points of a day. Its data is a <see cref="LuxuryDrawVO"/>.</summary>
[ForScripts]
public sealed class LuxuryDrawRewardController : UIScriptBehaviour
{
    [Child("Canvas/LabelDesc")] Label mLblDesc;
    [Child("Canvas/RewardList")] Grid mRewards;
    [Child("Canvas/BtnReward")] Button mBtnReward;

    protected override void CommitData()
    {
        if (Data is not LuxuryDrawVO draws)
            return;
        mLblDesc.Text = $"当天抽奖累计达到[00ff00]{draws.scoreMax}积分[-]可领取最终大礼\n次日[ffff00]0点[-]清空积分";
        RewardCells.Fill(mRewards, RewardCells.ByKind(draws.item_reward));
        // A claimed gift counts before the points do: levelSpec 1 gives 2, else 120 of 100 points
        // gives 1 and 80 gives 0.
        mBtnReward.ShowClaim(draws.levelSpec == 1 ? 2 : draws.scoreCur >= draws.scoreMax ? 1 : 0, "领取奖励");
    }

    public void OnClose() => Object.Active = false;

    public void OnTake()
    {
        if (Data is LuxuryDrawVO draws)
            ModelManager.GetModel<LuxuryDrawModel>().DoLuxuryDrawGiftRequest(new ASObject { ["activity_id"] = draws.activity_id });
        OnClose();
    }
}
