namespace Sixfold;

/// <summary>At noon and in the evening something is served in the hub of events.</summary>
static class MealTimes
{
    [Hears]
    static void OnHour(HourBegan hour)
    {
        if (hour.Hour is 12 or 18)
            ModelManager.GetModel<CityModel>().UpdateFlag(ModuleName.MoreActivity, true, 0);
    }

    [Hears]
    static void OnDay(DayBegan day) => ModelManager.GetModel<CityModel>().UpdateVisible(ModuleName.MoreActivity, true);
}
