namespace Sixfold.LocalServer;

/// <summary>A player's state of which some counts for a single day. Whoever asks for it finds it as it is today.</summary>
public abstract class DailyState
{
    public DateOnly Day;

    /// <summary>Gives back what can be had a few times a day.</summary>
    protected abstract void BeginDay();

    internal void Update(DateOnly today)
    {
        if (Day == today)
            return;
        Day = today;
        BeginDay();
    }
}
