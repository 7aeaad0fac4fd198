/*
 * Brings up the login, character creation and loading screens in the states the samples name.
 * Saved preferences, credentials, Config.Target and the server's delay are set before Open, so
 * that the screen finds them when it starts. Open then chooses a server, shows the module by name
 * and lets it run. Changes to LoginModel and taps follow Open, when there is a screen to react to
 * them.
 */
namespace Sixfold.Workbench.Samples;

static class Logins
{
    [Sample("Login/LoginModule")]
    static void First(ClientHost host) => Open(host, "Login");

    [Sample("Login/LoginModule", "known player")]
    static void Known(ClientHost host)
    {
        Services.Preferences.Set("username", "moshan2026");
        Open(host, "Login");
        // The text goes straight to the model's observers, with no request made for it. It is sent
        // after Open, so the login screen is there to receive it.
        ModelManager.GetModel<LoginModel>().NotifyAnObserver(LoginEventType.GetGameVersion, "健康游戏忠告：抵制不良游戏，拒绝盗版游戏。<br>注意自我保护，谨防受骗上当。");
    }

    [Sample("Login/AccountWindow", "register")]
    static void Register(ClientHost host)
    {
        Open(host, "Login");
        host.Tap("Login/Bottom/AccountButton");
    }

    [Sample("Login/AccountWindow", "log in")]
    static void LogIn(ClientHost host)
    {
        Services.Preferences.Set("username", "moshan2026");
        Services.Credentials.Write("password", "secret1");
        Open(host, "Login");
        host.Tap("Login/Bottom/AccountButton");
    }

    [Sample("Login/AccountWindow", "guest")]
    static void Guest(ClientHost host)
    {
        Config.Target = PlatformTarget.GuestStore;
        Open(host, "Login");
        host.Tap("Login/Bottom/FastEnterButton");
    }

    [Sample("Login/AccountWindow", "to be bound")]
    static void Bound(ClientHost host)
    {
        Config.Target = PlatformTarget.Binding;
        Services.Preferences.Set("username", "moshan2026");
        Open(host, "Login");
        // Set between Open and the tap, so the account window opens with the flag already up.
        ModelManager.GetModel<LoginModel>().isBindAccound = true;
        host.Tap("Login/Bottom/AccountButton");
    }

    [Sample("Login/ChannelWindow")]
    static void Servers(ClientHost host)
    {
        Open(host, "Login");
        var login = ModelManager.GetModel<LoginModel>();
        string[] names = ["墨山", "云泽", "青岭", "灯影", "惊鸿", "听雪", "长风", "落霞", "沧浪", "千灯", "寒江", "飞鹤"];
        // Emptied first, so that positions in the list match the loop below and index 3 is sure to
        // be id 4.
        login.mAllChannelCollection.Clear();
        // Names repeat after twelve and flags after five, except that the last entry gets flag 1.
        // So i = 0 gives "1服 墨山" with flag 0, i = 12 gives "13服 墨山" with flag 2, and i = 23 gives
        // "24服 飞鹤" with flag 1 where 23 % 5 would be 3.
        for (var i = 0; i < 24; i++)
            login.mAllChannelCollection.Add(new ChannelValue { id = i + 1, name = $"{i + 1}服 {names[i % names.Length]}", flag = i == 23 ? 1 : i % 5 });
        // Indexes 3 and 6 are "4服 灯影" and "7服 长风". The list hands out untyped elements, hence the
        // casts.
        login.LastChannel1 = (ChannelValue)login.mAllChannelCollection[3]!;
        login.LastChannel2 = (ChannelValue)login.mAllChannelCollection[6]!;
        login.SetChannel(login.LastChannel1, false);
        host.Tap("Login/Bottom/ChannelButton");
    }

    [Sample("Create/CreateModule", "figure")]
    static void Figure(ClientHost host) => Open(host, "Create");

    [Sample("Create/CreateModule", "girl")]
    static void Girl(ClientHost host)
    {
        Open(host, "Create");
        host.Tap("Create/AnchorBottom/Girl");
    }

    [Sample("Create/CreateModule", "name")]
    static void Name(ClientHost host)
    {
        Open(host, "Create");
        host.Tap("Create/AnchorBottom/NextStep");
    }

    [Sample("Load/LoadModule")]
    static void Loading(ClientHost host)
    {
        // The package takes its time, so the bar stays where it is put.
        host.Server.Switches.Delay = TimeSpan.FromMinutes(1);
        // The delay has to be in place before the module opens, or loading could move the bar past
        // the value set below.
        Open(host, "Load");
        // Current is the load module once Open has shown it, so the controller can't be fetched
        // any earlier.
        ModuleManager.Current!.Get<LoadController>()!.SetProgress(0.62f);
    }

    static void Open(ClientHost host, string module)
    {
        host.ChooseServer();
        ModuleManager.Show(module);
        host.Run(0.5f);
    }
}
