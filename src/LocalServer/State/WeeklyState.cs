namespace Sixfold.LocalServer;

/// <summary>State of which some counts from a Monday to the Sunday after it.</summary>
public abstract class WeeklyState : RenewedState
{
    /// <summary>Gives back what can be had a few times a week.</summary>
    protected abstract void BeginWeek();

    private protected sealed override DateOnly FirstDay(DateOnly today) => WeekTimes.MondayOf(today);

    private protected sealed override void Begin() => BeginWeek();
}
