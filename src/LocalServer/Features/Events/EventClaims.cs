namespace Sixfold.LocalServer.Features;

/// <summary>For events whose rewards are had once each: which of them the player has.</summary>
public abstract class EventClaims : EventState
{
    public SortedSet<int> Taken = [];

    protected override void BeginRun() => Taken = [];
}
