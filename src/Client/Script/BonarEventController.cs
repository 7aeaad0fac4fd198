namespace Sixfold;

/// <summary>Hands the named moments in the animation of a figure to a callback.</summary>
public sealed class BonarEventController : Component
{
    /// <summary>The moment a blow lands.</summary>
    public const string Attack = "EVENT_ATTACK";

    /// <summary>The moment a hit is taken.</summary>
    public const string Hurt = "EVENT_HURT";

    /// <summary>For whoever uses this component.</summary>
    public string EventName = Attack;
    public TypeEventHandler? eventHandler;

    protected override void OnStart()
    {
        if (Object.Get<Skeleton>() is not { } skeleton)
            return;
        skeleton.Custom += (_, name) => eventHandler?.Invoke(name, null);
        skeleton.Started += static track => Log.Info($"track {track.Number} started a new animation.");
        skeleton.Ended += static _ => Log.Info("An animation ended!");
    }
}
