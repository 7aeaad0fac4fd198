namespace Sixfold.Engine;

/// <summary>Writes a file whole or not at all: by way of a temporary one beside it.</summary>
public static class AtomicFile
{
    public static void Write(string path, ReadOnlySpan<byte> bytes, bool onlyForOwner = false)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        MakeWay(path);
        var part = $"{path}.{Guid.NewGuid():N}.part";
        try
        {
            using (var file = Create(part, onlyForOwner))
            {
                file.Write(bytes);
                file.Flush(flushToDisk: true);
            }

            File.Move(part, path, overwrite: true);
        }
        finally
        {
            File.Delete(part);
        }
    }

    /// <summary>What writers that were killed have left beside the file. For who alone writes there.</summary>
    public static void DropLeftovers(string path)
    {
        path = Path.GetFullPath(path);
        if (!Directory.Exists(Path.GetDirectoryName(path)))
            return;
        foreach (var part in Directory.EnumerateFiles(Path.GetDirectoryName(path)!, Path.GetFileName(path) + ".*.part"))
            File.Delete(part);
    }

    /// <summary>A folder that stands where the file belongs would stop every write; it steps aside with all that it holds.</summary>
    public static void MakeWay(string path)
    {
        if (!Directory.Exists(path))
            return;
        var aside = path + ".folder";
        for (var number = 2; Path.Exists(aside); number++)
            aside = $"{path}.folder{number}";
        Directory.Move(path, aside);
        Log.Warning($"A folder stood in place of the file {path}; it is {aside} now");
    }

    static FileStream Create(string path, bool onlyForOwner)
    {
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (onlyForOwner && !OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return new FileStream(path, options);
    }
}
