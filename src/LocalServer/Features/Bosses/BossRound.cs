namespace Sixfold.LocalServer.Features;

/// <summary>One evening with a boss: how it stands, and who has done what.</summary>
public sealed class BossRound
{
    /// <summary>When it came.</summary>
    public int Begin;

    /// <summary>Up to when everything has been lived through.</summary>
    public int Now;
    public int Level;
    public long Full;
    public long Health;
    public bool IsOver;

    /// <summary>Who struck the last blow; of the evening before while this one lasts, 0 when it got away.</summary>
    public int Killer;
    public SortedDictionary<int, long> Damage = [];

    /// <summary>Players who look on.</summary>
    public SortedSet<int> Watchers = [];

    /// <summary>From 1; 0 for who has done nothing.</summary>
    public int PlaceOf(int who) => Damage.TryGetValue(who, out var own) ? 1 + Damage.Values.Count(other => other > own) : 0;
}
