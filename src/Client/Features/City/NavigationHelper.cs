namespace Sixfold;

/// <summary>Marks the city's buttons for what the player owns, until he has looked. The rules lie with the features.</summary>
[ForScripts]
public static partial class NavigationHelper
{
    static CityModel City => ModelManager.GetModel<CityModel>();

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    public static bool HasFlag(string name) => City.GetFlag(name);

    public static bool HasNewFlag(string name) => City.GetNewFlag(name);

    public static void RemoveFlag(string name) => City.UpdateFlag(name, false, 0);

    public static void RemoveNew(string name) => City.UpdateNewFlag(name, false);

    static void MarkNew(string name, ref bool isNew)
    {
        isNew = true;
        City.UpdateNewFlag(name, true);
    }

    static void Check<T>(T? owned, Action<T> rule) where T : class
    {
        if (owned is not null)
            rule(owned);
    }
}
