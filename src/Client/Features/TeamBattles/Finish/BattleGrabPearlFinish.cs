/*
 * Shows the result of a raid with its spoils, and does nothing without a reward. The spoils are
 * listed after a defeat too, under other words; only the result Error hides their panel.
 */
namespace Sixfold;

/// <summary>Another end for raids. Only scripts open it.</summary>
[ForScripts]
[OnTemplate("BattleTeam/BattleGrabPearlFinish")]
public sealed class BattleGrabPearlFinish : FinishScreen
{
    [Child("Victory")] SceneObject mVictory;
    [Child("Background/Title/Text")] FinishTitle mTitle;
    [Child("Victory/Spoils/InfoLabel")] Label mInfo;
    [Child("Victory/Spoils/ScrollView/Grid")] Grid mSpoils;

    protected override void CommitData()
    {
        if (Reward is not { } reward)
            return;
        mVictory.Active = reward.result != BattleResult.Error;
        ShowBackground(IsWon);
        mTitle.Show(reward.result);
        mInfo.Text = IsWon ? "[FFAE00]战后你还收获了以下战利品:[-]" : "抢夺失败...但意外收获了一些战利品.";
        ShowGoods(mSpoils, reward.rewards);
    }
}
