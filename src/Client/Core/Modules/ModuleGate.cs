namespace Sixfold;

/// <summary>Decides whether the player has come far enough for a module.</summary>
static class ModuleGate
{
    /// <summary>Whether the player has the level for it.</summary>
    /// <param name="isOpenWithout">What holds when the table says nothing about it.</param>
    public static bool IsReached(string module, bool isOpenWithout = true) =>
        Row(module) is { } row ? GlobalModel.GetUser().level >= row.open_point : isOpenWithout;

    /// <summary>The level from which on it is open.</summary>
    public static int LevelOf(string module) => Row(module)?.open_point ?? 0;

    /// <summary>False for what stays closed at every level.</summary>
    public static bool EverOpens(string module) => LevelOf(module) <= GlobalModel.GetUser().max_level;

    /// <summary>False tells the player when it opens.</summary>
    public static bool IsOpen(string module)
    {
        if (IsReached(module))
            return true;
        LabelAlert.Show(Row(module)!.point_out);
        return false;
    }

    /// <summary>Opens it in place of the current one and of the popups that belong to that, or tells the player when it opens.</summary>
    public static bool Open(string module)
    {
        if (!IsOpen(module))
            return false;
        module = ShownElsewhereAttribute.Prepare(module);
        if (!Stands(module))
        {
            LabelAlert.Show("还在搭台，后续版本开放");
            return false;
        }

        News.Tell(new ModuleEntered(module));
        ModuleManager.Show(module);
        return true;
    }

    /// <summary>Whether there is a screen behind the name, its own or another's.</summary>
    public static bool Stands(string module) => module == ModuleName.Home || ShownElsewhereAttribute.Has(module) || ModuleManager.LuaModule?.ContainsKey(module) == true
        || AssetManager.Instace.GetAssetBundleName(AssetURI.GetModulePath(module)) is not null;

    static XmlOpenConditions? Row(string module) => XmlModel.GetInstance().GetXml(nameof(XmlOpenConditions))?.GetValueOrDefault(module) as XmlOpenConditions;
}
