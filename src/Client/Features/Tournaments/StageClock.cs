namespace Sixfold;

/// <summary>What the cards of the top fight say about today.</summary>
static class StageClock
{
    const int minute = 60;
    const int hour = 60 * minute;
    const int day = 24 * hour;

    /// <summary>Each day's fights end then, and results are worked out before.</summary>
    const int evening = 23 * hour + 30 * minute;
    const int processing = 1800;

    /// <summary>On Thursdays the elite match is over, and guessing begins.</summary>
    const int guesses = 20 * hour + 30 * minute;

    /// <summary>On Wednesdays and Saturdays it goes on until the next evening.</summary>
    const int nextEvening = day + 21 * hour + 54 * minute;

    /// <summary>Nobody fights any more today.</summary>
    public static bool IsEvening => TimeHelper.GetTime(TimeHelper.ServerTime).TimeOfDay.TotalSeconds >= evening;

    /// <param name="now">Server time.</param>
    /// <param name="dots">That run behind the words.</param>
    /// <returns>The card from 1 on, and its text; 0 on Sundays.</returns>
    public static (int Card, string Text) Tell(int now, string dots)
    {
        var time = TimeHelper.GetTime(now);
        var (card, until) = time.DayOfWeek switch
        {
            DayOfWeek.Monday or DayOfWeek.Tuesday => (1, evening),
            DayOfWeek.Wednesday => (2, nextEvening),
            DayOfWeek.Thursday => time.TimeOfDay.TotalSeconds < guesses ? (2, guesses) : (3, day + evening),
            DayOfWeek.Friday => (3, evening),
            DayOfWeek.Saturday => (3, nextEvening),
            _ => (0, 0),
        };
        var left = (int)(TimeHelper.ConvertDateTimeInt(time.Date.AddSeconds(until)) - now);
        var clock = TimeHelper.GetString(left);
        var isGuessing = card == 3 && time.DayOfWeek != DayOfWeek.Saturday;
        return (card, card == 0 ? ""
            : left <= 0 ? $"数据处理中{dots}"
            : time.DayOfWeek == DayOfWeek.Monday ? left > processing ? $"预选赛将在{clock}后开始" : $"数据处理中{dots}({clock})"
            : $"{(left <= processing ? "数据处理中" : isGuessing ? "竞猜进行中" : "比赛进行中")}{dots}({clock}后结束)");
    }
}
