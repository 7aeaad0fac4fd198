namespace Sixfold.Engine;

/// <summary>A field filled with an object or component below this one, just before the created step. A missing one is logged and stays null.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ChildAttribute(string path = "") : Attribute
{
    public string Path { get; } = path;

    public bool Optional { get; set; }
}

/// <summary>An array field filled with everything of its kind below the path, in tree order.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ChildrenAttribute(string path = "") : Attribute
{
    public string Path { get; } = path;
}

/// <summary>Tells the template checker where a view will stand: "Module/Template", then a child path where it is not the root.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class OnTemplateAttribute(string template, string path = "") : Attribute
{
    public string Template { get; } = template;

    public string Path { get; } = path;
}
