namespace Sixfold;

/// <summary>Damage that was paid in silver.</summary>
[ForScripts]
[OnTemplate("Battle/BattleMoneyFinish")]
public sealed class BattleMoneyFinishController : DamageFinishScreen
{
    [Child("Reward/Value")] Label mSilver;

    protected override void ShowGains(BattleRewardValue reward) => mSilver.Text = StringHelper.Short(reward.silver);
}
