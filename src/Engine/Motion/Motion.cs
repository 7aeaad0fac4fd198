namespace Sixfold.Engine;

/// <summary>In this order motions advance within a tick.</summary>
public enum MotionOrder
{
    Tween,
    Spring,
    Clip,
    Skeleton,
}

/// <summary>A component that changes its object a little in every tick while it runs. It stands still while hidden or disabled.</summary>
public abstract class Motion : Component
{
    [Copied] bool isRunning;
    bool isListed;

    public bool IsRunning => isRunning;

    protected internal abstract MotionOrder Order { get; }

    protected abstract void Advance(float elapsed);

    /// <summary>The copy of a moving object moves on.</summary>
    protected internal override void OnCreated()
    {
        if (isRunning)
            Run();
    }

    protected void Run()
    {
        isRunning = !IsDestroyed;
        if (!isRunning || isListed || Object.Stage is not { } stage)
            return;
        isListed = true;
        stage.Run(this);
    }

    protected void Halt() => isRunning = false;

    internal void Step(float elapsed)
    {
        if (IsDestroyed)
            Halt();
        if (isRunning && IsWorking)
            Guarded(elapsed);
    }

    /// <summary>True once it no longer runs; only then may it be listed again.</summary>
    internal bool Leaves() => !(isListed = isRunning);

    void Guarded(float elapsed)
    {
        try
        {
            Advance(elapsed);
        }
        catch (Exception exception)
        {
            Halt();
            Log.Error($"A motion on {Object.FullPath} failed", exception);
        }
    }
}
