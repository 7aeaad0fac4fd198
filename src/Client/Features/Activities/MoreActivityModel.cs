namespace Sixfold;

/// <summary>The hub of all timed events.</summary>
[ForScripts]
public sealed class MoreActivityModel : Model, INoticed
{
    /// <summary>The event that the hub opens on.</summary>
    public string? defaultModule;

    void INoticed.OnNotice(string type)
    {
        if (type == "awesome_activity")
            ModelManager.GetModel<CityModel>().UpdateVisible(ModuleName.MoreActivity, true);
    }
}
