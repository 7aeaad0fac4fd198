/*
 * Puts a loose crystal into an open socket of a treasure. The link is kept on the crystal alone:
 * hpos holds the treasure's etid and position the socket, and both are 0 when it is loose.
 * Everything is checked before the first change, and the answer lists each crystal that changed.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Crystals in the sockets of treasures.</summary>
[Needs("TreasureStone")]
static class Sockets
{
    const int MostAlike = 2;

    /// <summary>What was in the socket comes loose.</summary>
    /// <param name="gtid">The crystal.</param>
    /// <param name="pos">The socket, from 1.</param>
    [Answers(3, 42)]
    static object Set(Player player, int etid, int gtid, int pos)
    {
        var tables = player.World.Tables;
        var treasure = player.Own<TreasureValue>(etid);
        var crystal = player.Own<TreasureStoneValue>(gtid);
        if (pos < 1 || pos > new TreasureCalculator(tables).OpenSockets(treasure))
            throw new Refusal("开启孔位需要提升宝物的精炼等级");
        if (crystal.hpos != 0)
            throw new Refusal("该结晶已经镶嵌");
        var set = player.Things.TreasureStones.FindAll(other => other.hpos == etid);
        // The crystal in the target socket isn't counted, since it is about to leave. With two of
        // a type in sockets 1 and 2, a third may replace the one in 2 but may not go into 3.
        if (set.Count(other => other.position != pos && TypeOf(other) == TypeOf(crystal)) >= MostAlike)
            throw new Refusal("最多只能镶嵌两颗相同属性的结晶");

        List<TreasureStoneValue> changed = [crystal];
        // Searches the list made before the new crystal was placed, so it can't find that one by
        // mistake.
        if (set.Find(other => other.position == pos) is { } before)
        {
            (before.hpos, before.position) = (0, 0);
            changed.Add(before);
        }

        (crystal.hpos, crystal.position) = (etid, pos);
        return new { listvo = changed, actionResult = new { msg = "镶嵌成功" } };

        int TypeOf(TreasureStoneValue stone) => tables.Get<XmlItemTreasureGem>(stone.item_id).type;
    }
}
