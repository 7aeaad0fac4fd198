/*
 * Starts the client's script side on a bare stage and checks what passes between scripts and
 * client: modules, events, attributes, replies and the login after a lost connection. Each test
 * calls Start once, which puts the scripts from the content folder into one package, replaces or
 * adds those the test names, and lets the client start them. Messages are delivered by a later
 * tick of the stage. Results come back through Lua functions such as report, and logged errors
 * gather in a list.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The scripts as they are delivered, in a client that has no screens.</summary>
public sealed class ScriptStartTests : IDisposable
{
    readonly Stage stage = new();
    readonly List<string> errors = [];

    public ScriptStartTests()
    {
        // Listening begins before anything is set up, so that errors from the setup count as well.
        Log.Written += Hear;
        Services.Desktop = new HostDesktop(Path.GetTempPath(), Path.GetTempPath());
        Services.Preferences = new FilePreferences(Path.Combine(Directory.CreateTempSubdirectory("sixfold").FullName, "preferences"));
        // The script manager is shared by the whole process. Managers left by an earlier test have
        // to go before new ones are added.
        ScriptManager.GetInstance().Dispose();
        stage.LoadScene(static () => new SceneObject("Index"));
        stage.Tick(0.1f);
        ScriptManager.GetInstance().AddManager<LuaManager>(ManagerName.Lua);
        ScriptManager.GetInstance().AddManager<MessageManager>(ManagerName.Message);
        ScriptManager.GetInstance().AddManager<PanelManager>(ManagerName.Panel);
    }

    public void Dispose()
    {
        // Log, module manager and script manager are static and outlive this object. A handler
        // left on the log would go on filling the list of a finished test.
        ScriptManager.LuaManager?.Close();
        ModuleManager.LuaModule = null;
        ClientHost.Forget(stage);
        Log.Written -= Hear;
    }

    /// <summary>
    /// Warnings are let through, so an empty list only means that no error was logged.
    /// </summary>
    void Hear(LogLevel level, string text)
    {
        if (level == LogLevel.Error)
            errors.Add(text);
    }

    /// <summary>The delivered files, some of them with other contents.</summary>
    static void Start(params (string Name, string Code)[] others)
    {
        // The folders are dropped and the bare file name is the key, as in "Mail.lua.bytes". Two
        // scripts of the same name in different folders would make ToDictionary throw.
        var files = Directory.EnumerateFiles(Path.Combine(Project.Content, "scripts"), "*.lua", SearchOption.AllDirectories)
            .ToDictionary(static file => Path.GetFileName(file) + ".bytes", File.ReadAllBytes);
        // Setting by key replaces a delivered script or adds a new one, so a test may name either.
        foreach (var (name, code) in others)
            files[name + ".lua.bytes"] = System.Text.Encoding.UTF8.GetBytes(code);
        // The package must be there before the next call, which starts the scripts.
        ScriptManager.LuaManager!.AddVTLuaBytes("zip64.ab", files);
        DownloadController.OnResourceInited();
    }

    /// <summary>
    /// Takes the first value that the Lua function returns. The cast is exact: a Lua number arrives
    /// as a double, so asking for an int would throw.
    /// </summary>
    static T Ask<T>(string name) => (T)ScriptManager.LuaManager!.CallFunction(name)![0]!;

    [Fact]
    public void TheDeliveredScriptsStart()
    {
        Start();
        Assert.Empty(errors);
        Assert.NotNull(SocketManager.onMessage);
        Assert.NotNull(HeroHelper.onCalculate);
        Assert.Equal("确定", Util.CallMethod("languagemanager", "getlanguagebyid", "common", 1)![0]);
        // The client has to hear this event itself, or nobody would log in again after a lost
        // connection.
        Assert.False(ScriptManager.MessageManager!.IsCutNotifyObserver("ReconnectLogin"));
    }

    [Fact]
    public void AScriptTakesOverAModuleAnEventAndAnAttribute()
    {
        // The second number of an event decides whether the client's own observers still hear it.
        // Rain has 1 and is kept from them, Sun has 0 and reaches both sides.
        Start(
            ("ModuleName", "ModuleName = { Mail = 'mails' }"),
            ("Mail", "return { open = function(name) opened = name end }"),
            ("LuaMessageEvent", """
                LuaMessageEvent = { ReconnectLogin = { 1, 0 }, Rain = { 2, 1 }, Sun = { 3, 0 } }
                function listen(event, f) LuaHelper.GetMessageManager():LuaAddListener(LuaMessageEvent[event][1], f) end
                """),
            ("languagemanager", """
                heard = ""
                for _, name in ipairs { "Rain", "Sun" } do
                  listen(name, function(data) heard = heard .. name .. tostring(data) end)
                end
                herohelper = { calculateattribute = function(hero) return { [1001] = hero.hero_level * 2 } end }
                function report() return opened .. heard end
                function strength(hero) return HeroHelper.CalculateAttribute(hero).hp end
                return {}
                """));
        Assert.Empty(errors);
        var weather = ModelManager.GetModel<GlobalModel>();
        var observed = "";
        weather.AddObserver("Rain", _ => observed += "rain");
        weather.AddObserver("Sun", _ => observed += "sun");
        weather.NotifyAnObserver("Rain", 5);
        weather.NotifyAnObserver("Sun", new List<int> { 1 });
        ModuleManager.Show("Mail");
        stage.Tick(0.1f);
        Assert.Equal("sun", observed);
        // The script was told the name of the module, then 5 as it is, and the list as "[1]".
        Assert.Equal("MailRain5Sun[1]", Ask<string>("report"));
        var hero = new HeroValue { hero_level = 7 };
        Assert.Equal(14, HeroHelper.CalculateAttribute(hero).hp);
        // This goes from the client into Lua, from there back to HeroHelper and once more into the
        // script. Attribute 1001 comes out as hp: 7 * 2 = 14.
        Assert.Equal(14.0, ScriptManager.LuaManager!.CallFunction("strength", hero)![0]);
    }

    /// <summary>A typo in an update takes no screen from anybody.</summary>
    [Theory]
    [InlineData("return { open = function() nothing.there() end, close = function() nothing.there() end }", "'nothing'")]
    [InlineData("return {", "Mail:1:")]
    [InlineData("", "boolean")]
    public void AModuleThatFailsIsOpenedAndClosedByTheClient(string code, string named)
    {
        // The script puts its own panel manager in front of the real one and notes what is asked
        // of it. Everything else in LuaHelper is still found through __index.
        Start(("ModuleName", "ModuleName = { Mail = 'mails' }"), ("Mail", code), ("languagemanager", """
            done = ""
            local panels = { LuaShow = function(_, name) done = done .. "open " .. name end, Close = function(_, name) done = done .. " close " .. name end }
            LuaHelper = setmetatable({ GetPanelManager = function() return panels end }, { __index = LuaHelper })
            function report() return done end
            return {}
            """));
        EnvUtil.ChannelDefine = LocalDefines.NW_TEST;
        ModuleManager.LuaModuleOpen!("Mail");
        ModuleManager.LuaModuleClose!("Mail");
        Assert.Equal("open Mail close Mail", Ask<string>("report"));
        // Opening and closing each log one error with a traceback. The empty script returns no
        // table, so its error speaks of a boolean.
        Assert.Equal(2, errors.Count(error => error.Contains(named) && error.Contains("traceback")));
    }

    [Fact]
    public void RepliesGoToWhomTheScriptsSay()
    {
        // As the third value, 2 hands the script the bytes instead of the decoded reply. As the
        // fourth, 1 keeps the reply from the client. The client doesn't get the raw one either.
        Start(
            ("Protocal", """
                Protocal = {
                  ["12-1"] = { "copied", 0, 1, 0, 0 },
                  ["12-2"] = { "taken", 0, 1, 1, 0 },
                  ["12-3"] = { "raw", 0, 2, 0, 0 },
                }
                """),
            ("languagemanager", """
                got = ""
                network.onreply("12-1", function(reply) got = got .. reply.count end)
                network.onreply("12-2", function(reply) got = got .. reply.count end)
                network.onreply("12-3", function(bytes) got = got .. bytes.length .. bytes:ReadShort() .. bytes:ReadBytes() end)
                function report() return got end
                return {}
                """));
        var client = "";
        for (var command = 1; command <= 3; command++)
        {
            // The callbacks need a copy, because a for loop has one variable for all its rounds
            // and a callback run after the loop would add 4.
            var known = command;
            SocketManager.GetInstance().RegisterCallback(12, command, (reply, _) => client += known);
            ((ISocketListener)SocketManager.GetInstance()).OnReceive(new SocketProtocol
            {
                Dest = 12,
                Cmd = command,
                Response = new ASObject { ["count"] = command * 10 },
                ResponseBytes = new ByteBuffer([200, 0, 55, 56]),
            });
        }

        stage.Tick(0.1f);
        Assert.Equal("1", client);
        // 10 and 20 are the counts. The raw reply adds its length 4, the short 200 with its low
        // byte first, and the bytes 55 and 56 as the text "78".
        Assert.Equal("1020420078", Ask<string>("report"));
    }

    [Fact]
    public void AfterALostConnectionThePlayerIsLoggedInAgain()
    {
        Start(("languagemanager", """
            sent = ""
            function network.send(module, command, arguments) sent = sent .. module .. "-" .. command .. arguments.userName end
            function report() return sent end
            return {}
            """));
        // This login is the one to be repeated. It doesn't pass through the script's network.send,
        // or "99-1lin" would stand in front of the result.
        SocketManager.GetInstance().PushMessage(99, 1, new ASObject { ["userName"] = "lin" });
        // The account has got another name since.
        var login = ModelManager.GetModel<LoginModel>();
        login.SetAccount(new AccountValue { username = "mo" });
        login.NotifyAnObserver("ReconnectLogin");
        stage.Tick(0.1f);
        Assert.Equal("99-1mo", Ask<string>("report"));
    }

    /// <summary>
    /// A script that doesn't parse, one that lacks what it should define, one that throws and one
    /// with a wrong value in its table each have to be named in the log.
    /// </summary>
    [Theory]
    [InlineData("Main", "function Main( end", "Main.lua:1:")]
    [InlineData("Main", "", "'Main' (a nil value)")]
    [InlineData("languagemanager", "error('no texts')", "no texts")]
    [InlineData("Protocal", "", "Protocal")]
    [InlineData("LuaMessageEvent", "LuaMessageEvent = { Rain = 'wet' } function listen() end", "LuaMessageEvent")]
    public void AWrongScriptStopsTheStartWithAClearLine(string file, string code, string named)
    {
        Start((file, code));
        // Single also demands that no further errors follow from the first.
        Assert.Contains(named, Assert.Single(errors));
    }
}
