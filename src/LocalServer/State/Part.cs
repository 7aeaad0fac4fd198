using System.Text.Json;

namespace Sixfold.LocalServer;

/// <summary>One feature's state of one owner: the living object, and its text as it was last kept.</summary>
sealed class Part(string text)
{
    object? value;

    /// <summary>As it stands in the file.</summary>
    public string Text { get; private set; } = text;

    public T Get<T>() where T : class, new()
    {
        value ??= Text.Length == 0 ? new T() : JsonSerializer.Deserialize<T>(Text, StateJson.Options) ?? new T();
        return value as T ?? throw new InvalidOperationException($"{typeof(T)} and {value.GetType()} are kept under one name");
    }

    /// <summary>Whether something had changed since.</summary>
    public bool Keep()
    {
        if (value is null)
            return false;
        var text = JsonSerializer.Serialize(value, value.GetType(), StateJson.Options);
        if (text == Text)
            return false;
        Text = text;
        return true;
    }

    public void Undo() => value = null;
}
