namespace Sixfold.Workbench;

public sealed partial class ClientHost
{
    /// <summary>Fills the table store from the package that clients download.</summary>
    public void LoadTables()
    {
        // Tables of features that are not there yet have no record class.
        Expect("类型错误:");
        var build = everything.Value;
        var package = build.Outputs.PathOf($"{build.ServedFolder}/xml/{build.ResourceFlag}_64bit.vt");
        PackageLoader.Read(package, ModelManager.GetModel<XmlModel>(), CancellationToken.None, static _ => { });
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
        LoadTables();
        const string password = "workbench1";
        var registered = Services.Web.Post($"http://127.0.0.1:{Server.WebPort}/api/tn_dev/register.php",
            new Dictionary<string, string> { ["username"] = nickname, ["password"] = password, ["repassword"] = password });
        RunUntil(() => registered.IsDone);
        var sockets = SocketManager.GetInstance();
        sockets.Start("127.0.0.1", Server.GamePort);
        RunUntil(() => sockets.IsConnected);

        var login = (ASObject)Ask(99, 1, new() { ["userName"] = nickname, ["passWord"] = password })["info"]!;
        var identity = new ASObject { ["user_id"] = login["user_id"], ["sign"] = login["check_key"], ["userName"] = nickname, ["p_name"] = nickname, ["sex_id"] = 1 };
        if (Equals(login["status"], 1))
            Ask(1, 1, identity);
        var player = ModelManager.GetModel<GlobalModel>();
        player.InitUser((ASObject)Ask(1, 2, identity)["playerVO"]!, isLua: false);
        Config.IsLogined = true;

        var isComplete = false;
        player.AddOnceObserver(GlobalEventType.COMPLETE, _ => isComplete = true);
        player.DoInitializeData();
        RunUntil(() => isComplete);
    }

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
        if (answer!.GetValueOrDefault("msg") is string { Length: > 0 } refusal)
            throw new InvalidOperationException($"The server refused {module}/{command}: {refusal}");
        return answer!;
    }
}
