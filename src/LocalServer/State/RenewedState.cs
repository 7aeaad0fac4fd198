namespace Sixfold.LocalServer;

/// <summary>State of which some counts only until a day or a week ends. Whoever asks for it finds it as it is now.</summary>
public abstract class RenewedState
{
    /// <summary>The first day of what it counts for.</summary>
    public DateOnly Day;

    private protected abstract DateOnly FirstDay(DateOnly today);

    private protected abstract void Begin();

    internal void Update(DateOnly today)
    {
        var first = FirstDay(today);
        if (Day == first)
            return;
        Day = first;
        Begin();
    }
}
