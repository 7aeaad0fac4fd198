namespace Sixfold.Workbench;

/// <summary>The whole client in this process, without window and sound device, on a clock that moves only as it is told.</summary>
public sealed partial class ClientHost : IDisposable
{
    static readonly TimeSpan longestWait = TimeSpan.FromSeconds(10);

    readonly string folder;

    public ClientHost(HostOptions? options = null)
    {
        options ??= new HostOptions();
        folder = Path.Combine(options.Folder, Guid.NewGuid().ToString("N")[..8]);
        Directory.CreateDirectory(folder);
        Log.Written += Hear;
        ComponentTypes.Register(typeof(Controller).Assembly);
        Stage = new Stage();
        Desktop = new HostDesktop(Path.Combine(Project.Build, "program"), Path.Combine(folder, "data"));
        Services.Desktop = Desktop;
        Services.Preferences = new FilePreferences(Path.Combine(folder, "preferences.json"));
        Services.Credentials = new FileCredentials(Path.Combine(folder, "credentials"));
        Services.Web = new HttpWeb(Stage.Post);
        Services.Clock = Clock;
        Services.Random = new Random(1);
        Assets.Source = new ClientAssets();
        OpenBundles();
        MakeScene();
    }

    public Stage Stage { get; }

    public FakeClock Clock { get; } = new();

    public HostDesktop Desktop { get; }

    /// <summary>The object under which all screens and popups hang.</summary>
    public SceneObject Root { get; private set; } = null!;

    /// <summary>Ticks for this long. Each waits until nothing is under way that ends by itself, so the clock never outruns real work.</summary>
    public void Run(float seconds)
    {
        for (var left = seconds; left > 0.0001f; left -= Stage.TickLength)
            Tick();
    }

    public void Tick()
    {
        WaitForWork();
        Clock.Advance(TimeSpan.FromSeconds(Stage.TickLength));
        Stage.Tick(Stage.TickLength);
    }

    /// <summary>Ticks until it is so, and fails when that takes too long.</summary>
    public void RunUntil(Func<bool> isSo, float limit = 30)
    {
        for (var left = limit; !isSo(); left -= Stage.TickLength)
        {
            if (left <= 0)
                throw new TimeoutException($"It did not come to that within {limit} seconds. The log ends with:\n{string.Join('\n', Lines.TakeLast(10))}");
            Tick();
        }
    }

    /// <summary>A copy of a template, "Module/Template", under the root of all screens.</summary>
    public SceneObject Put(string template) =>
        (Assets.Load<Template>(Assets.TemplatePath(template)) ?? throw new FileNotFoundException($"There is no template \"{template}\".")).Make(Root, Path.GetFileName(template));

    public void Dispose()
    {
        Log.Written -= Hear;
        foreach (var root in Stage.Top.Children)
            root.Destroy();
        Stage.Tick(Stage.TickLength);
        (Services.Web as IDisposable)?.Dispose();
        AssetManager.Instace.Release();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>The client finds its bundles where an earlier start would have left them.</summary>
    void OpenBundles()
    {
        Directory.CreateDirectory(Desktop.DataFolder);
        var bundles = Path.Combine(Project.Build, "bundles");
        Directory.CreateSymbolicLink(Path.Combine(Desktop.DataFolder, "assetbundle"), bundles);
        AssetManager.Instace.Initialization(File.ReadLines(Path.Combine(bundles, "abRecord.txt")).Select(static line => line.Split('=')).ToDictionary(static pair => pair[0], static pair => pair[1]));
    }

    void MakeScene()
    {
        var index = new SceneObject("Index");
        Root = new SceneObject("UI Root", index) { Scale = new Vector2(2f / Screen.Height) };
    }

    void WaitForWork()
    {
        for (var began = Environment.TickCount64; Underway.Count > Clock.DelayCount && Environment.TickCount64 - began < longestWait.TotalMilliseconds;)
            Thread.Sleep(1);
    }
}
