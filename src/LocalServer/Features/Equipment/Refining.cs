/*
 * Raises a piece of equipment with stones: Refine checks the piece and hands each id:count entry
 * in turn to Feed, which adds experience, climbs the steps and charges for the stones taken.
 * refine counts the finished steps and refine_exp holds what has gone towards the next one, so
 * Spent can sum both.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Stones refine a piece, step by step.</summary>
[Needs("EquipSuccinct")]
static class Refining
{
    const int NeededLevel = 5;

    /// <param name="item_str">id:count of the stones, joined by |. Of those too many none is taken.</param>
    [Answers(3, 48)]
    static object Refine(Player player, int etid, string item_str)
    {
        var piece = player.Own<EquipValue>(etid);
        var row = player.World.Tables.Get<XmlItemArm>(piece.item_id);
        if (row.quality < Quality.Purple || row.forge_able == 0 || piece.level < NeededLevel)
            throw new Refusal("该装备还不能精炼");
        var steps = RefineStones.Steps(row);
        foreach (var stone in item_str.Split('|', StringSplitOptions.RemoveEmptyEntries))
            Feed(player, piece, steps, stone.Split(':') is [var id, var count] && int.TryParse(id, out var stoneId) && int.TryParse(count, out var many) && many > 0
                ? (stoneId, many) : throw new Refusal("数量不正确"));
        return new { itemvo = piece };
    }

    static void Feed(Player player, EquipValue piece, int[] steps, (int Id, int Count) stones)
    {
        var gain = player.World.Tables.Get<XmlArmRefineStone>(stones.Id).exp;
        var taken = 0;
        for (; taken < stones.Count && piece.refine < steps.Length; taken++)
        {
            piece.refine_exp += gain;
            // One stone can finish several steps: with steps of 10, 30 and 50, a gain of 45 leads
            // from nothing to refine 2 with 5 left over.
            while (piece.refine < steps.Length && piece.refine_exp >= steps[piece.refine])
                piece.refine_exp -= steps[piece.refine++];
        }

        if (taken == 0)
            throw new Refusal("装备精炼已达上限");
        // Experience beyond the last step is dropped, so Spent then gives just the sum of the
        // steps.
        if (piece.refine == steps.Length)
            piece.refine_exp = 0;
        player.Pay(ResourceType.DirectBid, stones.Id, taken);
    }

    /// <summary>All experience that has gone into a piece.</summary>
    public static int Spent(EquipValue piece, XmlItemArm row) => RefineStones.Steps(row).Take(piece.refine).Sum() + piece.refine_exp;
}
