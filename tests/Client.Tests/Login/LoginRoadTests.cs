/*
 * Walks a simulated client through the login against a local server: registering, picking a
 * server, creating a character, reaching the town, and coming back after lost connections. Each
 * test builds its own host, because the starting options differ, and the helpers work on that host
 * through scene paths. Taps open windows or send requests, and the test then runs the client until
 * the module, label or model shows the outcome. Some tests go past the screen and speak to the
 * models or to the server's world directly.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The way into the game, as players go it.</summary>
public sealed class LoginRoadTests : IDisposable
{
    const string enter = "Login/Bottom/EnterButton";
    const string window = "Login/AccountWindow(Clone)";

    /// <summary>
    /// The helpers and Dispose use it unchecked, so a test has to assign it before anything else.
    /// </summary>
    ClientHost host = null!;

    /// <summary>
    /// Null while no module is live, so a comparison with a name is just false and a waiting loop
    /// goes on.
    /// </summary>
    static string? Module => ModuleManager.Current.Live()?.Name;

    string ShownAccount => host.Find("Login/Bottom/AccountButton/Label").Get<Label>()!.Text;

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The extra second lets the screen settle after the module has changed, before the first tap
    /// lands. A first start needs more patience than the default of 30.
    /// </summary>
    void OpenLogin(float patience = 30)
    {
        host.RunUntil(static () => Module == "Login", patience);
        host.Run(1);
    }

    void Write(string input, string text)
    {
        // A field may be filled already, as the nickname is when the character screen opens, so
        // the old text goes before the new is typed.
        host.Find(input).Get<Input>()!.Text = "";
        host.Tap(input);
        host.Type(text);
    }

    /// <summary>
    /// Needs the account window to stand open at its register form, which the enter button brings
    /// up while no account is known. It is done once the login screen shows the new name.
    /// </summary>
    void Register(string username, string password)
    {
        Write(window + "/NormalGame/Register/Form/Username/Input", username);
        Write(window + "/NormalGame/Register/Form/Password1/Input", password);
        Write(window + "/NormalGame/Register/Form/Password2/Input", password);
        host.Tap(window + "/NormalGame/Register/Register");
        host.RunUntil(() => ShownAccount == username);
        host.Run(1);
    }

    void Answer()
    {
        // The alert may come only after an answer from the server, so it is waited for. The pauses
        // let it open before the tap and close after it.
        host.RunUntil(() => host.Root.Find("Alert(Clone)") is not null);
        host.Run(0.5f);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.Run(0.5f);
    }

    [Fact]
    public void NewPlayersRegisterCreateACharacterAndComeBackWithOneTouch()
    {
        host = new ClientHost(new HostOptions { IsFirstStart = true, Player = "begin" });
        OpenLogin(120);
        host.Tap(enter);
        host.Run(0.5f);
        Register("lin2026", "secret1");

        host.Tap(enter);
        host.RunUntil(static () => Module == "Create");
        host.Run(0.5f);
        host.Tap("Create/AnchorBottom/Girl");
        host.Tap("Create/AnchorBottom/NextStep");
        host.Run(0.2f);
        // A suggested name is there before anything is typed, two to six characters long.
        Assert.InRange(host.Find("Create/AnchorBottom/Nickname").Get<Input>()!.Text.Length, 2, 6);
        // The brackets bring an alert instead of the loading screen, and the player stays where he
        // can write another name.
        Write("Create/AnchorBottom/Nickname", "[林间]");
        host.Tap("Create/AnchorBottom/Create");
        Answer();
        Write("Create/AnchorBottom/Nickname", "林间小鹿");
        host.Tap("Create/AnchorBottom/Create");
        host.RunUntil(static () => Module == "Load");
        Assert.Equal(("林间小鹿", 2), (GlobalModel.GetUser().nickname, GlobalModel.GetUser().sex));
        // The day's first entry brings the notices, the next one doesn't.
        host.RunUntil(static () => Module == "NewBulletinBoard", 60);

        // The server has moved since.
        Services.Preferences.Set("channelPort", 1);
        GameManager.GetInstance().RetrunLogin();
        OpenLogin();
        Assert.Equal("lin2026", ShownAccount);
        // Taken at the login and compared at the next return there, so whatever the trip through
        // the town leaves behind shows as a difference.
        var alive = host.Count();
        host.Tap("Login/Bottom/ChannelButton");
        host.Run(0.5f);
        host.Tap("Login/ChannelWindow(Clone)/LastChannel/Channel1");
        host.Run(0.5f);
        host.Tap(enter);
        host.RunUntil(static () => Module == "Load");
        Assert.Equal("林间小鹿", GlobalModel.GetUser().nickname);
        host.RunUntil(static () => Module == "City", 60);

        // Past the tutorial, a lost connection costs a moment's wait.
        GlobalModel.GetUser().is_newer = 1;
        // The observer stands before the connections drop, so the new entry cannot be missed.
        var isBack = false;
        ModelManager.GetModel<LoginModel>().AddObserver(LoginEventType.EnterSucceed, _ => isBack = true);
        host.Server.DropConnections();
        host.WaitFor(() => isBack);
        Assert.Equal("City", Module);
        // Read after the reconnection, while it still admits its owner. It serves below to try the
        // old key from elsewhere and to search the log for it.
        var key = ModelManager.GetModel<LoginModel>().Parameter!.check_key!;

        // Whoever is not let in again hears why, and is back at the login.
        host.Server.World.HandleForm("/api/appstore/u.editlogin.php", new ASObject { ["oName"] = "lin2026", ["oPwd"] = "secret1", ["newNmae"] = "lin2026", ["newPwd"] = "secret2" });
        using (var elsewhere = new TestClient(host.Server))
            Assert.NotEqual(1, elsewhere.Ask(1, 2, new { user_id = GlobalModel.GetUser().id, sign = key })["result"]);
        // The password has changed by now, and the old key was just refused to another client. The
        // game's own attempt to return meets the same refusal, which ends in an alert rather than
        // in the town.
        host.Server.DropConnections();
        host.WaitFor(() => host.Root.Find("Alert(Clone)") is not null);
        Answer();
        OpenLogin();
        Assert.Equal(alive, host.Count());
        // Neither the password nor the key that was in use may turn up in the log.
        Assert.DoesNotContain(host.Lines, line => line.Contains("secret1") || line.Contains(key));
    }

    [Fact]
    public void WhoWasLoggedOutWhileCreatingACharacterGetsItWithTheNextTap()
    {
        // Without the first start's road, the server is chosen and the login shown by hand.
        host = new ClientHost();
        host.ChooseServer();
        ModuleManager.Show("Login");
        OpenLogin();
        host.Tap(enter);
        host.Run(0.5f);
        Register("lin2026", "secret1");
        host.Tap(enter);
        host.RunUntil(static () => Module == "Create");
        host.Run(0.5f);
        host.Tap("Create/AnchorBottom/NextStep");
        // Whoever only touches the same place again means the button that was there.
        host.TapAt(new Vector2(320, 61));
        host.Run(1);
        // The status is unchanged, so the second touch has not created a character.
        Assert.Equal(1, ModelManager.GetModel<LoginModel>().Parameter!.status);

        // Logging in with the same account from elsewhere ends the session of the game. The first
        // tap on Create therefore meets an alert, and the second has to log in again and create
        // the character in one go.
        using (var elsewhere = new TestClient(host.Server))
            elsewhere.Ask(99, 1, new { userName = "lin2026", passWord = "secret1" });
        host.Tap("Create/AnchorBottom/Create");
        Answer();
        // The loading screen follows, which this client has no files for.
        host.Expect("ChannelNameMap");
        host.Tap("Create/AnchorBottom/Create");
        host.RunUntil(static () => Config.IsLogined);
    }

    [Fact]
    public void APasswordThatCannotBeReadIsAskedFor()
    {
        host = new ClientHost();
        // Only the name is stored and no password, so the window must open at the login form with
        // the name filled in, not at the register form. It is set before the login is shown, which
        // reads it.
        Services.Preferences.Set("username", "lin2026");
        host.ChooseServer();
        ModuleManager.Show("Login");
        OpenLogin();
        host.Tap(enter);
        host.Run(0.5f);
        Assert.True(host.Find(window + "/NormalGame/Login").Active);
        Assert.Equal("lin2026", host.Find(window + "/NormalGame/Login/Form/Username/Input").Get<Input>()!.Text);
    }

    /// <summary>Caps Lock may be on, and then the password isn't what he means either. Who has had such a name for long keeps it.</summary>
    [Fact]
    public void NobodyNewIsCalledInCapitals()
    {
        host = new ClientHost();
        var world = host.Server.World;
        // Goes straight to the server's form, past the client and its own checks. An answer that
        // starts with "ok" counts as success.
        bool Register(string name) => world.HandleForm("/api/tn_dev/register.php", new ASObject { ["username"] = name, ["password"] = "secret1", ["repassword"] = "secret1" })!.StartsWith("ok", StringComparison.Ordinal);
        Assert.Equal((true, false), (Register("lin2026"), Register("Lin")));
        world.Do(() =>
        {
            // The account moves from "lin2026" to "Lin", a name that registration has just
            // refused, to stand for one that has long had capitals.
            var names = world.Part<Accounts.State>().ByName;
            names.Remove("lin2026", out var account);
            names["Lin"] = account!;
        });
        // Old and new name are the same, so only the password changes. The rule against capitals
        // must not stop this, nor the login that follows.
        Assert.StartsWith("ok", world.HandleForm("/api/appstore/u.editlogin.php", new ASObject { ["oName"] = "Lin", ["oPwd"] = "secret1", ["newNmae"] = "Lin", ["newPwd"] = "secret2" }));
        using var client = new TestClient(host.Server);
        Assert.Equal(1, client.Ask(99, 1, new { userName = "Lin", passWord = "secret2" })["result"]);
    }

    [Fact]
    public void OnlyTheChosenServerIsMarkedWhenTheOneEnteredLastIsGone()
    {
        host = new ClientHost();
        // No server in the list has this name, so nothing can be marked as entered last.
        Services.Preferences.Set("channelName", "gone");
        host.ChooseServer();
        ModuleManager.Show("Login");
        OpenLogin();
        host.Tap("Login/Bottom/ChannelButton");
        host.Run(0.5f);
        // The cells of the whole scene are gathered, so a second mark in any list would make the
        // result longer than one name.
        Assert.Equal(["墨山"], host.Root.GetBelow<UIChannelItemRenderer>().Where(static cell => cell.select!.Active).Select(static cell => cell.label!.Text));
    }

    [Fact]
    public void WhoIsFasterThanTheListOfServersWaitsForIt()
    {
        host = new ClientHost();
        host.Server.World.HandleForm("/api/tn_dev/register.php", new ASObject { ["username"] = "lin2026", ["password"] = "secret1", ["repassword"] = "secret1" });
        var login = ModelManager.GetModel<LoginModel>();
        login.SetAccount(new AccountValue { username = "lin2026", password = "secret1" });
        // Entered before any server is known. ChooseServer comes a second later, and DoEnter isn't
        // called again, so the attempt must have been kept until then.
        login.DoEnter();
        host.Run(1);
        host.ChooseServer();
        host.RunUntil(() => login.Parameter?.type == "ok");
    }

    [Fact]
    public void WhoHasNeverEnteredIsLedToAServerAtOnce()
    {
        host = new ClientHost();
        host.ChooseServer();
        ModuleManager.Show("Login");
        // A single tick is all it gets: the choice may not wait for an answer or a tap.
        host.Tick();
        Assert.Equal("墨山", ModelManager.GetModel<LoginModel>().ChannelValue.name);
    }

    [Fact]
    public void AServerThatAnybodyCouldHaveNamedGetsNoPassword()
    {
        host = new ClientHost();
        host.ChooseServer();
        host.Expect("gets no password");
        var login = ModelManager.GetModel<LoginModel>();
        login.ChannelValue.host = "game.example";
        // Counts both ways in, the typed password and the platform's login. Each must be refused
        // before the call returns, as nothing runs between them and the check.
        var refusals = 0;
        login.AddObserver(LoginEventType.LoginFailed, _ => refusals++);
        login.DoLogin(new AccountValue { username = "lin2026", password = "secret1" });
        QuickMgr.GetIns().Handler!(PlatformEventType.SDK_LOGIN, new ASObject { ["userName"] = "lin2026" });
        Assert.Equal(2, refusals);
    }

    [Theory]
    [InlineData("wrong password")]
    [InlineData("refused")]
    [InlineData("closed")]
    [InlineData("unanswered")]
    [InlineData("dropped")]
    public void AFailedAttemptLeavesTheLoginScreenUsable(string failure)
    {
        host = new ClientHost();
        host.ChooseServer();
        ModuleManager.Show("Login");
        OpenLogin();
        host.Tap(enter);
        host.Run(0.5f);
        Register("lin2026", "secret1");

        var login = ModelManager.GetModel<LoginModel>();
        var port = login.ChannelValue.port;
        // Registering has left a connection open. It is closed so that the next tap must connect
        // anew and meets the changed port or the lost answer. For "dropped" the open connection is
        // itself what fails.
        if (failure != "dropped")
            SocketManager.GetInstance().Stop();
        switch (failure)
        {
            case "wrong password":
                login.SetAccount(new AccountValue { username = "lin2026", password = "secret2" });
                break;
            case "refused":
                login.ChannelValue.port = 1;
                break;
            case "closed":
                login.ChannelValue.port = host.Server.ClosedPort;
                break;
            case "unanswered":
                // The pair names the login request, the same one that the other tests ask as 99,
                // 1. The server's answer to it is lost.
                host.Server.Switches.Lost.Add((99, 1));
                break;
            case "dropped":
                host.Server.DropConnections();
                // The client has to notice the loss before the alert is looked for.
                host.WaitFor(static () => !SocketManager.GetInstance().IsConnected);
                break;
        }

        // A dropped connection raises its alert by itself, the other failures need an attempt.
        if (failure != "dropped")
            host.Tap(enter);
        Answer();
        // All that any case may have changed is put back, whichever it was, so the last tap must
        // succeed from the same screen.
        login.ChannelValue.port = port;
        login.SetAccount(new AccountValue { username = "lin2026", password = "secret1" });
        host.Server.Switches.Lost.Clear();
        host.Tap(enter);
        host.RunUntil(static () => Module == "Create");
    }
}
