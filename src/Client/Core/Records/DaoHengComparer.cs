/*
 * Sorts by quality downwards, then by hero_id upwards: quality 5 with id 30 precedes quality 4
 * with id 10. Neither side may be null.
 */
namespace Sixfold;

/// <summary>The best heroes first.</summary>
public sealed class DaoHengComparer : IComparer<DaoHengHeroValue>
{
    public static DaoHengComparer Instance { get; } = new();

    public int Compare(DaoHengHeroValue? left, DaoHengHeroValue? right) =>
        (-left!.quality, left.hero_id).CompareTo((-right!.quality, right.hero_id));
}
