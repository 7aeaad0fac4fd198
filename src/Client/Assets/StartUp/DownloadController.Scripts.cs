namespace Sixfold;

public sealed partial class DownloadController
{
    /// <summary>Everything that scripts and screens need is in place: the scripts begin and say what they own, and the player may log in.</summary>
    public static void OnResourceInited()
    {
        try
        {
            StartScripts();
        }
        catch (Exception exception)
        {
            // Without its scripts there is no game: the start-up screen stays.
            Log.Error("The scripts did not start", exception);
            CheckFilesNextTime();
        }
    }

    static void StartScripts()
    {
        var scripts = ScriptManager.LuaManager ?? throw new InvalidOperationException("There is no script host.");
        scripts.InitStart();
        scripts.DoFile("Game");
        Util.CallMethod("network", "Initialize");
        ModuleManager.LuaModule = Util.GetTableToDictForString("ModuleName");
        if (ScriptManager.MessageManager is { } messages)
            messages.LuaMessageEvent = Util.GetTableToDictForIntArr("LuaMessageEvent");
        ModuleManager.LuaModuleOpen = Util.GetMethod("Game", "ModuleOpen")?.As<Action<string>>();
        ModuleManager.LuaModuleClose = Util.GetMethod("Game", "ModuleClose")?.As<Action<string>>();
        SocketManager.GetInstance().InitLuaNetwork(scripts.GetTable("Protocal") ?? throw new InvalidDataException("The scripts have no table Protocal."));
        ScriptFunctions.FindAll();
        Util.CallMethod("Game", "Initialize");
        ModuleManager.Show(ModuleName.Login);
    }
}
