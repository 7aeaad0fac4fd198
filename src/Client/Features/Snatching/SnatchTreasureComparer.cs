namespace Sixfold;

/// <summary>Those that give experience first, then the best one.</summary>
[ForScripts]
public sealed class SnatchTreasureComparer : RankComparer<SnatchTreasureItemValue, (bool, int, int)>
{
    public static SnatchTreasureComparer Instance { get; } = new();

    public override (bool, int, int) Rank(SnatchTreasureItemValue treasure) => (treasure.Row?.minor_type is not (8 or 9), -treasure.Row?.quality ?? 0, treasure.treaid);
}
