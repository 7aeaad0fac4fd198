using System.Text.Json;

namespace Sixfold.ContentBuilder;

/// <summary>A written file: the key of what it was made from, and what the lists for clients say about it.</summary>
public sealed record OutputFile(string Key, string Md5, long Size);

/// <summary>
/// The files that builds leave behind. One is written only when its key has changed, and removed when a build no longer writes it.
/// </summary>
public sealed class Outputs
{
    const string stateFile = "outputs.json";

    readonly string folder;
    readonly Lock gate = new();
    readonly State before;
    readonly State now = new();
    readonly DateTime finished;

    public Outputs(string folder)
    {
        this.folder = folder;
        Directory.CreateDirectory(folder);
        finished = File.GetLastWriteTimeUtc(PathOf(stateFile));
        before = File.Exists(PathOf(stateFile)) ? JsonSerializer.Deserialize<State>(File.ReadAllBytes(PathOf(stateFile)))! : new State();
    }

    /// <summary>Whether a build has been there. Without its notes versions are counted from 1 again.</summary>
    public static bool IsThere(string folder) => File.Exists(Path.Combine(folder, stateFile));

    /// <summary>Files written by this build, not merely found unchanged.</summary>
    public int WrittenCount { get; private set; }

    public string PathOf(string path) => Path.Combine(folder, path);

    /// <summary>From any thread. The path has "/" between folders.</summary>
    public OutputFile Write(string path, string key, Func<byte[]> make)
    {
        var known = Known(path);
        if (known?.Key == key)
            return Remember(path, known, false);
        var data = make();
        var file = new OutputFile(key, Convert.ToHexStringLower(System.Security.Cryptography.MD5.HashData(data)), data.Length);
        // The same bytes stay where they are, since other paths may share their room.
        if (known?.Md5 != file.Md5)
            Replace(path, part => File.WriteAllBytes(part, data));
        return Remember(path, file, true);
    }

    /// <summary>A file of this build under a second path, where possible without taking the room twice.</summary>
    public OutputFile Repeat(string path, string written)
    {
        var file = now.Files[written];
        if (Known(path) is { } known && known.Key == file.Md5)
            return Remember(path, known, false);
        Replace(path, part =>
        {
            if (!HardLink.TryMake(part, PathOf(written)))
                File.Copy(PathOf(written), part);
        });
        return Remember(path, file with { Key = file.Md5 }, true);
    }

    public OutputFile Write(string path, byte[] data) => Write(path, Cache.KeyOf(data), () => data);

    /// <summary>Of one thing that clients compare versions of: 1 at first, and one more whenever its key has changed.</summary>
    public int Version(string name, string key)
    {
        var known = before.Versions.GetValueOrDefault(name) ?? new NumberedKey(0, "");
        var current = known.Key == key ? known : new NumberedKey(known.Number + 1, key);
        lock (gate)
            now.Versions[name] = current;
        return current.Number;
    }

    /// <summary>Keeps the keys for the next build. A complete one removes what it no longer wrote.</summary>
    public void Finish(bool isComplete)
    {
        foreach (var path in before.Files.Keys.Except(now.Files.Keys).ToArray())
            if (isComplete)
                File.Delete(PathOf(path));
            else
                now.Files[path] = before.Files[path];
        if (!isComplete)
            foreach (var (name, version) in before.Versions)
                now.Versions.TryAdd(name, version);
        if (WrittenCount > 0 || before.Files.Count != now.Files.Count || !before.Versions.SequenceEqual(now.Versions))
            Replace(stateFile, part => File.WriteAllBytes(part, JsonSerializer.SerializeToUtf8Bytes(now)));
    }

    /// <summary>What the last build wrote there, if it still lies there. A later file comes from a build that was broken off.</summary>
    OutputFile? Known(string path) =>
        before.Files.TryGetValue(path, out var known) && new FileInfo(PathOf(path)) is { Exists: true } file
        && file.Length == known.Size && file.LastWriteTimeUtc <= finished ? known : null;

    /// <summary>At once, so that nobody ever reads half a file, and files that share its room stay as they are.</summary>
    void Replace(string path, Action<string> write)
    {
        var full = PathOf(path);
        Directory.CreateDirectory(Path.GetDirectoryName(full)!);
        var part = full + ".part";
        // One that a killed build left may share its room with a good file.
        File.Delete(part);
        write(part);
        File.Move(part, full, overwrite: true);
    }

    OutputFile Remember(string path, OutputFile file, bool isNew)
    {
        lock (gate)
        {
            now.Files[path] = file;
            WrittenCount += isNew ? 1 : 0;
        }

        return file;
    }

    sealed class State
    {
        public SortedDictionary<string, OutputFile> Files { get; set; } = new(StringComparer.Ordinal);

        public SortedDictionary<string, NumberedKey> Versions { get; set; } = new(StringComparer.Ordinal);
    }

    sealed record NumberedKey(int Number, string Key);
}
