namespace Sixfold;

/// <summary>How far the town is ahead of the player.</summary>
[ForScripts]
public sealed class WorldLevelModel : RemoteModel
{
    public WorldLevelModel() : base(24, ActionResult.Type.ALERT) =>
        Answer<GetWorldBuffRetVO>(65, WorldLevelEventType.ON_OPEN_WORLD_LEVEL_SUCCEED);

    public void DoOpenWorldLevel(int activity_id) => Ask(65, new ASObject { ["activity_id"] = activity_id });
}
