namespace Sixfold;

/// <summary>Ends fights in which only the damage counts.</summary>
[ForScripts]
public abstract class DamageFinishScreen : FinishScreen
{
    [Child("Damage/Value")] Label mDamage;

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
