using System.Security.Cryptography;
using System.Text;

namespace Sixfold.ContentBuilder;

/// <summary>Results that took long to make, by a key of everything that they depend on.</summary>
public sealed class Cache(string folder)
{
    static readonly TimeSpan kept = TimeSpan.FromDays(7);

    public static string KeyOf(params IEnumerable<string> parts) => KeyOf(Encoding.UTF8.GetBytes(string.Join('\0', parts)));

    public static string KeyOf(byte[] data) => Convert.ToHexStringLower(SHA256.HashData(data).AsSpan(0, 16));

    /// <summary>From any thread.</summary>
    public byte[] Get(string key, Func<byte[]> make)
    {
        var path = Path.Combine(folder, key[..2], key);
        if (File.Exists(path))
            return File.ReadAllBytes(path);
        var made = make();
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var part = $"{path}.{Guid.NewGuid():N}";
        File.WriteAllBytes(part, made);
        File.Move(part, path, overwrite: true);
        return made;
    }

    /// <summary>Forgets what was made long ago.</summary>
    public void Sweep()
    {
        if (!Directory.Exists(folder))
            return;
        foreach (var file in new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories))
            if (DateTime.UtcNow - file.LastWriteTimeUtc > kept)
                file.Delete();
    }
}
