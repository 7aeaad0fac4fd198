using System.Diagnostics;

namespace Sixfold.Workbench;

public sealed partial class ClientHost
{
    /// <summary>Ticks for this long.</summary>
    public void Run(float seconds)
    {
        for (var left = seconds; left > 0.0001f; left -= Stage.TickLength)
            Tick();
    }

    /// <summary>To the next time that is called so: "20:00", "Sat 20:00".</summary>
    public void WaitUntil(string time)
    {
        Clock.Advance(TimeSpan.FromSeconds(Server.World.Next(time) - Server.World.Now));
        Tick();
    }

    /// <summary>
    /// One tick, once all work outside of the ticks is done. Fails when an error was logged that nobody expected.
    /// </summary>
    public void Tick()
    {
        Clock.WaitForWork(server.IsValueCreated ? Server : null);
        Clock.Advance(TimeSpan.FromSeconds(Stage.TickLength));
        Stage.Tick(Stage.TickLength);
        ThrowUnexpected();
    }

    /// <summary>Ticks until it is so, and fails when that takes too long.</summary>
    public void RunUntil(Func<bool> isSo, float limit = 30)
    {
        for (var left = limit; !isSo(); left -= Stage.TickLength)
        {
            if (left <= 0)
                throw new TimeoutException($"It did not come to that within {limit} seconds. The log ends with:\n{string.Join('\n', Lines.TakeLast(10))}");
            Tick();
        }
    }

    /// <summary>For what no tick waits for, such as a connection that breaks: this one ticks while real time passes.</summary>
    public void WaitFor(Func<bool> isSo)
    {
        for (var watch = Stopwatch.StartNew(); !isSo(); Tick())
            if (watch.Elapsed > FakeClock.Patience)
                throw new TimeoutException($"It did not come to that. The log ends with:\n{string.Join('\n', Lines.TakeLast(10))}");
    }
}
