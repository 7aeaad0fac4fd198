namespace Sixfold;

/// <summary>What a hero would have. Nothing here is kept.</summary>
public static partial class HeroHelper
{
    /// <summary>The sum after another relive.</summary>
    public static AttributeValue CalculateAwakeAttribute(HeroValue hero, int reliveLevel) => Attributes.Sum(hero, hero.hero_level, reliveLevel);

    /// <summary>The sum at another level.</summary>
    public static AttributeValue CalculateLevelupAttribute(HeroValue hero, int level) => Attributes.Sum(hero, level, hero.relive_level);

    /// <summary>Every attribute before they are combined, with the rates that count in fights.</summary>
    public static Dictionary<int, float> CalculateAllAttribute(HeroValue hero) => Attributes.All(hero);

    /// <summary>What fate gives to every hero.</summary>
    public static AttributeValue GetFateAttribute()
    {
        var map = AttributeMap.Zeros(AttributeId.Hp, AttributeId.Attack, AttributeId.PhysicalDefence, AttributeId.MagicDefence);
        CalculateFateAttribute(map);
        return AttributeMap.Combine(map);
    }

    // By number; nothing but zeros for a hero that the player does not own.

    public static AttributeValue CalculateAwakeAttribute(int htid, int reliveLevel) => Store.GetHeroByTID(htid) is { } hero ? CalculateAwakeAttribute(hero, reliveLevel) : new AttributeValue();
    public static AttributeValue CalculateLevelupAttribute(int htid, int level) => Store.GetHeroByTID(htid) is { } hero ? CalculateLevelupAttribute(hero, level) : new AttributeValue();
    public static Dictionary<int, float> CalculateAllAttribute(int htid) => Store.GetHeroByTID(htid) is { } hero ? CalculateAllAttribute(hero) : AttributeMap.NewFull();
}
