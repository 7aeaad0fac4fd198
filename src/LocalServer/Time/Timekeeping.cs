namespace Sixfold.LocalServer;

/// <summary>What the world keeps of its time.</summary>
public sealed class Timekeeping
{
    /// <summary>Seconds by which somebody has set it ahead of this machine's clock.</summary>
    public int Ahead;

    /// <summary>The last one that has begun.</summary>
    public DateOnly Day;

    /// <summary>By method with <see cref="AtAttribute"/>, up to when it has seen its times.</summary>
    public SortedDictionary<string, int> Lived = [];
}
