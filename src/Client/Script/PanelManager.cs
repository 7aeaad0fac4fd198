namespace Sixfold;

/// <summary>Opens modules and popups for scripts, and hands them the new object once it is built.</summary>
[ForScripts]
public sealed class PanelManager : Component
{
    /// <summary>Where modules are put.</summary>
    public SceneObject? UIModule => ModuleManager.Parent;

    /// <summary>The object under which all screens and popups hang.</summary>
    public SceneObject? Root => PopupManager.Root;

    /// <summary>Opens the client's own screen of a module, also when scripts own the module.</summary>
    public void LuaShow(string name, ScriptFunction? func = null) => StartRoutine(Show(name, func));

    /// <summary>With a parent the popup closes together with the present module; without one it stays when modules change.</summary>
    public void LuaShowPopup(string path, ScriptFunction? func = null, bool isOverlay = true, SceneObject? parent = null) =>
        StartRoutine(ShowPopup(path, func, isOverlay, parent));

    public void Close(string name)
    {
        if (ModuleManager.Current.Live() is { } current && current.Name == name)
            current.Destroy();
    }

    static IEnumerator<Wait?> Show(string name, ScriptFunction? func)
    {
        ModuleManager.Show(name, true);
        var module = ModuleManager.Current;
        yield return Wait.EndOfTick;
        if (ModuleManager.Current.Live()?.Name == name)
            HandOver(module, func);
    }

    static IEnumerator<Wait?> ShowPopup(string path, ScriptFunction? func, bool isOverlay, SceneObject? parent)
    {
        var popup = AssetManager.Instace.LoadAsset(path)?.Make();
        if (popup is null)
        {
            Log.Error($"Scripts have asked for a popup \"{path}\", which doesn't exist");
            yield break;
        }

        PopupManager.AddPopup(popup, parent == null ? null : ModuleManager.Current, isOverlay);
        yield return Wait.EndOfTick;
        HandOver(popup, func);
    }

    static void HandOver(SceneObject? screen, ScriptFunction? func)
    {
        if (screen.Live() is not { } shown)
            return;
        LuaListener.Get(shown);
        func?.Call(shown);
    }
}
