/*
 * Shows the hall's level, a button for each activity and the guild's pearls. The building comes in
 * as mData and fills text and buttons, while the pearls come from ArmyGroupModel.dragonList and
 * are drawn again whenever GET_DRAGON_LIST is heard. A click is only passed on to eventHandler,
 * which ArmyGroupController sets.
 */
namespace Sixfold;

/// <summary>What the guild does together, and the pearls that it has.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyActivityWin")]
public sealed class ArmyActivityWin : GuildWindow
{
    /// <summary>Modules that are opened from here, with their pictures.</summary>
    static readonly MoreActivityBtnValue[] activities =
    [
        new() { activityName = "军团摇奖", moduleName = ModuleName.ArmyGroupTurntable, activityIcon = "zhuanpan_Icon", id = 4 },
        new() { activityName = "夺灵珠", moduleName = ModuleName.GrabPearl, activityIcon = "lingzhu_Icon", id = 2 },
        new() { activityName = "龙神", moduleName = ModuleName.DragonBossBattle, activityIcon = "longshen_Icon", id = 1 },
    ];

    /// <summary>
    /// ArmyGroupController.Close asks this to decide whether leaving an activity leads back to this
    /// window.
    /// </summary>
    internal static bool LeadsTo(string module) => Array.Exists(activities, activity => activity.moduleName == module);

    [Child("Info")] Label mInfo;
    [Child("Buttons")] Grid mButtons;
    [Child("Pearls")] Grid mPearls;

    protected override void OnStart()
    {
        this.Observe(Model, ArmyGroupEventType.GET_DRAGON_LIST, _ => ShowPearls());
        foreach (var button in mButtons.Object.GetBelow<UIArmyActivityBtnItemRenderer>(true))
            button.eventHandler = OnActivity;
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not FamilyTeachInfoValue building)
            return;
        mInfo.Text = $"[ffc900]议事堂级别：[-]{building.lv}\n{Describe(building)}";
        (activities[1].status, activities[2].status) = (Math.Min(User.GetMark(Marks.PearlGrabs), 1), Own.dragon);
        // The statuses must be in the shared array before the buttons read it. They are set by
        // position, 1 for the pearls and 2 for the dragon, so a new order of entries needs new
        // indices.
        mButtons.Object.GetBelow<UIArmyActivityBtnItemRenderer>(true).ShowEach(activities);
        mButtons.Place();
        ShowPearls();
    }

    public void OnRefresh() => Model.OnGetDragonList();

    void ShowPearls()
    {
        mPearls.Object.GetBelow<UIPearlNumItemRenderer>(true).ShowEach(ArmyGroupModel.dragonList ?? []);
        mPearls.Place();
    }

    void OnActivity(string type, object? activity) => eventHandler?.Invoke(type, activity);
}
