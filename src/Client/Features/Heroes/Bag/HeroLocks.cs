namespace Sixfold;

/// <summary>Heroes whom the player doesn't want to lose. They are kept on this device, for each player and server.</summary>
static class HeroLocks
{
    static string Key => $"{GlobalModel.GetUser().id}_{Config.ServerId}";

    /// <summary>Their numbers, for requests that use up others. Only this device knows them.</summary>
    public static string Locked => string.Join(',', ModelManager.GetModel<GlobalModel>().Heroes.Where(static hero => hero.isLock != 0).Select(static hero => hero.htid));

    public static void Set(HeroValue hero, bool isLocked)
    {
        hero.isLock = isLocked ? 1 : 0;
        Services.Preferences.Set(Key, With(Services.Preferences.GetText(Key), hero.htid, isLocked));
    }

    /// <summary>"5|12" with or without a number.</summary>
    internal static string With(string locked, int htid, bool isLocked)
    {
        var numbers = locked.Split('|', StringSplitOptions.RemoveEmptyEntries).Where(number => number != $"{htid}");
        return string.Join('|', isLocked ? numbers.Append($"{htid}") : numbers);
    }
}
