namespace Sixfold.Engine;

/// <summary>
/// A template: a hidden object tree on which no steps run. Code may read it, and makes copies of it.
/// The tree is built when it is first asked for, so templates may name each other.
/// </summary>
[ForScripts]
public sealed class Template
{
    readonly Func<SceneObject>? build;
    SceneObject? tree;
    bool isBuilding;

    public Template(string name, SceneObject tree)
    {
        Name = name;
        this.tree = tree;
    }

    public Template(string name, TemplateNode root)
    {
        Name = name;
        build = () => new TemplateBuilder(name).Build(root);
    }

    public string Name { get; }

    public SceneObject Tree => tree ??= Build();

    /// <summary>A living copy, named after the template with "(Clone)" unless a name is given.</summary>
    public SceneObject Make(SceneObject? parent = null, string? name = null) => Tree.Copy(parent, name);

    /// <summary>For what will be shown in a moment: builds the tree and begins to decode its pictures on other threads.</summary>
    public void Prepare() => Prepare(Tree);

    static void Prepare(SceneObject place)
    {
        if (!place.Active)
            return;
        foreach (var widget in place.GetAll<Widget>())
            widget.Source?.Prepare();
        foreach (var child in place.Children)
            Prepare(child);
    }

    SceneObject Build()
    {
        if (isBuilding)
        {
            Log.Warning($"{Name}: the template holds itself");
            return new SceneObject(Name, null, null);
        }

        isBuilding = true;
        try
        {
            return build!();
        }
        finally
        {
            isBuilding = false;
        }
    }
}
