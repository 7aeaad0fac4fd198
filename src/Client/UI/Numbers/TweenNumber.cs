using System.Globalization;

namespace Sixfold;

/// <summary>Lets a label count from one number to another.</summary>
public abstract class TweenNumber<T> : Component where T : struct, IBinaryInteger<T>, IMinMaxValue<T>
{
    public Action? onFinished;

    /// <summary>Seconds of the count.</summary>
    public float delayTime = 1;
    public T from;
    public T to;

    /// <summary>Stands before or after the number.</summary>
    public string text = "";
    public bool isFore;

    /// <summary>Such as "N0"; empty for plain digits. A label once counted with a format keeps it.</summary>
    public string stringFormat = "";
    public Label? label;
    public float currentTime;
    public float currentValue;
    public float deltaValue;

    public string GetStringFormat(T number) =>
        number.ToString(string.IsNullOrEmpty(stringFormat) ? null : stringFormat, CultureInfo.InvariantCulture);

    public void SetEnable()
    {
        currentValue = float.CreateSaturating(from);
        deltaValue = float.CreateSaturating(to) - currentValue;
    }

    protected override void OnStart() => SetEnable();

    protected override void OnFrame(float elapsed)
    {
        if (label == null)
            return;
        currentTime += elapsed;
        if (delayTime > 0 && currentTime < delayTime)
        {
            currentValue += elapsed * deltaValue / delayTime;
            Show(T.CreateTruncating(currentValue));
            return;
        }

        Enabled = false;
        currentTime = 0;
        Show(to);
        onFinished?.Invoke();
    }

    private protected static void Start<TCounter>(Label label, T from, T to, float time, string text, bool isFore, Action? onFinish, string? format = null)
        where TCounter : TweenNumber<T>, new()
    {
        if (from == to)
            return;
        var counter = label.Object.GetOrAdd<TCounter>();
        (counter.delayTime, counter.currentTime, counter.from, counter.to) = (time, 0, from, to);
        (counter.text, counter.isFore, counter.label, counter.onFinished) = (text, isFore, label, onFinish);
        counter.stringFormat = format ?? counter.stringFormat;
        counter.Enabled = true;
        counter.SetEnable();
    }

    /// <summary>The number that a label shows; 0 when it shows anything but digits.</summary>
    private protected static T Shown(Label label) =>
        T.TryParse(label.Text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : T.Zero;

    /// <summary>The digits that a label shows, whatever stands between them.</summary>
    private protected static T Digits(Label label) =>
        T.TryParse(string.Concat(label.Text.Where(char.IsAsciiDigit)), NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : T.Zero;

    void Show(T number) => label!.Text = isFore ? text + GetStringFormat(number) : GetStringFormat(number) + text;
}
