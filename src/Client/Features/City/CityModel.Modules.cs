namespace Sixfold;

public sealed partial class CityModel
{
    [Hears]
    static void OnCity(CityShown city) => ModelManager.GetModel<CityModel>().NotifyAnObserver(city.IsShown ? "ShowCityActive" : "HideCityActive");

    /// <summary>At two levels an arrow shows beginners where to go next, as long as they are in the city.</summary>
    [Hears]
    static void OnModule(ModuleAsked module)
    {
        var level = GlobalModel.GetUser().level;
        if ((ModuleManager.City != null && level == 6) || level == 10)
            ModelManager.GetModel<CityModel>().NotifyAnObserver(module.Name == ModuleName.Home ? "ShowGuideArrow" : "HideGuideArrow");
    }
}
