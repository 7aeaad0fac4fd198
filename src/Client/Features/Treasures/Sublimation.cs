namespace Sixfold;

/// <summary>The way of a treasure's growth: tiers of ten points each, and after the last one another treasure.</summary>
public static class Sublimation
{
    public const int LastTier = 5;
    public const int Points = 10;

    /// <summary>How the treasure will be after one more sublimation; none when it can't rise any further.</summary>
    public static TreasureValue? Next(TreasureValue treasure, ITables tables)
    {
        var next = ObjectHelper.Copy(treasure);
        if (treasure.evolve_exp < Points)
            next.evolve_exp++;
        else if (treasure.evolve_lv < LastTier)
            (next.evolve_lv, next.evolve_exp) = (treasure.evolve_lv + 1, 0);
        else if (tables.Find<XmlItemTreasure>(treasure.item_id)?.become_treasure is > 0 and var better)
            (next.item_id, next.evolve_lv, next.evolve_exp) = (better, 0, 0);
        else
            return null;
        return next;
    }

    /// <summary>Of the next point, besides the treasure that is given up. Rows say "tier_points,kind:id:count,…" for each.</summary>
    public static List<ResourceValue> Cost(TreasureValue treasure, ITables tables)
    {
        var steps = TableText.Rows(tables.Find<XmlTreasurelevelup>(tables.Find<XmlItemTreasure>(treasure.item_id)?.distillation_cost ?? 0)?.levelup);
        var step = steps.FirstOrDefault(step => step is [var tier, var points, ..] && (tier, points) == (treasure.evolve_lv, treasure.evolve_exp));
        return [.. (step ?? []).Skip(2).Chunk(3).Select(static cost => new ResourceValue { bid = (int)cost[0], id = (int)cost[1], num = (long)cost[2] })];
    }
}
