namespace Sixfold.LocalServer.Features;

/// <summary>Packs for what is left of crystals, or for gold.</summary>
[Needs("TreasureStone")]
static class ShardStore
{
    /// <summary>The client opens what it gets.</summary>
    [Answers(3, 45)]
    static object Exchange(Player player, int id)
    {
        var row = player.World.Tables.Get<XmlGemExchange>(id);
        if (row.buy_cuilian > player.Resource(MajorType.Shards))
            throw new Refusal("结晶碎片不足");
        if (row.buy_cuilian > 0)
            player.Pay(MajorType.Shards, row.buy_cuilian);
        else
            player.Pay(MajorType.Gold, row.buy_price);
        return new { listvo = player.Add(row.direct_id), actionResult = Wheel.CountShards(player) };
    }
}
