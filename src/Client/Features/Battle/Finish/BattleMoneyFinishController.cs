namespace Sixfold;

/// <summary>Damage that was paid in silver.</summary>
[ForScripts]
[OnTemplate("Battle/BattleMoneyFinish")]
public sealed class BattleMoneyFinishController : DamageFinishScreen
{
    [Child("Reward/Value")] Label mSilver;

    /// <summary>Now and then a purse falls, too.</summary>
    protected override void ShowGains(BattleRewardValue reward) => mSilver.Text = $"{StringHelper.Short(reward.silver)}　{GainLines.Of(reward.rewards ?? [])}".TrimEnd();
}
