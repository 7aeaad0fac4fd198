/*
 * Sets the world's clock ahead by a typed span or to a typed time of day, through World.Later, and
 * answers with the local time that results.
 */
using System.Globalization;

namespace Sixfold.LocalServer;

static class ClockCommands
{
    [Command("later 6h", "sets the world's clock ahead, also by days (2d), minutes (30m) or to a time: 20:00, Sat 20:00")]
    static string Later(Server server, string[] words)
    {
        server.World.Later(Wait(server.World, string.Join(' ', words)));
        return $"It is {server.World.Clock.GetLocalNow().ToString("ddd yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture)}";
    }

    /// <summary>
    /// The last letter decides: "2d" is two days, but "Sat 20:00" ends in a digit and becomes the
    /// seconds from now to its next coming.
    /// </summary>
    static TimeSpan Wait(World world, string time) => time.LastOrDefault() switch
    {
        'd' => TimeSpan.FromDays(Count(time)),
        'h' => TimeSpan.FromHours(Count(time)),
        'm' => TimeSpan.FromMinutes(Count(time)),
        _ => TimeSpan.FromSeconds(world.Next(time) - world.Now),
    };

    static double Count(string time) => double.Parse(time[..^1], CultureInfo.InvariantCulture);
}
