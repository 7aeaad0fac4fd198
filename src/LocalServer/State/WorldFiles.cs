using Microsoft.Data.Sqlite;

namespace Sixfold.LocalServer;

/// <summary>
/// The world's file and those beside it: a copy of what the last start opened, from which damaged rows come back, and
/// what was set aside because it could not be read.
/// </summary>
sealed class WorldFiles(string path)
{
    /// <summary>Where the players lie who could not be brought back; none when all has gone well.</summary>
    public string? Lost => File.Exists(path + ".lost") ? path + ".lost" : null;

    string Copy => path + ".copy";

    /// <summary>For as long as the world lasts.</summary>
    public WorldFile Open(List<KeptRow> rows)
    {
        AtomicFile.DropLeftovers(path);
        try
        {
            if (!File.Exists(path))
                Begin(rows);
            else if (!Read(path, rows) || (rows.Count == 0 && File.Exists(Copy)))
                Mend(rows);
            else if (rows.Count > 0)
                AtomicFile.Write(Copy, File.ReadAllBytes(path), onlyForOwner: true);
            return new WorldFile(path);
        }
        catch (SqliteException exception)
        {
            throw new IOException($"{path}: {exception.Message}", exception);
        }
    }

    /// <summary>Earlier worlds lay in a text that a person could read.</summary>
    void Begin(List<KeptRow> rows)
    {
        var earlier = Path.ChangeExtension(path, ".json");
        if (!File.Exists(earlier))
            return;
        if (EarlierWorld.Read(earlier, rows))
        {
            Make(rows);
            SetAside(earlier, earlier + ".old");
        }
        else
        {
            Log.Error($"{earlier} cannot be read and was moved to {SetAside(earlier, path + ".lost")}; the world begins anew");
        }
    }

    static bool Read(string path, List<KeptRow> rows)
    {
        try
        {
            using var file = new WorldFile(path);
            return file.Read(rows);
        }
        catch (SqliteException exception) when (WorldFile.IsDamage(exception))
        {
            return false;
        }
    }

    void Mend(List<KeptRow> rows)
    {
        var known = rows.Select(static row => (row.Owner, row.Part)).ToHashSet();
        var copied = new List<KeptRow>();
        var isCopied = File.Exists(Copy) && Read(Copy, copied);
        var returned = copied.Where(row => !known.Contains((row.Owner, row.Part))).ToList();
        var aside = Free(path + (isCopied ? ".damaged" : ".lost"));
        File.Copy(path, aside);
        rows.AddRange(returned);
        Make(rows);
        Log.Error($"{path} is damaged and was copied to {aside}. {known.Count} parts of the world are as they were, {returned.Count} as they were at the last start"
            + (isCopied ? "" : "; there may have been more"));
    }

    /// <summary>Whole or not at all. What an earlier database has left beside it doesn't belong to this one.</summary>
    void Make(List<KeptRow> rows)
    {
        var made = path + ".made.part";
        using (var file = new WorldFile(made))
        {
            var written = file.Write(rows.Select(static row => row with { Id = 0 }));
            rows.Clear();
            rows.AddRange(written);
        }

        File.Delete(path + "-wal");
        File.Delete(path + "-shm");
        File.Move(made, path, overwrite: true);
    }

    static string SetAside(string file, string aside)
    {
        aside = Free(aside);
        File.Move(file, aside);
        if (!OperatingSystem.IsWindows())
            File.SetUnixFileMode(aside, UnixFileMode.UserRead | UnixFileMode.UserWrite);
        return aside;
    }

    /// <summary>Earlier ones may hold more.</summary>
    static string Free(string path) =>
        File.Exists(path) ? Enumerable.Range(2, int.MaxValue - 2).Select(number => path + number).First(static name => !File.Exists(name)) : path;
}
