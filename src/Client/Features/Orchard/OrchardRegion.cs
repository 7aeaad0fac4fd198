namespace Sixfold;

/// <summary>The orchard's regions, each for players of some levels. Client and server count them from 1.</summary>
public static class OrchardRegion
{
    public const string Closed = "需要更高等级才能进入该区域";

    static readonly int[] firstLevels = [40, 80, 110];

    public static int Count => firstLevels.Length;

    /// <summary>Where somebody of that level may take trees; 0 for nowhere yet.</summary>
    public static int Of(int level) => firstLevels.Count(first => level >= first);
}
