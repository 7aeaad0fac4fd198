namespace Sixfold;

/// <summary>The lock on what the player hasn't come far enough for, with the level that opens it.</summary>
static class FeatureLock
{
    /// <returns>Whether it is closed.</returns>
    public static bool Show(string feature, SceneObject padlock, NumberSprite number)
    {
        var level = ModuleGate.IsReached(feature) ? 0 : XmlModel.Get<XmlOpenConditions>(feature)?.open_point ?? 0;
        padlock.Active = level > 0;
        // What opens later has no level that says when.
        number.Object.Active = level > 0 && level <= GlobalModel.GetUser().max_level;
        number.Number = $"{level}";
        return level > 0;
    }
}
