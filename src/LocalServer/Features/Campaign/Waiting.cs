namespace Sixfold.LocalServer.Features;

/// <summary>The city marks its map as long as elite stages or activities can be fought today.</summary>
static class Waiting
{
    [AtEntry, AfterDeed, AtNewLevel]
    static void Mark(Player player) => player.Mark(Marks.Campaign, Nights.IsWaiting(player) || Activities.IsWaiting(player) ? 1 : 0);
}
