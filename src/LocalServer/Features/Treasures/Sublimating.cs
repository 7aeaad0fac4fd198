/*
 * Raises a treasure's evolve values by consuming an untouched orange one of the same minor_type
 * plus further costs. Sublimate does one step and logs the eaten item under the treasure's etid;
 * Spent replays the steps from zero to list what they took, and Undo clears both the values and
 * the log. The log must therefore stay in the order of the steps.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Another treasure is given up, and the growth of this one rises by a point.</summary>
[Needs("TreasureUpgrade")]
static class Sublimating
{
    const int Orange = 5;
    const int NeededLevel = 5;

    public sealed class State
    {
        /// <summary>The treasures that each one has taken in since it is what it is.</summary>
        public Dictionary<int, List<int>> Given = [];
    }

    /// <param name="etid1">The treasure that is given up.</param>
    [Answers(3, 54)]
    static object Sublimate(Player player, int etid, int etid1)
    {
        var tables = player.World.Tables;
        var treasure = player.Own<TreasureValue>(etid);
        var row = tables.Get<XmlItemTreasure>(treasure.item_id);
        if (row.distillation_cost == 0)
            throw new Refusal("只有橙色或以上品质宝物才能升华");
        if (treasure.level < NeededLevel)
            throw new Refusal("宝物需要达到5级才能进行升华");
        // Next gives the state after this step, which may be another item_id; null means there is
        // no further step.
        if (Sublimation.Next(treasure, tables) is not { } next)
            throw new Refusal("宝物已经升华到上限");
        var given = player.Own<TreasureValue>(etid1);
        if (given == treasure || !given.IsUntouched() || tables.Get<XmlItemTreasure>(given.item_id) is not { quality: Orange } material || material.minor_type != row.minor_type)
            throw new Refusal("请选择一件同类的橙色宝物");

        var costs = Sublimation.Cost(treasure, tables);
        if (costs.Count == 0)
            throw new Refusal("材料不足");
        player.Pay(costs);
        player.Use(given);
        // Must come before item_id changes, since refining costs without a record are worked out
        // from the present item_id.
        Polishing.WriteDown(player, treasure);
        var taken = player.Part<State>().Given;
        // While the item stays the same, the eaten one joins the log. When it becomes another
        // item, the log is dropped, because Spent counts from zero points of the new item.
        if (next.item_id == treasure.item_id)
            taken[etid] = [.. taken.GetValueOrDefault(etid) ?? [], given.item_id];
        else
            taken.Remove(etid);
        (treasure.item_id, treasure.evolve_lv, treasure.evolve_exp) = (next.item_id, next.evolve_lv, next.evolve_exp);
        player.Remember(ResourceType.TreasureBid, treasure.item_id);
        return new { listvo = new[] { treasure }, max = Bags.Room(player, ResourceType.TreasureBid) };
    }

    /// <summary>All that the treasure's points have cost. What made it a better treasure stays in it.</summary>
    public static IEnumerable<ResourceValue> Spent(Player player, TreasureValue treasure)
    {
        var tables = player.World.Tables;
        var given = player.Part<State>().Given.GetValueOrDefault(treasure.etid) ?? [];
        var kind = tables.Get<XmlItemTreasure>(treasure.item_id).minor_type;
        var step = new TreasureValue { item_id = treasure.item_id };
        // Walks a blank copy forward until its evolve values match. With two points it yields
        // given[0] and the cost at zero, then given[1] and the cost after the first step. The
        // values must be reachable through Next from zero, or the walk runs out of steps.
        for (var i = 0; (step.evolve_lv, step.evolve_exp) != (treasure.evolve_lv, treasure.evolve_exp); i++)
        {
            // Once nobody wrote down which one it was.
            var taken = i < given.Count ? given[i] : tables.All<XmlItemTreasure>().First(row => row.quality == Orange && row.minor_type == kind).id;
            yield return new ResourceValue { bid = ResourceType.TreasureBid, id = taken, num = 1 };
            // Cost is asked before the copy advances, as Sublimate does with the real treasure.
            foreach (var cost in Sublimation.Cost(step, tables))
                yield return cost;
            step = Sublimation.Next(step, tables)!;
        }
    }

    public static void Undo(Player player, TreasureValue treasure)
    {
        // Spent is a lazy iterator over this same state, so its result has to be read through
        // before this call; afterwards it yields nothing.
        player.Part<State>().Given.Remove(treasure.etid);
        (treasure.evolve_lv, treasure.evolve_exp) = (0, 0);
    }
}
