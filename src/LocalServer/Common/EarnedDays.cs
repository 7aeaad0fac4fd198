namespace Sixfold.LocalServer.Features;

/// <summary>For events whose rewards are earned anew each day: what the player has had on its present one. What was left of earlier days goes to the reward center.</summary>
public abstract class EarnedDays : EventState
{
    public DateOnly Day;
    public SortedSet<int> Taken = [];

    protected virtual void BeginDay() => Taken = [];

    protected sealed override void BeginRun()
    {
        Day = Run;
        BeginDay();
    }

    /// <summary>The last day counts for an event that is over.</summary>
    /// <param name="left">What was earned on a day and isn't among the taken ones.</param>
    internal static T Of<T>(Player player, EventRun run, Func<DateOnly, SortedSet<int>, IEnumerable<string>> left) where T : EarnedDays, new()
    {
        var state = run.Of<T>(player);
        var today = player.World.Today < run.Last ? player.World.Today : run.Last;
        // This machine's clock was ahead once.
        if (state.Day > today)
            state.Day = today;
        List<string> missed = [];
        while (state.Day < today)
        {
            if (state.Day >= player.FirstDay)
                missed.AddRange(left(state.Day, state.Taken));
            state.Day = state.Day.AddDays(1);
            state.BeginDay();
        }

        if (missed.Count > 0)
            RewardCenter.Keep(player, Calendar.Row(player.World, run.Id)!.Text("name"), missed);
        return state;
    }
}
