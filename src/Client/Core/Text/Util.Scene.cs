namespace Sixfold;

public static partial class Util
{
    /// <summary>By names separated with "/"; none without a word when there is no such child.</summary>
    public static SceneObject? Child(SceneObject? start, string path) => start.Live()?.Find(path);

    public static SceneObject? Child(Component? start, string path) => Child(start.Live()?.Object, path);

    /// <summary>The same from the parent of the start.</summary>
    public static SceneObject? Peer(SceneObject? start, string path) => Child(start.Live()?.Parent, path);

    public static SceneObject? Peer(Component? start, string path) => Peer(start.Live()?.Object, path);

    [NotForScripts]
    public static T? Get<T>(SceneObject? start, string path) where T : class => Child(start, path)?.Get<T>();

    [NotForScripts]
    public static T? Get<T>(Component? start, string path) where T : class => Child(start, path)?.Get<T>();

    /// <summary>A new component in place of all of its class.</summary>
    [NotForScripts]
    public static T? Add<T>(SceneObject? target) where T : Component, new()
    {
        if (target.Live() is not { } found)
            return null;
        foreach (var old in found.GetAll<T>().ToArray())
            old.Destroy();
        return found.Add<T>();
    }

    public static void ClearChild(SceneObject? target)
    {
        if (target.Live() is not { } found)
            return;
        for (var i = found.Children.Count - 1; i >= 0; i--)
            found.Children[i].Destroy();
    }

    /// <summary>A template that came with the program.</summary>
    public static Template? LoadPrefab(string name) => BuiltInAssets.Load<Template>(name);

    /// <summary>Only the client's own component classes can be added, whatever library is named.</summary>
    public static Component? AddComponent(SceneObject target, string assembly, string className) => ScriptManager.AddComponent(target, className);
}
