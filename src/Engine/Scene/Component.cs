namespace Sixfold.Engine;

/// <summary>
/// A behaviour of a scene object. Its steps are called by the stage; an exception in one is logged and ends only that call.
/// </summary>
[ForScripts]
public abstract class Component : Mortal
{
    bool enabled = true;

    /// <summary>The object that carries this component.</summary>
    public SceneObject Object { get; internal set; } = null!;

    internal bool IsCreated;
    internal bool IsStarted;
    internal bool IsShown;

    /// <summary>Off stops the frame and late steps; handlers, observers and routines go on.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value || IsDestroyed)
                return;
            enabled = value;
            Object?.Stage?.TreeChanged();
            Object?.Stage?.EnabledChanged(this);
        }
    }

    /// <summary>Whether the steps run: enabled on an object that is active with everything above it.</summary>
    public bool IsWorking => enabled && !IsDestroyed && Object is { IsShown: true };

    /// <summary>Inside the call that made it, once the whole copy stands with its fields set; on hidden objects too.</summary>
    protected internal virtual void OnCreated()
    {
    }

    /// <summary>Once, before the first tick in which it works; never inside the call that made or showed it.</summary>
    protected internal virtual void OnStart()
    {
    }

    /// <summary>Each time it begins to work: the first time right after <see cref="OnStart"/>.</summary>
    protected internal virtual void OnShown()
    {
    }

    protected internal virtual void OnFrame(float elapsed)
    {
    }

    /// <summary>After all frame steps, routines and motions of the tick.</summary>
    protected internal virtual void OnLate(float elapsed)
    {
    }

    protected internal virtual void OnHidden()
    {
    }

    /// <summary>Once, after the call that destroyed it is over; fields are still intact.</summary>
    protected internal virtual void OnDestroyed()
    {
    }

    /// <summary>Whether a click here does anything, and so is heard. By itself that is true of classes with an <see cref="OnClick"/> of their own.</summary>
    protected internal virtual bool AnswersClicks => StepKindsOf.Type(GetType()).HasFlag(StepKinds.Click);

    /// <summary>A click that hit this object.</summary>
    protected internal virtual void OnClick()
    {
    }

    public override void Destroy()
    {
        if (!IsDestroyed)
            Object.Remove(this);
    }

    /// <summary>Runs until its first wait now, then goes on by ticks. Ends when stopped or when this component is destroyed, not when it is hidden.</summary>
    public Routine StartRoutine(IEnumerator<Wait?> steps) => Routine.Start(this, steps);

    /// <summary>Ends all routines of this component.</summary>
    public void StopRoutines() => Object.Stage?.Routines.StopAll(this);
}
