using System.Text.Json;

namespace Sixfold.LocalServer;

/// <summary>One feature's state of one owner: the living object, and its text as it was last kept.</summary>
sealed class Part(string text)
{
    object? value;
    string kept = text;

    /// <summary>As it stands in the file, or will in a moment.</summary>
    public string Text { get; private set; } = text;

    /// <summary>What was kept, when the type that asked for it could make nothing of it.</summary>
    public string? Unreadable { get; private set; }

    public T Get<T>() where T : class, new()
    {
        value ??= Read<T>();
        return value as T ?? throw new InvalidOperationException($"{typeof(T)} and {value.GetType()} are kept under one name");
    }

    T Read<T>() where T : class, new()
    {
        try
        {
            return kept.Length == 0 ? new T() : JsonSerializer.Deserialize<T>(kept, StateJson.Options) ?? new T();
        }
        catch (JsonException exception)
        {
            Log.Error($"{typeof(T)} cannot read all that was kept, which stays beside it, and goes on with the rest", exception);
            Unreadable = kept;
            return Readable.Read<T>(kept) ?? new T();
        }
    }

    /// <summary>Whether something has changed since it was kept.</summary>
    public bool Prepare()
    {
        if (value is not null)
            Text = JsonSerializer.Serialize(value, value.GetType(), StateJson.Options);
        return Text != kept;
    }

    public void Keep() => kept = Text;

    public void Undo()
    {
        Text = kept;
        value = null;
    }
}
