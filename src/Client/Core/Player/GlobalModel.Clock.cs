namespace Sixfold;

public sealed partial class GlobalModel
{
    const long halfHour = TimeSpan.TicksPerHour / 2;

    DateTime? mLastMinute;

    /// <summary>Every second. A client that is left open learns of new hours and days, also after the device has slept.</summary>
    internal void WatchClock()
    {
        var now = TimeHelper.GetTime(TimeHelper.ServerTime);
        var minute = now.AddTicks(-(now.Ticks % TimeSpan.TicksPerMinute));
        if (mLastMinute is { } last && last != minute)
        {
            if (last.Date != minute.Date)
                News.Tell(new DayBegan());
            if (last.Hour != minute.Hour || last.Date != minute.Date)
                News.Tell(new HourBegan(minute.Hour));
            if (last.Ticks / halfHour != minute.Ticks / halfHour)
                News.Tell(new HalfHourBegan());
            // Countdowns may have ended.
            Waiting.AskAgain();
        }

        mLastMinute = minute;
    }
}
