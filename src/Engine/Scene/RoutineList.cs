namespace Sixfold.Engine;

/// <summary>The routines under way, in the order in which they began.</summary>
sealed class RoutineList
{
    readonly List<Routine> routines = [];

    public int Count => routines.Count;

    public void Add(Routine routine) => routines.Add(routine);

    public void StopAll(Component owner)
    {
        // What a routine does when it is stopped may begin another.
        for (var i = 0; i < routines.Count; i++)
            if (ReferenceEquals(routines[i].Owner, owner))
                routines[i].Stop();
    }

    /// <summary>Routines begun meanwhile have run their first step already and wait for the next tick.</summary>
    public void Advance(float elapsed, bool endOfTick)
    {
        var count = routines.Count;
        for (var i = 0; i < count; i++)
            if (routines[i].WaitsForEndOfTick == endOfTick)
                routines[i].Advance(elapsed);
        routines.RemoveAll(static routine => routine.IsFinished);
    }
}
