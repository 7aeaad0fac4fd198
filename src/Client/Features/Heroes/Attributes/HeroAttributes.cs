namespace Sixfold;

/// <summary>
/// How strong somebody's heroes are: the sum of everything that somebody owns, by the tables. It knows nothing else, so client and server get
/// the same numbers. All sources add to one map from <see cref="AttributeId"/> to amount.
/// Make a new one for each question: it may keep what it has found out.
/// </summary>
/// <param name="scripts">Given where scripts may add something.</param>
public sealed partial class HeroAttributes(IHoldings holdings, ITables tables, AttributeScripts? scripts = null)
{
    readonly EquipCalculator equips = new(tables, scripts);
    readonly TreasureCalculator treasures = new(tables, scripts);
    readonly GenuineCalculator genuines = new(tables, scripts);
    readonly StoneCalculator stones = new(tables, scripts);
    readonly TacticsCalculator tactics = new(tables, scripts);

    /// <summary>The four values that screens show, and that battle power is made of.</summary>
    public AttributeValue Sum(HeroValue hero) => Sum(hero, hero.hero_level, hero.relive_level);

    /// <summary>The same at another level or after another relive.</summary>
    public AttributeValue Sum(HeroValue hero, int level, int relives)
    {
        var map = AttributeMap.NewShown();
        CalculateBaseAttribute(hero, level, relives, map);
        CalculateEquipAttribute(hero, map);
        CalculateEquipSuitAttribute(hero, map);
        CalculateDressAttribute(hero, map);
        AddRest(hero, relives, map);
        return AttributeMap.Combine(map);
    }

    /// <summary>Every attribute before they are combined, with the rates that count in fights.</summary>
    public Dictionary<int, float> All(HeroValue hero)
    {
        var map = AttributeMap.NewFull();
        CalculateBaseAttribute(hero, hero.hero_level, hero.relive_level, map);
        CalculateEquipAttribute(hero, map);
        CalculateEquipRefineOthersAttribute(hero, map);
        CalculateEquipSuitAttribute(hero, map);
        CalculateDressAllAttribute(hero, map);
        AddRest(hero, hero.relive_level, map);
        return map;
    }

    /// <summary>The order is part of the result, since single precision rounds each step.</summary>
    void AddRest(HeroValue hero, int relives, Dictionary<int, float> map)
    {
        CalculateTreasureAttribute(hero, map);
        CalculateUnionAttribute(hero, map);
        CalculatePartnerAttribute(hero, map, relives);
        CalculateAwakeSkillAttribute(hero, relives, map);
        CalculateFateAttribute(map);
        CalculateGenuineAttribute(hero, map);
        CalculateDaohengAttribute(hero, map);
        CalculateTacticsAttribute(hero, map);
        CalculateStoneAttribute(hero, map);
        CalculateHeroCollectAttribute(hero, map);
        CalculateEquipCollectAttribute(hero, map);
        CalculateTreasureCollectAttribute(hero, map);
        CalculateDressCollectAttribute(hero, map);
        CalculateStrengthenAttribute(hero, map);
        CalculateAwakenAttribute(hero, map);
        CalculateHandbookAttribute(hero, map);
        CalculateGenuineMasterAttribute(hero, map);
        CalculateEquipEvolveAttribute(hero, map);
        CalculateSkillTreeAttribute(hero, map);
        CalculateAssociationAttirbute(hero, map);
        if (scripts is null)
            AddWashing(hero, map);
        else
            scripts.Add(HeroHelper.onCalculate, hero, map);
    }

    static bool IsOnBench(HeroValue hero) => hero.hpos <= 0;
}
