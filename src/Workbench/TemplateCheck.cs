using System.Reflection;

namespace Sixfold.Workbench;

/// <summary>
/// Loads every template of the content and tells what is wrong: unknown elements, fields, looks, assets and methods,
/// children that a class declares and nobody put there, and paths of content/paths.txt that lead nowhere.
/// </summary>
public sealed class TemplateCheck
{
    const string copied = "(Clone)";

    readonly List<string> problems = [];
    readonly Dictionary<string, SceneObject> trees = [];

    /// <summary>In words, one line each.</summary>
    public static IReadOnlyList<string> Run()
    {
        using var host = new ClientHost();
        var check = new TemplateCheck();
        void Hear(LogLevel level, string line)
        {
            if (level != LogLevel.Info)
                check.problems.Add(line);
        }

        Log.Written += Hear;
        check.CheckTemplates();
        check.CheckClasses();
        check.CheckPaths();
        Log.Written -= Hear;
        return [.. ClientHost.Content.Problems.Concat(check.problems).Distinct()];
    }

    void CheckTemplates()
    {
        foreach (var path in ClientHost.Content.Assets.Select(static asset => asset.Path).Where(static path => path.EndsWith(".tmpl", StringComparison.Ordinal)))
            if (AssetManager.Instace.GetAssetBundle(AssetManager.Instace.GetAssetBundleName(path)!)!.Load<Template>(Path.GetFileNameWithoutExtension(path)) is { } template)
                trees[path] = template.Tree;
        foreach (var (path, tree) in trees)
            foreach (var component in tree.GetBelow<Component>())
            {
                CheckChildren(component.GetType(), component.Object, path);
                CheckTouches(component, path);
            }
    }

    /// <summary>What waits for touches needs an area that takes them.</summary>
    void CheckTouches(Component component, string template)
    {
        var place = component.Object;
        if (component is Button or Toggle or Input or DragItem or DragForwarder || (component is Widget && place.ClickedOrNone is { Count: > 0 }))
            if (place.Get<TouchArea>() is null)
                problems.Add($"{template}: {place.FullPath} has no TouchArea, so its {component.GetType().Name} can't be touched");
    }

    /// <summary>Views that code adds to an object tell with an attribute where they will stand.</summary>
    void CheckClasses()
    {
        foreach (var type in typeof(Controller).Assembly.GetTypes())
            foreach (var place in PlacesOf(type))
                if (trees.GetValueOrDefault(Assets.TemplatePath(place.Template))?.Find(place.Path) is { } found)
                    CheckChildren(type, found, place.Template);
                else
                    problems.Add($"{type.Name} should stand on \"{place.Template}\" at \"{place.Path}\", and nothing is there");
    }

    /// <summary>A class that derives from another one mostly stands elsewhere.</summary>
    static OnTemplateAttribute[] PlacesOf(Type type) =>
        [.. type.GetCustomAttributes<OnTemplateAttribute>(false) is var own && own.Any() ? own : type.GetCustomAttributes<OnTemplateAttribute>()];

    void CheckChildren(Type type, SceneObject place, string template)
    {
        foreach (var (field, one, all) in ChildFields.Declared(type))
        {
            var found = place.Find(one?.Path ?? all!.Path);
            var isMissing = one is null ? found is null : !one.Optional && ChildFields.Pick(found, field.FieldType) is null;
            if (isMissing)
                problems.Add($"{template}: {type.Name} on {place.FullPath} finds no {field.FieldType.Name} at \"{one?.Path ?? all!.Path}\"");
        }
    }

    /// <summary>Each begins with a module, which may not have been built yet; "Name(Clone)" is a copy of the template "Name", of that module or another.</summary>
    void CheckPaths()
    {
        foreach (var line in File.ReadLines(Path.Combine(Project.Content, "paths.txt")).Where(static line => line.Length > 0 && line[0] != '#'))
        {
            var parts = line.Split('/');
            if (!trees.TryGetValue(AssetURI.GetModulePath(parts[0]), out var module))
                continue;
            var place = module;
            foreach (var part in parts.Skip(1))
                place = place?.Find(part) ?? (part.EndsWith(copied, StringComparison.Ordinal)
                    ? Template(parts[0], part[..^copied.Length])
                    // Some modules are shown within another one.
                    : trees.GetValueOrDefault(AssetURI.GetModulePath(part)));
            if (place is null)
                problems.Add($"paths.txt: nothing is at {line}");
        }
    }

    SceneObject? Template(string module, string name) => trees.GetValueOrDefault(AssetURI.GetModulePath(module, name))
        ?? trees.FirstOrDefault(tree => Path.GetFileNameWithoutExtension(tree.Key) == name).Value;
}
