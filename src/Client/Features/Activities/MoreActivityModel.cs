namespace Sixfold;

/// <summary>The hub of all timed events.</summary>
[ForScripts]
public sealed class MoreActivityModel : Model, INoticed
{
    /// <summary>The event that the hub opens on.</summary>
    public string? defaultModule;

    /// <summary>The same by its number, where several are shown by one module.</summary>
    public int defaultId;

    void INoticed.OnNotice(string type)
    {
        if (type == "awesome_activity")
            ModelManager.GetModel<CityModel>().UpdateVisible(ModuleName.MoreActivity, true);
    }
}
