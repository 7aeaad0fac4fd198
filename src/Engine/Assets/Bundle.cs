namespace Sixfold.Engine;

/// <summary>A file of assets, opened by name. Keeps no file handle.</summary>
public sealed class Bundle
{
    readonly string path;
    readonly Dictionary<string, List<BundleEntry>> entries = [];
    readonly Dictionary<BundleEntry, Held> loaded = [];

    Bundle(string path, IEnumerable<BundleEntry> all)
    {
        this.path = path;
        foreach (var entry in all)
            if (entries.TryGetValue(entry.Name, out var same))
                same.Add(entry);
            else
                entries[entry.Name] = [entry];
    }

    /// <summary>None, and a line in the log, when the file is missing or damaged.</summary>
    public static Bundle? Open(string path)
    {
        try
        {
            using var file = File.OpenRead(path);
            return new Bundle(path, BundleFile.ReadEntries(file));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or InvalidDataException or FormatException)
        {
            Log.Error($"The bundle {path} can't be opened: {exception.Message}");
            return null;
        }
    }

    /// <summary>By file name without extension; none when there is no such asset of this kind.</summary>
    public T? Load<T>(string name) where T : class
    {
        if (!entries.TryGetValue(name, out var same) || AssetKinds.Of<T>() is not { } kind || same.Find(entry => entry.Kind == kind) is not { } found)
            return null;
        if (loaded.TryGetValue(found, out var held) && held.Take() is { } known)
            return (T)known;
        if (Read(found) is not { } asset)
            return null;
        loaded[found] = new Held(asset);
        return (T)asset;
    }

    /// <summary>With force, pictures that were loaded from it give up their pixels, whoever still shows them.</summary>
    public void Close(bool force)
    {
        if (force)
            foreach (var held in loaded.Values)
                (held.Take() as Image)?.Forget();
        loaded.Clear();
    }

    /// <summary>Assets that nobody else holds may go.</summary>
    public void ReleaseUnused()
    {
        foreach (var held in loaded.Values)
            held.LetGo();
    }

    /// <summary>The data of an asset that was loaded before; none when the file has been damaged or lost since. For any thread.</summary>
    internal byte[]? ReadAgain(BundleEntry entry)
    {
        try
        {
            return ReadData(entry);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            return null;
        }
    }

    object? Read(BundleEntry entry)
    {
        try
        {
            return AssetKinds.Read(entry, ReadData(entry), this);
        }
        catch (Exception exception)
        {
            Assets.ReportDamage($"{entry.Name} in {path} can't be read: {exception.Message}");
            return null;
        }
    }

    byte[] ReadData(BundleEntry entry)
    {
        using var file = File.OpenRead(path);
        file.Position = entry.Offset;
        var data = new byte[entry.Length];
        file.ReadExactly(data);
        return entry.Fits(data) ? data : throw new InvalidDataException("it is damaged");
    }

    /// <summary>An asset that is kept until unused ones are released; after that only as long as somebody else holds it.</summary>
    sealed class Held(object asset)
    {
        readonly WeakReference weak = new(asset);
        object? strong = asset;

        public object? Take() => strong ??= weak.Target;

        public void LetGo() => strong = null;
    }
}
