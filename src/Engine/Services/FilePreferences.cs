/*
 * Holds the preferences as sorted strings in memory, read once by the constructor; numbers become
 * text in Set and are parsed again by the getters. A change restarts a timer whose callback, Save,
 * writes the whole file, and Dispose writes what still waits. The lock guards the values and
 * isChanged, which callers share with the timer's thread.
 */
using System.Globalization;
using System.Text.Json;

namespace Sixfold.Engine;

/// <summary>Preferences in one small JSON file, written a moment after the last change and when disposed.</summary>
public sealed class FilePreferences : IPreferences, IDisposable
{
    static readonly TimeSpan writeDelay = TimeSpan.FromMilliseconds(300);
    static readonly JsonSerializerOptions readable = new() { WriteIndented = true, Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    readonly string path;
    readonly Lock gate = new();
    readonly SortedDictionary<string, string> values;
    readonly Timer writer;
    bool isChanged;

    public FilePreferences(string path)
    {
        this.path = path;
        values = Read();
        // Idle until Changed sets its time.
        writer = new Timer(_ => Save());
    }

    public bool Has(string key)
    {
        lock (gate)
            return values.ContainsKey(key);
    }

    /// <summary>
    /// A missing key gives null, which doesn't parse, so it yields the fallback just as "12.5" or a
    /// word does.
    /// </summary>
    public int GetInt(string key, int otherwise = 0) =>
        int.TryParse(Get(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public float GetFloat(string key, float otherwise = 0) =>
        float.TryParse(Get(key), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public string GetText(string key, string otherwise = "") => Get(key) ?? otherwise;

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// Round-trip format and invariant culture: 0.5 is stored as "0.5" in any language, and
    /// GetFloat gets the same value back.
    /// </summary>
    public void Set(string key, float value) => Set(key, value.ToString("R", CultureInfo.InvariantCulture));

    public void Set(string key, string value)
    {
        lock (gate)
        {
            // An equal value neither sets off a write nor puts off one that waits.
            if (values.TryGetValue(key, out var old) && old == value)
                return;
            values[key] = value;
            Changed();
        }
    }

    public void Save()
    {
        byte[] bytes;
        lock (gate)
        {
            if (!isChanged)
                return;
            // Cleared before the write, so that a Set during it raises the flag again and isn't
            // lost. The bytes are made under the lock, but the slow write happens outside it, so
            // getters needn't wait for the disk.
            isChanged = false;
            bytes = JsonSerializer.SerializeToUtf8Bytes(values, readable);
        }

        try
        {
            AtomicFile.Write(path, bytes);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The preferences can't be written to {path}", exception);
            // The next change tries again, and so does the end of the game.
            lock (gate)
                isChanged = true;
        }
    }

    public void Dispose()
    {
        // A write that is under way ends first, or it could come after this one.
        writer.DisposeAsync().AsTask().Wait();
        // The timer is gone now, so a change that still waited for it is written here.
        Save();
    }

    string? Get(string key)
    {
        lock (gate)
            return values.GetValueOrDefault(key);
    }

    /// <summary>
    /// Call it with the lock held. Each change starts the delay anew: changes at 0, 200 and 400 ms
    /// end in one write at about 700.
    /// </summary>
    void Changed()
    {
        isChanged = true;
        writer.Change(writeDelay, Timeout.InfiniteTimeSpan);
    }

    SortedDictionary<string, string> Read()
    {
        try
        {
            // People change the file by hand, and leave out quotes around numbers.
            if (File.Exists(path) && JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(File.ReadAllText(path)) is { } read)
                return new(read.ToDictionary(static entry => entry.Key, static entry => entry.Value.ToString()), StringComparer.Ordinal);
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"The preferences in {path} can't be read and begin anew; the old file is kept as {path}.damaged", exception);
            // Has to happen before the next Save writes over the file.
            TryKeep();
        }

        return new(StringComparer.Ordinal);
    }

    void TryKeep()
    {
        try
        {
            File.Copy(path, path + ".damaged", overwrite: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The damaged preferences could not be kept: {exception.Message}");
        }
    }
}
