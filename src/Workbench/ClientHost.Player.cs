using System.Xml.Linq;

namespace Sixfold.Workbench;

public sealed partial class ClientHost
{
    /// <summary>Fills the table store from the package that clients download.</summary>
    public void LoadTables()
    {
        var build = everything.Value;
        var package = build.Outputs.PathOf($"{build.ServedFolder}/xml/{build.ResourceFlag}_64bit.vt");
        PackageLoader.Read(package, SignedFile.At(package, int.Parse(build.Values["xmlversion"])), ModelManager.GetModel<XmlModel>(), CancellationToken.None, static _ => { });
    }

    /// <summary>
    /// Goes into the game without the login screens: registers an account, creates a character with the state that
    /// <see cref="HostOptions.Player"/> names, and loads the tables and everything the character owns.
    /// </summary>
    /// <param name="nickname">At most 6 characters; also the name of the account.</param>
    public void Enter(string nickname = "试玩者")
    {
        if (Config.IsLogined)
            return;
        var hasScreens = ModuleManager.Current.Live() is not null;
        if (!hasScreens)
        {
            LoadTables();
            ChooseServer();
        }

        var login = ModelManager.GetModel<LoginModel>();
        var account = new AccountValue { username = nickname, password = "workbench1" };
        var isRegistered = false;
        login.AddOnceObserver(LoginEventType.RegisterSucceed, _ => isRegistered = true);
        login.DoTestRegister(account.username, account.password);
        RunUntil(() => isRegistered);
        login.AddOnceObserver(LoginEventType.CreateCharacter, _ => login.DoCreate(nickname, 1));
        login.SetAccount(account);
        login.DoEnter();
        RunUntil(static () => Config.IsLogined);
        if (hasScreens)
        {
            // They go on by themselves.
            RunUntil(static () => ModuleManager.Current.Live()?.Name == ModuleName.City);
            return;
        }

        var isComplete = false;
        var player = ModelManager.GetModel<GlobalModel>();
        player.AddOnceObserver(GlobalEventType.COMPLETE, _ => isComplete = true);
        player.DoInitializeData();
        // Talents are asked for last, and change what heroes are worth.
        RunUntil(() => isComplete && ModelManager.GetModel<SkillTreeModel>().Tree is not null);
    }

    /// <summary>Logs in again after each lost connection, as the scripts do where they run.</summary>
    public static void LogInAgain()
    {
        var login = ModelManager.GetModel<LoginModel>();
        login.AddObserver("ReconnectLogin", _ =>
        {
            login.AddOnceObserver(LoginEventType.LoginSucceed, _ => login.DoRawEnter());
            login.DoLogin(login.LoginAccount);
        });
    }

    /// <summary>Chooses the server as the start-up screen does after it has read the channel's files.</summary>
    public void ChooseServer()
    {
        var address = $"http://127.0.0.1:{Server.WebPort}";
        BuildSettings.Current = BuildSettings.Current with { ReleaseContent = address, TestContent = address };
        EnvUtil.ChannelDefine = LocalDefines.NW_TEST;
        Config.PreHost = $"127.0.0.1:{Server.WebPort}";
        Config.Relive = (int?)XElement.Load(Path.Combine(Project.Content, "channel/nwtest.xml")).Element("dataset")?.Attribute("relive") ?? 0;
        var login = ModelManager.GetModel<LoginModel>();
        login.mAllChannelCollection.Clear();
        login.mAllChannelCollection.Add(new ChannelValue { name = "墨山", host = "127.0.0.1", port = Server.GamePort });
        login.SetDefaultChannel();
    }

    /// <summary>Changes the player as the server knows him: <c>host.Do(player =&gt; player.Add("6,12020,1"))</c>.</summary>
    public void Do(Action<LocalServer.Player> act) => Server.Do(act);

    /// <summary>Asks the server about the player: <c>host.See(player =&gt; player.User.gold)</c>.</summary>
    public T See<T>(Func<LocalServer.Player, T> read) => Server.See(read);

    /// <summary>Sends a request as the client does, and waits for the reply; fails when the server refuses it.</summary>
    public ASObject Ask(int module, int command, ASObject arguments)
    {
        ASObject? answer = null;
        void Hear(ASObject? response, ASObject? request) => answer = response;
        var sockets = SocketManager.GetInstance();
        sockets.RegisterCallback(module, command, Hear);
        sockets.PushMessage(module, command, arguments);
        RunUntil(() => answer is not null);
        sockets.RemoveCallback(module, command, Hear);
        if (answer!["msg"] is string { Length: > 0 } refusal)
            throw new InvalidOperationException($"The server refused {module}/{command}: {refusal}");
        return answer!;
    }
}
