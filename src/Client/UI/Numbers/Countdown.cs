namespace Sixfold;

/// <summary>
/// Lets a label count down to a moment of the server's clock. What is hidden meanwhile, or stands still, shows the right time again at once.
/// </summary>
[ForScripts]
public sealed class Countdown : Component
{
    const int day = 86400;

    /// <summary>What stands for the time in a text, and what is written there.</summary>
    static readonly (string Mark, Func<int, string> Write)[] ways =
    [
        ("{0}", Write),
        ("{s}", static seconds => $"{seconds}"),
        ("{days}", RemainTime.SetDayLeftTime),
        ("{hours}", static seconds => TimeHelper.GetString(seconds)),
        ("{words}", static seconds => TimeHelper.GetStringToChinese(seconds)),
        ("{minutes}", static seconds => TimeHelper.GetStringToChineseNoSecond(seconds)),
    ];

    string mText = "";
    Action? mOver;
    int mEnd;
    int mShown = -1;

    /// <summary>Seconds that are left.</summary>
    public int Left => Math.Max(0, mEnd - TimeHelper.ServerTime);

    /// <param name="text">What the label says; {0} stands for the time, other marks for times that are written in other ways.</param>
    /// <param name="over">Called once when the time has run out, but not when there was none from the beginning. The player doesn't wait for what it asks.</param>
    public void Begin(int seconds, string text = "{0}", Action? over = null)
    {
        (mText, mOver, mEnd, mShown) = (text, over, TimeHelper.ServerTime + Math.Max(seconds, 0), -1);
        Enabled = seconds > 0;
        Write();
    }

    /// <param name="text">What the label says from now on.</param>
    public void Stop(string text)
    {
        (Enabled, mOver, mEnd) = (false, null, 0);
        Object.Get<Label>()!.Text = text;
    }

    /// <summary>"02:05:09", and from a day on "3天02:05:09".</summary>
    public static string Write(int seconds) => (seconds >= day ? $"{seconds / day}天" : "") + TimeHelper.GetString(seconds % day);

    protected override void OnStart() => Enabled &= mShown > 0;

    protected override void OnFrame(float elapsed)
    {
        if (Left == mShown)
            return;
        Write();
        if (mShown > 0)
            return;
        Enabled = false;
        if (mOver is { } over)
            Questions.AskAgain(over);
    }

    void Write()
    {
        mShown = Left;
        var text = mText;
        foreach (var (mark, write) in ways)
            if (text.Contains(mark, StringComparison.Ordinal))
                text = text.Replace(mark, write(mShown));
        Object.Get<Label>()!.Text = text;
    }
}
