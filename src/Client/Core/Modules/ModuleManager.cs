namespace Sixfold;

/// <summary>
/// Opens screens by the names of their modules: one is the current one, and the city stays loaded beneath it.
/// Scripts may own modules and open and close them themselves.
/// </summary>
[ForScripts]
public static class ModuleManager
{
    public static SceneObject? City;
    public static SceneObject? CityTop;
    public static SceneObject? CityBottom;

    /// <summary>Set by scripts.</summary>
    public static SceneObject? CityHangUp;

    /// <summary>Root of the module that fills the screen; named after its module.</summary>
    public static SceneObject? Current;

    /// <summary>Where modules are put; none before there is a city.</summary>
    public static SceneObject? Parent;

    /// <summary>Names of the modules that scripts own.</summary>
    public static Dictionary<string, string>? LuaModule;

    public static Action<string>? LuaModuleOpen;
    public static Action<string>? LuaModuleClose;

    /// <summary>The screens over which the player has come from the city to the current one, each once.</summary>
    static string[] way = [];

    /// <summary>The screen in whose place a popup stands over the city. Who is led on from there comes back to it.</summary>
    static string? covered;

    /// <summary>Whether the player has come back to the current module from one that it has led to.</summary>
    internal static bool IsBack { get; private set; }

    /// <summary>Opens a module in place of the current one; "Main" goes back to the city, and so does "City" while there is one.</summary>
    /// <param name="name">Of the module.</param>
    /// <param name="isLua">The scripts that own the module ask for the client's part of opening it.</param>
    public static void Show(string name, bool isLua = false)
    {
        if (LuaModuleOpen is not null && !isLua && IsOwnedByScripts(name))
        {
            LuaModuleOpen(name);
            return;
        }

        if (string.IsNullOrEmpty(name) || Current.Live()?.Name == name)
            return;
        // A second one would stand in the first.
        if (name == ModuleName.City && City.Live() is not null)
            name = ModuleName.Home;
        // The way begins in the city.
        string[] over = name != ModuleName.City && (Current.Live() is { } from && from != City ? from.Name : covered) is { } last ? [.. way, last] : [];
        // Nobody goes in circles.
        (way, covered, IsBack) = ([.. over.TakeWhile(screen => screen != name)], null, false);
        Leave();
        News.Tell(new ModuleAsked(name));
        if (name != ModuleName.Home && AssetManager.Instace.LoadModule(name) is { } module)
        {
            Current = module;
            PopupManager.AddModule(module, Parent);
        }
        else if (AssetManager.Instace.GetAssetBundleName(AssetURI.GetModulePath(name)) is not null)
        {
            // Whoever is in town can do without this screen for now.
            DownloadController.OfferNewStart(City.Live() is null ? Alert.YES : Alert.YES | Alert.NO);
        }

        AssetManager.Instace.UnloadUnsed();
    }

    /// <summary>Opens a module over the city without making it the current one.</summary>
    public static SceneObject? Show(string name, SceneObject? parent, bool hideCity)
    {
        if (hideCity && City.Live() is not { Active: false })
        {
            News.Tell(new CityShown(false));
            City.Live()?.Active = false;
        }

        var module = AssetManager.Instace.LoadModule(name);
        if (module is not null)
            PopupManager.AddModule(module, parent);
        AssetManager.Instace.UnloadUnsed();
        return module;
    }

    public static void Hide() => Hide(Current, true);

    /// <summary>Opens another screen of the same feature, or the city below a popup in its place. The way back stays the one that has led to the first.</summary>
    [NotForScripts]
    public static void GoOn(string name)
    {
        var (from, screen) = (way, Current.Live()?.Name);
        Show(name);
        (way, covered) = (from, name == ModuleName.Home ? screen : null);
    }

    /// <summary>Closes a module, and goes back to the screen that has led to it.</summary>
    /// <param name="otherwise">Where it leads if none has; to the city without it, or for who has come back to the module from another one.</param>
    [NotForScripts]
    public static void Back(SceneObject module, string? otherwise = null)
    {
        var from = module == Current ? way : [];
        var next = from.LastOrDefault() ?? (IsBack ? null : otherwise);
        Hide(module, true);
        if (next is null)
            return;
        News.Tell(new ModuleLedBack(module.Name, next));
        Show(next);
        (way, IsBack) = ([.. from.SkipLast(1)], from.Length > 0);
    }

    /// <summary>Closes and destroys a module.</summary>
    public static void Hide(SceneObject? module, bool showCity)
    {
        if (module == null)
            module = null;
        if (module is not null && Current.Live()?.Name == module.Name && IsOwnedByScripts(module.Name))
            LuaModuleClose?.Invoke(module.Name);
        if (module == Current)
            Current = null;
        if (showCity && City.Live() is not { Active: true })
        {
            City.Live()?.Active = true;
            News.Tell(new CityShown(true));
        }

        if (module is null)
            return;
        News.Tell(new ModuleClosed(module.Name));
        module.Destroy();
    }

    static bool IsOwnedByScripts(string name) => name is not null && LuaModule?.ContainsKey(name) == true;

    static void Leave()
    {
        if (Current.Live() is not { } current)
            return;
        if (LuaModuleClose is not null && IsOwnedByScripts(current.Name))
            LuaModuleClose(current.Name);
        else if (current.Get<Controller>() is not { IsCorss: false })
            Hide(current, true);
    }
}
