using Microsoft.Data.Sqlite;

namespace Sixfold.LocalServer;

/// <summary>
/// The world's file and those beside it: a copy of what the last start opened, from which damaged rows come back, and
/// what was set aside because it could not be read.
/// </summary>
sealed class WorldFiles(string path)
{
    /// <summary>Where the players lie who could not be brought back; none when all has gone well.</summary>
    public string? Lost => new[] { path + ".lost", Copy + ".lost" }.FirstOrDefault(File.Exists);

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
            else if (rows.Count > 0 && !File.Exists(path + "-wal"))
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
        if (File.Exists(earlier) && EarlierWorld.Read(earlier, rows))
        {
            Place(Make(rows));
            SetAside(earlier, earlier + ".old");
            return;
        }

        if (File.Exists(earlier))
            Log.Error($"{earlier} cannot be read and was moved to {SetAside(earlier, path + ".lost")}");
        if (File.Exists(Copy))
            Mend(rows);
    }

    static bool Read(string path, List<KeptRow> rows)
    {
        foreach (var isDoubtful in (bool[])[false, true])
            try
            {
                using var file = new WorldFile(path, isDoubtful);
                return file.Read(rows) && !isDoubtful;
            }
            catch (SqliteException exception) when (WorldFile.IsDamage(exception))
            {
                // Then only to read what is left.
            }

        return false;
    }

    void Mend(List<KeptRow> rows)
    {
        var known = rows.Select(static row => (row.Owner, row.Part)).ToHashSet();
        var copied = new List<KeptRow>();
        var isCopied = File.Exists(Copy) && Read(Copy, copied);
        var returned = copied.Where(row => !known.Contains((row.Owner, row.Part))).ToList();
        rows.AddRange(returned);
        var made = Make(rows);
        var state = File.Exists(path) ? "damaged" : "missing";
        var asides = new List<string>();
        if (File.Exists(path))
            asides.Add(Keep(path + (isCopied ? ".damaged" : ".lost")));
        Place(made);
        if (!isCopied && File.Exists(Copy))
            asides.Add(SetAside(Copy, Copy + ".lost"));
        Log.Error($"{path} is {state}. {known.Count} parts of the world are as they were, {returned.Count} as they were at the last start"
            + (isCopied ? "" : "; there may have been more") + (asides.Count > 0 ? $". What was damaged lies in {string.Join(" and ", asides)}" : ""));
    }

    /// <summary>Whole or not at all, beside the place where it belongs.</summary>
    string Make(List<KeptRow> rows)
    {
        var made = path + ".made.part";
        using (var file = new WorldFile(made))
        {
            var written = file.Write(rows.Select(static row => row with { Id = 0 }));
            rows.Clear();
            rows.AddRange(written);
        }

        // On a full disk the rows stay beside their file, which doesn't hold them then.
        return File.Exists(made + "-wal") ? throw new IOException($"{made} cannot be finished; the disk may be full") : made;
    }

    /// <summary>What an earlier database has left beside it doesn't belong to this one.</summary>
    void Place(string made)
    {
        File.Delete(path + "-wal");
        File.Delete(path + "-shm");
        AtomicFile.MakeWay(path);
        File.Move(made, path, overwrite: true);
    }

    /// <summary>The damaged file stays where it is until another takes its place, unless its disk lets nobody read it.</summary>
    string Keep(string aside)
    {
        aside = Free(aside);
        try
        {
            File.Copy(path, aside);
        }
        catch (IOException)
        {
            File.Move(path, aside, overwrite: true);
        }

        return aside;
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
