using Sixfold.LocalServer;

namespace Sixfold.Workbench;

/// <summary>Time that passes only when it is told to, for the client and its server alike.</summary>
public sealed class FakeClock : TimeProvider
{
    /// <summary>How long anything may take in real time that is going to happen.</summary>
    public static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    readonly Lock gate = new();
    readonly List<FakeTimer> timers = [];
    TimeSpan passed;

    /// <summary>Another one changes the date, as somebody who sets this machine's clock does.</summary>
    public DateTimeOffset Start { get; set; } = new(2026, 5, 20, 4, 0, 0, TimeSpan.Zero);

    public override DateTimeOffset GetUtcNow() => Start + passed;

    public override long GetTimestamp() => passed.Ticks;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public TimeZoneInfo Zone { get; init; } = TimeZoneInfo.Utc;

    public override TimeZoneInfo LocalTimeZone => Zone;

    /// <summary>Delays that end by themselves as time passes; nobody needs to wait for them in real time.</summary>
    public int DelayCount
    {
        get
        {
            lock (gate)
                return timers.Count(static timer => timer.IsDelay);
        }
    }

    /// <summary>Until nothing is under way any more that ends by itself: requests, downloads and parses take no time of the game.</summary>
    /// <param name="server">Of a client that has gone, it still holds delays.</param>
    public void WaitForWork(Server? server = null)
    {
        // In the order in which one leads to the next.
        if (!SpinWait.SpinUntil(() => server?.IsUpToDate != false && Underway.Count <= DelayCount && SocketManager.IsUpToDate, Patience))
            throw new TimeoutException($"{Underway.Count - DelayCount} pieces of work do not end.");
    }

    public void Advance(TimeSpan time)
    {
        FakeTimer[] due;
        lock (gate)
        {
            passed += time;
            due = [.. timers.Where(timer => timer.Due <= passed).OrderBy(static timer => timer.Due)];
        }

        foreach (var timer in due)
            timer.Fire();
    }

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new FakeTimer(this, () => callback(state));
        timer.Change(dueTime, period);
        return timer;
    }

    sealed class FakeTimer(FakeClock clock, Action callback) : ITimer
    {
        TimeSpan period;

        public TimeSpan Due { get; private set; }

        public bool IsDelay => period <= TimeSpan.Zero;

        /// <summary>Once, however often its time has come: nobody makes up for beats.</summary>
        public void Fire()
        {
            if (IsDelay)
                Dispose();
            else
                Due += period * (1 + Math.Floor((clock.passed - Due) / period));
            callback();
        }

        public bool Change(TimeSpan dueTime, TimeSpan newPeriod)
        {
            lock (clock.gate)
            {
                clock.timers.Remove(this);
                period = newPeriod;
                Due = clock.passed + dueTime;
                if (dueTime >= TimeSpan.Zero)
                    clock.timers.Add(this);
            }

            return true;
        }

        public void Dispose()
        {
            lock (clock.gate)
                clock.timers.Remove(this);
        }

        public ValueTask DisposeAsync()
        {
            Dispose();
            return ValueTask.CompletedTask;
        }
    }
}
