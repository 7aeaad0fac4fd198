namespace Sixfold;

/// <summary>Decides whether the player has come far enough for a module.</summary>
static class ModuleGate
{
    /// <summary>False tells the player when it opens. What has no row is always open.</summary>
    public static bool IsOpen(string module)
    {
        if (XmlModel.GetInstance().GetXml(nameof(XmlOpenConditions))?.GetValueOrDefault(module) is not XmlOpenConditions row || GlobalModel.GetUser().level >= row.open_point)
            return true;
        LabelAlert.Show(row.point_out);
        return false;
    }

    /// <summary>Opens it, or tells the player when it opens.</summary>
    public static void Open(string module)
    {
        if (IsOpen(module))
            ModuleManager.Show(module);
    }
}
