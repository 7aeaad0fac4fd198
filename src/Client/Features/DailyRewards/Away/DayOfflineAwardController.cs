/*
 * Shows the reward, its remaining time, and the buttons to claim and to buy. The model's answers
 * drive it: the state answer fills the screen, and the claim answer shows the reward and asks for
 * the state again. mListRewards is kept between the two, because the claim answer brings no things
 * of its own.
 */
namespace Sixfold;

/// <summary>What another self has earned meanwhile: to be claimed while it is there, and more of it for who pays.</summary>
[ForScripts]
[OnTemplate("DayOfflineAward/DayOfflineAwardModule")]
public sealed class DayOfflineAwardController : Controller
{
    [Child("View/Reward")] Grid mRewards;
    [Child("View/Time")] Countdown mLblTime;
    [Child("View/Buy")] Button mBtnBuy;
    [Child("View/Get")] Button mBtnGet;

    DayOfflineAwardModel mModel;
    List<ResourceValue> mListRewards = [];

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<DayOfflineAwardModel>();
        this.Observe(mModel, DayOfflineAwardTypeEvent.OPEN_DAY_OFFLINE_AWARD_SUCCEED, award => OnOpenDayOfflineAwardSucceed((List<int>)award!));
        this.Observe(mModel, DayOfflineAwardTypeEvent.GET_DAY_OFFLINE_AWARD_SUCCEED, _ =>
        {
            // Blocks the button at once, without waiting for the new state that is asked for
            // below.
            mBtnGet.Refuse(ButtonState.Claimed);
            RewardPopup.Show(mListRewards, _ => OnClickClose());
            // The road's button goes.
            mModel.DoOpenDayOfflineAward();
        });
        // Comes after both observers are set, so that the first answer finds a listener.
        this.KeepAsking(mModel.DoOpenDayOfflineAward);
    }

    public void OnClickGet() => mModel.DoGetDayOfflineAward();

    public void OnClickBuy()
    {
        RechargePopup.Show(1);
        OnClickClose();
    }

    public void OnClickClose() => ModuleManager.Back(Object);

    void OnOpenDayOfflineAwardSucceed(List<int> award)
    {
        // By place: row id, an unused number, seconds left, claimable, buyable. So 7, 0, 3600, 1,
        // 1 is row 7 for an hour, open to both. A list with fewer than five numbers changes
        // nothing.
        if (award is not [var id, _, var left, var canClaim, var canBuy, ..])
            return;
        // Without a row there is nothing to list, and only the claim number tells a claimed reward
        // from one that has run out.
        if (XmlModel.Get<XmlOfflineReward>(id) is not { } row)
        {
            ShowGone(canClaim != 1);
            return;
        }

        mLblTime.Begin(left, "领奖倒计时: {0}", OnClickClose);
        // While more can be bought, the plain reward is shown; once it cannot, the player is taken
        // to have paid and sees more_reward.
        mListRewards = ResourceValue.ParseAll(canBuy == 1 ? row.reward : row.more_reward);
        RewardCells.Fill(mRewards, RewardCells.ByKind(mListRewards));
        mBtnGet.ShowClaim(canClaim == 1 ? 1 : 2);
        if (canBuy == 1)
            mBtnBuy.Offer($"购买 ¥{row.charge_num}");
        else
            mBtnBuy.Refuse("已购买");
    }

    /// <summary>Also after a claim whose answer was lost.</summary>
    void ShowGone(bool isClaimed)
    {
        // The countdown is stopped, as it would otherwise run on from an earlier answer.
        mLblTime.Stop("");
        mBtnGet.Refuse(isClaimed ? ButtonState.Claimed : ButtonState.Over);
        mBtnBuy.Refuse(ButtonState.Over);
    }
}
