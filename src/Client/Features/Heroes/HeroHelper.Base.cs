using System.Globalization;

namespace Sixfold;

public static partial class HeroHelper
{
    /// <summary>What the hero has from its template, levels, lives and evolution.</summary>
    public static void CalculateBaseAttribute(HeroValue hero, Dictionary<int, float> numericMap)
    {
        if (XmlModel.Get<XmlHero>(hero.hero_id) is not { } row)
            return;
        var evolution = CalculateEvolutionAttribute(hero, hero.evo_lv);
        var (attack, hp, physical, magic) = (evolution[1], evolution[2], evolution[3], evolution[4]);
        void Grow(int attribute, float start, int growth, int aptitude) => Add(numericMap, attribute, Grown(hero, start, growth, aptitude));
        Grow(AttributeId.Hp, row.base_hp + hp, row.grow_hp + hp, row.physical);
        Grow(AttributeId.Attack, row.base_attack + attack, row.grow_attack + attack, row.attack_type == 1 ? row.strength : row.magic);
        Grow(AttributeId.PhysicalDefence, row.base_physical_defend + physical, row.grow_physical_defend + physical, row.strength);
        Grow(AttributeId.MagicDefence, row.base_magic_defend + magic, row.grow_magic_defend + magic, row.magic);
    }

    /// <summary>What the first evolutions add, at the start and with each level: 1 attack, 2 hit points, 3 physical and 4 magic defence.</summary>
    public static Dictionary<int, int> CalculateEvolutionAttribute(HeroValue hero, int evoLevel)
    {
        var added = new Dictionary<int, int> { [1] = 0, [2] = 0, [3] = 0, [4] = 0 };
        if (evoLevel <= 0 || XmlModel.Get<XmlHero>(hero.hero_id)?.hero_evolution_cliadd is not { } evolutions)
            return added;
        // "1:2,90|2:1,14": the number of the evolution, then what it adds to.
        foreach (var evolution in evolutions.Split('|').Take(evoLevel))
            if (evolution[(evolution.IndexOf(':') + 1)..].Split(',') is [var key, var value, ..]
                && int.TryParse(key, CultureInfo.InvariantCulture, out var kind) && int.TryParse(value, CultureInfo.InvariantCulture, out var amount))
                added[kind] = added.GetValueOrDefault(kind) + amount;
        return added;
    }

    // Single precision rounds each step, so their order is part of the number.
    static float Grown(HeroValue hero, float start, int growth, int aptitude)
    {
        var lives = (float)Math.Pow(1.51f, hero.relive_level);
        return (start + (float)(hero.hero_level * growth) * 0.5f * lives) * (((float)aptitude - 80) / 100 + 1);
    }
}
