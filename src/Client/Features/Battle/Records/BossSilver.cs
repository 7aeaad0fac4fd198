namespace Sixfold;

/// <summary>What a blow against a boss of the whole town pays. Its finish screen reckons like the server, which doesn't tell it.</summary>
public static class BossSilver
{
    const long mostPaidDamage = 300_000_100;
    const long most = 3_000_000;
    const int ofLevel = 2500;

    public static long Of(long damage, int level) => (damage < mostPaidDamage ? damage / 100 : most) + (long)level * ofLevel;
}
