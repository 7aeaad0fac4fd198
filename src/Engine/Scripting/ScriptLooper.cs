namespace Sixfold.Engine;

/// <summary>Raises the scripts' events of every tick and moves their routines on.</summary>
public sealed class ScriptLooper
{
    readonly ScriptState state;
    readonly Action<float> frame;
    readonly Action<float> late;
    readonly Action<float> step;
    readonly Action<bool, float> routines;

    internal ScriptLooper(ScriptState state, ScriptFunction frame, ScriptFunction late, ScriptFunction step, ScriptFunction routines)
    {
        this.state = state;
        this.frame = frame.As<Action<float>>();
        this.late = late.As<Action<float>>();
        this.step = step.As<Action<float>>();
        this.routines = routines.As<Action<bool, float>>();
    }

    /// <summary>Also moves on the routines that wait for frames or seconds.</summary>
    public void Frame(float elapsed)
    {
        frame(elapsed);
        routines(false, elapsed);
    }

    public void Late(float elapsed) => late(elapsed);

    public void Fixed(float elapsed) => step(elapsed);

    /// <summary>After the picture of a tick: moves on the routines that wait for this moment.</summary>
    public void EndOfFrame()
    {
        routines(true, 0);
        state.CollectSome();
    }
}
