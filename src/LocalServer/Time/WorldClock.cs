namespace Sixfold.LocalServer;

/// <summary>The machine's clock, which somebody can set ahead, and which stands at a past moment while that is made up for.</summary>
sealed class WorldClock(TimeProvider clock) : TimeProvider
{
    public TimeSpan Ahead { get; set; }

    public DateTimeOffset? Moment { get; set; }

    public override DateTimeOffset GetUtcNow() => Moment ?? (clock.GetUtcNow() + Ahead);

    public override TimeZoneInfo LocalTimeZone => clock.LocalTimeZone;

    public override long TimestampFrequency => clock.TimestampFrequency;

    public override long GetTimestamp() => clock.GetTimestamp();

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
        clock.CreateTimer(callback, state, dueTime, period);
}
