using System.Security.Cryptography;
using System.Text;

namespace Sixfold.ContentBuilder;

/// <summary>Results that took long to make, by a key of everything that they depend on.</summary>
public sealed class Cache(string folder)
{
    readonly HashSet<string> needed = [];

    public static string KeyOf(params IEnumerable<string> parts) => KeyOf(Encoding.UTF8.GetBytes(string.Join('\0', parts)));

    public static string KeyOf(byte[] data) => Convert.ToHexStringLower(SHA256.HashData(data).AsSpan(0, 16));

    /// <summary>From any thread.</summary>
    public byte[] Get(string key, Func<byte[]> make)
    {
        var path = PathOf(key);
        if (File.Exists(path))
            return File.ReadAllBytes(path);
        var made = make();
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var part = $"{path}.{Guid.NewGuid():N}";
        File.WriteAllBytes(part, made);
        File.Move(part, path, overwrite: true);
        return made;
    }

    /// <summary>Says that the content still leads to this result, whether or not anyone asks for it now.</summary>
    public string Need(string key)
    {
        lock (needed)
            needed.Add(key);
        return key;
    }

    /// <summary>How much of what the content leads to lies here.</summary>
    public double MeasureDone()
    {
        lock (needed)
            return needed.Count(key => File.Exists(PathOf(key))) / Math.Max(1.0, needed.Count);
    }

    /// <summary>Forgets what nothing needs any more.</summary>
    public void Sweep()
    {
        if (!Directory.Exists(folder))
            return;
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
            if (!needed.Contains(Path.GetFileName(file)))
                File.Delete(file);
    }

    string PathOf(string key) => Path.Combine(folder, key[..2], key);
}
