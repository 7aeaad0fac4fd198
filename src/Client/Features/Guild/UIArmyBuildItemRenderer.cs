/*
 * Stands for one building on the guild's main screen: its name and level, a button to raise it and
 * a red dot. Clicks on house or title ask to open the building, and those on the other button to
 * upgrade it; all go through Tell, which drops them while there is no record.
 */
namespace Sixfold;

/// <summary>A building of the guild. Its object is called like the building's number.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyGroupMainWin", "200001")]
public sealed class UIArmyBuildItemRenderer : Cell<FamilyTeachInfoValue>
{
    const int coin = 12137;

    [Child("House")] Button buildBtn;
    [Child("Title/Name")] Label buildName;
    [Child("Title/LvUp")] Button lvUpBtn;
    [Child("Title")] SceneObject mTitle;

    static UserValue User => GlobalModel.GetUser();

    protected override void OnStart()
    {
        buildBtn.Clicked.Add(() => Tell(ArmyGroupEventType.OPEN_BUILDING_WIN));
        mTitle.Clicked.Add(() => Tell(ArmyGroupEventType.OPEN_BUILDING_WIN));
        lvUpBtn.Clicked.Add(() => Tell(ArmyGroupEventType.UPGRADE_BUILDING));
        RedDot.Follow(mTitle, "").Asks = IsWaiting;
        base.OnStart();
    }

    protected override void Show(FamilyTeachInfoValue building)
    {
        buildName.Text = $"{XmlModel.Get<XmlBpBexp>(building.tid)?.name} [ffdf9a]Lv.{building.lv}[-]";
        // Only places 1 and 2 see the button, and only once the guild's points reach max: with max
        // 500 it appears at 500, not at 499. A max of 0 hides it.
        lvUpBtn.Object.Active = User.family_place is 1 or 2 && building.max > 0 && ModelManager.GetModel<ArmyGroupModel>().MyFamilyData.familyInfo.allscore >= building.max;
    }

    /// <summary>
    /// Asked by the red dot. Hall and temple wait while their mark is still 0, but the copy while
    /// its mark is above 0.
    /// </summary>
    bool IsWaiting() => Record?.tid switch
    {
        FamilyTeachInfoValue.Hall => User.GetMark(Marks.GuildHall) == 0,
        FamilyTeachInfoValue.Temple => User.GetMark(Marks.GuildWorship) == 0,
        FamilyTeachInfoValue.Copy => User.GetMark(Marks.GuildCopy) > 0,
        FamilyTeachInfoValue.Activities => Record.status == 1 || ModelManager.GetModel<GlobalModel>().GetDirectByID(coin) is { num: > 0 },
        _ => false,
    };

    void Tell(string what)
    {
        if (Record is not null)
            eventHandler?.Invoke(what, Record);
    }
}
