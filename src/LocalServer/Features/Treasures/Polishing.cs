namespace Sixfold.LocalServer.Features;

/// <summary>Refining a treasure, step by step. Each opens what its row says, sockets for crystals among it.</summary>
[Needs("TreasureRefine")]
static class Polishing
{
    const int NeededLevel = 5;

    public sealed class State
    {
        /// <summary>What refining has taken so far for each treasure.</summary>
        public Dictionary<int, List<ResourceValue>> Spent = [];
    }

    [Answers(3, 16)]
    static object Refine(Player player, int etid)
    {
        var treasure = player.Own<TreasureValue>(etid);
        var row = player.World.Tables.Get<XmlItemTreasure>(treasure.item_id);
        if (row.refine_able == 1)
            throw new Refusal("该宝物不能精炼");
        if (treasure.level < NeededLevel)
            throw new Refusal("宝物需要达到5级才能进行精炼");
        if (treasure.refine >= row.refine_limitlv)
            throw new Refusal("该宝物精炼已达上限");

        var calculator = new TreasureCalculator(player.World.Tables);
        List<ResourceValue> costs =
        [
            ResourceValue.Silver(calculator.CalculateRefineSilverCost(treasure)),
            .. calculator.RefineThings(treasure),
        ];
        player.Pay(costs);
        foreach (var copies in calculator.RefineCopies(treasure).ToList())
            costs.AddRange(Give(player, copies, calculator.RefineSubstitute(treasure)));
        player.Part<State>().Spent[etid] = ResourceValue.Merge([.. Spent(player, treasure), .. costs]);
        treasure.refine++;
        return new { datavo = treasure };
    }

    /// <summary>What comes back when the treasure is made as it came. Of treasures from before that was written down, each step as it costs now.</summary>
    public static List<ResourceValue> Spent(Player player, TreasureValue treasure)
    {
        if (player.Part<State>().Spent.TryGetValue(treasure.etid, out var spent))
            return spent;
        var calculator = new TreasureCalculator(player.World.Tables);
        return [.. Enumerable.Range(0, treasure.refine).Select(step => new TreasureValue { item_id = treasure.item_id, refine = step }).SelectMany(before => (IEnumerable<ResourceValue>)
        [
            ResourceValue.Silver(calculator.CalculateRefineSilverCost(before)),
            .. calculator.RefineThings(before),
            .. calculator.RefineCopies(before),
        ])];
    }

    /// <summary>Before it becomes another treasure, of which each step costs something else.</summary>
    public static void WriteDown(Player player, TreasureValue treasure)
    {
        if (treasure.refine > 0)
            player.Part<State>().Spent[treasure.etid] = Spent(player, treasure);
    }

    public static void Undo(Player player, TreasureValue treasure)
    {
        player.Part<State>().Spent.Remove(treasure.etid);
        treasure.refine = 0;
    }

    /// <summary>Where copies are missing, the thing that stands in for them does as well.</summary>
    static IEnumerable<ResourceValue> Give(Player player, ResourceValue copies, int substitute)
    {
        var spare = player.Things.Treasures.Where(copy => copy.item_id == copies.id && copy.IsUntouched()).Take((int)copies.num).ToList();
        spare.ForEach(copy => player.Use(copy));
        var missing = copies.num - spare.Count;
        if (missing > 0 && substitute == 0)
            throw new Refusal("材料不足");
        // The page shows the copy alone.
        if (missing > player.Count(ResourceType.DirectBid, substitute))
            throw new Refusal($"{player.World.Tables.Get<XmlItemTreasure>(copies.id).name}不足，可用{player.World.Tables.Get<XmlItemDirect>(substitute).name}顶上");
        if (missing > 0)
            player.Pay(ResourceType.DirectBid, substitute, missing);
        return
        [
            new() { bid = ResourceType.TreasureBid, id = copies.id, num = spare.Count },
            new() { bid = ResourceType.DirectBid, id = substitute, num = missing },
        ];
    }
}
