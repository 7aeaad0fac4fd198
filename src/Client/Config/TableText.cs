using System.Globalization;
using System.Runtime.CompilerServices;

namespace Sixfold;

/// <summary>
/// Reads what tables write into one cell: "1,200|12,30" are the rows 1 200 and 12 30. Any of , : ; _ # stands between two numbers.
/// Each text is read once; what was read is kept for as long as the text.
/// </summary>
public static class TableText
{
    static readonly char[] between = [',', ':', ';', '_', '#'];
    static readonly ConditionalWeakTable<string, double[][]> known = [];

    static readonly ConditionalWeakTable<string, string[][]> words = [];

    /// <summary>For cells with words in them: "1,flame|5,storm". An empty entry stays in its place, with one empty word.</summary>
    public static string[][] Words(string? text) => string.IsNullOrEmpty(text) ? [] : words.GetValue(text, static cell => Array.ConvertAll(cell.Split('|'), static entry => entry.Split(',')));

    public static double[][] Rows(string? text) => string.IsNullOrEmpty(text) ? [] : known.GetValue(text, Read);

    /// <summary>Tables write \n where a text goes on in the next line.</summary>
    public static string Lines(string? text) => (text ?? "").Replace("\\n", "\n", StringComparison.Ordinal);

    static double[][] Read(string text)
    {
        var rows = new List<double[]>();
        foreach (var item in text.Split('|'))
            if (TryRead(item, out var row))
                rows.Add(row);
            else
                Log.Error($"{item} is left out: a table has to have numbers here");
        return [.. rows];
    }

    static bool TryRead(string item, out double[] row)
    {
        var fields = item.Split(between, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        row = new double[fields.Length];
        for (var i = 0; i < fields.Length; i++)
            if (!double.TryParse(fields[i], NumberStyles.Float, CultureInfo.InvariantCulture, out row[i]) || !double.IsFinite(row[i]))
                return false;
        return true;
    }
}
