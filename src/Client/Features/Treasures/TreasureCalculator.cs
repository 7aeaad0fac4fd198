namespace Sixfold;

/// <summary>What one treasure gives, how it learns, and what its next refining costs.</summary>
public sealed class TreasureCalculator(ITables tables, AttributeScripts? scripts = null)
{
    /// <summary>An attribute that counts experience.</summary>
    const int Experience = 74;

    /// <param name="crystals">Those that are set in it.</param>
    public Dictionary<int, float> CalculateAttribute(TreasureValue treasure, IEnumerable<TreasureStoneValue> crystals)
    {
        var sum = new Dictionary<int, float>();
        CalculateBaseAttribute(treasure, sum);
        CalculateAwakeAttribute(treasure, sum);
        CalculateRefineAttribute(treasure, sum);
        CalculateStoneAttribute(treasure, crystals, sum);
        scripts?.Add(TreasureHelper.onCalculateTreasure, treasure, sum);
        return sum;
    }

    public void CalculateBaseAttribute(TreasureValue treasure, Dictionary<int, float> result)
    {
        foreach (var (attribute, start, growth) in BaseAttributes(treasure))
        {
            var amount = start + (EvolutionOf(treasure, attribute) + growth) * treasure.level;
            if (attribute == Experience)
                result.Raise(attribute, amount + treasure.exp);
            else
                Raise(result, attribute, amount);
        }

        scripts?.Add(TreasureHelper.onCalculateBase, treasure, result);
    }

    /// <summary>The attributes that grow with levels: at the start, and by each level.</summary>
    public IEnumerable<(int Attribute, float Start, float Growth)> BaseAttributes(TreasureValue treasure)
    {
        foreach (var item in TableText.Rows(Template(treasure)?.base_attr1))
            if (item is [var attribute, var start, var growth, ..])
                yield return ((int)attribute, (float)start, (float)growth);
    }

    /// <summary>What evolving has added to each level.</summary>
    public float EvolutionOf(TreasureValue treasure, int attribute)
    {
        var bonus = SublimationOf(treasure, attribute);
        return bonus is null ? 0 : (int)bonus[1] * (treasure.evolve_lv * 10 + treasure.evolve_exp);
    }

    /// <summary>Whether evolving adds to it at all.</summary>
    public bool IsSublimated(TreasureValue treasure, int attribute) => SublimationOf(treasure, attribute) is not null;

    double[]? SublimationOf(TreasureValue treasure, int attribute) =>
        TableText.Rows(Template(treasure)?.distillation_upgrade).LastOrDefault(item => item is [var raised, _, ..] && (int)raised == attribute);

    public void CalculateAwakeAttribute(TreasureValue treasure, Dictionary<int, float> result)
    {
        foreach (var item in TableText.Rows(Template(treasure)?.active_skill))
            if (item is [var level, var attribute, var value, ..] && level <= treasure.level)
                Raise(result, (int)attribute, (float)value);
        scripts?.Add(TreasureHelper.onCalculateAwake, treasure, result);
    }

    public void CalculateRefineAttribute(TreasureValue treasure, Dictionary<int, float> result)
    {
        if (treasure.refine > 0)
            AddRefinement(treasure, treasure.refine, result);
        scripts?.Add(TreasureHelper.onCalculateRefine, treasure, result);
    }

    /// <summary>As it will be after one more refining.</summary>
    public void CalculateNextRefineAttribute(TreasureValue treasure, Dictionary<int, float> result)
    {
        AddRefinement(treasure, treasure.refine + 1, result);
        scripts?.Add(TreasureHelper.onCalculateNextRefine, treasure, result);
    }

    void AddRefinement(TreasureValue treasure, int refine, Dictionary<int, float> result)
    {
        foreach (var item in TableText.Rows(Template(treasure)?.refine_attr))
            if (item is [var attribute, var value, ..])
                Raise(result, (int)attribute, (float)value * refine);
    }

    public void CalculateStoneAttribute(TreasureValue treasure, IEnumerable<TreasureStoneValue> crystals, Dictionary<int, float> result)
    {
        foreach (var crystal in crystals)
            foreach (var item in TableText.Rows(tables.Find<XmlItemTreasureGem>(crystal.item_id)?.add_attribute))
                if (item is [var attribute, var value, ..])
                    Raise(result, (int)attribute, (float)value);
        scripts?.Add(TreasureHelper.onCalculateStone, treasure, result);
    }

    /// <summary>What it is worth as food: its own and all that it has learned.</summary>
    public int CalculateExperience(TreasureValue treasure) =>
        Template(treasure) is { } row ? treasure.exp + row.value_exp + Steps(row).Take(treasure.level).Sum() : 0;

    /// <summary>How many levels so much more experience brings, up to the highest.</summary>
    public int CalculateLevelIncrease(TreasureValue treasure, long exp)
    {
        if (Template(treasure) is not { } row)
            return 0;
        var left = treasure.exp + exp;
        return Steps(row).Take(row.level_max).Skip(treasure.level).TakeWhile(step => step > 0 && (left -= step) >= 0).Count();
    }

    /// <summary>Raises it as far as the experience goes. The rest counts for the next level; after the last there is nothing to learn.</summary>
    public void Learn(TreasureValue treasure, long exp)
    {
        if (Template(treasure) is not { } row)
            return;
        var levels = CalculateLevelIncrease(treasure, exp);
        var left = treasure.exp + exp - Steps(row).Skip(treasure.level).Take(levels).Sum();
        treasure.level += levels;
        treasure.exp = treasure.level < row.level_max ? (int)left : 0;
    }

    /// <summary>Experience from its level to the next; 0 at the highest.</summary>
    public int NextLevel(TreasureValue treasure) =>
        Template(treasure) is { } row && treasure.level < row.level_max ? Steps(row).ElementAtOrDefault(treasure.level) : 0;

    /// <summary>How many places for crystals its refinement has opened.</summary>
    public int OpenSockets(TreasureValue treasure) =>
        Template(treasure) is { quality: > 3, minor_type: 5 or 6 } row ? SocketLevels(row).Count(needed => treasure.refine >= needed) : 0;

    /// <summary>For each socket the refinement that opens it.</summary>
    public static int[] SocketLevels(XmlItemTreasure row) => TableText.Rows(row.add_position) is [var levels, ..] ? [.. levels.Select(static level => (int)level)] : [];

    /// <summary>Experience for each level, from level 0 on.</summary>
    int[] Steps(XmlItemTreasure row) => row.level_exp == 0 ? [] : tables.Find<XmlHeroLevelUp>(row.level_exp)?.lv ?? [];

    /// <summary>0 when it can't be refined any further.</summary>
    public int CalculateRefineSilverCost(TreasureValue treasure) =>
        NextStep(treasure, Template(treasure)?.refine_cost).FirstOrDefault(static item => item.Length >= 2) is { } cost ? (int)cost[1] : 0;

    /// <summary>Copies of treasures for the next refining.</summary>
    public IEnumerable<ResourceValue> RefineCopies(TreasureValue treasure)
    {
        foreach (var item in NextStep(treasure, Template(treasure)?.refine_item))
            if (item is [_, var id, >= 1 and var count, ..])
                yield return new ResourceValue { bid = ResourceType.TreasureBid, ctype = ResourceType.Treasure, id = (int)id, num = (long)count };
    }

    /// <summary>The consumable that stands in for missing copies; 0 for none.</summary>
    public int RefineSubstitute(TreasureValue treasure) => TableText.Rows(Template(treasure)?.refine_item2) is [[_, var id, ..], ..] ? (int)id : 0;

    /// <summary>What else the next refining costs.</summary>
    public IEnumerable<ResourceValue> RefineThings(TreasureValue treasure)
    {
        foreach (var item in NextStep(treasure, Template(treasure)?.refine_newitem))
            if (item is [_, var kind, var id, >= 1 and var count, ..])
                yield return new ResourceValue { bid = (int)kind, id = (int)id, num = (long)count };
    }

    static IEnumerable<double[]> NextStep(TreasureValue treasure, string? costs) =>
        TableText.Rows(costs).Where(item => item is [var step, ..] && (int)step == treasure.refine + 1);

    XmlItemTreasure? Template(TreasureValue treasure) => tables.Find<XmlItemTreasure>(treasure.item_id);

    void Raise(Dictionary<int, float> result, int attribute, float amount)
    {
        if (tables.Find<XmlNumericBaseCell>(attribute) is { } cell)
            result.Raise(attribute, cell.IsAmount ? amount : amount / 1000);
    }
}
