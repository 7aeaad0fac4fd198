namespace Sixfold.LocalServer.Features;

/// <summary>What the workshops for rune stones have in common.</summary>
static class Runes
{
    /// <summary>Replies name what was changed, the stone that it was about at the end. What has come or gone was pushed before.</summary>
    public static object Changed(params IEnumerable<StoneValue> stones) => new { stoneList = stones };

    /// <summary>A stone that nobody wears.</summary>
    public static StoneValue Free(Player player, int etid)
    {
        var stone = player.Own<StoneValue>(etid);
        return stone.suit == 0 ? stone : throw new Refusal("镶嵌中的符石不能使用");
    }

    /// <summary>Several of them, each named once.</summary>
    /// <param name="ids">Joined by commas.</param>
    public static List<StoneValue> AllFree(Player player, string ids)
    {
        var free = player.Things.Stones.Where(static stone => stone.suit == 0).ToDictionary(static stone => $"{stone.etid}");
        // One that was taken is no longer there.
        var stones = ids.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(id => free.Remove(id, out var stone) ? stone : throw new Refusal("镶嵌中的符石不能使用")).ToList();
        return stones.Count > 0 ? stones : throw new Refusal("请选择符石");
    }

    /// <summary>It goes into another one, but for most of what washing it has cost.</summary>
    public static void GiveUp(Player player, StoneValue stone)
    {
        player.Add(RuneWashing.Returned(player, stone));
        player.Use(stone);
    }

    /// <summary>Which of a quality it is, family and socket, is chance.</summary>
    public static XmlFushi Draw(World world, int quality)
    {
        var all = world.Tables.All<XmlFushi>().Where(row => row.quality == quality).ToArray();
        return all.Length > 0 ? world.Pick(all) : throw new Refusal("没有这种符石");
    }

    public static StoneValue Give(Player player, XmlFushi row) => player.Own<StoneValue>(player.Add(ResourceType.StoneBid, row.id, 1).tid);
}
