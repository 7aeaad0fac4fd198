using System.Diagnostics;

namespace Sixfold.Bench;

static class Timing
{
    const int leastRounds = 9;

    /// <summary>The runtime compiles for speed only what has run for some seconds.</summary>
    static readonly TimeSpan leastTime = TimeSpan.FromSeconds(8);

    /// <summary>Processor time of one action by that of the other, so that what else runs on the machine counts for neither.</summary>
    public static double Ratio(Action action, Action reference) => Ratio(() => Work(action), () => Work(reference));

    /// <summary>One measure by the other: the best of several rounds each, taken in turns for long enough that both are fully compiled.</summary>
    public static double Ratio(Func<TimeSpan> action, Func<TimeSpan> reference)
    {
        var best = TimeSpan.MaxValue;
        var bestReference = TimeSpan.MaxValue;
        var began = Stopwatch.GetTimestamp();
        for (var round = 0; round < leastRounds || Stopwatch.GetElapsedTime(began) < leastTime; round++)
        {
            best = Min(best, action());
            bestReference = Min(bestReference, reference());
        }

        return best / bestReference;
    }

    static TimeSpan Work(Action action)
    {
        GC.Collect();
        var start = Environment.CpuUsage.TotalTime;
        action();
        return Environment.CpuUsage.TotalTime - start;
    }

    static TimeSpan Min(TimeSpan left, TimeSpan right) => left < right ? left : right;
}
