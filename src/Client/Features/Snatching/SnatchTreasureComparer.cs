namespace Sixfold;

/// <summary>The best one first.</summary>
[ForScripts]
public sealed class SnatchTreasureComparer : RankComparer<SnatchTreasureItemValue, (int, int)>
{
    public static SnatchTreasureComparer Instance { get; } = new();

    public override (int, int) Rank(SnatchTreasureItemValue treasure) => (-treasure.Row?.quality ?? 0, treasure.treaid);
}
