namespace Sixfold;

/// <summary>The managers that live on the root object, under fixed names; and components made from class names.</summary>
[ForScripts]
public sealed class ScriptManager
{
    static ScriptManager? instance;

    readonly Dictionary<string, object?> mLuaManagers = [];
    SceneObject? mGameManager;

    public static ScriptManager GetInstance() => instance ??= new ScriptManager();

    /// <summary>The script host, once the root object has made it.</summary>
    public static LuaManager? LuaManager => GetInstance().GetManager<LuaManager>(ManagerName.Lua);

    /// <summary>The bridge that carries events to the scripts, once the root object has made it.</summary>
    public static MessageManager? MessageManager => GetInstance().GetManager<MessageManager>(ManagerName.Message);

    /// <summary>The root object "Index".</summary>
    public SceneObject? AppGameManager => mGameManager == null ? mGameManager = Stage.Current?.SceneRoot : mGameManager;

    /// <summary>Adds the manager to the root object unless the name is taken.</summary>
    [NotForScripts]
    public T AddManager<T>(string name) where T : Component, new()
    {
        if (mLuaManagers.GetValueOrDefault(name) is { } present)
            return (T)present;
        var root = AppGameManager ?? throw new InvalidOperationException($"There is no root object for the manager {name}");
        var manager = root.Add<T>();
        mLuaManagers[name] = manager;
        return manager;
    }

    [NotForScripts]
    public T? GetManager<T>(string name) where T : class => mLuaManagers.GetValueOrDefault(name) switch
    {
        Mortal { IsDestroyed: true } => null,
        var manager => (T?)manager,
    };

    public void RemoveManager(string name)
    {
        if (mLuaManagers.Remove(name, out var manager))
            (manager as Component)?.Destroy();
    }

    /// <summary>Forgets the names; the managers go with their scene.</summary>
    public void Dispose()
    {
        mLuaManagers.Clear();
        mGameManager = null;
    }

    /// <summary>Adds the component class of that name; none when no component class has it.</summary>
    public static Component? AddComponent(SceneObject target, string className) => target.Live()?.Add(className);

    public Component? Add(SceneObject target, string className) => AddComponent(target, className);

    /// <summary>As <see cref="AddComponent"/>, but hands out views only; anything else stays added all the same.</summary>
    public static UIScriptBehaviour? AddScript(SceneObject target, string className) => AddComponent(target, className) as UIScriptBehaviour;
}
