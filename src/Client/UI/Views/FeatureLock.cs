namespace Sixfold;

/// <summary>The lock on what the player hasn't come far enough for, with the level that opens it.</summary>
static class FeatureLock
{
    /// <returns>Whether it is closed.</returns>
    public static bool Show(string feature, SceneObject padlock, NumberSprite number) =>
        Show(ModuleGate.IsReached(feature) ? 0 : ModuleGate.LevelOf(feature), padlock, number);

    public static bool Show(int level, SceneObject padlock, NumberSprite number)
    {
        var user = GlobalModel.GetUser();
        var isClosed = level > user.level;
        padlock.Active = isClosed;
        // What opens later has no level that says when.
        number.Object.Active = isClosed && level <= user.max_level;
        number.Number = $"{level}";
        return isClosed;
    }
}
