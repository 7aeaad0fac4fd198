namespace Sixfold;

/// <summary>
/// The guild's screen. It holds all windows of the guild, of which one is seen at a time; what the player does in them comes here as a command.
/// </summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyGroupModule")]
public sealed partial class ArmyGroupController : Controller
{
    const int buildings = 200000;

    /// <summary>A script that adds to the activities which are opened within this screen. It hears their numbers and objects.</summary>
    public ScriptFunction? onArmyGroupShow;

    [Child("List")] public ArmyGroupListWin armyGroupListWin;
    [Child("Main")] public ArmyGroupMainWin armyGroupMainWin;
    [Child("Navigations")] public ArmyNavigations armyNavigations;
    [Child("Hall")] public ArmyHallWin armyHallWin;
    [Child("Temple")] public ArmyTempleWin armyTempleWin;
    [Child("Copy")] public ArmyCopyWin armyCopyWin;
    [Child("Shop")] public ArmyShopWin armyShopWin;
    [Child("Warehouse")] public ArmyWarehouse armyWarehouse;
    [Child("Members")] public ArmyMemberWin armyMemberWin;
    [Child("News")] public ArmyDynamicWin armyDynamicWin;
    [Child("Activities")] public ArmyActivityWin armyActivityWin;
    [Child("Banner")] public ArmyPatternDesignWin armyPatternDesignWin;

    GuildWindow[] mWindows;
    ArmyGroupModel mModel;

    /// <summary>An activity that was opened within this screen.</summary>
    SceneObject? mActModule;

    /// <summary>Of the activity that was open when the player was led on to another screen.</summary>
    static string? left;

    /// <summary>It was opened from the guild's home, not from the building of activities.</summary>
    bool mIsFromHome;

    int mOldFamilyId;
    int mOldFamilyPlace;

    static UserValue User => GlobalModel.GetUser();

    /// <summary>Leads back from an activity, to its building or the guild's screen where that was opened within it.</summary>
    [NotForScripts]
    public static void Close(SceneObject activity)
    {
        if (activity.Parent?.Get<ArmyGroupController>() is not { } guild)
            ModuleManager.Back(activity);
        else if (ArmyActivityWin.LeadsTo(activity.Name) && !guild.mIsFromHome)
            guild.OpenActivities();
        else
            guild.WinUniversalCloseHandler(null);
    }

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<ArmyGroupModel>();
        mWindows = [.. Object.GetBelow<GuildWindow>(true)];
        armyNavigations.eventHandler = OnEventHandler;
        foreach (var window in mWindows)
        {
            window.eventHandler = OnEventHandler;
            window.CloseHandler = WinUniversalCloseHandler;
        }

        armyGroupMainWin.CloseHandler = null;
        Observe();
        mModel.CreateFamilyList();
        if (User.family_id == 0)
        {
            // There is no building yet that a link could lead to.
            (ArmyGroupModel.ShowType, ArmyGroupModel.activity_type) = (0, "");
            mModel.GetFamilyList();
        }
        else
        {
            if (User.family_place == 1)
                mModel.OnGetApplyList();
            mModel.OnOpenSelfFamily();
        }

        this.KeepAsking(AskAgain, atOnce: false);
        (mOldFamilyId, mOldFamilyPlace) = (User.family_id, User.family_place);
        if (mModel.buildFamily)
            mModel.UpdateFlag(new ArmyNavigationUpdateFlagValue { type = ArmyNavigations.Pattern, state = 1 });
    }

    void Observe()
    {
        this.Observe(mModel, ArmyGroupEventType.GET_FAMILY_LIST_SUCC, guilds => Open(armyGroupListWin, guilds));
        this.Observe(mModel, ArmyGroupEventType.OPEN_FAMILY_MAIN, _ => OnOwn());
        this.Observe(mModel, ArmyGroupEventType.OPEN_FAMILY_HALL, hall => OnHall((FamilyHallValue)hall!));
        this.Observe(mModel, ArmyGroupEventType.CHANGE_LEADER_SUCC, _ => Open(armyMemberWin, 1));
        this.Observe(mModel, ArmyGroupEventType.OPEN_DYNAMIC_SUCC, news => Open(armyDynamicWin, news));
        this.Observe(mModel, ArmyGroupEventType.TEMPLE_SUCC, _ => armyTempleWin.OverTemple());
        this.Observe(mModel, ArmyGroupEventType.UPDATE_FLAG, flag => OnFlag((ArmyNavigationUpdateFlagValue)flag!));
        this.Observe(mModel, ArmyGroupEventType.GET_DRAGON_LIST, _ => OnPearls());
        this.Observe(mModel, ArmyGroupEventType.OPEN_FAMILY_FUBEN_SUCCESS, bosses => OnBosses((GetFamilyBpBossListVO)bosses!));
        this.Observe(mModel, ArmyGroupEventType.GET_STORE_HOUSE, stock => Open(armyWarehouse, stock));
        this.Observe(mModel, ArmyGroupEventType.INIT_ARMY_PATTERN_SUCCESS, _ => armyPatternDesignWin.Data = mModel.armyPatternPartTypeListCollection1);
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => CheckMembership());
    }

    protected override void OnDestroyed() => left = mActModule?.Name;

    /// <summary>What the open window shows.</summary>
    void AskAgain()
    {
        // All buildings tell what the guild has.
        if (User.family_id != 0)
            mModel.OnOpenSelfFamily();
        if (armyCopyWin.Object.Active)
            mModel.DoOpenFamilyFuben();
        else if (armyHallWin.Object.Active)
            mModel.OnOpenFamilyHall();
        else if (armyShopWin.Object.Active)
            armyShopWin.AskForGoods();
        else if (armyMemberWin.Object.Active)
            armyMemberWin.ShowTab();
        else if (armyWarehouse is { Object.Active: true, IsGiving: false })
            mModel.OnGetStoreHouse();
    }

    /// <summary>Whatever is open makes room.</summary>
    void CloseAll()
    {
        foreach (var window in mWindows)
            if (window.Object.Active)
                window.Leave();
        mActModule?.Destroy();
        mActModule = null;
    }

    /// <summary>Shows the one window, unless nobody has asked for it.</summary>
    void Open(GuildWindow window, object? data)
    {
        if (SocketManager.IsUnasked && !window.Object.Active)
            return;
        if (!window.Object.Active)
            CloseAll();
        armyNavigations.Show(window);
        window.Data = data;
    }

    public void WinUniversalCloseHandler(object? data)
    {
        Open(armyGroupMainWin, mModel.MyFamilyData);
        mModel.OnOpenSelfFamily();
    }

    void OnOwn()
    {
        if (armyHallWin.Object.Active)
            armyGroupMainWin.Data = mModel.MyFamilyData;
        else
            Open(armyGroupMainWin, mModel.MyFamilyData);
        if (armyTempleWin.Object.Active)
            armyTempleWin.Data = Find(FamilyTeachInfoValue.Temple);
        if (armyActivityWin.Object.Active)
            armyActivityWin.Data = Find(FamilyTeachInfoValue.Activities);
        FollowLink();
    }

    /// <summary>A building as the guild has it now.</summary>
    FamilyTeachInfoValue? Find(int tid) => mModel.MyFamilyData.teachInfo.Find(building => building.tid == tid);

    void OnHall(FamilyHallValue hall)
    {
        User.SetMark(Marks.GuildHall, hall.status);
        hall.teachInfo = Find(FamilyTeachInfoValue.Hall);
        Open(armyHallWin, hall);
    }

    void OnBosses(GetFamilyBpBossListVO bosses)
    {
        bosses.teachInfo = Find(FamilyTeachInfoValue.Copy);
        Open(armyCopyWin, bosses);
    }

    void OnFlag(ArmyNavigationUpdateFlagValue flag)
    {
        armyNavigations.OnUpdateFlag(flag);
        // The banner's mark has nothing to do with who applies.
        if (flag.type == ArmyNavigations.Member)
            armyMemberWin.ShowTabFlag(flag.state);
    }

    /// <summary>An activity may have changed the pearls.</summary>
    void OpenActivities()
    {
        ShowActivities();
        mModel.OnGetDragonList();
    }

    void ShowActivities() => Open(armyActivityWin, Find(FamilyTeachInfoValue.Activities));

    void OnPearls()
    {
        if (string.IsNullOrEmpty(ArmyGroupModel.activity_type))
        {
            if (!armyActivityWin.Object.Active)
                ShowActivities();
            return;
        }

        OpenWithin(ArmyGroupModel.activity_type);
        ArmyGroupModel.activity_type = "";
    }

    /// <summary>Other screens lead to a building or to the siege, and back to the activity that has led to them.</summary>
    void FollowLink()
    {
        var link = ArmyGroupModel.ShowType;
        ArmyGroupModel.ShowType = 0;
        if (link == 6)
            OpenWithin(ModuleName.GroupWar);
        else if (link > 0)
            armyGroupMainWin.OpenBuildID(buildings + link);
        else if (ModuleManager.IsBack && left is not null)
            OpenWithin(left);
        left = null;
    }

    SceneObject? OpenWithin(string module)
    {
        if (!ModuleGate.IsOpen(module))
            return null;
        if (!ModuleGate.Stands(module))
        {
            LabelAlert.Show("还在搭台，后续版本开放");
            return null;
        }

        CloseAll();
        return mActModule = armyNavigations.Show(module, Object);
    }

    /// <summary>Who is taken in, promoted or sent away learns of it from his own record.</summary>
    void CheckMembership()
    {
        if (User.family_id == mOldFamilyId && User.family_place == mOldFamilyPlace)
            return;
        var isNew = mOldFamilyId == 0;
        (mOldFamilyId, mOldFamilyPlace) = (User.family_id, User.family_place);
        // Applications wait for those in charge.
        if (User.family_place is not (1 or 2))
            mModel.UpdateFlag(new ArmyNavigationUpdateFlagValue { type = ArmyNavigations.Member });
        if (User.family_id == 0)
        {
            if (mModel.isKick == 0)
                LabelAlert.Show("你被踢出了军团");
            mModel.isKick = 0;
            mModel.CreateFamilyList();
            mModel.GetFamilyList();
        }
        else if (isNew || armyGroupMainWin.Object.Active)
        {
            mModel.OnOpenSelfFamily();
        }
        else if (armyMemberWin.Object.Active)
        {
            armyMemberWin.Data = 1;
        }
    }
}
