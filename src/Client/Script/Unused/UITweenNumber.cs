namespace Sixfold;

/// <summary>Counts 32-bit numbers.</summary>
[ForScripts]
public class UITweenNumber : TweenNumber<int>
{
    /// <summary>From the number that the label shows.</summary>
    public static void Begin(Label label, int to, float time, string text = "", bool isFore = false, Action? onFinish = null) =>
        Start<UITweenNumber>(label, Shown(label), to, time, text, isFore, onFinish);

    public static void Begin(Label label, int from, int to, float time, string text = "", bool isFore = false, Action? onFinish = null) =>
        Start<UITweenNumber>(label, from, to, time, text, isFore, onFinish);

    /// <summary>From the digits in the label's text.</summary>
    public static void Begin(Label label, int to, string format, float time, string text = "", bool isFore = false, Action? onFinish = null) =>
        Start<UITweenNumber>(label, Digits(label), to, time, text, isFore, onFinish, format);
}
