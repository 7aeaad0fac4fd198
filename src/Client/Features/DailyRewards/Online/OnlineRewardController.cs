/*
 * Shows one step at a time of a chain of timed rewards. OnStart hands the list request to
 * KeepAsking; the answer arrives as LIST_RESULT and is drawn by Show. A claim is followed by
 * another LIST_RESULT, or by GIVE_RESULT after the last step, which closes the screen and hides
 * its entry in the city.
 */
namespace Sixfold;

/// <summary>The next reward for staying, and how long it takes.</summary>
[ForScripts]
[OnTemplate("OnlineReward/OnlineRewardModule")]
public sealed class OnlineRewardController : Controller
{
    const int Counting = 0;
    const int Over = 2;

    [Child("Canvas/BtnReward")] Button mBtnReward;
    [Child("Canvas/LabelDesc")] Label mLblDesc;
    [Child("Canvas/TimePanel/LabelTime")] Countdown mLblTime;
    [Child("Canvas/RewardPanel/RewardList")] Grid mRewards;

    OnlineRewardModel mOnlineRewardModel;
    OnlineRewardVO? mData;

    protected override void OnStart()
    {
        // Until the server has named the reward.
        mBtnReward.Usable = false;
        mOnlineRewardModel = ModelManager.GetModel<OnlineRewardModel>();
        this.Observe(mOnlineRewardModel, OnlineRewardModel.LIST_RESULT, step => Show((OnlineRewardVO)step!));
        this.Observe(mOnlineRewardModel, OnlineRewardModel.GIVE_RESULT, _ => End());
        this.KeepAsking(mOnlineRewardModel.DoGetOnlineAwardListRequest);
    }

    public void OnClickClose() => ModuleManager.Back(Object);

    /// <summary>
    /// Needs mData, so the button stays unusable until Show has stored a step.
    /// </summary>
    public void OnClickReward() => mOnlineRewardModel.DoGetOnlineAwardGiveRequest(new ASObject { ["id"] = mData!.id });

    void End()
    {
        OnClickClose();
        ModelManager.GetModel<CityModel>().UpdateVisible(ModuleName.OnlineReward, false);
    }

    void Show(OnlineRewardVO step)
    {
        // The last one was taken, and the answer to that was lost.
        if (step.action == Over)
        {
            End();
            return;
        }

        mData = step;
        // A step that says counting but has no seconds left is treated as ready.
        var isCounting = step.action == Counting && step.reward_cd > 0;
        mBtnReward.Usable = !isCounting;
        mLblDesc.Text = isCounting ? "距离下一次领取奖励还有：" : "坐了这么久，这份请收下";
        // When the time is up, the same reward is shown again as action 1 with reward_cd 0, which
        // frees the button without a new answer from the server.
        mLblTime.Begin(step.reward_cd, over: () => Show(new OnlineRewardVO { action = 1, id = step.id, online_award = step.online_award }));
        RewardCells.Fill(mRewards, RewardCells.ByKind(step.online_award));
    }
}
