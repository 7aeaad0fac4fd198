namespace Sixfold.LocalServer.Features;

/// <summary>Which of all things there are the player has ever had.</summary>
static class Catalogue
{
    [Answers(11, 1)]
    static object Show(Player player) => new
    {
        herodata = Owned(player, ResourceType.HeroBid),
        itemdata = Owned(player, ResourceType.EquipBid),
        treasuredata = Owned(player, ResourceType.TreasureBid),
    };

    /// <summary>How many heroes somebody has met. The lord himself isn't among them.</summary>
    public static int HeroesOf(Things things, Tables tables) =>
        things.EverOwned.GetValueOrDefault(ResourceType.HeroBid)?.Count(id => tables.Find<XmlHero>(id) is { piece_id: > 0 }) ?? 0;

    static IEnumerable<int[]> Owned(Player player, int kind) =>
        player.World.Tables.All<XmlDropSearch>().Where(row => row.major_type == kind && player.HasOwned(kind, row.id)).Select(static row => new[] { row.id, 1 });
}
