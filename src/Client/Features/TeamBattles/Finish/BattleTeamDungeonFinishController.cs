/*
 * Ends a team battle with one of two panels: the gains after a victory, or the player's strength
 * and the ways to grow after a defeat. CommitData does nothing without a team reward; otherwise it
 * sets the background and title and fills just the panel that is visible.
 */
namespace Sixfold;

/// <summary>Ends the battles that a team fights for treasure.</summary>
[ForScripts]
[OnTemplate("BattleTeam/BattleTeamDungeonFinish")]
public sealed class BattleTeamDungeonFinishController : TeamFinishScreen
{
    [Child("Background/Title/Text")] FinishTitle mTitle;
    [Child("Victory")] SceneObject mVictory;
    [Child("Victory/Reward")] ScrambledNumbers mGains;
    [Child("Victory/Reward/Silver/Value")] Label mSilver;
    [Child("Victory/Reward/Soul/Value")] Label mSoul;
    [Child("Victory/Reward/Exp/Value")] Label mExp;
    [Child("Victory/Reward/Level")] SceneObject mLevelRow;
    [Child("Victory/Reward/Level/Value")] Label mLevel;
    [Child("Victory/Reward/Level/ProgressBar")] Bar mLevelBar;
    [Child("Victory/Spoils/ScrollView/Grid")] Grid mSpoils;
    [Child("Defeat")] SceneObject mDefeat;
    [Child("Defeat/Ability/Value")] Label mAbility;
    [Child("Defeat/Navigation")] GrowthWays mWays;

    protected override void CommitData()
    {
        if (Team is not { } reward)
            return;
        mVictory.Active = IsWon;
        mDefeat.Active = !IsWon;
        ShowBackground(IsWon, order: 0);
        mTitle.Show(reward.result);
        if (IsWon)
            ShowGains(reward);
        else
            ShowWays();
    }

    void ShowGains(BattleTeamRewardValue reward)
    {
        var user = GlobalModel.GetUser();
        ShowGain(mSilver, reward.silver);
        ShowGain(mSoul, reward.soul);
        ShowGain(mExp, reward.exp);
        // With all three gains at 0 their rows are hidden, so the level row moves into the free
        // space.
        if (reward is { silver: 0, soul: 0, exp: 0 })
            mLevelRow.Y = 0;
        mLevel.Text = $"{user.level}";
        // The cast comes before the division: 50 of 200 gives 0.25, where whole numbers would give
        // 0.
        mLevelBar.Value = (float)user.exp / user.max_exp;
        ShowGoods(mSpoils, reward.rewards);
    }

    /// <summary>Treasures bring things alone.</summary>
    void ShowGain(Label number, long gain)
    {
        // The parent is the whole row, so a gain of 0 hides the caption along with the number.
        number.Object.Parent!.Active = gain > 0;
        mGains.Add(number, gain);
    }

    void ShowWays()
    {
        mAbility.Text = StringHelper.FormatNumber(GlobalModel.GetUser().battle_num);
        // Calls the inherited overload that takes the ways, not this method again.
        ShowWays(mWays);
    }
}
