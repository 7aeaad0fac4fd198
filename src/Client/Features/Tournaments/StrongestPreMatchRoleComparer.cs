/*
 * Sorts by ascending order; null counts as 0 and so comes before any positive order.
 */
namespace Sixfold;

/// <summary>By whose turn it is.</summary>
[ForScripts]
public sealed class StrongestPreMatchRoleComparer : IComparer<TopFightTusedayVO>
{
    public static readonly StrongestPreMatchRoleComparer Instance = new();

    public int Compare(TopFightTusedayVO? x, TopFightTusedayVO? y) => (x?.order ?? 0).CompareTo(y?.order ?? 0);
}
