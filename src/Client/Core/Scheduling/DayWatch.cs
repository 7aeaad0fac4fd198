namespace Sixfold;

/// <summary>Tells the days of the server apart, for whoever keeps what is counted by day.</summary>
sealed class DayWatch
{
    DateTime day = Today;

    static DateTime Today => TimeHelper.GetTime(TimeHelper.ServerTime).Date;

    /// <summary>True once when a day has begun.</summary>
    public bool IsNew()
    {
        var before = day;
        day = Today;
        return day != before;
    }
}
