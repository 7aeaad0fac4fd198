namespace Sixfold.LocalServer;

/// <summary>State of which some counts for a single day.</summary>
public abstract class DailyState : RenewedState
{
    /// <summary>Gives back what can be had a few times a day.</summary>
    protected abstract void BeginDay();

    private protected sealed override DateOnly FirstDay(DateOnly today) => today;

    private protected sealed override void Begin() => BeginDay();
}
