namespace Sixfold.LocalServer.Features;

/// <summary>Somebody in a contest, and how strong he is there.</summary>
public sealed class Contestant
{
    public int Id;

    /// <summary>What screens show. Of players it is told anew before each fight.</summary>
    public long Power;
}
