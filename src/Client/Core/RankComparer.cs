using System.Collections;

namespace Sixfold;

/// <summary>Orders things by a rank, the lowest first. A missing one goes behind all others.</summary>
public abstract class RankComparer<TThing, TRank> : IComparer<TThing>, IComparer
    where TThing : class
    where TRank : IComparable<TRank>
{
    public int Compare(TThing? left, TThing? right) =>
        left is null || right is null ? (left is null).CompareTo(right is null) : Rank(left).CompareTo(Rank(right));

    int IComparer.Compare(object? left, object? right) => Compare(left as TThing, right as TThing);

    public abstract TRank Rank(TThing thing);
}
