namespace Sixfold;

/// <summary>What a guild's blow against its dragon has shaken loose.</summary>
[ForScripts]
[OnTemplate("Battle/BattleDragonFinish")]
public sealed class BattleDragonFinishController : FinishScreen
{
    [Child("Damage/Value")] Label mDamage;
    [Child("Reward/Grid")] Grid mGoods;

    protected override void OnStart()
    {
        ShowBackground(FinishSky.Night);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Reward is not { } reward)
            return;
        mDamage.Text = $"{reward.damage}";
        ShowGoods(mGoods, reward.rewards);
        CloseLater();
    }
}
