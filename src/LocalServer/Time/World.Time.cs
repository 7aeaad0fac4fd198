namespace Sixfold.LocalServer;

public sealed partial class World
{
    const int Day = 24 * 60 * 60;

    /// <summary>Methods with an <see cref="AtAttribute"/> make up for so much and at most two weeks more.</summary>
    const int LongestAbsence = 40 * Day;

    /// <summary>Until then everything has ended that was under way when the last player left: bets, races and whoever had signed up.</summary>
    const int Aftermath = 14 * Day;

    readonly WorldClock clock;
    int nextEvent;

    /// <summary>The last one that has begun.</summary>
    DateOnly day;

    public TimeProvider Clock => clock;

    /// <summary>UTC, in whole seconds as the protocol counts them.</summary>
    public int Now => (int)clock.GetUtcNow().ToUnixTimeSeconds();

    /// <summary>The day as players see it. When this machine's clock goes back over midnight it stays, so that nothing is given or paid for it twice.</summary>
    public DateOnly Today => DateOnly.FromDateTime(clock.GetLocalNow().DateTime) is var today && clock.Moment is null && today.AddDays(1) == day ? day : today;

    /// <summary>A moment as the clock here shows it.</summary>
    public DateTimeOffset LocalTime(int time) => TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(time), clock.LocalTimeZone);

    /// <summary>The day of a moment, as players see it.</summary>
    public DateOnly DayOf(int time) => WeekTimes.DayOf(time, clock.LocalTimeZone);

    /// <summary>The day on which this week began.</summary>
    public DateOnly Monday => WeekTimes.MondayOf(Today);

    /// <summary>Seconds until a planned time; 0 when it has come, and when no such wait is that long: this machine's clock was ahead once.</summary>
    public int Until(int planned, int longest) => planned - (long)Now is > 0 and var left && left <= longest ? (int)left : 0;

    /// <summary>Seconds until a day is over; 0 when it is. Who waits so long doesn't come too early.</summary>
    public int UntilEndOf(DateOnly day) => Math.Max(0, WeekTimes.MomentOf(day.AddDays(1), TimeOnly.MinValue, clock.LocalTimeZone) - Now);

    /// <summary>When it was "20:00" or "Sat 20:00" the last time, now included; see <see cref="AtAttribute"/>.</summary>
    public int Last(string times) => WeekTimes.Read(times).Last(Now, clock.LocalTimeZone);

    /// <summary>When it will be "20:00" or "Sat 20:00" the next time.</summary>
    public int Next(string times) => WeekTimes.Read(times).Next(Now, clock.LocalTimeZone);

    /// <summary>Sets the clock ahead for good, and lets everything happen that lies between.</summary>
    public void Later(TimeSpan time) => Do(() =>
    {
        var keeping = Part<Timekeeping>();
        var seconds = (int)time.TotalSeconds;
        if (seconds < 0 || Now > int.MaxValue - LongestAbsence - seconds)
            throw new Refusal("The clock can't be set to that");
        keeping.Ahead += seconds;
        clock.Ahead = TimeSpan.FromSeconds(keeping.Ahead);
        // Clients take the time from whatever they hear.
        foreach (var player in Online)
            player.Push(100, 101, new { list = Array.Empty<UserChangeValue>() });
    });

    /// <summary>Everything with a time of its own happens before anybody asks or does something after it.</summary>
    void LiveThrough()
    {
        var now = Now;
        if ((now < nextEvent && Today == day) || !Attempt("the calendar", () => BeginToKeepTime(now), static _ => false))
            return;
        foreach (var (moment, timed) in Missed(now))
            if (!Attempt(timed.Name, () => Live(timed, moment), static _ => false) && !Attempt(timed.Name, () => Pass(timed, moment), static _ => false))
                return;
        nextEvent = Handlers.Timed.Select(timed => timed.Times.Next(now, clock.LocalTimeZone)).DefaultIfEmpty(int.MaxValue).Min();
    }

    /// <summary>What is new begins with its next time, and so does everything when this machine's clock was ahead once.</summary>
    bool BeginToKeepTime(int now)
    {
        Part<Timekeeping>().Day = day = Today;
        var lived = Part<Timekeeping>().Lived;
        foreach (var timed in Handlers.Timed)
            if (!lived.TryGetValue(timed.Name, out var until) || until - Day > now)
                lived[timed.Name] = now;
        return true;
    }

    /// <summary>Of a longer absence how it began and how it ended. Whole weeks between are left out, and for all alike, or a contest would stop halfway.</summary>
    List<(int Moment, TimedMethod Timed)> Missed(int now)
    {
        var (lived, mondays, zone) = (Part<Timekeeping>().Lived, WeekTimes.Read("Mon 0:00"), clock.LocalTimeZone);
        var gap = mondays.Next(Handlers.Timed.Min(timed => lived[timed.Name]) + Aftermath, zone);
        var end = mondays.Last(now - LongestAbsence + Aftermath, zone);
        return [.. Handlers.Timed
            .SelectMany(timed => timed.Times.Between(lived[timed.Name], now, zone).Where(moment => moment < gap || moment >= end).Select(moment => (moment, timed)))
            .OrderBy(static happening => happening.moment)];
    }

    bool Live(TimedMethod timed, int moment)
    {
        try
        {
            clock.Moment = DateTimeOffset.FromUnixTimeSeconds(moment);
            Handlers.Run(timed, this);
        }
        finally
        {
            clock.Moment = null;
        }

        return Pass(timed, moment);
    }

    /// <summary>It doesn't come again, also when it has failed.</summary>
    bool Pass(TimedMethod timed, int moment)
    {
        Part<Timekeeping>().Lived[timed.Name] = moment;
        return true;
    }
}
