/*
 * Names the event that WorldLevelModel raises and WorldLevelController observes.
 */
namespace Sixfold;

[ForScripts]
public static class WorldLevelEventType
{
    public const string ON_OPEN_WORLD_LEVEL_SUCCEED = "OnOpenWorldLevelSucceed";
}
