using System.Text;
using System.Text.Json;

namespace Sixfold.LocalServer;

/// <summary>
/// What survives a restart: parts by owner and name, in one file that a person can read. A request's changes are kept
/// together or undone together.
/// </summary>
public sealed class Store
{
    readonly string? path;
    readonly SortedDictionary<string, SortedDictionary<string, Part>> owners = new(StringComparer.Ordinal);
    readonly HashSet<Part> touched = [];

    /// <summary>Without a path everything ends with the process.</summary>
    public Store(string? path)
    {
        this.path = path;
        if (path is null)
            return;
        AtomicFile.DropLeftovers(path);
        if (!File.Exists(path))
            return;
        try
        {
            Read(JsonSerializer.Deserialize<Dictionary<string, Dictionary<string, JsonElement>?>>(File.ReadAllText(path)) ?? throw new JsonException("It is empty."));
        }
        catch (JsonException exception)
        {
            // Earlier copies may hold more.
            var aside = DamagedCopy(path);
            for (var number = 2; File.Exists(aside); number++)
                aside = DamagedCopy(path) + number;
            File.Move(path, aside);
            Log.Error($"{path} cannot be read and was moved to {aside}; the world begins anew", exception);
        }
    }

    /// <summary>Where the players lie that could not be read once; none when all has gone well.</summary>
    public string? Damaged => path is not null && File.Exists(DamagedCopy(path)) ? DamagedCopy(path) : null;

    /// <summary>Who has anything that was kept.</summary>
    public IEnumerable<string> Owners => Kept.Select(owner => owner.Key);

    IEnumerable<KeyValuePair<string, SortedDictionary<string, Part>>> Kept =>
        owners.Where(owner => owner.Value.Values.Any(part => part.Text.Length > 0));

    public T Part<T>(string owner) where T : class, new()
    {
        if (!owners.TryGetValue(owner, out var parts))
            owners[owner] = parts = new(StringComparer.Ordinal);
        var name = typeof(T).FullName![(typeof(T).Namespace!.Length + 1)..].Replace('+', '.');
        if (!parts.TryGetValue(name, out var part))
            parts[name] = part = new Part("");
        touched.Add(part);
        var value = part.Get<T>();
        if (part.Unreadable is { } text)
            parts[name + " (unreadable)"] = new Part(text);
        return value;
    }

    /// <summary>Keeps what was changed since the last call, in the file too before this returns. When that fails, it can still be undone.</summary>
    public void Keep()
    {
        var isChanged = false;
        foreach (var part in touched)
            isChanged |= part.Prepare();
        if (isChanged && path is not null)
            Write(path);
        foreach (var part in touched)
            part.Keep();
        touched.Clear();
    }

    public void Undo()
    {
        foreach (var part in touched)
            part.Undo();
        touched.Clear();
    }

    static string DamagedCopy(string path) => path + ".damaged";

    void Read(Dictionary<string, Dictionary<string, JsonElement>?> kept)
    {
        foreach (var (owner, parts) in kept)
        {
            owners[owner] = new(StringComparer.Ordinal);
            foreach (var (name, part) in parts ?? [])
                owners[owner][name] = new Part(JsonSerializer.Serialize(part, StateJson.Options));
        }
    }

    void Write(string path)
    {
        var text = new StringBuilder("{");
        var ownerSeparator = "\n";
        foreach (var (owner, parts) in Kept)
        {
            text.Append(ownerSeparator).Append("  ").Append(JsonSerializer.Serialize(owner, StateJson.Options)).Append(": {");
            var separator = "\n";
            foreach (var (name, part) in parts.Where(part => part.Value.Text.Length > 0))
            {
                text.Append(separator).Append($"    \"{name}\": ").Append(part.Text.Replace("\n", "\n    "));
                separator = ",\n";
            }

            text.Append("\n  }");
            ownerSeparator = ",\n";
        }

        AtomicFile.Write(path, Encoding.UTF8.GetBytes(text.Append("\n}\n").ToString()));
    }
}
