/*
 * Static entry points that look their manager up anew on each call and keep no state. The rest
 * turn a script function into a delegate, or pass data on to one.
 */
namespace Sixfold;

/// <summary>The scripts' way to the managers of the client, and to callbacks made of their functions.</summary>
[ForScripts]
public static class LuaHelper
{
    /// <summary>A class that is open to scripts.</summary>
    public static Type? GetType(string classname) => ScriptTypes.Find(classname);

    public static AssetManager GetAssetManager() => AssetManager.Instace;

    /// <summary>
    /// Creates the manager if there is none, so a reference kept across DisposeInstance leads to a
    /// destroyed one.
    /// </summary>
    public static SocketManager GetSocketManager() => SocketManager.GetInstance();

    public static AudioManager GetSoundManager() => AudioManager.GetInstance();

    public static PanelManager? GetPanelManager() => ScriptManager.GetInstance().GetManager<PanelManager>(ManagerName.Panel);

    public static GlobalModel GetGlobalModel() => ModelManager.GetModel<GlobalModel>();

    public static GameManager GetGameManager() => GameManager.GetInstance();

    public static MessageManager? GetMessageManager() => ScriptManager.MessageManager;

    public static PlatformManager GetPlatformManager() => PlatformManager.GetInstance();

    public static QuickMgr GetQuickMgr() => QuickMgr.GetIns();

    public static Action Action(ScriptFunction func) => func.As<Action>();

    /// <summary>Told which object was touched.</summary>
    public static Action<SceneObject> VoidDelegate(ScriptFunction func) => func.As<Action<SceneObject>>();

    public static void OnCallLuaFunc(byte[] data, ScriptFunction? func)
    {
        // The function runs before the length is read for the log, so data must not be null even
        // when func is.
        func?.Call(data);
        Logger.LogWarning($"OnCallLuaFunc length:>>{data.Length}");
    }

    public static void OnJsonCallFunc(string data, ScriptFunction? func)
    {
        // Logged first, so the text is on record even if the function throws; null data fails
        // here, before the call.
        Logger.LogWarning($"OnJsonCallback data:>>{data} lenght:>>{data.Length}");
        func?.Call(data);
    }
}
