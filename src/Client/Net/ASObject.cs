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

    public string? TypeName { get; set; }

    public bool IsTypedObject => !string.IsNullOrEmpty(TypeName);
}
