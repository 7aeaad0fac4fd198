/*
 * Fills the guild's home page from Own and turns taps into events for whoever holds eventHandler.
 * OnStart collects the building buttons and wires them, and CommitData later writes the labels and
 * hands each button its entry, so it relies on the list that OnStart fills. An upgrade takes
 * another way: OnBuilding opens mUpgradeWin, whose CloseHandler sends the building's id to the
 * model.
 */
namespace Sixfold;

/// <summary>The guild at home: who it is, its notice, and the ways into its buildings.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyGroupMainWin")]
public sealed class ArmyGroupMainWin : GuildWindow
{
    const string welcome = "欢迎大家加入军团";

    [Child("Info/Banner")] UIPatternItemRenderer mPatternItemRenderer;
    [Child("Info/Name")] Label mArmyInfo;
    [Child("Info/Members")] Label mMemberNum;
    [Child("Info/Contribution")] Label mDedicationNum;
    [Child("Info/Construction")] Label mBuildNum;
    [Child("Info/Badge")] FamilyWarLogo mFamilyBattleLogo;
    [Child("Info/BadgeName")] Label mLogoLabel;
    [Child("Post/PostInfo")] Label mPostLabel;
    [Child("Post/ModifyBtn")] Button mModifyBtn;
    [Child("GroupWar")] Button mGroupWar;
    [Child("GroupWar/Locker")] SceneObject mGroupWarLocker;
    [Child("GroupWar/Locker/Number")] NumberSprite mGroupWarLevel;
    [Child("UpgradeBuildWin")] UpgradeBuildWin mUpgradeWin;

    List<UIArmyBuildItemRenderer> mBuildBtns;

    protected override void OnStart()
    {
        mBuildBtns = Object.GetBelow<UIArmyBuildItemRenderer>(true);
        foreach (var building in mBuildBtns)
            building.eventHandler = OnBuilding;
        mGroupWar.Object.Active = ModuleGate.EverOpens(ModuleName.GroupWar);
        RedDot.Follow(mGroupWar.Object, ModuleName.GroupWar);
        mUpgradeWin.CloseHandler = building => Model.OnFamilyBuildUplevel((int)building!);
        // The notice on show is read from Own, so a saved one appears only once the guild has been
        // asked for again.
        this.Observe(Model, ArmyGroupEventType.UPDATE_INNER_DESC_SUCC, _ => Model.OnOpenSelfFamily());
        base.OnStart();
    }

    public override void OnClose() => LeaveGuild();

    public override void Leave()
    {
        mUpgradeWin.Object.Active = false;
        base.Leave();
    }

    public void OnBadge()
    {
        // Without a huid there is no badge to explain, and the tap does nothing.
        if (Own.familyInfo.huid.Length == 0)
            return;
        Alert.Show("军团攻城战中成功占领首都、城市或补给点的军团，可获颁发对应社徽");
    }

    /// <summary>As if the building had been tapped.</summary>
    public void OpenBuildID(int buildId)
    {
        // Raises what OnBuilding raises for a plain tap; an id that the guild has no entry for is
        // passed over.
        if (Own.teachInfo.Find(building => building.tid == buildId) is { } building)
            eventHandler?.Invoke($"{building.tid}", building);
    }

    protected override void CommitData()
    {
        var guild = Own.familyInfo;
        mPatternItemRenderer.Data = guild.pattern;
        mArmyInfo.Text = $"{Label.LiteralLine(guild.family_name)}  [ffdf9a]Lv.{guild.level}[-]";
        mMemberNum.Text = $"[a9b4d8]成员[-]  {guild.cur_player}/{guild.max_player}";
        mDedicationNum.Text = $"[a9b4d8]贡献[-]  {StringHelper.Short(Own.pcon)}";
        mBuildNum.Text = $"[a9b4d8]建设度[-]  {StringHelper.Short(guild.allscore)}";
        // The welcome only stands in on the label: OnModify hands over the raw inner_desc, so the
        // editor opens empty when no notice was written.
        mPostLabel.Text = Label.Literal(guild.inner_desc.Length > 0 ? guild.inner_desc : welcome);
        mModifyBtn.Object.Active = User.family_place is 1 or 2;
        FeatureLock.Show(ModuleName.GroupWar, mGroupWarLocker, mGroupWarLevel);
        mFamilyBattleLogo.Data = guild.huid;
        mLogoLabel.Text = XmlModel.Get<XmlGVGZuHui>(guild.huid) is { } badge ? $"攻城战[FF7F00]{badge.name}[-] :" : "";
        foreach (var building in mBuildBtns)
        {
            // The scene object's name is the key: the button named "3" gets the entry with tid 3.
            // A button without an entry gets null.
            var value = Own.teachInfo.Find(value => $"{value.tid}" == building.Object.Name);
            // Either flag alone is enough to mark the activities. The mark is written into the
            // entry that Own holds, before the button receives it below.
            if (value is { tid: FamilyTeachInfoValue.Activities } && Own is { dragon: 1 } or { dball: 1 })
                value!.status = 1;
            building.Data = value;
        }
    }

    public void OnOtherFamily() => eventHandler?.Invoke(ArmyGroupEventType.OPEN_FAMILY_LIST, null);

    public void OnGroupWar() => OpenActivity("军团战", ModuleName.GroupWar, 3);

    public void OnZhuanpan() => OpenActivity("军团摇奖", ModuleName.ArmyGroupTurntable, 4);

    void OnBuilding(string type, object? data)
    {
        // Only an upgrade stays in this window. Other taps go out with the tid itself as the event
        // type, "3" for tid 3, and need a FamilyTeachInfoValue as data.
        if (type != ArmyGroupEventType.UPGRADE_BUILDING)
        {
            eventHandler?.Invoke($"{((FamilyTeachInfoValue)data!).tid}", data);
            return;
        }

        mUpgradeWin.Object.Active = true;
        mUpgradeWin.Data = data;
    }

    /// <summary>
    /// Sends nothing itself: the edited text goes out as an event, and the observer set in OnStart
    /// reloads the guild once the model reports success.
    /// </summary>
    public void OnModify() => ModifyManifestoPopup.Show(new ModifyMainifestoValue { text = Own.familyInfo.inner_desc, title = "军团公告", type = 1 }, notice => eventHandler?.Invoke(ArmyGroupEventType.UPDATE_INNER_DESCC, notice));

    void OpenActivity(string name, string module, int id) => eventHandler?.Invoke(ArmyGroupEventType.CLICK_ACTIVITY_BUTTON, new MoreActivityBtnValue { activityName = name, moduleName = module, id = id });
}
