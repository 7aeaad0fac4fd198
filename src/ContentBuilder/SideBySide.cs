using System.Collections.Concurrent;

namespace Sixfold.ContentBuilder;

/// <summary>For work that takes long, and some of it much longer than the rest: every processor takes the next piece as soon as it is free.</summary>
static class SideBySide
{
    /// <summary>The results in the order of the pieces. May be called from within another piece.</summary>
    public static TResult[] Make<T, TResult>(IReadOnlyCollection<T> pieces, Func<T, TResult> make, int most = -1)
    {
        var made = new TResult[pieces.Count];
        Parallel.ForEach(Partitioner.Create(pieces.Index(), EnumerablePartitionerOptions.NoBuffering), new ParallelOptions { MaxDegreeOfParallelism = most },
            piece => made[piece.Index] = make(piece.Item));
        return made;
    }
}
