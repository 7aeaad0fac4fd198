/*
 * Begin puts a tween on the bar's object, or takes over the one already there, and sets it going
 * from the bar's present value. OnFrame then adds a share of deltaValue for the time elapsed, and
 * once delayTime has passed it sets the exact target.
 */
namespace Sixfold;

/// <summary>Moves a bar to a new fill, through whole turns first when it is told to.</summary>
[ForScripts]
public class UITweenBar : Component
{
    const int mostTurns = 10;

    public Action? onFinished;
    public float delayTime = 1;
    public float from;
    public float to;

    /// <summary>Whole turns.</summary>
    public int count;
    public Bar? bar;
    public float currentTime;
    public float currentValue;
    public float deltaValue;

    public static void Begin(Bar bar, float to, float time, int count = 0, Action? onFinish = null)
    {
        to = Math.Clamp(to, 0, 1);
        if (bar.Value == to)
            return;
        var tween = bar.Object.GetOrAdd<UITweenBar>();
        (tween.bar, tween.currentTime, tween.delayTime, tween.onFinished) = (bar, 0, time, onFinish);
        (tween.from, tween.to, tween.count) = (bar.Value, to, Math.Clamp(count, 0, mostTurns));
        tween.Enabled = true;
        tween.SetEnable();
    }

    public void SetEnable()
    {
        currentValue = from;
        // From 0.75 to 0.25 with one turn gives 0.5: the bar fills up, begins again at empty and
        // goes on to 0.25.
        deltaValue = to - from + count;
    }

    protected override void OnStart() => SetEnable();

    protected override void OnFrame(float elapsed)
    {
        if (bar == null)
            return;
        currentTime += elapsed;
        if (delayTime <= 0 || currentTime >= delayTime)
        {
            // Switched off before the callback, so that a callback which begins another tween on
            // this bar leaves it running.
            Enabled = false;
            bar!.Value = to;
            onFinished?.Invoke();
            return;
        }

        currentValue += elapsed * deltaValue / delayTime;
        // Taking off one keeps what went past the end: 1.03 goes on as 0.03.
        if (deltaValue >= 0 && currentValue >= 1)
            currentValue--;
        else if (deltaValue < 0 && currentValue <= 0)
            currentValue++;
        bar!.Value = currentValue;
    }
}
