/*
 * Adds to a map what the hero's line-up slot provides: equipment, treasures, orbs, stones and
 * costumes, then the suits, forging, washing and masters that build on them. Worn things are
 * matched to the hero by hpos, through three filters that yield nothing for the bench. Amounts for
 * single pieces come from the calculators equips, treasures, genuines and stones, while suit
 * bonuses come from tables. AddKnown ignores attributes that the map lacks and Raise creates them,
 * so the map that a caller starts with shapes the result.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>What lies on the hero's line-up slot. The bench wears nothing.</summary>
public sealed partial class HeroAttributes
{
    /// <summary>Tables write a costume's rates in parts of it.</summary>
    const int thousand = 1000;

    /// <summary>
    /// The sequence is lazy and filters holdings again on each pass, so methods that go over it
    /// more than once take a list first.
    /// </summary>
    IEnumerable<EquipValue> EquipsOf(HeroValue hero) => IsOnBench(hero) ? [] : holdings.Equips.Where(equip => equip.hpos == hero.hpos);

    IEnumerable<TreasureValue> TreasuresOf(HeroValue hero) => IsOnBench(hero) ? [] : holdings.Treasures.Where(treasure => treasure.hpos == hero.hpos);

    IEnumerable<GenuineValue> GenuinesOf(HeroValue hero) => IsOnBench(hero) ? [] : holdings.Genuines.Where(genuine => genuine.hpos == hero.hpos);

    public void CalculateEquipAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        foreach (var equip in EquipsOf(hero))
        {
            // The four values go to the plain attributes, so AttributeMap.Combine still multiplies
            // them by the rates.
            var given = equips.CalculateAttribute(equip);
            map.AddKnown(AttributeId.Hp, given.hp);
            map.AddKnown(AttributeId.Attack, given.damage);
            map.AddKnown(AttributeId.PhysicalDefence, given.phyDefend);
            map.AddKnown(AttributeId.MagicDefence, given.magDefend);
        }
    }

    /// <summary>What refined equipment gives besides the four main attributes.</summary>
    public void CalculateEquipRefineOthersAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        foreach (var equip in EquipsOf(hero))
            equips.CalculateDressCollectAttribute(equip, map);
    }

    public void CalculateEquipSuitAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        // Pieces without a table row or a suit gather under key 0, which is skipped below.
        foreach (var suit in EquipsOf(hero).GroupBy(equip => tables.Find<XmlItemArm>(equip.item_id)?.suit ?? 0))
        {
            if (suit.Key == 0 || tables.Find<XmlSuit>(suit.Key) is not { } row)
                continue;
            var count = suit.Count();
            // The bonuses add up: 3 pieces give ast_attr1 and ast_attr2, 4 pieces give all three.
            if (count >= 2)
                tables.AddTo(map, row.ast_attr1);
            if (count >= 3)
                tables.AddTo(map, row.ast_attr2);
            if (count >= 4)
                tables.AddTo(map, row.ast_attr3);
        }
    }

    public void CalculateDressAttribute(HeroValue hero, Dictionary<int, float> map) => AddDress(hero, map, isAll: false);

    /// <summary>With what costumes do in fights.</summary>
    public void CalculateDressAllAttribute(HeroValue hero, Dictionary<int, float> map) => AddDress(hero, map, isAll: true);

    /// <summary>
    /// Works in two parts: the worn costume, for the hero with an is_on of 1, then the bonus for
    /// costumes ever owned, for everybody in the line-up.
    /// </summary>
    void AddDress(HeroValue hero, Dictionary<int, float> map, bool isAll)
    {
        // Only the player's own hero wears a costume.
        if (hero.is_on == 1 && holdings.EquipDresses.Find(dress => dress.hpos > 0) is { } worn)
        {
            if (tables.Find<XmlDress>(worn.item_id) is not { } row)
                return;
            // A start of 100 with growth "2.5" at level 10 gives 125. With a thousand parts, a
            // start of 50 and growth "5" give (50 + 50) / 1000 = 0.1; the sum is a float, so the
            // division keeps its fraction.
            void Add(int attribute, int start, string growth, int parts = 1) => map.AddKnown(attribute, (start + Number(growth) * worn.level) / parts);
            Add(AttributeId.Hp, row.base_hp, row.grow_hp);
            Add(AttributeId.Attack, row.base_attack, row.grow_attack);
            Add(AttributeId.PhysicalDefence, row.base_physical_defend, row.grow_physical_defend);
            Add(AttributeId.MagicDefence, row.base_magic_defend, row.grow_magic_defend);
            if (isAll)
            {
                // These two need a map that has them, such as one from AttributeMap.NewFull; one
                // from NewShown lacks them, and AddKnown would drop them.
                Add(AttributeId.FinalDamage, row.base_final_damage, row.grow_final_damage, thousand);
                Add(AttributeId.FinalImmunity, row.base_final_immune, row.grow_final_immune, thousand);
            }
        }

        if (IsOnBench(hero))
            return;
        // Distinct keeps a costume that was owned more than once from giving its bonus twice.
        foreach (var id in holdings.CostumesEverOwned.Distinct())
            TableAttributes.AddUnscaled(map, tables.Find<XmlDress>(id)?.collect_give);
    }

    /// <summary>
    /// Tables hold growth as text. The invariant culture reads "1.5" alike under every regional
    /// setting, and text that is no number counts as 0.
    /// </summary>
    static float Number(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0;

    public void CalculateTreasureAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        // The crystals go into the treasure's own calculation, so they have no separate step here.
        foreach (var treasure in TreasuresOf(hero))
            map.AddKnown(treasures.CalculateAttribute(treasure, holdings.CrystalsIn(treasure)));
    }

    /// <summary>Orbs also bring attributes that the map lacks.</summary>
    public void CalculateGenuineAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        foreach (var genuine in GenuinesOf(hero))
            genuines.CalculateBaseAttribute(genuine, map);
    }

    public void CalculateStoneAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        // Stones belong to the slot and not to the hero: whoever stands on this hpos gets them.
        if (!IsOnBench(hero))
            map.AddKnown(stones.CalculateAttribute(hero.hpos, holdings.StonesOn(hero.hpos)));
    }

    /// <summary>Suits of orbs: the more of one suit and the higher all orbs together, the stronger.</summary>
    public void CalculateGenuineMasterAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        var worn = GenuinesOf(hero).ToList();
        if (worn.Count == 0)
            return;
        // Summing as long and capping afterwards avoids the OverflowException that Sum throws for
        // int.
        var levels = (int)Math.Min(worn.Sum(static genuine => (long)genuine.level), int.MaxValue);
        foreach (var suit in tables.All<XmlZhenqiSuit>())
        {
            // Only the highest threshold reached picks an effect: 7 pieces take effect_6 alone,
            // and 1 piece takes none. Equipment suits add up their bonuses instead.
            var effect = suit.PiecesIn(worn, tables) switch
            {
                >= 8 => suit.effect_8,
                >= 6 => suit.effect_6,
                >= 4 => suit.effect_4,
                >= 2 => suit.effect_2,
                _ => "",
            };
            // The steps are read from effect_2 whichever effect applies. With steps 10, 20 and 30,
            // a total of 25 becomes 20, a total of 5 becomes 0, and 40 stays 40.
            if (effect.Length > 0)
                tables.AddTo(map, XmlZhenqiSuit.GetSuitEffect(effect, Step(XmlZhenqiSuit.AllLevel(suit.effect_2), levels)));
        }
    }

    /// <summary>The last step that is reached. Above them all, every level counts.</summary>
    static int Step(List<int> steps, int levels) =>
        steps.Count > 0 && levels < steps[^1] ? steps.FindLast(step => step <= levels) : levels;

    /// <summary>Forging: what the present step gives, for each level of the piece.</summary>
    public void CalculateEquipEvolveAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        // A piece without an evolution fails the pattern and is skipped. An amount of 3 on a piece
        // of level 20 passes on 60.
        foreach (var equip in EquipsOf(hero))
            if (equips.FindEvolution(equip) is var (attribute, amount))
                tables.AddTo(map, attribute, amount * equip.level);
    }

    /// <summary>What washing has rolled. The client has a script for it, content/scripts/module/herohelper.lua.</summary>
    void AddWashing(HeroValue hero, Dictionary<int, float> map)
    {
        foreach (var equip in EquipsOf(hero))
            if (equip.property_add is { } rolled)
            {
                // Raise is needed because neither NewShown nor NewFull holds the Extra attributes,
                // so AddKnown would lose the rolls. Combine adds them after the rates, which
                // therefore do not multiply them.
                map.Raise(AttributeId.ExtraHp, rolled.hp_area);
                map.Raise(AttributeId.ExtraAttack, rolled.attack_area);
                map.Raise(AttributeId.ExtraPhysicalDefence, rolled.phy_def);
                map.Raise(AttributeId.ExtraMagicDefence, rolled.mag_def);
            }
    }

    /// <summary>Masters: when everything the hero wears has reached a level.</summary>
    public void CalculateStrengthenAttribute(HeroValue hero, Dictionary<int, float> map)
    {
        void Add(int kind, int lowest)
        {
            // LevelFor turns the weakest piece's value into the master level whose bonus is added.
            var masters = new Masters(tables, kind);
            masters.AddTo(map, masters.LevelFor(lowest));
        }

        var worn = EquipsOf(hero).ToList();
        // The weakest piece decides: levels 40, 40, 40 and 12 count as 12. The count has to be
        // checked first, as three pieces earn no master and Min throws on an empty list.
        if (worn.Count >= 4)
        {
            Add(Masters.EquipLevel, worn.Min(equip => equip.level));
            Add(Masters.EquipRefine, worn.Min(equip => equip.refine));
        }

        var carried = TreasuresOf(hero).ToList();
        // Treasures are judged apart from equipment, so two of them are enough even when fewer
        // than four pieces are worn.
        if (carried.Count >= 2)
        {
            Add(Masters.TreasureLevel, carried.Min(treasure => treasure.level));
            Add(Masters.TreasureRefine, carried.Min(treasure => treasure.refine));
        }
    }
}
