namespace Sixfold;

/// <summary>Ends fights in which only the damage counts.</summary>
[ForScripts]
public abstract class DamageFinishScreen : FinishScreen
{
    [Child("Damage/Value")] Label mDamage;

    /// <summary>Nobody has won or lost, and neither is heard.</summary>
    protected sealed override BattleResult Result => BattleResult.Error;

    protected sealed override void CommitData()
    {
        if (Reward is not { } reward)
            return;
        ShowSky();
        mDamage.Text = StringHelper.Short(reward.damage);
        ShowGains(reward);
        CloseLater();
    }

    protected virtual void ShowSky() => ShowBackground(FinishSky.Night);

    protected abstract void ShowGains(BattleRewardValue reward);
}
