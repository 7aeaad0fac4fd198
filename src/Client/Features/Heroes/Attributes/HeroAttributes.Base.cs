namespace Sixfold;

public sealed partial class HeroAttributes
{
    /// <summary>What the hero has from its template, levels, relives and evolution.</summary>
    public void CalculateBaseAttribute(HeroValue hero, int level, int relives, Dictionary<int, float> map)
    {
        if (tables.Find<XmlHero>(hero.hero_id) is not { } row)
            return;
        var evolution = CalculateEvolutionAttribute(hero, hero.evo_lv);
        var (attack, hp, physical, magic) = (evolution[1], evolution[2], evolution[3], evolution[4]);
        var lives = (float)Math.Pow(1.51f, relives);
        // Single precision rounds each step, so their order is part of the number.
        void Grow(int attribute, float start, int growth, int aptitude) =>
            map.AddKnown(attribute, (start + (float)(level * growth) * 0.5f * lives) * (((float)aptitude - 80) / 100 + 1));
        Grow(AttributeId.Hp, row.base_hp + hp, row.grow_hp + hp, row.physical);
        Grow(AttributeId.Attack, row.base_attack + attack, row.grow_attack + attack, row.attack_type == 1 ? row.strength : row.magic);
        Grow(AttributeId.PhysicalDefence, row.base_physical_defend + physical, row.grow_physical_defend + physical, row.strength);
        Grow(AttributeId.MagicDefence, row.base_magic_defend + magic, row.grow_magic_defend + magic, row.magic);
    }

    /// <summary>What the first evolutions add, at the start and with each level: 1 attack, 2 hit points, 3 physical and 4 magic defence.</summary>
    public Dictionary<int, int> CalculateEvolutionAttribute(HeroValue hero, int evoLevel)
    {
        var added = new Dictionary<int, int> { [1] = 0, [2] = 0, [3] = 0, [4] = 0 };
        if (evoLevel <= 0)
            return added;
        // "1:2,90|2:1,14": the number of the evolution, then what it adds to.
        foreach (var evolution in TableText.Rows(tables.Find<XmlHero>(hero.hero_id)?.hero_evolution_cliadd).Take(evoLevel))
            if (evolution is [_, var kind, var amount, ..])
                added[(int)kind] = added.GetValueOrDefault((int)kind) + (int)amount;
        return added;
    }
}
