/*
 * Reads the record line by line into a dictionary; a later line for the same asset replaces the
 * earlier one.
 */
namespace Sixfold;

/// <summary>Which bundle holds an asset: lines "asset=bundle".</summary>
public static class AssetRecord
{
    static readonly char[] controls = [.. Enumerable.Range(0, 32).Select(static code => (char)code)];

    public static Dictionary<string, string> Read(string text)
    {
        var record = new Dictionary<string, string>();
        foreach (var raw in text.Split('\n', '\r'))
        {
            // Strips control characters only; spaces go with the Trim calls below.
            var line = raw.TrimStart(controls);
            var split = line.IndexOf('=');
            // Only the first "=" splits: "a=b=c" gives "a" and "b=c".
            if (split > 0 && split < line.Length - 1 && !line.StartsWith("//", StringComparison.Ordinal) && line[..split].Trim() is { Length: > 0 } key)
                record[key] = line[(split + 1)..].Trim().Replace("\\n", "\n");
        }

        return record;
    }
}
