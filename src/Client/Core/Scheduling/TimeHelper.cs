using System.Globalization;
using System.Text;

namespace Sixfold;

/// <summary>The server's clock in whole seconds, which every countdown goes by, and texts of times.</summary>
[ForScripts]
public static class TimeHelper
{
    const string days = "日一二三四五六";

    static int _serverTime;

    /// <summary>Set by every reply, and ticking on in between. Before the first reply it starts from this device's clock.</summary>
    public static int ServerTime
    {
        get
        {
            if (_serverTime == 0)
            {
                ServerTime = (int)GetLocalTimestamp2();
                DebugUtil.LogColor("无法获取服务器时间,使用本地时间:" + _serverTime);
            }

            return _serverTime;
        }
        set
        {
            _serverTime = value;
            UpdateManager.GetInstance().RemoveTimerHandler(OnServerTimerHandler);
            UpdateManager.GetInstance().AddTimerHandler(OnServerTimerHandler, 1, -1);
        }
    }

    /// <summary>A reply's time, in seconds.</summary>
    public static void StartServerTimer(long time) => ServerTime = unchecked((int)time);

    public static void OnServerTimerHandler() => _serverTime++;

    public static long GetLocalTimestamp2() => Services.Clock.GetUtcNow().ToUnixTimeSeconds();

    /// <summary>Unix time of a local date.</summary>
    public static long ConvertDateTimeInt(DateTime dateTime)
    {
        var local = DateTime.SpecifyKind(dateTime, DateTimeKind.Unspecified);
        return (long)(local - Services.Clock.LocalTimeZone.GetUtcOffset(local) - DateTime.UnixEpoch).TotalSeconds;
    }

    /// <summary>Local date of a Unix time.</summary>
    public static DateTime GetTime(long time) => TimeZoneInfo.ConvertTimeFromUtc(DateTime.UnixEpoch.AddSeconds(time), Services.Clock.LocalTimeZone);

    /// <summary>Today's day of the week: 0 is Sunday.</summary>
    public static int Week() => (int)Services.Clock.GetLocalNow().DayOfWeek;

    public static int WeekByTime(long time) => (int)GetTime(time).DayOfWeek;

    public static int GetCDByTime(int hour, int min, int second) => hour * 3600 + min * 60 + second;

    /// <summary>01:02:05; hours are not wrapped at 24.</summary>
    public static string GetString(long second) => $"{second / 3600:00}:{second % 3600 / 60:00}:{second % 60:00}";

    /// <summary>1天1时1分1秒.</summary>
    public static string GetStringToChinese(long second) => $"{GetStringToChineseNoSecond(second)}{second % 60}秒";

    public static string GetStringToChineseNoSecond(long second) => $"{second / 86400}天{second % 86400 / 3600}时{second % 3600 / 60}分";

    /// <summary>Day numbers separated by commas become day characters: 1,3,0 gives 一，三，日.</summary>
    public static string GetWeekString(string weekStr)
    {
        var text = new StringBuilder();
        foreach (var part in weekStr.Split(','))
            if (int.TryParse(part, NumberStyles.Integer, CultureInfo.InvariantCulture, out var day) && day is >= 0 and <= 6)
                text.Append(text.Length == 0 ? "" : "，").Append(days[day]);
        return text.ToString();
    }
}
