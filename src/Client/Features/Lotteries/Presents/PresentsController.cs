namespace Sixfold;

/// <summary>How far it is to the next reward, which comes by itself. Its look is "presents".</summary>
public abstract class PresentsController : EventController
{
    [Child("ActivityProgress/ProgressBar")] Bar mProgressBar;
    [Child("ActivityProgress/ProgressLabel")] Label mProgressLabel;
    [Child("ActivityReward/RewardConditions")] Label mRewardConditions;
    [Child("ActivityReward/Grid")] Grid mReward;

    /// <param name="left">What is still to be done, with {0} for how often.</param>
    protected void Show(PresentsValue presents, string left)
    {
        var isComplete = presents.count >= presents.next_count;
        mPage.About = presents.desc;
        mPage.Begin(0, text: $"活动时间: {presents.time_str}");
        mProgressBar.Value = Math.Min(1, (float)presents.count / Math.Max(1, presents.next_count));
        mProgressLabel.Text = $"{CostText.Colour(isComplete)}{presents.count}[-]/{presents.next_count}";
        mRewardConditions.Text = isComplete ? "全部奖励都已经送到奖励中心" : left.Replace("{0}", $"[00ff00]{presents.next_count - presents.count}[-]");
        mReward.Object.Active = !isComplete;
        RewardCells.Fill(mReward, RewardCells.ByKind(presents.can_get_reward));
    }
}
