namespace Sixfold.LocalServer;

static class Paging
{
    const int Size = 10;

    /// <summary>What stands on a page as clients count them, from 1.</summary>
    public static IEnumerable<T> Page<T>(this IEnumerable<T> all, int number) =>
        number < 1 ? [] : all.Chunk(Size).ElementAtOrDefault(number - 1) ?? [];
}
