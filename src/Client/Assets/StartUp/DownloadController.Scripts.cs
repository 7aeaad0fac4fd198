namespace Sixfold;

public sealed partial class DownloadController
{
    /// <summary>Files that are damaged where they come from are no better the second time.</summary>
    static bool hasStartedAnew;

    /// <summary>Everything that scripts and screens need is in place: the scripts begin and say what they own, and the player may log in.</summary>
    public static void OnResourceInited() => TryStartScripts();

    /// <returns>False when the files may be damaged.</returns>
    static bool TryStartScripts()
    {
        try
        {
            StartScripts();
            return true;
        }
        catch (DllNotFoundException missing)
        {
            Log.Error(missing.Message);
            Alert.Show($"缺少运行组件，请安装后重新启动游戏\n{missing.Message}", closeHandler: static _ => Services.Desktop.Quit());
            return true;
        }
        catch (Exception exception)
        {
            // Without its scripts there is no game: the start-up screen stays.
            Log.Error("The scripts did not start", exception);
            return false;
        }
    }

    /// <summary>What is damaged is fetched by the next start, which needn't wait until somebody closes the game.</summary>
    public static void OfferNewStart(uint buttons = Alert.YES)
    {
        CheckFilesNextTime();
        var question = Alert.Show("游戏文件已损坏，点击确定重新下载", flags: buttons, closeHandler: answer =>
        {
            if (answer == Alert.YES)
                GameManager.GetInstance().RetrunLogin();
        });
        // The question got lost, too. The start-up screen asks one of its own before it fetches anything.
        if (question is not null || !IsUpdate() || hasStartedAnew)
            return;
        hasStartedAnew = true;
        UpdateManager.GetInstance().DelayCallNextFrame(static _ => GameManager.GetInstance().RetrunLogin(), null);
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
