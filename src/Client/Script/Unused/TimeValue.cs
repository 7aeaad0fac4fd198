namespace Sixfold;

/// <summary>A countdown. Its hours are not wrapped at 24.</summary>
[ForScripts]
public sealed class TimeValue
{
    public const int HOUR = 24;
    public const int MINUTE = 60;
    public const int SECOND = 60;
    public const int HOUR_SECOND = 3600;
    public const int DAY_SECOND = 86400;

    public int mHour;
    public int mMinute;
    public int mSecond;
    public int mAllSecond;

    public TimeValue()
    {
    }

    public TimeValue(int hour, int minute, int second) => SetTime(hour, minute, second);

    public TimeValue(int allSecond) => SetTime(allSecond);

    public int AllSecond => mAllSecond;

    public bool IsEqualZero() => mAllSecond == 0;

    /// <summary>A part outside its range counts as 0.</summary>
    public void SetTime(int hour, int minute, int second)
    {
        mHour = Math.Max(hour, 0);
        mMinute = minute is >= 0 and < MINUTE ? minute : 0;
        mSecond = second is >= 0 and < SECOND ? second : 0;
        mAllSecond = TimeToSecond(this);
    }

    public void SetTime(int allSecond)
    {
        mAllSecond = Math.Max(allSecond, 0);
        mHour = mAllSecond / HOUR_SECOND;
        mMinute = mAllSecond % HOUR_SECOND / SECOND;
        mSecond = mAllSecond % SECOND;
    }

    public static int TimeToSecond(TimeValue time) => time.mHour * HOUR_SECOND + time.mMinute * SECOND + time.mSecond;

    public static TimeValue CalculateTime(int nTime) => new(nTime / HOUR_SECOND, nTime % HOUR_SECOND / SECOND, nTime % SECOND);

    /// <summary>One second less, in place; 0 stays 0.</summary>
    public static TimeValue operator --(TimeValue time)
    {
        time.SetTime(time.mAllSecond - 1);
        return time;
    }

    /// <summary>5:03:09, and from a day on 1d:2:03:04.</summary>
    public override string ToString() => mHour < HOUR
        ? $"{mHour}:{mMinute:00}:{mSecond:00}"
        : $"{mHour / HOUR}d:{mHour % HOUR}:{mMinute:00}:{mSecond:00}";

    /// <summary>As <see cref="ToString"/>, but below an hour 2:05 unless the hour is asked for.</summary>
    public static string FormatPrint(int allSecond, bool isShowHour)
    {
        var time = new TimeValue(allSecond);
        return time.mHour == 0 && !isShowHour ? $"{time.mMinute}:{time.mSecond:00}" : time.ToString();
    }

    /// <summary>The largest unit alone: 2h, 59m or 59s.</summary>
    public static string FormatSimpleTime(int allSecond) => allSecond switch
    {
        >= HOUR_SECOND => $"{allSecond / HOUR_SECOND}h",
        >= SECOND => $"{allSecond / SECOND}m",
        _ => $"{allSecond}s",
    };
}
