namespace Sixfold;

/// <summary>What a guild's blow against its dragon has shaken loose.</summary>
[ForScripts]
[OnTemplate("Battle/BattleDragonFinish")]
public sealed class BattleDragonFinishController : DamageFinishScreen
{
    [Child("Reward/Grid")] Grid mGoods;
    [Child("LastBlow")] SceneObject mLastBlow;

    protected override void ShowGains(BattleRewardValue reward)
    {
        ShowGoods(mGoods, reward.rewards);
        mLastBlow.Active = reward.result == BattleResult.Victory;
    }
}
