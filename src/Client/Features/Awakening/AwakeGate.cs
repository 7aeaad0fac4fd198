namespace Sixfold;

/// <summary>Only great heroes who have come far can awaken.</summary>
public static class AwakeGate
{
    public const string Reason = "5星武将，且达到70级以及进阶+5才可进行觉醒";

    public const int Quality = 5;

    const int level = 70;
    const int lives = 5;

    public static bool IsReady(HeroValue hero) => hero.qua >= Quality && HasComeFar(hero);

    /// <summary>For those who ask what the hero was born as.</summary>
    public static bool IsReady(HeroValue hero, XmlHero? row) => row is null || (row.quality >= Quality && HasComeFar(hero));

    static bool HasComeFar(HeroValue hero) => hero.hero_level >= level && hero.relive_level >= lives;
}
