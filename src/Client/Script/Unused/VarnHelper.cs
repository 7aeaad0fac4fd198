/*
 * Finds a child by path and, if asked, a component on it. Every path lookup ends in the GetNode
 * that takes a SceneObject, which asks Util.Child and logs a miss. The overloads that take a
 * Component start from its object. The getters named after a type are thin wrappers over the
 * generic Get, which scripts are kept from.
 */
namespace Sixfold;

/// <summary>
/// Finds the parts of a screen by the names of its template, separated with "/". What is missing is logged and comes back as none.
/// </summary>
[ForScripts]
public static class VarnHelper
{
    public static SceneObject? GetNode(SceneObject start, string path)
    {
        var found = Util.Child(start, path);
        // The miss is logged but not thrown, so callers must check for null.
        if (found is null)
            Logger.Log($"Warning:{path} node not found in '{start.Name}'!!");
        return found;
    }

    public static SceneObject? GetNode(Component start, string path) => GetNode(start.Object, path);

    public static SceneObject? GetObject(SceneObject start, string path) => GetNode(start, path);

    public static SceneObject? GetObject(Component start, string path) => GetNode(start, path);

    public static Label? GetLabel(SceneObject start, string path) => Get<Label>(start, path);

    public static Label? GetLabel(Component start, string path) => Get<Label>(start, path);

    public static Sprite? GetSprite(SceneObject start, string path) => Get<Sprite>(start, path);

    public static Sprite? GetSprite(Component start, string path) => Get<Sprite>(start, path);

    public static Button? GetButton(SceneObject start, string path) => Get<Button>(start, path);

    public static Button? GetButton(Component start, string path) => Get<Button>(start, path);

    /// <summary>
    /// Null means either no node or no such component; only the missing node is logged here.
    /// </summary>
    [NotForScripts]
    public static T? Get<T>(SceneObject start, string path) where T : class => GetNode(start, path)?.Get<T>();

    [NotForScripts]
    public static T? Get<T>(Component start, string path) where T : class => GetNode(start, path)?.Get<T>();

    /// <summary>
    /// Takes the component's type by name, for callers that can't use the generic Get.
    /// </summary>
    public static Component? GetComponent(SceneObject start, string path, string typeName) => GetNode(start, path)?.Get(typeName);

    public static Component? GetComponent(Component start, string path, string typeName) => GetNode(start, path)?.Get(typeName);

    /// <summary>The objects of all components of a class, on the child and on what is active below it.</summary>
    public static List<SceneObject>? Get(SceneObject start, string path, string className) =>
        ComponentTypes.Find(className) is { } type && GetNode(start, path) is { } found
            ? [.. found.GetBelow<Component>(hidden: false).Where(type.IsInstanceOfType).Select(component => component.Object)]
            : null;

    /// <summary>
    /// An unknown class gives null before the path is tried, so nothing is logged. A missing node
    /// gives null too, but a node without matches gives an empty list. An object with two matching
    /// components is listed twice.
    /// </summary>
    public static List<SceneObject>? Get(Component start, string path, string className) => Get(start.Object, path, className);
}
