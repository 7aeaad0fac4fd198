/*
 * Answers one event's notice with name and text from its calendar row and the seconds its run has
 * left, 0 when endless.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Notices of events that double something elsewhere.</summary>
static class Doublings
{
    [Answers(24, 17)]
    static object Tell(Player player, int active_id)
    {
        var run = Calendar.Get(player, active_id);
        var row = Calendar.Row(player.World, active_id)!;
        return new { aname = row.Text("name"), time_str = "", desc = row.Text("text"), remainingTime = run.Left(player.World) };
    }
}
