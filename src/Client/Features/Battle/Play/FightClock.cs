namespace Sixfold;

/// <summary>Calls the later steps of a fight. It stands still while the fight is hidden, as its motions do.</summary>
sealed class FightClock
{
    readonly List<(double Due, Action Step)> waiting = [];
    double now;

    public void Call(float seconds, Action step) => waiting.Add((now + seconds, step));

    /// <summary>What a step asks for waits for the next tick at least.</summary>
    public void Advance(float elapsed)
    {
        now += elapsed;
        var index = 0;
        for (var left = waiting.Count; left > 0; left--)
        {
            if (waiting[index].Due > now)
            {
                index++;
                continue;
            }

            var step = waiting[index].Step;
            waiting.RemoveAt(index);
            step();
        }
    }
}
