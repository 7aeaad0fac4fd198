namespace Sixfold;

public sealed partial class CityModel
{
    [Hears]
    static void OnCity(CityShown city) => ModelManager.GetModel<CityModel>().NotifyAnObserver(city.IsShown ? CityEventType.SHOW_CITY_ACTIVE : CityEventType.HIDE_CITY_ACTIVE);

    /// <summary>At two levels an arrow shows beginners where to go next, as long as they are in the city.</summary>
    [Hears]
    static void OnModule(ModuleAsked module)
    {
        var level = GlobalModel.GetUser().level;
        if ((ModuleManager.City != null && level == 6) || level == 10)
            ModelManager.GetModel<CityModel>().NotifyAnObserver(module.Name == ModuleName.Home ? CityEventType.SHOW_GUIDE_ARROW : CityEventType.HIDE_GUIDE_ARROW);
    }

    /// <summary>For scripts, with the tab of the hub that each of these contests names.</summary>
    [Hears]
    static void OnLedBack(ModuleLedBack module)
    {
        if (module is { To: ModuleName.Activity, Name: ModuleName.DiamondBattle or ModuleName.HeroRank or ModuleName.MatchMagical or ModuleName.SnatchTreasure or ModuleName.StrongestMatch })
            ModelManager.GetModel<CityModel>().NotifyAnObserver(CityEventType.BACK_TO_ACTIVITY, module.Name == ModuleName.SnatchTreasure ? 1 : 2);
    }
}
