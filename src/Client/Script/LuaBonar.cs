namespace Sixfold;

/// <summary>Tells scripts what happens in the animation of a figure.</summary>
[ForScripts]
public sealed class LuaBonar : Component
{
    public ScriptFunction? onStart;
    public ScriptFunction? onDestroy;

    /// <summary>Gets 1 when a blow lands and 2 when a hit is taken.</summary>
    public ScriptFunction? onEventHandler;
    public ScriptFunction? onAnimationStart;
    public ScriptFunction? onAnimationEnd;
    public ScriptFunction? onAnimationComplete;
    public object? data;

    public static LuaBonar Get(SceneObject obj) => obj.GetOrAdd<LuaBonar>();

    public static LuaBonar Get(Component component) => Get(component.Object);

    public static LuaBonar Get(SceneObject obj, object? data)
    {
        var bonar = Get(obj);
        bonar.data = data;
        return bonar;
    }

    public static LuaBonar Get(Component component, object? data) => Get(component.Object, data);

    public static LuaBonar GetObject(SceneObject obj) => Get(obj);

    /// <summary>Each call connects once more, and events then arrive as often.</summary>
    public void AddEventHandler()
    {
        if (Object.Get<Skeleton>() is not { } skeleton)
            return;
        skeleton.Custom += OnCustom;
        skeleton.Started += track => onAnimationStart?.Call(track);
        skeleton.Completed += track => onAnimationComplete?.Call(track);
        skeleton.Ended += _ => onAnimationEnd?.Call();
    }

    public void SetColor(Colour color)
    {
        if (Object.Get<Skeleton>() is { } skeleton)
            skeleton.Tint = color;
    }

    protected override void OnStart() => onStart?.Call(data);

    protected override void OnDestroyed()
    {
        onDestroy?.Call(data);
        onDestroy = null;
        onStart = null;
        data = null;
    }

    void OnCustom(Skeleton.Track track, string name)
    {
        if (name == BonarEventController.Attack)
            onEventHandler?.Call(1);
        else if (name == BonarEventController.Hurt)
            onEventHandler?.Call(2);
    }
}
