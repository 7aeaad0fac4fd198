namespace Sixfold;

/// <summary>How a fight ended, and what it brought. It closes by itself when the player doesn't.</summary>
[ForScripts]
[OnTemplate("Battle/BattleNormalFinish")]
public sealed class BattleNormalFinishController : UIItemRenderer
{
    const float patience = 10;
    const float hurried = 2;

    [Child("Victory")] SceneObject mVictory;
    [Child("Defeat")] SceneObject mDefeat;
    [Child("Difficulty/Stars")] Grid mStars;
    [Child("Victory/Reward/Silver/Value")] Label mSilver;
    [Child("Victory/Reward/Soul/Value")] Label mSoul;
    [Child("Victory/Reward/Exp/Value")] Label mExp;
    [Child("Victory/Spoils/ScrollView/Grid")] Grid mSpoils;
    [Child("Defeat/Node")] Label mNode;
    [Child("Defeat/Ability/Value")] Label mAbility;

    bool isConfirmed;

    static bool IsHurried => ModelManager.GetModel<HandUpModel>().IsAutoChallenge;

    protected override void CommitData()
    {
        if (mData is not BattleRewardValue reward)
            return;
        var isWon = reward.result == BattleResult.Victory;
        mVictory.Active = isWon || reward.type == BattleType.ArmyGroupBoss;
        mDefeat.Active = !mVictory.Active;
        Object.Find("Background/Won")?.Active = isWon;
        Object.Find("Background/Lost")?.Active = !isWon;
        for (var i = 0; i < mStars.Object.Children.Count; i++)
            mStars.Object.Children[i].Active = i < reward.difficulty;
        mStars.Place();
        AudioManager.GetInstance().StopMusic();
        AudioManager.GetInstance().PlaySound(isWon ? "gamewon" : "gameover");
        (mSilver.Text, mSoul.Text, mExp.Text) = ($"{reward.silver}", $"{reward.soul}", $"{reward.exp}");
        mNode.Text = reward.node;
        mAbility.Text = $"{GlobalModel.GetUser().battle_num}";
        ShowSpoils(reward);
        UIDelayCall.Begin(Object, IsHurried ? hurried : patience, Confirm);
    }

    public void OnConfirm()
    {
        if (!IsHurried)
            Confirm();
    }

    void Confirm()
    {
        if (isConfirmed)
            return;
        isConfirmed = true;
        eventHandler?.Invoke(BattleEventType.FINISH_CONFIRM, mData);
    }

    void ShowSpoils(BattleRewardValue reward)
    {
        if (AssetManager.Instace.LoadAtControls("GoodsItemRenderer") is not { } template)
            return;
        foreach (var thing in reward.rewards ?? [])
            template.Make(mSpoils.Object).Get<UIGoodsItemRenderer>()?.Data = thing.ToValueByBID();
        mSpoils.Place();
    }
}
