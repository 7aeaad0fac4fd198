/*
 * Offers three ways to begin a count, which differ in where it starts; the counting is done by the
 * base class. For a label that says "1,234", the first starts at 0 and the one with a format at
 * 1234.
 */
namespace Sixfold;

/// <summary>Counts 64-bit numbers.</summary>
[ForScripts]
public class UITweenLongNumber : TweenNumber<long>
{
    /// <summary>From the number that the label shows.</summary>
    public static void Begin(Label label, long to, float time, string text = "", bool isFore = false, Action? onFinish = null) =>
        Start<UITweenLongNumber>(label, Shown(label), to, time, text, isFore, onFinish);

    /// <summary>
    /// The label's present text plays no part here.
    /// </summary>
    public static void Begin(Label label, long from, long to, float time, string text = "", bool isFore = false, Action? onFinish = null) =>
        Start<UITweenLongNumber>(label, from, to, time, text, isFore, onFinish);

    /// <summary>From the digits in the label's text.</summary>
    public static void Begin(Label label, long to, string format, float time, string text = "", bool isFore = false, Action? onFinish = null) =>
        Start<UITweenLongNumber>(label, Digits(label), to, time, text, isFore, onFinish, format);
}
