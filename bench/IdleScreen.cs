namespace Sixfold.Bench;

/// <summary>Bytes that a screen on which nothing moves allocates in a tick. Should be 0.</summary>
sealed class IdleScreen : IBenchLine
{
    const int ticks = 600;

    public string Name => "bytes allocated by an idle tick";

    public double Measure()
    {
        using var host = FullScreen.Open();
        var stage = host.Stage;
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < ticks; i++)
            stage.Tick(Stage.TickLength);
        return (double)(GC.GetAllocatedBytesForCurrentThread() - before) / ticks;
    }
}
