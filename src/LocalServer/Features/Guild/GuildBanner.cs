namespace Sixfold.LocalServer.Features;

/// <summary>A guild's banner is made of four parts, one over the other.</summary>
static class GuildBanner
{
    const int Layers = 4;

    /// <summary>The plainest part of each layer.</summary>
    public static string OfFounders(Tables tables) =>
        string.Join(',', Enumerable.Range(1, Layers).Select(layer => tables.All<XmlPattern>().FirstOrDefault(part => part.part_id == layer)?.id ?? 0));
}
