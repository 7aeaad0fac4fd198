using System.Text.Json.Serialization;

namespace Sixfold.LocalServer.Features;

/// <summary>One event of lists/events.xml, from the first of its days to the last.</summary>
public sealed class EventRun
{
    public int Id;

    /// <summary>Earlier than anything for an event that always runs.</summary>
    public DateOnly First;
    public DateOnly Last;

    /// <summary>Which of its kinds it is this time, from 1 on.</summary>
    public int Series;

    [JsonIgnore]
    public bool IsEndless => Last == DateOnly.MaxValue;

    /// <summary>Which of its days it is, from 1 on.</summary>
    public int Day(World world) => world.Today.DayNumber - First.DayNumber + 1;

    /// <summary>Seconds until it ends; 0 when it never does.</summary>
    public int Left(World world) => IsEndless ? 0 : world.UntilEndOf(Last);

    /// <summary>The player's state in this run; each run begins anew.</summary>
    public T Of<T>(Player player) where T : EventState, new()
    {
        var state = player.Part<T>();
        state.Update(First);
        return state;
    }

    /// <summary>The same for events that share a page: each has a state of its own among these.</summary>
    public T Of<T>(SortedDictionary<int, T> states) where T : EventState, new()
    {
        if (!states.TryGetValue(Id, out var state))
            states[Id] = state = new T();
        state.Update(First);
        return state;
    }
}
