namespace Sixfold.Engine;

public sealed partial class ScriptState
{
    const int WholeRound = 2;
    const int Step = 5;
    const int StepSize = 64;
    const int TicksBetweenRounds = 600;

    int ticksSinceRound;
    bool isCollecting;

    /// <summary>Collects the garbage of the scripts, and lets go in them what the client no longer holds.</summary>
    public void Collect()
    {
        if (IsClosed)
            return;
        values.Sweep(running);
        _ = Lua.Collect(running, WholeRound, 0);
        objects.Sweep(running);
    }

    /// <summary>
    /// Called every tick. To the scripts' collector a whole screen of the client weighs a few bytes, so it would keep closed
    /// ones for hours. While scripts hold any object, it makes a round every ten seconds, in small steps.
    /// </summary>
    internal void CollectSome()
    {
        if (IsClosed)
            return;
        if (!isCollecting)
        {
            if (++ticksSinceRound < TicksBetweenRounds || objects.Count == 0)
                return;
            ticksSinceRound = 0;
            values.Sweep(running);
        }

        isCollecting = Lua.Collect(running, Step, StepSize) == 0;
        if (!isCollecting)
            objects.Sweep(running);
    }
}
