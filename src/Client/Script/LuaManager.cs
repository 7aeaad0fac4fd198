namespace Sixfold;

/// <summary>Owns the state of the game's scripts: makes it with the client, starts it once the resources are there, and closes it on the way back to login.</summary>
[ForScripts]
public sealed class LuaManager : Component
{
    const string Folder = "lua/lua64";

    static readonly string[] bundles =
    [
        "", "_base", "_cjson", "_common", "_component", "_data", "_jit", "_lpeg", "_manager", "_misc", "_module", "_network",
        "_protobuf", "_socket", "_support", "_system", "_varnengine", "_languages",
    ];

    ScriptState? lua;
    LuaLoader? loader;
    LuaLooper? loop;

    /// <summary>For the scripts alone.</summary>
    public bool IsStart { get; set; }

    protected override void OnCreated()
    {
        ScriptTypes.Register(typeof(LuaManager));
        loader = new LuaLoader();
    }

    protected override void OnStart() => StartRoutine(WarmUp());

    protected override void OnDestroyed() => Close();

    /// <summary>Opens the scripts' bundles and calls their function "Main". What goes wrong there is an exception here.</summary>
    public void InitStart()
    {
        if (loader is null || lua is not null)
            return;
        Logger.Log("InitLuaBundle");
        foreach (var ending in bundles)
            loader.AddBundle($"{Folder}{ending}.varn3d");
        lua = new ScriptState(loader.ReadFile, Services.Desktop.DataFolder);
        lua.DoFile("Main.lua");
        lua.DoString("Main()", "start");
        loop = Object.Add<LuaLooper>();
        loop.Looper = lua.Looper;
    }

    public void DoFile(string filename) => lua?.DoFile(filename);

    public ScriptTable? GetTable(string tableName) => Found(lua?.GetTable(tableName), tableName);

    /// <summary>A function by its name, or by its way through tables: "Game.ModuleOpen".</summary>
    public ScriptFunction? GetFunction(string funcName) => Found(lua?.GetFunction(funcName), funcName);

    /// <summary>All results; none when there is no such function.</summary>
    public object?[]? CallFunction(string funcName, params object?[] args) => GetFunction(funcName)?.CallAll(args);

    public void AddSearchBundle(string name, Bundle bundle) => loader?.AddSearchBundle(name, bundle);

    /// <summary>Takes the scripts that came with the tables. From now on they go before those of the bundles.</summary>
    public void AddVTLuaBytes(string name, Dictionary<string, byte[]>? luaFiles)
    {
        if (luaFiles is not null)
            loader?.AddVTLuaBytes(name, luaFiles);
    }

    public void LuaGC() => lua?.Collect();

    public void Close()
    {
        loop.Live()?.Destroy();
        lua?.Dispose();
        loop = null;
        lua = null;
        loader = null;
    }

    /// <summary>The first picture does not wait for the script runtime, nor does the start of the scripts.</summary>
    static IEnumerator<Wait?> WarmUp()
    {
        yield return Wait.EndOfTick;
        _ = Task.Run(ScriptState.WarmUp);
    }

    static T? Found<T>(T? value, string name) where T : class
    {
        if (value is null)
            Logger.Log($"The scripts have no {name}");
        return value;
    }
}
