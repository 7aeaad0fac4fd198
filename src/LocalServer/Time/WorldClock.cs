namespace Sixfold.LocalServer;

/// <summary>The machine's clock, which somebody can set ahead, and which stands at a past moment while that is made up for.</summary>
sealed class WorldClock(TimeProvider clock, Timekeeping keeping) : TimeProvider
{
    /// <summary>A machine with an empty battery begins in another year. Until it has had time to ask the network, nobody believes that a day has gone back or a year has passed.</summary>
    static readonly TimeSpan doubt = TimeSpan.FromMinutes(10);

    readonly Lock gate = new();
    DateTimeOffset believed = keeping.Lived.Count == 0 ? clock.GetUtcNow() : DateTimeOffset.FromUnixTimeSeconds(keeping.Lived.Values.Max() - keeping.Ahead);

    /// <summary>At first when this machine began: one that has run for long knows the date.</summary>
    long since;

    public TimeSpan Ahead { get; set; } = TimeSpan.FromSeconds(keeping.Ahead);

    public DateTimeOffset? Moment { get; set; }

    public override DateTimeOffset GetUtcNow() => Moment ?? (Believe() + Ahead);

    public override TimeZoneInfo LocalTimeZone => clock.LocalTimeZone;

    public override long TimestampFrequency => clock.TimestampFrequency;

    public override long GetTimestamp() => clock.GetTimestamp();

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
        clock.CreateTimer(callback, state, dueTime, period);

    DateTimeOffset Believe()
    {
        lock (gate)
        {
            var (now, passed) = (clock.GetUtcNow(), clock.GetElapsedTime(since));
            if (passed < doubt && (now - believed - passed).TotalDays is < -1 or > 365)
                return believed + passed;
            (believed, since) = (now, clock.GetTimestamp());
            return now;
        }
    }
}
