/*
 * Trades the pieces that Practice.Keep adds one at a time for an orb the player names, at the
 * exchange_cost in that orb's table row.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Pieces of orbs buy whole ones.</summary>
static class Exchange
{
    public const int Pieces = 99912;

    [Answers(6, 4)]
    static object Look(Player player) => new { piece = player.Resource(Pieces) };

    [Answers(6, 5), Needs("Genuine")]
    static object Buy(Player player, int item_id)
    {
        var row = player.World.Tables.Get<XmlZhenqi>(item_id);
        if (row.exchange_able != 1)
            throw new Refusal("该真气不能兑换");
        if (player.Resource(Pieces) < row.exchange_cost)
            throw new Refusal("真气碎片不足");
        // Comes before Pay, so that a refusal for want of room costs no pieces.
        Bags.NeedRoom(player, ResourceType.GenuineEnergyBid);
        player.Pay(Pieces, row.exchange_cost);
        return new { resultVO = player.Create<GenuineValue>(item_id) };
    }
}
