namespace Sixfold;

/// <summary>Tells scripts when its object starts and when it is destroyed, and carries a value for them.</summary>
/// <typeparam name="T">The class itself.</typeparam>
[ForScripts]
public abstract class ScriptListener<T> : Component where T : ScriptListener<T>, new()
{
    public ScriptFunction? onStart;
    public ScriptFunction? onDestroy;
    public object? data;

    /// <summary>The listener of an object, which gets one if it has none.</summary>
    public static T Get(SceneObject obj) => obj.GetOrAdd<T>();

    public static T Get(Component component) => Get(component.Object);

    public static T Get(SceneObject obj, object? data)
    {
        var listener = Get(obj);
        listener.data = data;
        return listener;
    }

    public static T Get(Component component, object? data) => Get(component.Object, data);

    public static T GetObject(SceneObject obj) => Get(obj);

    protected override void OnStart() => onStart?.Call(data);

    protected override void OnDestroyed()
    {
        onDestroy?.Call(data);
        onStart = null;
        onDestroy = null;
        data = null;
    }
}
