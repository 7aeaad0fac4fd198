namespace Sixfold;

/// <summary>Tells scripts when an object starts and when it is destroyed, and carries a value for them.</summary>
[ForScripts]
public sealed class LuaListener : Component
{
    public ScriptFunction? onStart;
    public ScriptFunction? onDestroy;
    public object? data;

    /// <summary>The listener of an object, which gets one if it has none.</summary>
    public static LuaListener Get(SceneObject obj) => obj.GetOrAdd<LuaListener>();

    public static LuaListener Get(Component component) => Get(component.Object);

    public static LuaListener Get(SceneObject obj, object? data)
    {
        var listener = Get(obj);
        listener.data = data;
        return listener;
    }

    public static LuaListener Get(Component component, object? data) => Get(component.Object, data);

    public static LuaListener GetObject(SceneObject obj) => Get(obj);

    protected override void OnStart() => onStart?.Call(data);

    protected override void OnDestroyed()
    {
        onDestroy?.Call(data);
        onStart = null;
        onDestroy = null;
        data = null;
    }
}
