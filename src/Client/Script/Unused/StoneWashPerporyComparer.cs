namespace Sixfold;

/// <summary>By their lines.</summary>
[ForScripts]
public sealed class StoneWashPerporyComparer : IComparer<StoneAddWashValue>
{
    public static StoneWashPerporyComparer Instance { get; } = new();

    public int Compare(StoneAddWashValue? x, StoneAddWashValue? y) => (x?.line ?? 0).CompareTo(y?.line ?? 0);
}
