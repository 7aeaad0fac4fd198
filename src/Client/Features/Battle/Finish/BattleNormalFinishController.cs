/*
 * Shows gains and spoils in its rewarded half, or the node, the player's battle power and the
 * growth ways in its defeat half, and then closes by itself. CommitData picks the half once: a
 * fight of type ArmyGroupBoss gets the rewarded one even when lost, while the title still tells
 * the real result. There are two ways out. During an auto challenge a delayed call chooses
 * FINISH_CONFIRM after two seconds; otherwise the countdown of CloseLater ends in OnConfirm.
 */
namespace Sixfold;

/// <summary>How a fight ended, and what it brought.</summary>
[ForScripts]
[OnTemplate("Battle/BattleNormalFinish")]
public sealed class BattleNormalFinishController : FinishScreen
{
    const float hurried = 2;
    const string chestWaits = "守关人的宝箱还在路边等着";

    [Child("Victory")] SceneObject mVictory;
    [Child("Defeat")] SceneObject mDefeat;
    [Child("Difficulty")] SceneObject mDifficulty;
    [Child("Difficulty/Title")] Sprite mDifficultyName;
    [Child("Difficulty/Stars")] Grid mStars;
    [Child("Background/Title/Text")] FinishTitle mTitle;
    [Child("Victory/Reward")] ScrambledNumbers mGains;
    [Child("Victory/Reward/Silver/Value")] Label mSilver;
    [Child("Victory/Reward/Soul/Value")] Label mSoul;
    [Child("Victory/Reward/Exp/Value")] Label mExp;
    [Child("Victory/Spoils/ScrollView/Grid")] Grid mSpoils;
    [Child("Victory/Nothing")] Label mNothing;
    [Child("Victory/Confirm")] SceneObject mConfirm;
    [Child("Defeat/Node")] Label mNode;
    [Child("Defeat/Ability/Value")] Label mAbility;
    [Child("Defeat/Navigation")] GrowthWays mWays;

    /// <summary>The bosses of the idle road follow each other without the player.</summary>
    static bool IsHurried => ModelManager.GetModel<HandUpModel>().IsAutoChallenge;

    protected override void CommitData()
    {
        if (Reward is not { } reward)
            return;
        // Who fights the guild's boss takes something home, whatever the end.
        var isRewarded = IsWon || reward.type == BattleType.ArmyGroupBoss;
        mVictory.Active = isRewarded;
        mDefeat.Active = !isRewarded;
        ShowBackground(isRewarded, order: 0);
        mTitle.Show(reward.result);
        ShowDifficulty(reward.difficulty, isRewarded);
        if (isRewarded)
            ShowGains(reward);
        else
            ShowWays(reward);
        mConfirm.Active = !IsHurried;
        // Choose is called directly, because OnConfirm does nothing while the challenge is
        // hurried.
        if (IsHurried)
            UIDelayCall.Begin(Object, hurried, () => Choose(BattleEventType.FINISH_CONFIRM));
        else
            CloseLater();
    }

    public override void OnConfirm()
    {
        // The model is asked anew at each call, so what counts is the state at the moment of
        // confirming, not the one at the time the screen was filled.
        if (!IsHurried)
            base.OnConfirm();
    }

    void ShowDifficulty(int difficulty, bool isWon)
    {
        mDifficulty.Position = new Vector2(0, isWon ? 122 : 90);
        mDifficultyName.Picture = $"name_{difficulty}";
        var stars = mStars.Object.Children;
        // With difficulty 3, the stars at 0, 1 and 2 are shown and those from 3 on hidden; Place
        // comes afterwards, when it is settled which remain.
        for (var i = 0; i < stars.Count; i++)
            stars[i].Active = i < difficulty;
        mStars.Place();
    }

    void ShowGains(BattleRewardValue reward)
    {
        ShowGain(mSilver, reward.silver);
        ShowGain(mSoul, reward.soul);
        ShowGain(mExp, reward.exp);
        // Placed only after the three calls above have hidden the rows without a gain.
        mGains.Object.Get<Grid>()!.Place();
        ShowGoods(mSpoils, reward.rewards);
        // A missing list and an empty one both count as nothing.
        mNothing.Object.Active = reward.rewards is not { Count: > 0 };
        if (reward.type == BattleType.Expedition)
            mNothing.Text = chestWaits;
    }

    void ShowGain(Label label, long gain)
    {
        // The parent is switched, so the whole row goes and not just its number. A gain of zero is
        // never handed to the scrambler.
        label.Object.Parent!.Active = gain > 0;
        if (gain > 0)
            mGains.Add(label, gain);
    }

    void ShowWays(BattleRewardValue reward)
    {
        mNode.Text = reward.node;
        mAbility.Text = StringHelper.FormatNumber(GlobalModel.GetUser().battle_num);
        ShowWays(mWays);
    }
}
