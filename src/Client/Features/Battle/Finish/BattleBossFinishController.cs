namespace Sixfold;

/// <summary>What a blow against the boss of the whole town was worth.</summary>
[ForScripts]
[OnTemplate("Battle/BattleBossFinish")]
public sealed class BattleBossFinishController : DamageFinishScreen
{
    [Child("Reward/Prestige")] Label mPrestige;
    [Child("Reward/Silver")] Label mSilver;

    /// <summary>The boss stays in sight.</summary>
    protected override void ShowSky()
    {
    }

    protected override void ShowGains(BattleRewardValue reward)
    {
        mPrestige.Text = StringHelper.Short(reward.prestige);
        mSilver.Text = StringHelper.Short(BossSilver.Of(reward.damage, GlobalModel.GetUser().level));
    }
}
