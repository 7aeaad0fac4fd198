/*
 * Draws one difficulty of an activity and offers one of three buttons: sweep if it was passed,
 * fight if the level is reached, or a locked one that tells the needed level. Passed stages and
 * the group's state come from the model, the level from the user.
 */
namespace Sixfold;

/// <summary>One difficulty of an activity: fight, sweep, or the level that opens it.</summary>
[ForScripts]
[OnTemplate("Dungeon/DungeonNewFightSelectItemRenderer")]
public sealed class UIDungeonNewFightSelectItemRenderer : Cell<DungeonActivityValue>
{
    static readonly string[] names = ["", "简单", "普通", "困难", "地狱", "噩梦", "修罗", "史诗", "传说"];

    [Child("LevelLimit/Label")] Label levelLimit;
    [Child("Title/Difficulty")] Label mDifficlty;
    [Child("Fight")] Button fight;
    [Child("Sweep")] Button mSweep;
    [Child("EnableFight")] Button mEnableFight;

    protected override void Show(DungeonActivityValue activity)
    {
        var row = activity.xml;
        var group = ModelManager.GetModel<DungeonModel>().GetActivityDungeonDataByType(row.new_type);
        // A missing group compares as false here, so the row is hidden before the method returns.
        Object.Active = group?.cost_energy == 1;
        if (group is null)
            return;
        var isReached = GlobalModel.GetUser().level >= row.open_lv;
        var isPassed = group.ispass.Contains(row.id);
        levelLimit.Text = $"{(isReached ? "[ffffff]" : CostText.Red)}解锁等级：{row.open_lv}[-]";
        // Having passed outweighs the level, so the three conditions never overlap.
        mSweep.Object.Active = isPassed;
        fight.Object.Active = !isPassed && isReached;
        mEnableFight.Object.Active = !isPassed && !isReached;
        // Levels 1 to 7 take their own name and others the last: 3 gives "困难", while 0 and 9 both
        // give "传说".
        mDifficlty.WriteName(names[row.difficulty_lv is > 0 and < 8 ? row.difficulty_lv : 8], row.difficulty_lv);
    }

    public void OnFight() => eventHandler?.Invoke(DungeonEventType.COMMON_FIGHT, Record);

    public void OnSweep() => eventHandler?.Invoke(DungeonEventType.COMMON_FIGHT_BATCH, Record);

    public void OnLocked() => LabelAlert.Show($"{Record?.xml.open_lv}级解锁关卡挑战");
}
