using System.Text.Json;

namespace Sixfold.LocalServer;

/// <summary>One feature's state of one owner: the living object, and its text as it was last kept.</summary>
sealed class Part(KeptRow row)
{
    object? value;
    byte[]? unreadable;

    /// <summary>As it lies in the file.</summary>
    public KeptRow Kept { get; private set; } = row;

    /// <summary>As it will lie there in a moment.</summary>
    public KeptRow Next { get; private set; } = row;

    /// <summary>Whether something has changed since it was kept.</summary>
    public bool IsChanged => !Next.Text.AsSpan().SequenceEqual(Kept.Text);

    public T Get<T>() where T : class, new()
    {
        value ??= Read<T>();
        return value as T ?? throw new InvalidOperationException($"{typeof(T)} and {value.GetType()} are kept under one name");
    }

    T Read<T>() where T : class, new()
    {
        try
        {
            return Kept.Text.Length == 0 ? new T() : JsonSerializer.Deserialize<T>(Kept.Text, StateJson.Options) ?? new T();
        }
        catch (JsonException exception)
        {
            Log.Error($"{typeof(T)} cannot read all that was kept, which stays beside it, and goes on with the rest", exception);
            unreadable = Kept.Text;
            return Readable.Read<T>(Kept.Text) ?? new T();
        }
    }

    /// <summary>What was kept, once after the type that asked for it could not read all of it.</summary>
    public byte[]? TakeUnreadable()
    {
        var text = unreadable;
        unreadable = null;
        return text;
    }

    /// <summary>For what no type stands for.</summary>
    public void Put(byte[] text) => Next = Kept with { Text = text };

    public void Prepare()
    {
        if (value is not null)
            Next = Kept with { Text = JsonSerializer.SerializeToUtf8Bytes(value, value.GetType(), StateJson.Options) };
    }

    public void Keep(KeptRow written) => Next = Kept = written;

    public void Undo()
    {
        Next = Kept;
        value = null;
    }
}
