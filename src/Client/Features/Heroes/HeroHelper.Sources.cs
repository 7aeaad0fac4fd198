namespace Sixfold;

/// <summary>Each source of attributes by itself, added to a map.</summary>
public static partial class HeroHelper
{
    /// <summary>From the template, levels, relives and evolution.</summary>
    public static void CalculateBaseAttribute(HeroValue hero, Dictionary<int, float> numericMap) =>
        Attributes.CalculateBaseAttribute(hero, hero.hero_level, hero.relive_level, numericMap);

    /// <summary>The same after another relive.</summary>
    public static void CalculateAwakeBaseAttribute(HeroValue hero, int reliveLevel, Dictionary<int, float> numericMap) =>
        Attributes.CalculateBaseAttribute(hero, hero.hero_level, reliveLevel, numericMap);

    /// <summary>The same at another level.</summary>
    public static void CalculateLevelupBaseAttribute(HeroValue hero, int level, Dictionary<int, float> numericMap) =>
        Attributes.CalculateBaseAttribute(hero, level, hero.relive_level, numericMap);

    /// <summary>What the first evolutions add, at the start and with each level: 1 attack, 2 hit points, 3 physical and 4 magic defence.</summary>
    public static Dictionary<int, int> CalculateEvolutionAttribute(HeroValue hero, int evoLevel) => Attributes.CalculateEvolutionAttribute(hero, evoLevel);

    public static void CalculateEquipAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateEquipAttribute(hero, numericMap);

    /// <summary>What refined equipment gives besides the four main attributes.</summary>
    public static void CalculateEquipRefineOthersAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateEquipRefineOthersAttribute(hero, numericMap);

    public static void CalculateEquipSuitAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateEquipSuitAttribute(hero, numericMap);

    public static void CalculateDressAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateDressAttribute(hero, numericMap);

    /// <summary>With what costumes do in fights.</summary>
    public static void CalculateDressAllAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateDressAllAttribute(hero, numericMap);

    public static void CalculateTreasureAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateTreasureAttribute(hero, numericMap);

    public static void CalculateUnionAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateUnionAttribute(hero, numericMap);

    /// <param name="r_level">The relives with which the hero counts, if it is a partner itself.</param>
    public static void CalculatePartnerAttribute(HeroValue hero, Dictionary<int, float> numericMap, int r_level) => Attributes.CalculatePartnerAttribute(hero, numericMap, r_level);

    /// <summary>Talents that open with relives.</summary>
    public static void CalculateAwakeSkillAttribute(HeroValue hero, int reliveLevel, Dictionary<int, float> numericMap) => Attributes.CalculateAwakeSkillAttribute(hero, reliveLevel, numericMap);

    public static void CalculateFateAttribute(Dictionary<int, float> numericMap) => Attributes.CalculateFateAttribute(numericMap);

    /// <summary>Fate is the same for everybody.</summary>
    public static void CalculateFateAttribute(HeroValue hero, Dictionary<int, float> numericMap) => CalculateFateAttribute(numericMap);

    public static void CalculateGenuineAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateGenuineAttribute(hero, numericMap);

    /// <summary>The affection of the hero.</summary>
    public static void CalculateDaohengAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateDaohengAttribute(hero, numericMap);

    public static void CalculateTacticsAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateTacticsAttribute(hero, numericMap);

    public static void CalculateStoneAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateStoneAttribute(hero, numericMap);

    public static void CalculateHeroCollectAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateHeroCollectAttribute(hero, numericMap);

    [NotForScripts]
    public static void CalculateEquipCollectAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateEquipCollectAttribute(hero, numericMap);

    [NotForScripts]
    public static void CalculateTreasureCollectAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateTreasureCollectAttribute(hero, numericMap);

    [NotForScripts]
    public static void CalculateDressCollectAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateDressCollectAttribute(hero, numericMap);

    /// <summary>Masters: when everything the hero wears has reached a level.</summary>
    [NotForScripts]
    public static void CalculateStrengthenAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateStrengthenAttribute(hero, numericMap);

    public static void CalculateAwakenAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateAwakenAttribute(hero, numericMap);

    public static void CalculateHandbookAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateHandbookAttribute(hero, numericMap);

    /// <summary>Suits of orbs.</summary>
    public static void CalculateGenuineMasterAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateGenuineMasterAttribute(hero, numericMap);

    /// <summary>Forged equipment.</summary>
    public static void CalculateEquipEvolveAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateEquipEvolveAttribute(hero, numericMap);

    /// <summary>Talents of the player's own hero.</summary>
    public static void CalculateSkillTreeAttribute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateSkillTreeAttribute(hero, numericMap);

    /// <summary>The side that the hero has joined.</summary>
    public static void CalculateAssociationAttirbute(HeroValue hero, Dictionary<int, float> numericMap) => Attributes.CalculateAssociationAttirbute(hero, numericMap);
}
