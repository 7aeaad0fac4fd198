namespace Sixfold.LocalServer.Features;

/// <summary>The line-up goes on while the player is away, for up to a day. The report waits at the next entry.</summary>
static class Absence
{
    const int Longest = 86_400;

    /// <summary>Nobody is told of a short break.</summary>
    const int Shortest = 600;

    const int Hours = 4 * 3600;

    public sealed class State
    {
        /// <summary>When the player was last seen.</summary>
        public int Seen;

        /// <summary>The player's level then. Whoever leaves before he has heard what it has brought hears it the next time.</summary>
        public int Level;

        /// <summary>The last day on which he came back after hours.</summary>
        public DateOnly Returned;
    }

    /// <summary>Whether the player has come back today after hours of absence.</summary>
    public static bool HasReturned(Player player) => player.Part<State>().Returned == player.World.Today;

    [EverySecond]
    static void Watch(Player player)
    {
        // Once a minute is often enough to write down.
        var state = player.Part<State>();
        if (player.World.Now - state.Seen is >= 60 or < 0)
            (state.Seen, state.Level) = (player.World.Now, player.User.level);
    }

    [AtEntry]
    static void Report(Player player)
    {
        var state = player.Part<State>();
        var away = state.Seen == 0 ? 0 : Math.Min(player.World.Now - state.Seen, Longest);
        state.Seen = player.World.Now;
        if (away >= Hours)
            state.Returned = player.World.Today;
        player.User.gj = away < Shortest || Road.StagesOf(player) == 0 ? null : Earn(player, away);
    }

    static HandUpLeaveValue Earn(Player player, int away)
    {
        var before = player.Part<State>().Level is > 0 and var seen ? seen : player.User.level;
        var won = Road.Earn(player, away);
        return new HandUpLeaveValue
        {
            oldlv = before,
            newlv = player.User.level,
            mtime = away,
            silver = (int)ResourceValue.SumOf(won, MajorType.Silver),
            uexp = (int)ResourceValue.SumOf(won, MajorType.Experience),
            reward = Road.Write(won),
            gid = Road.IdOf(Road.StagesOf(player)),
        };
    }
}
