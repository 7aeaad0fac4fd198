namespace Sixfold;

/// <summary>A popup about long journeys. It tells the screen behind it what the player wants.</summary>
[ForScripts]
public abstract class JourneyPopup<T> : SinglePopup<T> where T : JourneyPopup<T>
{
    public TypeEventHandler? onTrigger;

    public static T? Show(TypeEventHandler? handler)
    {
        var popup = OpenOne();
        popup?.onTrigger = handler;
        return popup;
    }

    protected void Tell(string wish, object? data = null) => onTrigger?.Invoke(wish, data);
}
