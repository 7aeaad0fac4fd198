namespace Sixfold;

/// <summary>Reminders that the system shows while the game is away.</summary>
[ForScripts]
public static class NotificationHelper
{
    const int firstId = 999910;

    static readonly TimeSpan day = TimeSpan.FromDays(1);
    static readonly List<int> mListPushKey = [];

    /// <summary>Today at this time; a time that is over is left out.</summary>
    public static void NotificationMessage(string message, int hour, int minute, bool isRepeatDay) =>
        Remind(message, Services.Clock.GetLocalNow().Date.AddMinutes(hour * 60 + minute), isRepeatDay);

    public static void NotificationMessage(string message, DateTime newDate, bool isRepeatDay)
    {
        if (newDate > Services.Clock.GetLocalNow().DateTime)
            Remind(message, newDate, isRepeatDay);
    }

    public static void CleanNotification()
    {
        foreach (var id in mListPushKey)
            Services.Desktop.CancelNotification(id);
        mListPushKey.Clear();
    }

    /// <summary>The server's clock decides how long it is until then.</summary>
    static void Remind(string message, DateTime date, bool isRepeatDay)
    {
        var delay = TimeHelper.ConvertDateTimeInt(date) - TimeHelper.ServerTime;
        if (delay < 1)
            return;
        var id = NextId();
        mListPushKey.Add(id);
        Services.Desktop.Notify(id, Config.GameName, message, TimeSpan.FromSeconds(delay), isRepeatDay ? day : null);
    }

    static int NextId()
    {
        if (mListPushKey.Count == 0)
            return firstId;
        var last = mListPushKey[^1];
        return last <= (int.MaxValue - firstId) / 10 ? last * 10 + firstId : last + 1;
    }
}
