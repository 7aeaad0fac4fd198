namespace Sixfold.LocalServer.Features;

/// <summary>What a player has had of a feast.</summary>
public abstract class FeastClaims : EventState
{
    public SortedSet<int> Gifts = [];
    public SortedSet<int> Tasks = [];
    public SortedSet<int> Sales = [];

    protected override void BeginRun() => (Gifts, Tasks, Sales) = ([], [], []);
}
