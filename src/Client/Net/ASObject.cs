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

    public string? TypeName { get; set; }

    public bool IsTypedObject => !string.IsNullOrEmpty(TypeName);
}
