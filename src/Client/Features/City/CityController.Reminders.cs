/*
 * Hands the rows of XmlNotification to the system as reminders when the game pauses, and clears
 * notifications when it resumes. OnPause sends every row through Remind, which sorts by push_rule:
 * a delay counted from now, or a time of day that the second Remind schedules. Rows with another
 * rule or an unreadable time are skipped.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>Reminders of the system for the time in which nobody looks at the game.</summary>
public sealed partial class CityController
{
    const int atTime = 1;
    const int afterPause = 2;

    static readonly DayOfWeek[] mWeek =
    [
        DayOfWeek.Monday, DayOfWeek.Tuesday, DayOfWeek.Wednesday, DayOfWeek.Thursday, DayOfWeek.Friday, DayOfWeek.Saturday, DayOfWeek.Sunday,
    ];

    static void OnPause(object? isPaused)
    {
        if (isPaused is true)
            XmlModel.GetAll<XmlNotification>().ForEach(Remind);
        else
            NotificationHelper.CleanNotification();
    }

    static void Remind(XmlNotification row)
    {
        if (row.push_rule == afterPause)
            NotificationHelper.NotificationMessage(row.push_desc, Services.Clock.GetLocalNow().DateTime.AddSeconds(row.push_until_time), false);
        else if (row.push_rule == atTime && TimeOnly.TryParse(row.push_time, CultureInfo.InvariantCulture, out var time))
            Remind(row, time);
    }

    static void Remind(XmlNotification row, TimeOnly time)
    {
        if (row.push_everyday < 1)
        {
            NotificationHelper.NotificationMessage(row.push_desc, time.Hour, time.Minute, true);
            return;
        }

        var now = Services.Clock.GetLocalNow().DateTime;
        // push_everyday counts from Monday as 1. On a Wednesday (index 2) a row for Monday gives 1
        // - 1 - 2 = -2, so 5 days ahead; today's minute, once begun, moves to next week.
        var days = row.push_everyday - 1 - Array.IndexOf(mWeek, now.DayOfWeek);
        if (days < 0 || (days == 0 && time <= new TimeOnly(now.Hour, now.Minute)))
            days += 7;
        NotificationHelper.NotificationMessage(row.push_desc, now.Date.AddDays(days) + time.ToTimeSpan(), false);
    }
}
