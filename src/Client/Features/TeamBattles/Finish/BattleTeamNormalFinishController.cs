/*
 * Shows how a raid ended and the goods it brought, after a defeat as after a victory; only the
 * background, title, words and their colour depend on the result.
 */
namespace Sixfold;

/// <summary>Ends a raid for a pearl: some spoils remain even of a lost one.</summary>
[ForScripts]
[OnTemplate("BattleTeam/BattleTeamNormalFinish")]
public sealed class BattleTeamNormalFinishController : TeamFinishScreen
{
    [Child("Background/Title/Text")] FinishTitle mTitle;
    [Child("Label")] Label mLabel;
    [Child("Spoils/ScrollView/Grid")] Grid mSpoils;

    protected override void CommitData()
    {
        if (Team is not { } reward)
            return;
        ShowBackground(IsWon);
        mTitle.Show(reward.result);
        mLabel.Text = IsWon ? "战后你还收获了以下战利品：" : "抢夺失败... 但意外收获了一些战利品。";
        mLabel.Tint = IsWon ? Palette.Of(ColorConfig.Yellow) : Palette.Words;
        // Silver is a number of its own in the reward, so it is put in front as one more entry
        // when above 0.
        ShowGoods(mSpoils, reward.silver > 0 ? [ResourceValue.Silver(reward.silver), .. reward.rewards] : reward.rewards);
    }
}
