namespace Sixfold;

/// <summary>Whoever comes back to a list finds the tab open that he has left.</summary>
static class TabPlace
{
    /// <summary>By the names of their modules.</summary>
    static readonly Dictionary<string, string> left = [];

    public static void Keep(SceneObject module, Toggle tab) => left[module.Name] = tab.Object.Name;

    /// <summary>Opens the first tab for who enters the module anew.</summary>
    public static void Open(SceneObject module, params Toggle[] tabs)
    {
        var last = ModuleManager.IsBack ? left.GetValueOrDefault(module.Name) : null;
        (Array.Find(tabs, tab => tab.Object.Name == last) ?? tabs[0]).IsOn = true;
    }
}
