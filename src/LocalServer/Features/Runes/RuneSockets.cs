/*
 * Which slot a stone sits in is kept on the stone itself, with suit 0 for a loose one, so both
 * answers only rewrite that field.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The six sockets of each slot of the line-up: whoever takes the slot has its stones.</summary>
[Needs("Stone")]
static class RuneSockets
{
    /// <param name="suit">The slot.</param>
    [Answers(31, 7)]
    static object SetIn(Player player, int suit, int etid)
    {
        Gear.Wearer(player, suit);
        var stone = Runes.Free(player, etid);
        var socket = player.World.Tables.Get<XmlFushi>(stone.item_id).minor_type;
        // The socket follows from the stone's minor_type, so at most the one of the same kind has
        // to make way.
        var former = player.Things.Stones.Find(other => other.suit == suit && player.World.Tables.Find<XmlFushi>(other.item_id)?.minor_type == socket);
        stone.suit = suit;
        if (former is null)
            return Runes.Changed(stone);
        former.suit = 0;
        // Runes.Changed wants the stone asked about last.
        return Runes.Changed(former, stone);
    }

    [Answers(31, 17)]
    static object TakeOut(Player player, int etid)
    {
        var stone = player.Own<StoneValue>(etid);
        if (stone.suit == 0)
            throw new Refusal("该符石没有镶嵌");
        stone.suit = 0;
        return Runes.Changed(stone);
    }
}
