/*
 * Turns need_part fragments of one stack into the piece of equipment that the fragment's row names
 * in compose.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Fragments become a piece.</summary>
static class Combining
{
    /// <param name="etid">Of the stack.</param>
    [Answers(3, 7)]
    static object Combine(Player player, int etid)
    {
        var stack = player.Own<EquipFragmentValue>(etid);
        var row = player.World.Tables.Get<XmlItemFragment>(stack.item_id);
        if (stack.num < row.need_part)
            throw new Refusal("碎片数量不足");
        Bags.NeedRoom(player, ResourceType.EquipBid);
        player.Use(stack, row.need_part);
        player.Add(ResourceType.EquipBid, row.compose, 1);
        // The new piece is read as the last of Equips, so nothing else may add equipment after
        // Add.
        return new { itemvo = player.Things.Equips[^1] };
    }
}
