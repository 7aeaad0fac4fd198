namespace Sixfold.LocalServer;

static class Paging
{
    const int Size = 10;

    /// <summary>What stands on a page as clients count them, from 1.</summary>
    public static IEnumerable<T> Page<T>(this IEnumerable<T> all, int number) =>
        all.Chunk(Size).Numbered(number) ?? [];

    /// <summary>The one with that number as clients count them, from 1; none when nothing has it.</summary>
    public static T? Numbered<T>(this IEnumerable<T> all, int number) => number < 1 ? default : all.ElementAtOrDefault(number - 1);
}
