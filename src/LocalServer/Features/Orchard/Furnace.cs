namespace Sixfold.LocalServer.Features;

/// <summary>Turns peaches into the orchard's money.</summary>
static class Furnace
{
    /// <summary>Peaches that the player has picked.</summary>
    public static void Feed(Player player, int peaches) => player.Add(MajorType.Peach, peaches);
}
