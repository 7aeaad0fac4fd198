/*
 * Sorts by is_on and quality, both falling because of the minus, then by rising hero_id;
 * GetHaveHero refreshes is_on just before it sorts.
 */
namespace Sixfold;

/// <summary>Those who fight first, then the best.</summary>
public sealed class DaoHengValueComparer : IComparer<DaoHengHeroValue>
{
    public static DaoHengValueComparer Instance { get; } = new();

    public int Compare(DaoHengHeroValue? left, DaoHengHeroValue? right) =>
        (-left!.is_on, -left.quality, left.hero_id).CompareTo((-right!.is_on, -right.quality, right.hero_id));
}
