namespace Sixfold;

/// <summary>For whom the road has earned something meanwhile, the game begins on the home screen, which tells him.</summary>
static class Homecoming
{
    const float untilCityStands = 0.5f;

    [Hears]
    static void OnCity(ModuleAsked module)
    {
        if (module.Name == ModuleName.City && GlobalModel.GetUser() is { gj: not null, is_newer: 1 })
            UpdateManager.GetInstance().DelayCall(Open, untilCityStands);
    }

    static void Open()
    {
        if (ModuleManager.Current.Live()?.Name == ModuleName.City)
            ModuleManager.Show(ModuleName.HandUp);
    }
}
