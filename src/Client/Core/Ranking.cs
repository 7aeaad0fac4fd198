namespace Sixfold;

static class Ranking
{
    /// <summary>Looks at each thing once, where an order by comparing would do so again and again.</summary>
    public static IEnumerable<TThing> Order<TThing, TRank>(this IEnumerable<TThing> things, RankComparer<TThing, TRank> order)
        where TThing : class
        where TRank : IComparable<TRank> => things.OrderBy(order.Rank);
}
