namespace Sixfold.LocalServer.Features;

/// <summary>
/// A static method that takes a player and an <see cref="EventRun"/> and yields the rewards that are ready and not claimed yet, as tables write them.
/// As long as there are any the event's button carries a red dot; when the event ends they go to the reward center.
/// An empty one is a free try, which lights the button, too, and can't be kept.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class UnclaimedAttribute(int id) : Attribute
{
    public int Event => id;
}
