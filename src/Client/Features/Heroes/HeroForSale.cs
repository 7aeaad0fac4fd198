namespace Sixfold;

/// <summary>Which heroes somebody takes off the player's hands: plain ones, as they came.</summary>
public static class HeroForSale
{
    public static bool IsUntouched(HeroValue hero) =>
        hero is { hero_level: 1, exp: 0, relive_level: 0, awaken_lv: 0, daoheng_lv: 0, now_exp: 0, race_level: 0, evo_lv: 0 };
}
