using System.Runtime.CompilerServices;

namespace Sixfold;

/// <summary>
/// Reads table cells that hold words: "1,flame|5,storm" are the rows 1 flame and 5 storm. An empty entry stays in its place, with one empty word.
/// Each text is split once; the words are kept for as long as the text.
/// </summary>
public static class TableWords
{
    static readonly ConditionalWeakTable<string, string[][]> known = [];

    public static string[][] Of(string? text) => string.IsNullOrEmpty(text) ? [] : known.GetValue(text, static cell => Array.ConvertAll(cell.Split('|'), static entry => entry.Split(',')));
}
