using System.Globalization;

namespace Sixfold;

/// <summary>The files of one resource version: lines "name with checksum|checksum|kilobytes".</summary>
public static class ResourceList
{
    /// <param name="Name">On the content server.</param>
    /// <param name="Path">On this machine.</param>
    /// <param name="Size">In kilobytes.</param>
    public sealed record Entry(string Name, string Path, string Checksum, double Size);

    /// <summary>Throws when a name leads out of the folder: such a list is nobody's honest mistake.</summary>
    public static List<Entry> Read(byte[] list, string folder)
    {
        var entries = new Dictionary<string, Entry>();
        foreach (var line in Utf8.Read(list).Split('\n'))
        {
            if (line.Split('|', StringSplitOptions.TrimEntries) is not [{ Length: > 0 } name, var checksum, var size, ..])
                continue;
            var path = SafePath.Below(folder, Util.GetFileNameWithoutMD5(name));
            entries[path] = new Entry(name, path, checksum, double.TryParse(size, CultureInfo.InvariantCulture, out var kilobytes) ? kilobytes : 0);
        }

        return [.. entries.Values];
    }
}
