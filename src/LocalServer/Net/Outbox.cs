using System.Threading.Channels;

namespace Sixfold.LocalServer;

/// <summary>Frames on their way to one client, in their order, each not before its time.</summary>
sealed class Outbox(TimeProvider clock, Func<byte[], Task> send)
{
    /// <summary>Timers are less exact than the clock. One may come this much too soon, and nobody would look again.</summary>
    static readonly TimeSpan early = TimeSpan.FromMilliseconds(20);

    readonly long begin = clock.GetTimestamp();
    readonly Queue<(TimeSpan Due, byte[] Frame)> delayed = [];
    readonly Channel<(byte[] Frame, IDisposable Underway)> ready = Channel.CreateUnbounded<(byte[], IDisposable)>();
    readonly List<ITimer> timers = [];
    TimeSpan last;
    bool isFinishing;
    long waiting;

    /// <summary>In bytes, all that was added and has not left.</summary>
    public long Waiting => Interlocked.Read(ref waiting);

    /// <summary>Whatever becomes of the date.</summary>
    TimeSpan Now => clock.GetElapsedTime(begin);

    public void Add(byte[] frame, TimeSpan delay)
    {
        Interlocked.Add(ref waiting, frame.Length);
        lock (delayed)
        {
            // Never before the one that was added before it.
            var now = Now;
            last = now + delay > last ? now + delay : last;
            delayed.Enqueue((last, frame));
            if (last > now)
                timers.Add(clock.CreateTimer(_ => Release(), null, last - now, Timeout.InfiniteTimeSpan));
        }

        Release();
    }

    /// <summary>A frame that never arrives is one whose time never comes.</summary>
    public void Lose()
    {
        lock (delayed)
            timers.Add(clock.CreateTimer(_ => { }, null, TimeSpan.FromDays(1), Timeout.InfiniteTimeSpan));
    }

    void Release()
    {
        lock (delayed)
        {
            while (delayed.TryPeek(out var next) && next.Due <= Now + early)
            {
                var underway = Underway.Begin();
                if (!ready.Writer.TryWrite((delayed.Dequeue().Frame, underway)))
                    underway.Dispose();
            }

            if (isFinishing && delayed.Count == 0)
                ready.Writer.TryComplete();
        }
    }

    /// <summary>Until <see cref="Finish"/> or <see cref="Drop"/>, or until sending fails.</summary>
    public async Task SendAll()
    {
        await foreach (var (frame, underway) in ready.Reader.ReadAllAsync())
            using (underway)
            {
                await send(frame);
                Interlocked.Add(ref waiting, -frame.Length);
            }
    }

    /// <summary>What was added still leaves, and nothing after it.</summary>
    public void Finish()
    {
        lock (delayed)
            isFinishing = true;
        Release();
    }

    /// <summary>Nobody will take what is left.</summary>
    public void Drop()
    {
        ready.Writer.TryComplete();
        while (ready.Reader.TryRead(out var left))
            left.Underway.Dispose();
        lock (delayed)
        {
            delayed.Clear();
            foreach (var timer in timers)
                timer.Dispose();
            timers.Clear();
        }
    }
}
