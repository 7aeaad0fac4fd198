namespace Sixfold.Engine;

/// <summary>
/// Named sets of fields, components and children that templates take with look="…". Looks may build on others with from="…".
/// </summary>
public sealed class Looks
{
    const int deepest = 40;

    readonly Dictionary<string, Look> looks = [];

    /// <summary>Hears what is wrong, in words.</summary>
    public Action<string> Report { get; init; } = Log.Warning;

    /// <summary>Adds all looks of a file.</summary>
    public void Add(string xml, string file)
    {
        foreach (var node in TemplateXml.Read(xml, file).Nodes)
            if (node.Tag != "Look" || node.Name is null)
                Report($"{file}: expected a Look with a name, found {node.Tag} {node.Name}");
            else if (node["look"] is not null)
                Report($"{file}: the look {node.Name} builds on another with \"from\", not with \"look\"");
            else if (!looks.TryAdd(node.Name, new Look(Body(node), node["from"])))
                Report($"{file}: the look {node.Name} exists already");
    }

    /// <summary>The same template with everything written out that its looks say; what the template says wins.</summary>
    public TemplateNode Apply(TemplateNode node, string template) => Apply(node, template, 0);

    TemplateNode Apply(TemplateNode node, string template, int depth)
    {
        if (depth > deepest)
        {
            Report($"{template}: {node.Name ?? node.Tag} holds itself");
            return new TemplateNode(node.Tag, node.Name);
        }

        var full = node["look"] is { } look && Find(look, template, []) is { } known ? known.With(node) : node;
        var result = new TemplateNode(full.Tag, full.Name);
        result.Fields.AddRange(full.Fields.Where(static field => field.Key != "look"));
        foreach (var child in full.Nodes)
            result.Nodes.Add(Apply(child, template, depth + 1));
        return result;
    }

    TemplateNode? Find(string name, string template, HashSet<string> underway)
    {
        if (!looks.TryGetValue(name, out var look))
            Report($"{template}: no look is named {name}");
        else if (!underway.Add(name))
            Report($"{template}: the look {name} builds on itself");
        else
            return look.From is not null && Find(look.From, template, underway) is { } below ? below.With(look.Body) : look.Body;
        return null;
    }

    /// <summary>A look without its own name and origin, ready to be merged into any element.</summary>
    static TemplateNode Body(TemplateNode look)
    {
        var body = new TemplateNode("Object");
        body.Fields.AddRange(look.Fields.Where(static field => field.Key != "from"));
        body.Nodes.AddRange(look.Nodes);
        return body;
    }

    sealed record Look(TemplateNode Body, string? From);
}
