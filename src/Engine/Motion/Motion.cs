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
    bool isListed;

    public bool IsRunning { get; private set; }

    protected internal abstract MotionOrder Order { get; }

    protected abstract void Advance(float elapsed);

    protected void Run()
    {
        IsRunning = !IsDestroyed;
        if (!IsRunning || isListed || Object.Stage is not { } stage)
            return;
        isListed = true;
        stage.Run(this);
    }

    protected void Halt() => IsRunning = false;

    internal void Step(float elapsed)
    {
        if (IsDestroyed)
            Halt();
        if (IsRunning && IsWorking)
            Guarded(elapsed);
        isListed = IsRunning;
    }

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
