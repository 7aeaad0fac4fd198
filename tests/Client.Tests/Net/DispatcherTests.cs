/*
 * Tests the client's SocketManager, login and reconnecting against a local server that shares one
 * fake clock with it. The constructor sets up services, scene and managers before the socket
 * starts, and Dispose takes the static ones down again. Run steps clock, sockets, updates and
 * scene together, and RunUntil repeats it until a condition holds. Enter registers an account,
 * logs in and leaves observers behind that log in again after a loss.
 */
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The client's own connection to a local server, in a scene, on a clock that waits for both.</summary>
public sealed class DispatcherTests : IDisposable
{
    readonly FakeClock clock = new();
    readonly Stage stage = new();
    readonly Server server;
    readonly SocketManager sockets;
    /// <summary>
    /// Counts each entry into the game: 1 after Enter, one more after each reconnection.
    /// </summary>
    int entered;

    public DispatcherTests()
    {
        Services.Clock = clock;
        // A fresh random name, so no test reads the preferences of another.
        Services.Preferences = new FilePreferences(Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()));
        stage.LoadScene(() => new SceneObject("Index"));
        stage.Tick(Stage.TickLength);
        ScriptManager.GetInstance().AddManager<MessageManager>(ManagerName.Message);
        server = new Server(new WorldOptions { Clock = clock });
        sockets = SocketManager.GetInstance();
        sockets.Start("127.0.0.1", server.GamePort);
    }

    public void Dispose()
    {
        // The managers are static and would otherwise carry their state into the next test.
        ModelManager.DisposeInstance();
        UpdateManager.DisposeInstance();
        SocketManager.DisposeInstance();
        ScriptManager.GetInstance().Dispose();
        Config.IsLogined = false;
        ModuleManager.Current = null;
        server.Dispose();
    }

    void Run(float seconds)
    {
        for (var left = seconds; left > 0; left -= Stage.TickLength)
        {
            // The server finishes its work before time moves on, so a slow machine does not make
            // requests time out on the fake clock.
            clock.WaitForWork(server);
            clock.Advance(TimeSpan.FromSeconds(Stage.TickLength));
            SocketManager.GetInstance().Update(Stage.TickLength);
            UpdateManager.GetInstance().Update(Stage.TickLength);
            stage.Tick(Stage.TickLength);
        }
    }

    /// <summary>For what no request waits for, so that the clock does not either.</summary>
    void RunUntil(Func<bool> isSo) => Assert.True(SpinWait.SpinUntil(() =>
    {
        // Each check costs one tick of fake time, while Patience limits the wait in real time.
        Run(Stage.TickLength);
        return isSo();
    }, FakeClock.Patience));

    void Enter(string name)
    {
        server.World.HandleForm("/api/tn_dev/register.php", new ASObject { ["username"] = name, ["password"] = "secret1", ["repassword"] = "secret1" });
        var login = ModelManager.GetModel<LoginModel>();
        var account = new AccountValue { username = name, password = "secret1" };
        login.SetChannel(new ChannelValue { name = "墨山", host = "127.0.0.1", port = server.GamePort }, false);
        // Only the first login creates the player; later ones get their own observer under
        // ReconnectLogin.
        login.AddOnceObserver("LoginSucceed", _ => login.DoCreate(name, 1));
        login.AddObserver("EnterSucceed", _ => entered++);
        login.AddObserver("ReconnectLogin", _ =>
        {
            // Added anew for each reconnection, and before the login is sent, because it serves
            // once and must be there for the answer.
            login.AddOnceObserver("LoginSucceed", _ => login.DoRawEnter());
            sockets.PushMessage(99, 1, new ASObject { ["userName"] = name, ["passWord"] = "secret1" });
        });
        login.DoLogin(account);
        Run(1);
    }

    [Fact]
    public void RepliesReachAllWhoAskedWithTheirRequestAndPushesWithNone()
    {
        var heard = new List<(string, ASObject?)>();
        var request = new ASObject { ["a"] = 1 };
        // Has a name, unlike the lambdas, so that the same callback can be removed later.
        void Second(ASObject? reply, ASObject? sent) => heard.Add(("second", sent));
        sockets.RegisterCallback(77, 1, (_, sent) => heard.Add(("first", sent)));
        sockets.RegisterCallback(77, 1, Second);
        sockets.RegisterCallback(100, 102, (_, sent) => heard.Add(("push", sent)));
        sockets.PushMessage(77, 1, request);
        Run(0.5f);
        Assert.Equal([("first", request), ("second", request)], heard);

        Enter("墨白");
        server.Do(static player => player.Notify("mail"));
        sockets.RemoveCallback(77, 1, Second);
        sockets.PushMessage(77, 1);
        Run(0.5f);
        Assert.Contains(("push", null), heard);
        // Two for the first request, one push, and one for the second request, as Second had been
        // removed.
        Assert.Equal(4, heard.Count);
    }

    [Theory]
    [InlineData(1, 0, true, "77-1 text")] // a copy as JSON after the client
    [InlineData(1, 1, false, "77-1 text")] // a copy as JSON instead
    [InlineData(2, 0, false, "77-1 bytes")] // the raw bytes instead
    [InlineData(0, 0, true, "")]
    public void ScriptsGetThePairsTheyOwn(int delivery, int skip, bool isClientCalled, string heard)
    {
        using var scripts = new ScriptState();
        scripts.DoString($$"""
            asked, heard = "", ""
            function ask(request, arguments) asked = request end
            function hear(number, pair, payload, kind)
              heard = heard .. pair .. (kind == 1 and payload:find('"actionResult"') and " text" or " bytes")
            end
            pairs_of_scripts = { ["77-1"] = { 0, 1, {{delivery}}, {{skip}}, 0 } }
            """);
        SocketManager.onRequest = scripts.GetFunction("ask");
        SocketManager.onMessage = scripts.GetFunction("hear");
        sockets.InitLuaNetwork(scripts.GetTable("pairs_of_scripts")!);
        var isCalled = false;
        sockets.RegisterCallback(77, 1, (_, _) => isCalled = true);
        sockets.PushMessage(77, 1, new ASObject { ["a"] = 1 });
        Run(0.5f);
        // The script is told of the request in all four cases, even where the answer is not
        // delivered to it.
        Assert.Equal(("1-77-1", heard), (scripts.DoString("return asked"), scripts.DoString("return heard")));
        Assert.Equal(isClientCalled, isCalled);
    }

    [Fact]
    public void ThePlayerIsLoadedAndALostConnectionIsTakenUpAgain()
    {
        Enter("墨白");
        var store = ModelManager.GetModel<GlobalModel>();
        var (completed, crystals) = (0, 0);
        store.AddObserver(GlobalEventType.COMPLETE, _ => completed++);
        sockets.RegisterCallback(3, 41, (_, _) => crystals++);

        // The answers are lost with the connection, and asked for again on the next one. So is a list that the load did not wait for.
        server.Switches.Lost.Add((2, 1));
        server.Switches.Lost.Add((3, 41));
        server.Switches.CutNext = true;
        store.DoInitializeData();
        RunUntil(() => !server.Switches.CutNext);
        // 3-41 stays lost until the first round below, which is why crystals is still 0 after the
        // load.
        server.Switches.Lost.Remove((2, 1));
        RunUntil(() => entered == 2 && completed > 0 && store.Heroes.Count > 0);
        Assert.Equal((1, "墨白", 1, 0), (completed, store.User.nickname, store.Heroes.Count, crystals));

        // Unnoticed by the player, again and again, also while a request waits. Features do their part, needed before or not.
        var mines = 0;
        sockets.RegisterCallback(39, 1, (_, _) => mines++);
        ModuleManager.Current = new SceneObject(ModuleName.DiamondBattle, stage.SceneRoot);
        for (var round = 0; round < 3; round++)
        {
            // Leaves the power request unanswered, so the connection drops while it waits; Clear
            // then lets the next connection answer.
            server.Switches.Lost.Add((2, 12));
            store.DoUpdatePower();
            server.DropConnections();
            server.Switches.Lost.Clear();
            // Entry 1 was Enter and entry 2 followed the loss above, so round 0 waits for 3.
            RunUntil(() => entered == round + 3);
            // A mark that a fresh answer has to overwrite.
            store.User.battle_num = -1;
            store.DoUpdatePower();
            RunUntil(() => store.User.battle_num >= 0 && crystals > round && mines > round);
            Assert.Equal(1, completed);
        }

        // In the tutorial, nothing reconnects by itself.
        store.User.is_newer = 0;
        server.DropConnections();
        RunUntil(() => !sockets.IsConnected);
        Run(5);
        Assert.False(sockets.IsConnected);
    }

    [Fact]
    public void ARequestThatIsNeverAnsweredDropsTheConnectionOnceAndForAll()
    {
        Enter("墨白");
        var popup = new SceneObject("ConnectAlert", stage.SceneRoot);
        var alert = popup.Add<ConnectAlert>();
        alert.alert = new SceneObject("Alert", popup);
        alert.Open(true);
        Run(0.5f);
        // Opened twice and closed once: 20 seconds later the connection still stands.
        alert.Open(true);
        Run(0.9f);
        alert.Close();
        Run(20);
        Assert.True(sockets.IsConnected);

        alert.Open(true);
        Run(1.1f);
        Assert.True(alert.alert.Active);
        // This makes Timeout + 0.1 seconds since Open, and the connection still stands, so the
        // time is not counted from Open.
        Run(Config.Timeout - 1);
        Assert.True(sockets.IsConnected);
        RunUntil(() => entered == 2);
    }
}
