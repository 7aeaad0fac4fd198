namespace Sixfold.Engine;

/// <summary>How many ticks are due as real time goes by.</summary>
sealed class TickClock
{
    const int mostAtOnce = 5;

    // A tick may come this early, so that a display of 60 pictures a second gets a new one each time.
    const double slack = 0.002;

    double owed;

    /// <summary>Seconds until the next tick.</summary>
    public double Wait => Stage.TickLength - slack - owed;

    /// <summary>After a hitch the rest is dropped.</summary>
    public int Advance(double seconds)
    {
        owed += seconds;
        var due = (int)((owed + slack) / Stage.TickLength);
        owed -= due * Stage.TickLength;
        return Math.Min(due, mostAtOnce);
    }
}
