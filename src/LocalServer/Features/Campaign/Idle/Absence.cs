namespace Sixfold.LocalServer.Features;

/// <summary>The line-up goes on while the player is away, for up to a day. The report waits at the next entry.</summary>
static class Absence
{
    const int Longest = 86_400;

    /// <summary>Nobody is told of a short break.</summary>
    const int Shortest = 600;

    const int Hours = 4 * 3600;

    /// <summary>How often it is written down that the player is there.</summary>
    const int Pace = 60;

    public sealed class State
    {
        /// <summary>When the player was last seen. An hour that comes again, because this machine's clock has gone back, is paid already: then it lies ahead.</summary>
        public int Seen;

        /// <summary>The last absence of a day or more: from when until when.</summary>
        public int Left;
        public int Back;

        /// <summary>Seconds of all absences.</summary>
        public int Away;

        /// <summary>The player's level then. Whoever leaves before he has heard what it has brought hears it the next time.</summary>
        public int Level;

        /// <summary>The last day on which he came back after hours.</summary>
        public DateOnly Returned;
    }

    /// <summary>Whether the player has come back today after hours of absence.</summary>
    public static bool HasReturned(Player player) => player.Part<State>().Returned == player.World.Today;

    /// <summary>For how many whole days the player has been away.</summary>
    public static int DaysOf(Player player) => TimeSpan.FromSeconds(player.World.Now - player.Part<State>().Seen).Days;

    /// <summary>When the player had been seen last by some moment, which may lie before he came back. An absence until a time that he hasn't seen was made by a clock that was ahead once.</summary>
    public static int SeenBy(Player player, int moment) =>
        player.Part<State>() is var state && moment >= state.Left && moment < state.Back && state.Back <= state.Seen ? state.Left : Math.Min(state.Seen, moment);

    /// <summary>Seconds in which the player wasn't there, since his first day.</summary>
    public static int TotalOf(Player player) => player.Part<State>().Away;

    [EverySecond]
    static void Watch(Player player)
    {
        var (now, state) = (player.World.Now, player.Part<State>());
        if (now - state.Seen >= Shortest && Return(player) is { } report)
            // The machine has slept with the game open.
            Mailbox.Post(player, Write(report));
        else if (now - state.Seen is >= Pace or < 0)
            (state.Seen, state.Level) = (SeenNow(player.World, state), player.User.level);
    }

    [AtEntry]
    static void Report(Player player)
    {
        // Who is there at midnight gets a letter, not the report of an entry.
        if (player.IsOnline)
            Watch(player);
        var state = player.Part<State>();
        // He may have been there for that much longer.
        if (state.Seen > 0)
            state.Away += Math.Max(0, player.World.Now - state.Seen - Pace);
        player.User.gj = Return(player);
    }

    /// <summary>What an absence has brought, if it was long enough.</summary>
    static HandUpLeaveValue? Return(Player player)
    {
        var state = player.Part<State>();
        var away = state.Seen == 0 ? 0 : Math.Min(player.World.Now - state.Seen, Longest);
        if (away == Longest)
            (state.Left, state.Back) = (state.Seen, player.World.Now);
        state.Seen = SeenNow(player.World, state);
        if (away >= Hours)
            state.Returned = player.World.Today;
        return away < Shortest || Road.StagesOf(player) == 0 ? null : Earn(player, away);
    }

    static int SeenNow(World world, State state) => world.Now + world.Until(state.Seen, Longest);

    static Letter Write(HandUpLeaveValue report)
    {
        var time = TimeSpan.FromSeconds(report.mtime);
        var things = Goods.Read(report.reward).Where(static thing => thing.bid != ResourceType.ResourceBid).Sum(static thing => thing.num);
        return new Letter
        {
            Kind = Letter.FromTown,
            Sender = "挂机",
            Title = "离线挂机报告",
            Text = $"您离开了{Count((int)time.TotalHours, "小时")}{Count(time.Minutes, "分")}，队伍带回{StringHelper.Short(report.silver)}铜币{(things > 0 ? "、" : "和")}{StringHelper.Short(report.uexp)}经验{(things > 0 ? $"和{things}件东西" : "")}，都已收好。",
        };
    }

    static string Count(int count, string unit) => count > 0 ? $"{count}{unit}" : "";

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
            reward = Goods.Write(won),
            gid = Road.IdOf(Road.StagesOf(player)),
        };
    }
}
