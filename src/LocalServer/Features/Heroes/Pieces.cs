/*
 * Turns pieces of a hero into the hero, with both checks made before the pieces are used up.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Enough pieces become a hero.</summary>
static class Pieces
{
    [Answers(2, 3)]
    static void Combine(Player player, int etid)
    {
        var pieces = player.Own<HeroDebrisValue>(etid);
        var row = player.World.Tables.Get<XmlHerosDebris>(pieces.id);
        // A row asking for fewer than one piece is refused too, whatever the player owns.
        if (pieces.num < row.compose_num || row.compose_num < 1)
            throw new Refusal("武将碎片不足");
        Bags.NeedRoom(player, ResourceType.HeroBid);
        player.Use(pieces, row.compose_num);
        player.Add(ResourceType.HeroBid, row.compose_hero_id, 1);
    }
}
