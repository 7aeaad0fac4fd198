namespace Sixfold.Workbench;

public sealed partial class ClientHost
{
    /// <summary>Ticks for this long.</summary>
    public void Run(float seconds)
    {
        for (var left = seconds; left > 0.0001f; left -= Stage.TickLength)
            Tick();
    }

    /// <summary>
    /// One tick, once nothing is under way any more that ends by itself: requests, downloads and parses take no time of the game.
    /// Fails when an error was logged that nobody expected.
    /// </summary>
    public void Tick()
    {
        for (var began = Environment.TickCount64; Underway.Count > Clock.DelayCount && Environment.TickCount64 - began < longestWait;)
            Thread.Sleep(1);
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

    /// <summary>For what comes unasked, such as pushes and the end of a connection: the clock does not wait for that, so this ticks while real time passes.</summary>
    public void WaitFor(Func<bool> isSo)
    {
        for (var began = Environment.TickCount64; !isSo(); Tick())
            if (Environment.TickCount64 - began > longestWait)
                throw new TimeoutException($"It did not come to that. The log ends with:\n{string.Join('\n', Lines.TakeLast(10))}");
    }
}
