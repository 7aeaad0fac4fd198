/*
 * Counts frame time from Begin until the delay is reached, then disables itself and runs the
 * callback.
 */
namespace Sixfold;

/// <summary>One delayed call of an object. Beginning again replaces time and callback.</summary>
[ForScripts]
public class UIDelayCall : Component
{
    public float delayTime;
    public Action? onFinished;
    public float currentTime;

    public static UIDelayCall Begin(SceneObject target, float time, Action onFinished)
    {
        var call = target.GetOrAdd<UIDelayCall>();
        call.delayTime = time;
        call.currentTime = 0;
        call.onFinished = onFinished;
        call.Enabled = true;
        return call;
    }

    protected override void OnStart() => currentTime = 0;

    protected override void OnFrame(float elapsed)
    {
        currentTime += elapsed;
        // A delay of 0 ends on the first frame step.
        if (delayTime != 0 && currentTime < delayTime)
            return;
        // Must come before the callback, which may call Begin on this object again; disabling
        // afterwards would stop the new delay.
        Enabled = false;
        currentTime = 0;
        onFinished?.Invoke();
    }
}
