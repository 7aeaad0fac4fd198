namespace Sixfold.Engine;

/// <summary>
/// Leads one value of an object from a start to an end. One of each kind per object.
/// Beginning again runs once from the present value and keeps delay, easing and curve as they were last set.
/// </summary>
public abstract class Tween : Motion
{
    public float Time = 1;

    /// <summary>Counted at every beginning; meanwhile the value stays as it is.</summary>
    public float Delay;
    public Easing Ease;
    public Curve? Curve;
    public Repeat Repeat;
    public Play Play;

    /// <summary>How often a second the value changes, 0 for every tick. What never ends costs a picture with each change.</summary>
    public float Rate;

    [Copied] Handlers<Tween>? ended;
    [Copied] float progress;
    [Copied] int direction = 1;
    [Copied] float wait;
    float owed;
    [Copied] bool isArmed;

    /// <summary>Called when it arrives, if it doesn't repeat; a one-shot handler is off the list before its call.</summary>
    public Handlers<Tween> Ended => ended ??= new Handlers<Tween>();

    protected internal sealed override MotionOrder Order => MotionOrder.Tween;

    /// <summary>From the beginning, with the values that are set.</summary>
    public void Restart()
    {
        progress = 0;
        PlayForward();
        if (Time <= 0 && Delay <= 0)
            Show(1);
    }

    /// <summary>On from where it stands.</summary>
    public void PlayForward() => Begin(1);

    /// <summary>Back from where it stands to the start value.</summary>
    public void PlayBackward() => Begin(-1);

    /// <summary>Shows the value at which its present direction begins, without running.</summary>
    public void Rewind()
    {
        progress = direction > 0 ? 0 : 1;
        Halt();
        Show(progress);
    }

    /// <summary>The value stays; no end call.</summary>
    public void Stop() => Halt();

    protected internal override void OnShown()
    {
        if (Play == Play.Shown)
            Restart();
    }

    /// <summary>Sets the value for a progress of 0 to 1; easing and curves may overshoot.</summary>
    protected abstract void Apply(float progress);

    /// <summary>The object's tween of this kind; one that code adds does not run by itself at every showing.</summary>
    protected static T On<T>(SceneObject target) where T : Tween, new()
    {
        if (target.Get<T>() is { } tween)
        {
            tween.Repeat = Repeat.Once;
            return tween;
        }

        tween = target.Add<T>();
        tween.Play = Play.Code;
        return tween;
    }

    // The first tick only arms it: delay and easing may still be set by then, and a long tick must not swallow it.
    protected sealed override void Advance(float elapsed)
    {
        if (!isArmed)
        {
            isArmed = true;
            wait = Delay;
            if (wait <= 0)
                Show(Time > 0 ? progress : direction > 0 ? 1 : 0);
            return;
        }

        owed += elapsed;
        // All of one rate move at the same tick: one new picture does for them all.
        if (Rate > 0 && Object.Stage!.Ticks % Math.Max((long)MathF.Round(1 / (Rate * Stage.TickLength)), 1) != 0)
            return;
        wait -= owed;
        owed = 0;
        if (wait >= 0)
            return;
        progress += Time > 0 ? direction * -wait / Time : direction;
        wait = 0;
        if (progress is > 0 and < 1)
            Show(progress);
        else
            Arrive();
    }

    void Arrive()
    {
        if (Repeat == Repeat.Once)
        {
            progress = Math.Clamp(progress, 0, 1);
            Show(progress);
            Halt();
            ended?.Invoke(this);
            return;
        }

        var past = progress < 0 ? -progress : progress - 1;
        past -= MathF.Floor(past);
        if (Repeat == Repeat.PingPong)
            direction = -direction;
        progress = direction > 0 ? past : 1 - past;
        Show(progress);
    }

    void Begin(int newDirection)
    {
        direction = newDirection;
        isArmed = false;
        Run();
    }

    void Show(float at)
    {
        var eased = Ease.At(at);
        Apply(Curve?.At(eased) ?? eased);
    }
}
