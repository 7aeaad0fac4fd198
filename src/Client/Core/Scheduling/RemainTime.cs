namespace Sixfold;

/// <summary>Texts of the time that is left, in seconds.</summary>
[ForScripts]
public static class RemainTime
{
    /// <summary>1天01时01分01秒.</summary>
    public static string SetDayLeftTime(int time) => $"{time / 86400}天{time % 86400 / 3600:00}时{SetMinute(time)}";

    /// <summary>1时02分05秒, without whole days.</summary>
    public static string SetHourLeftTime(int time) => $"{time % 86400 / 3600}时{SetMinute(time)}";

    /// <summary>1:02:05, without whole days.</summary>
    public static string SetHourLeftTimeStr(int time) => $"{time % 86400 / 3600}:{time % 3600 / 60:00}:{time % 60:00}";

    /// <summary>2分05秒, without whole hours.</summary>
    public static string SetMinLeftTime(int time) => $"{time % 3600 / 60}分{time % 60:00}秒";

    static string SetMinute(int time) => $"{time % 3600 / 60:00}分{time % 60:00}秒";
}
