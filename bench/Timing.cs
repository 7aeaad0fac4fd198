using System.Diagnostics;

namespace Sixfold.Bench;

static class Timing
{
    /// <summary>Time of one action by time of the other: the best of several rounds each, taken in turns.</summary>
    public static double Ratio(Action action, Action reference, int rounds = 9)
    {
        var best = double.MaxValue;
        var bestReference = double.MaxValue;
        for (var round = 0; round < rounds; round++)
        {
            best = Math.Min(best, Time(action));
            bestReference = Math.Min(bestReference, Time(reference));
        }

        return best / bestReference;
    }

    static double Time(Action action)
    {
        GC.Collect();
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }
}
