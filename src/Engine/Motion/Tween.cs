namespace Sixfold.Engine;

/// <summary>
/// Leads one value of an object from a start to an end. One of each kind per object.
/// Beginning again runs from the present value and keeps delay, easing and curve as they were last set.
/// </summary>
public abstract class Tween : Motion
{
    public float Time = 1;
    public float Delay;
    public Easing Ease;
    public Curve? Curve;
    public Repeat Repeat;
    public Play Play;

    /// <summary>Called each time it arrives; a one-shot handler is off the list before its call.</summary>
    public Handlers<Tween> Ended => ended ??= new Handlers<Tween>();

    [Copied] Handlers<Tween>? ended;

    protected internal sealed override MotionOrder Order => MotionOrder.Tween;

    /// <summary>From the beginning, with the values that are set.</summary>
    public void Restart()
    {
    }

    public void PlayForward()
    {
    }

    public void PlayBackward()
    {
    }

    /// <summary>The value stays; no end call.</summary>
    public void Stop() => Halt();

    protected override void Advance(float elapsed)
    {
    }

    /// <summary>Sets the value for a progress of 0 to 1; easing and curves may overshoot.</summary>
    protected abstract void Apply(float progress);
}
