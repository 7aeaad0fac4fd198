namespace Sixfold;

public sealed partial class CityController
{
    /// <summary>Opens a module from anywhere as the city's own buttons do, or says from when on it is open.</summary>
    public static void Open(string module)
    {
        if (ModuleManager.City.Live()?.Get<CityController>() is { } city)
            city.ShowModule(module);
        else
            ModuleManager.Show(module);
    }
}
