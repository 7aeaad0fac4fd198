/*
 * Shows the world level and its bonus stages. Ask sends the activity's id, and the observer set in
 * Hear passes the answer to Draw.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("WorldLevel/WorldLevelModule")]
public sealed class WorldLevelController : EventController
{
    [Child("Level")] Label mLevel;

    WorldLevelModel mModel;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<WorldLevelModel>();
        mPage.About = "世界等级为等级前50玩家的平均等级，若玩家等级低于世界等级达一定阶段，则自动挂机、快速战斗时可享受对应阶段经验加成。";
        mPage.Begin(0, text: "活动时间: 永久");
        this.Observe(mModel, WorldLevelEventType.ON_OPEN_WORLD_LEVEL_SUCCEED, reply => Draw(((GetWorldBuffRetVO)reply!).listvo));
    }

    protected override void Ask() => mModel.DoOpenWorldLevel(mActivityID);

    void Draw(WorldBuffRetVO town)
    {
        mLevel.Text = $"当前世界等级: {town.wlv}";
        // With world level 60, player level 45 and stages at 5, 10 and 20, the gap of 15 marks the
        // second; a gap below 5 marks none.
        Fill(town.listvo.Select((stage, index) => new WorldLevelItemValue { data = town, index = index, status = stage == town.Stage ? 1 : 0 }));
    }
}
