/*
 * Puts worn orbs first, since false sorts before true, and within each group leaves the order to
 * the rank of GenuineValueReverseComparer.
 */
namespace Sixfold;

/// <summary>What is worn first, then the best.</summary>
public sealed class GenuineValueComparer : RankComparer<GenuineValue, (bool, (bool, int, int, int, int))>
{
    public static GenuineValueComparer Instance { get; } = new();

    public override (bool, (bool, int, int, int, int)) Rank(GenuineValue orb) => (orb.hpos < 1, GenuineValueReverseComparer.Instance.Rank(orb));
}
