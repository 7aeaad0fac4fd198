/*
 * Fills the end screen from Reward: background and title by outcome, both sides, the gains, and
 * the goods in otherRewards under a heading whose words and colour tell whether the player took or
 * lost them.
 */
namespace Sixfold;

/// <summary>Ends fights with stakes: what was gained, and what one side has taken from the other.</summary>
[ForScripts]
[OnTemplate("Battle/BattleDiamondFinish")]
public sealed class BattleDiamondFinishController : FinishScreen
{
    [Child("Background/Title/Text")] FinishTitle mTitle;
    [Child("UserInfo")] FinishSides mSides;
    [Child("Reward/ScrollView/Grid")] Grid mGains;
    [Child("OtherReward/Title")] Label mTakenTitle;
    [Child("OtherReward/ScrollView/Grid")] Grid mTaken;

    protected override void CommitData()
    {
        if (Reward is { } reward)
        {
            ShowBackground(IsWon);
            mTitle.Show(reward.result);
            mSides.Show(reward);
            ShowGoods(mGains, reward.rewards);
            mTakenTitle.Text = IsWon ? "成功抢夺对方奖励：" : "被抢夺奖励：";
            mTakenTitle.Tint = Palette.Of(IsWon ? ColorConfig.Yellow : ColorConfig.Red);
            ShowGoods(mTaken, reward.otherRewards);
        }

        // Stands outside the check, so it is called even when there is no reward to show.
        CloseLater();
    }
}
