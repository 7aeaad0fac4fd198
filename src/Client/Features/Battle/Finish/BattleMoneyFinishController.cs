namespace Sixfold;

/// <summary>Damage that was paid in silver.</summary>
[ForScripts]
[OnTemplate("Battle/BattleMoneyFinish")]
public sealed class BattleMoneyFinishController : FinishScreen
{
    [Child("Damage/Value")] Label mDamage;
    [Child("Reward/Value")] Label mSilver;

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
        mSilver.Text = $"{reward.silver}";
        CloseLater();
    }
}
