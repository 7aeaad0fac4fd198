namespace Sixfold;

/// <summary>The arguments of a request, and every object of a reply, by wire name.</summary>
[ForScripts]
public class ASObject : Dictionary<string, object?>
{
    public ASObject()
    {
    }

    public ASObject(string typeName) => TypeName = typeName;

    public ASObject(IDictionary<string, object?> entries) : base(entries)
    {
    }

    /// <summary>None for a name that is not there: replies come from outside, and may lack anything.</summary>
    public new object? this[string key]
    {
        get => this.GetValueOrDefault(key);
        set => base[key] = value;
    }

    /// <summary>0 where no number is that fits.</summary>
    [NotForScripts]
    public int Int(string key) => Read(key, TypeHelper.ToInt32);

    /// <summary>0 where no number is that fits.</summary>
    [NotForScripts]
    public long Long(string key) => Read(key, TypeHelper.ToInt64);

    public string? TypeName { get; set; }

    public bool IsTypedObject => !string.IsNullOrEmpty(TypeName);

    T Read<T>(string key, Func<object?, T> convert) where T : struct
    {
        try
        {
            return convert(this[key]);
        }
        catch (Exception exception) when (exception is FormatException or OverflowException or InvalidCastException)
        {
            Logger.Log($"{key} is no number: {exception.Message}");
            return default;
        }
    }
}
