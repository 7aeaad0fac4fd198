namespace Sixfold;

/// <summary>Ends the player's stay in the game and starts over, or resumes it after the connection was lost.</summary>
[ForScripts]
public sealed class GameManager
{
    static GameManager? instance;

    public static GameManager GetInstance() => instance ??= new GameManager();

    public static void DisposeInstance() => instance = null;

    /// <summary>Throws away everything that was built since the start and loads the scene again.</summary>
    public void RetrunLogin()
    {
        PlatformManager.GetInstance().LuaCallPlatform(4);
        if (ModuleManager.Current.Live()?.Name == ModuleName.Login)
        {
            ModelManager.GetModel<LoginModel>().NotifyAnObserver(LoginEventType.ResetLogin);
            return;
        }

        // Models go while the bridge and the scripts still stand, and the registries before the new scene's root fills them anew.
        Forget();
        ScriptManager.MessageManager?.Dispose();
        ScriptManager.LuaManager?.Close();
        ScriptManager.GetInstance().Dispose();
        ModuleManager.Current = null;
        // Screens that end with the old scene may ask for their models once more.
        Scenes.LoadMain(between: Forget);
        Config.IsLogined = false;
    }

    static void Forget()
    {
        News.Tell(new GameLeft());
        ModelManager.DisposeInstance();
        UpdateManager.DisposeInstance();
        SocketManager.DisposeInstance();
    }

    /// <summary>Connects and logs in again while the present screen stays open.</summary>
    public void Reconnect()
    {
        SocketManager.GetInstance().Start();
        if (!Config.IsLogined)
            return;
        var login = ModelManager.GetModel<LoginModel>();
        StopObserving(login);
        login.AddObserver("EnterSucceed", OnReconnnectSucceed);
        login.AddObserver("EnterFailed", OnReconnectFailed);
        login.NotifyAnObserver("ReconnectLogin", null);
    }

    public void OnReconnnectSucceed(object? data)
    {
        StopObserving(ModelManager.GetModel<LoginModel>());
        foreach (var model in ModelManager.All<IReconnected>())
            model.OnReconnected();
        if (SocketManager.GetInstance().GoOn())
            ModelManager.GetModel<GlobalModel>().OnAnswerLost();
    }

    /// <summary>On a connection without a login nothing would ever be answered, so the player has to log in anew.</summary>
    public void OnReconnectFailed(object? data)
    {
        StopObserving(ModelManager.GetModel<LoginModel>());
        SocketManager.GetInstance().Stop();
        Alert.Show(data is string { Length: > 0 } reason ? reason : SocketManager.Lost, closeHandler: _ => RetrunLogin());
    }

    public void Quit() => Services.Desktop.Quit();

    void StopObserving(LoginModel login)
    {
        login.RemoveObserver("EnterSucceed", OnReconnnectSucceed);
        login.RemoveObserver("EnterFailed", OnReconnectFailed);
    }
}
