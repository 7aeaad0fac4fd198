namespace Sixfold;

/// <summary>The marks on the city's buttons.</summary>
[ForScripts]
public sealed class CityModel : Model
{
    public void UpdateFlag(string name, bool value, int num) =>
        NotifyAnObserver("UpdateFlag", new CityNavigationValue { name = name, value = value, number = num });

    public void UpdateNewFlag(string name, bool value) => NotifyAnObserver("UpdateNew", new CityNavigationValue { name = name, value = value });

    public void UpdateVisible(string name, bool visible) => NotifyAnObserver("UpdateVisible", new CityNavigationValue { name = name, value = visible });
}
