namespace Sixfold.Engine;

/// <summary>A loaded template: a hidden object tree on which no steps run. Code may read it, and makes copies of it.</summary>
public sealed class Template(string name, SceneObject tree)
{
    public string Name { get; } = name;

    public SceneObject Tree { get; } = tree;

    /// <summary>A living copy, named after the template with "(Clone)" unless a name is given.</summary>
    public SceneObject Make(SceneObject? parent = null, string? name = null) => Tree.Copy(parent, name);
}
