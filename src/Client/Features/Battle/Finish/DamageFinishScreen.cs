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
        ShowBackground(isGood: true);
        mDamage.Text = StringHelper.Short(reward.damage);
        ShowGains(reward);
        CloseLater();
    }

    protected abstract void ShowGains(BattleRewardValue reward);
}
