/*
 * Schedules daily and single reminders with the server's clock five minutes ahead, and reads what
 * reached the desktop.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class ReminderTests : IDisposable
{
    readonly ClientHost host = new();

    public void Dispose()
    {
        NotificationHelper.CleanNotification();
        host.Dispose();
    }

    /// <summary>It is four in the morning here, and five minutes later at the server.</summary>
    [Fact]
    public void RemindersFollowTheServersClock()
    {
        var now = host.Clock.GetLocalNow().DateTime;
        TimeHelper.StartServerTimer(TimeHelper.ConvertDateTimeInt(now) + 300);
        NotificationHelper.NotificationMessage("over here", 3, 59, true);
        NotificationHelper.NotificationMessage("over there", 4, 4, true);
        NotificationHelper.NotificationMessage("noon", 12, 0, true);
        for (var hour = 1; hour <= 6; hour++)
            NotificationHelper.NotificationMessage("once", now.AddHours(hour), false);

        // Both early reminders are past at the server, 4:04 too, though it is only 4:00 here. Noon
        // and six single ones make seven. Noon is 475 minutes away, and five o'clock 55 instead of
        // 60.
        Assert.Equal(7, host.Desktop.Notifications.Count);
        Assert.Equal(("noon", TimeSpan.FromMinutes(8 * 60 - 5), TimeSpan.FromDays(1)), host.Desktop.Notifications[999910]);
        Assert.Equal(("once", TimeSpan.FromMinutes(55), null), host.Desktop.Notifications.Values.ElementAt(1));
        NotificationHelper.CleanNotification();
        Assert.Empty(host.Desktop.Notifications);
    }
}
