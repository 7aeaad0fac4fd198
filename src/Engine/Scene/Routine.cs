/*
 * Runs an iterator step by step, where the value it yields says what to wait for before the next
 * step. Start takes the first step at once and hands an unfinished routine to the stage, and
 * Advance takes the later ones. Being a Wait itself, it is over for others as soon as it is
 * finished, whether by its end, Stop or an exception.
 */
namespace Sixfold.Engine;

/// <summary>Work of a component that spreads over ticks. Another routine can wait for it.</summary>
public sealed class Routine : Wait
{
    readonly Component owner;
    readonly IEnumerator<Wait?> steps;
    Wait? wait;
    long steppedAt;

    Routine(Component owner, IEnumerator<Wait?> steps)
    {
        this.owner = owner;
        this.steps = steps;
    }

    public bool IsFinished { get; private set; }

    internal Component Owner => owner;

    long Ticks => owner.Object.Stage!.Ticks;

    internal bool WaitsForEndOfTick => !IsFinished && ReferenceEquals(wait, EndOfTick);

    public void Stop()
    {
        if (IsFinished)
            return;
        // Set before Dispose, which runs the iterator's finally blocks: a Stop from there returns
        // at once.
        IsFinished = true;
        steps.Dispose();
    }

    protected internal override bool IsOver(float elapsed) => IsFinished;

    internal static Routine Start(Component owner, IEnumerator<Wait?> steps)
    {
        var routine = new Routine(owner, steps);
        if (owner.IsDestroyed || owner.Object.Stage is not { } stage)
        {
            // Without a living owner on a stage no step is taken, and whoever waits for it goes
            // on.
            routine.IsFinished = true;
            return routine;
        }

        routine.Step();
        if (!routine.IsFinished)
            stage.Routines.Add(routine);
        return routine;
    }

    /// <summary>
    /// A wait for the end of the tick goes on at any call, even in the tick of its last step, so
    /// the caller must choose the moment. A yielded null waits for the next tick.
    /// </summary>
    internal void Advance(float elapsed)
    {
        if (owner.IsDestroyed)
            Stop();
        // One that took a step earlier in this tick has waited for nothing yet.
        if (!IsFinished && (WaitsForEndOfTick || (steppedAt != Ticks && (wait is null || wait.IsOver(elapsed)))))
            Step();
    }

    void Step()
    {
        steppedAt = Ticks;
        try
        {
            if (steps.MoveNext())
                wait = steps.Current;
            else
                IsFinished = true;
        }
        catch (Exception exception)
        {
            IsFinished = true;
            Log.Error($"A routine of {owner.GetType().Name} failed", exception);
        }
    }
}
