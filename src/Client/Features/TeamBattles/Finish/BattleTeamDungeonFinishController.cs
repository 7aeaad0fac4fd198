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
        mGains.Add(mSilver, reward.silver);
        mGains.Add(mSoul, reward.soul);
        mGains.Add(mExp, reward.exp);
        mLevel.Text = $"{user.level}";
        mLevelBar.Value = (float)user.exp / user.max_exp;
        ShowGoods(mSpoils, reward.rewards);
    }

    void ShowWays()
    {
        mAbility.Text = $"{GlobalModel.GetUser().battle_num}";
        ShowWays(mWays);
    }
}
