namespace Sixfold.LocalServer.Features;

/// <summary>Refining a treasure, step by step. Each opens what its row says, sockets for crystals among it.</summary>
[Needs("TreasureRefine")]
static class Polishing
{
    const int NeededLevel = 5;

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
        player.Pay(MajorType.Silver, calculator.CalculateRefineSilverCost(treasure));
        foreach (var thing in calculator.RefineThings(treasure))
            player.Pay(thing.bid, thing.id, thing.num);
        foreach (var copies in calculator.RefineCopies(treasure).ToList())
            Give(player, copies, calculator.RefineSubstitute(treasure));
        treasure.refine++;
        return new { datavo = treasure };
    }

    /// <summary>Where copies are missing, the thing that stands in for them does as well.</summary>
    static void Give(Player player, ResourceValue copies, int substitute)
    {
        var spare = player.Things.Treasures.Where(copy => copy.item_id == copies.id && copy.IsUntouched()).Take((int)copies.num).ToList();
        spare.ForEach(copy => player.Use(copy));
        var missing = copies.num - spare.Count;
        if (missing > 0 && substitute == 0)
            throw new Refusal("材料不足");
        if (missing > 0)
            player.Pay(ResourceType.DirectBid, substitute, missing);
    }
}
