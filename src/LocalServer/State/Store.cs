using System.Reflection;
using System.Text.Json.Nodes;

namespace Sixfold.LocalServer;

/// <summary>What survives a restart: parts by owner and name. A request's changes are kept together or undone together.</summary>
public sealed class Store : IDisposable
{
    readonly WorldFiles? files;
    readonly WorldFile? file;
    readonly SortedDictionary<string, SortedDictionary<string, Part>> owners = new(StringComparer.Ordinal);
    readonly HashSet<Part> touched = [];

    /// <summary>Without a path everything ends with the process.</summary>
    public Store(string? path)
    {
        if (path is null)
            return;
        files = new WorldFiles(path);
        var rows = new List<KeptRow>();
        file = files.Open(rows);
        foreach (var row in rows)
            PartsOf(row.Owner)[row.Part] = new Part(row);
    }

    /// <summary>Where the players lie who could not be read once; none when all has gone well.</summary>
    public string? Lost => files?.Lost;

    /// <summary>Who has anything that was kept.</summary>
    public IEnumerable<string> Owners => owners.Keys.Where(IsKnown);

    public bool IsKnown(string owner) => owners.TryGetValue(owner, out var parts) && parts.Values.Any(static part => part.Next.Text.Length > 0);

    public T Part<T>(string owner) where T : class, new()
    {
        var name = NameOf<T>.Value;
        var part = Touch(owner, name);
        var value = part.Get<T>();
        if (part.TakeUnreadable() is { } text)
            Touch(owner, name + " (unreadable)").Put(text);
        return value;
    }

    /// <summary>Everything that somebody has, for people to read.</summary>
    public string Describe(string owner) =>
        new JsonObject(PartsOf(owner).Where(static part => part.Value.Kept.Text.Length > 0).Select(static part => KeyValuePair.Create(part.Key, JsonNode.Parse(part.Value.Kept.Text))))
            .ToJsonString(StateJson.ForPeople);

    /// <summary>Keeps what was changed since the last call, in the file too before this returns. When that fails, it can still be undone.</summary>
    public void Keep()
    {
        foreach (var part in touched)
            part.Prepare();
        var changed = touched.Where(static part => part.IsChanged).ToList();
        if (changed.Count > 0)
        {
            var written = changed.Select(static part => part.Next);
            foreach (var (part, row) in changed.Zip(file?.Write(written) ?? written))
                part.Keep(row);
        }

        touched.Clear();
    }

    public void Undo()
    {
        foreach (var part in touched)
            part.Undo();
        touched.Clear();
    }

    public void Dispose() => file?.Dispose();

    SortedDictionary<string, Part> PartsOf(string owner) =>
        owners.TryGetValue(owner, out var parts) ? parts : owners[owner] = new(StringComparer.Ordinal);

    Part Touch(string owner, string name)
    {
        var parts = PartsOf(owner);
        if (!parts.TryGetValue(name, out var part))
            parts[name] = part = new Part(new KeptRow(0, owner, name, []));
        touched.Add(part);
        return part;
    }

    static class NameOf<T>
    {
        public static readonly string Value = typeof(T).GetCustomAttribute<KeptAsAttribute>()?.Name ?? typeof(T).FullName![(typeof(T).Namespace!.Length + 1)..].Replace('+', '.');
    }
}
