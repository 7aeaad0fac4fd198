using System.Diagnostics.CodeAnalysis;
using System.Reflection;
using System.Runtime.CompilerServices;
using Sixfold.ContentBuilder;
using Sixfold.LocalServer;

namespace Sixfold.Workbench;

/// <summary>
/// The whole client and its server in this process, without window and sound device, on a clock that moves only as it is told.
/// One at a time, since the client's registries belong to the process.
/// </summary>
public sealed partial class ClientHost : IDisposable
{
    static readonly Lazy<ContentBuild> bundles = new(static () => Build(isForServer: false));
    static readonly Lazy<ContentBuild> everything = new(static () => Build(isForServer: true));

    /// <summary>What channel files, servers and scripts set, as the process began with it.</summary>
    static (FieldInfo Field, object? Value)[] settings = [];

    readonly ContentBuild? content;
    readonly string folder;
    readonly bool stays;
    readonly Lazy<Server> server;

    public ClientHost(HostOptions? options = null)
    {
        options ??= new HostOptions();
        isTolerant = options.IsTolerant;
        content = options.Content;
        stays = options.Installation is not null;
        folder = options.Installation ?? Directory.CreateTempSubdirectory("sixfold").FullName;
        Directory.CreateDirectory(folder);
        server = new Lazy<Server>(() => new Server(new WorldOptions
        {
            Clock = Clock,
            Random = new Random(1),
            ContentFolder = Project.Content,
            CdnFolder = Served.Outputs.PathOf("cdn"),
            StateFile = Path.Combine(folder, "world.db"),
            StartingPlayer = options.Player,
            HasTutorial = options.HasTutorial,
            HasCupGame = options.HasCupGame,
        }));
        Log.Written += Hear;
        ObjectHelper.Unknown = OnUnknownField;
        Stage = new Stage();
        Desktop = new HostDesktop(Path.Combine(content?.BuildFolder ?? Project.Build, "program"), Path.Combine(folder, "data"));
        UseServices();
        if (options.IsFirstStart)
            StartFirst();
        else
            StartWithBundles();
    }

    /// <summary>Built once per process, before the first client.</summary>
    internal static ContentBuild Content => bundles.Value;

    ContentBuild Served => content ?? everything.Value;

    public Stage Stage { get; }

    public FakeClock Clock { get; } = new();

    public HostDesktop Desktop { get; }

    /// <summary>Started when first asked for.</summary>
    public Server Server => server.Value;

    /// <summary>The object under which all screens and popups hang.</summary>
    public SceneObject Root => PopupManager.Root!;

    /// <summary>A copy of a template, "Module/Template", as a popup.</summary>
    public SceneObject Put(string template)
    {
        var made = (Assets.Load<Template>(Assets.TemplatePath(template)) ?? throw new FileNotFoundException($"There is no template \"{template}\".")).Make(Root, Path.GetFileName(template));
        Tick();
        return made;
    }

    public void Dispose()
    {
        Log.Written -= Hear;
        ObjectHelper.Unknown = null;
        Forget(Stage);
        if (server.IsValueCreated)
            server.Value.Dispose();
        // Nothing writes into the folder any more.
        Clock.WaitForWork();
        if (!stays)
            Directory.Delete(folder, recursive: true);
    }

    /// <summary>Ends a client, so that the next one in this process begins like the first.</summary>
    public static void Forget(Stage stage)
    {
        // Whatever goes still asks for its models, which must not come into being again.
        Empty(stage);
        ModelManager.DisposeInstance();
        TimeHelper.ServerTime = 0;
        UpdateManager.DisposeInstance();
        SocketManager.DisposeInstance();
        ScriptManager.GetInstance().Dispose();
        ModuleManager.Current = null;
        (ModuleManager.LuaModule, ModuleManager.LuaModuleOpen, ModuleManager.LuaModuleClose) = (null, null, null);
        foreach (var (field, value) in settings)
            field.SetValue(null, value);
        PlatformManager.mInstance = null;
        EnvUtil.ChannelDefine = "";
        EnvUtil.runtimeChannelMap = [];
        EnvUtil.channelMapLoadedFromServer = false;
        QuickMgr.DisposeInstance();
        (Services.Web as IDisposable)?.Dispose();
        (Services.Preferences as IDisposable)?.Dispose();
        AssetManager.Instace.Initialization([]);
        // The last sounds have made a new place for themselves.
        Empty(stage);
    }

    // Tests that start the game without a host set them, too.
    [ModuleInitializer]
    [SuppressMessage("Usage", "CA2255", Justification = "Nothing later is early enough.")]
    internal static void RememberSettings() =>
        settings = [.. typeof(Config).GetFields().Where(static field => !field.IsLiteral && !field.IsInitOnly).Select(static field => (field, field.GetValue(null)))];

    static void Empty(Stage stage)
    {
        foreach (var root in stage.Top.Children)
            root.Destroy();
        stage.Tick(Stage.TickLength);
    }

    void UseServices()
    {
        Services.Desktop = Desktop;
        Services.Preferences = new FilePreferences(Path.Combine(folder, "preferences.json"));
        Services.Credentials = new FileCredentials(Path.Combine(folder, "credentials"));
        Services.Web = new HttpWeb(Stage.Post);
        Services.Clock = Clock;
        Services.Random = new Random(1);
        Assets.Source = new ClientAssets();
        ComponentTypes.Register(typeof(Controller).Assembly);
        ComponentTypes.Register(typeof(ClientHost).Assembly);
        Directory.CreateDirectory(Desktop.DataFolder);
    }

    void StartFirst()
    {
        var address = $"http://127.0.0.1:{Server.WebPort}";
        BuildSettings.Current = Served.Keys.Settings with { ReleaseContent = address, TestContent = address };
        Scenes.LoadMain();
        Tick();
    }

    /// <summary>Leaves the start-up screen out, as if scripts owned it, and opens the bundles that an earlier start would have left.</summary>
    void StartWithBundles()
    {
        BuildSettings.Current = Content.Keys.Settings;
        LinkBundles();
        ModuleManager.LuaModule = new() { [ModuleName.Download] = "" };
        ModuleManager.LuaModuleOpen = static _ => { };
        Scenes.LoadMain();
        Tick();
        Tick();
        ModuleManager.LuaModule = null;
        ModuleManager.LuaModuleOpen = null;
    }

    static ContentBuild Build(bool isForServer)
    {
        var build = new ContentBuild(Project.Content, Project.Build);
        build.Run(isForServer);
        return build;
    }
}
