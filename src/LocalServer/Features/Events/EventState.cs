namespace Sixfold.LocalServer.Features;

/// <summary>What a player has done in an event. Ask for it with <see cref="EventRun.Of{T}"/>, and it is of that run.</summary>
public abstract class EventState
{
    /// <summary>The first day of the run.</summary>
    public DateOnly Run;

    protected abstract void BeginRun();

    internal void Update(DateOnly run)
    {
        if (Run == run)
            return;
        Run = run;
        BeginRun();
    }
}
