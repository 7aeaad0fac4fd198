namespace Sixfold;

/// <summary>What a blow against the boss of the whole town was worth.</summary>
[ForScripts]
[OnTemplate("Battle/BattleBossFinish")]
public sealed class BattleBossFinishController : FinishScreen
{
    /// <summary>From this damage on the silver for it stays the same.</summary>
    const long most = 300000100;

    [Child("Damage/Value")] Label mDamage;
    [Child("Reward/Prestige")] Label mPrestige;
    [Child("Reward/Silver")] Label mSilver;

    /// <summary>The server pays the same.</summary>
    internal static long SilverOf(long damage, int level) => (damage < most ? damage / 100 : 3000000) + level * 2500L;

    protected override void CommitData()
    {
        if (Reward is not { } reward)
            return;
        mDamage.Text = $"{reward.damage}";
        mPrestige.Text = $"{reward.prestige}";
        mSilver.Text = $"{SilverOf(reward.damage, GlobalModel.GetUser().level)}";
        CloseLater();
    }
}
