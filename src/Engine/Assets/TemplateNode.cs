namespace Sixfold.Engine;

/// <summary>
/// An element of a template as it was written. One with a name is an object, one without is a component of the object around it.
/// </summary>
public sealed class TemplateNode(string tag, string? name = null)
{
    public string Tag { get; } = tag;

    public string? Name { get; } = name;

    /// <summary>In the order in which they were written, without the name.</summary>
    public List<KeyValuePair<string, string>> Fields { get; } = [];

    public List<TemplateNode> Nodes { get; } = [];

    public string? this[string field]
    {
        get
        {
            foreach (var (name, value) in Fields)
                if (name == field)
                    return value;
            return null;
        }
    }

    /// <summary>This element and all below it.</summary>
    public IEnumerable<TemplateNode> All() => Nodes.SelectMany(static node => node.All()).Prepend(this);

    /// <summary>A new element in which what the other one says wins. Objects are matched by name, components by their kind, in order.</summary>
    internal TemplateNode With(TemplateNode other)
    {
        var merged = new TemplateNode(other.Tag is "Object" ? Tag : other.Tag, other.Name ?? Name);
        merged.Fields.AddRange(Fields.Where(field => other[field.Key] is null));
        merged.Fields.AddRange(other.Fields);
        var rest = other.Nodes.ToList();
        foreach (var node in Nodes)
        {
            var match = rest.Find(candidate => candidate.Name == node.Name && (node.Name is not null || candidate.Tag == node.Tag));
            merged.Nodes.Add(match is null ? node : node.With(match));
            if (match is not null)
                rest.Remove(match);
        }

        merged.Nodes.AddRange(rest);
        return merged;
    }
}
