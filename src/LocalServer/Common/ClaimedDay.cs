namespace Sixfold.LocalServer.Features;

/// <summary>What a player has had of rewards that each day brings anew. What was earned and never claimed goes to the reward center.</summary>
public abstract class ClaimedDay
{
    public DateOnly Day;

    protected abstract void BeginDay();

    /// <summary>As it is today.</summary>
    /// <param name="left">What was earned on its day and isn't claimed.</param>
    internal static T Of<T>(Player player, string title, Func<T, IEnumerable<string>> left) where T : ClaimedDay, new()
    {
        var (state, today) = (player.Part<T>(), player.World.Today);
        if (state.Day == today)
            return state;
        List<string> missed = [.. left(state)];
        state.Day = today;
        state.BeginDay();
        if (missed.Count > 0)
            RewardCenter.Keep(player, title, missed);
        return state;
    }
}
