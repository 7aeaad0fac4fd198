namespace Sixfold;

/// <summary>The campaign: its chapters, the elite stages, and what is open on some days only.</summary>
[ForScripts]
[OnTemplate("Dungeon/DungeonModule")]
public sealed partial class DungeonController : Component
{
    /// <summary>Each activity has a level of its own besides.</summary>
    internal const int ActivityLevel = 25;

    // The tabs, counted from 1.
    const int chapters = 1;
    const int elite = 2;
    const int activities = 3;

    [Child("ListBackground")] public Picture listBackground;
    [Child("TabGeneral")] public Toggle tabGeneral;
    [Child("TabElite")] public Toggle tabElite;
    [Child("TabActivity")] public Toggle tabActivity;
    [Child("ScrollView")] public Panel scrollView;
    [Child("CountPanel")] public Panel dungeonCountPanel;
    [Child("CountPanel/Count")] public Label dungeonCount;
    [Child("CountPanel/Add")] public Button dungeonEliteAddCount;
    [Child("CountPanel/LimitShopGoods")] UILimitShopGoods mOffer;
    [Child("TabElite/RedPoint")] public Sprite eliteRedPoint;
    [Child("TabActivity/RedPoint")] public Sprite activityRedPoint;
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    /// <summary>The chapter whose map is open, also while the player is elsewhere; 0 for none.</summary>
    static int chapterOpen;

    readonly DungeonModel mModel = ModelManager.GetModel<DungeonModel>();
    DungeonMapController? mMap;
    DungeonEliteFightController? mEliteFight;

    /// <summary>0 until the first one opens.</summary>
    int _curTabIndex;

    static int Level => GlobalModel.GetUser().level;

    protected override void OnStart()
    {
        if (!ModuleManager.IsBack)
            chapterOpen = 0;
        mListContent.eventHandler = OnCell;
        this.Observe(mModel, DungeonEventType.GENERAL_DUNGEON_RESULT, OnGeneralDungeonResult);
        this.Observe(mModel, DungeonEventType.ELITE_DUNGEON_RESULT, OnEliteDungeonResult);
        this.Observe(mModel, DungeonEventType.GENERAL_DUNGEON_FIGHT_SUCCESS, _ => OnWon());
        this.Observe(mModel, DungeonEventType.GENERAL_DUNGEON_GET_BOX_REWARD_SUCCESS, _ => mMap.Live()?.Show(mModel.mCurDungeonVO));
        this.Observe(mModel, DungeonEventType.ELITE_DUNGEON_FIGHT_SUCCESS, OnUpdateEliteDungeonFightSuccess);
        this.Observe(mModel, DungeonEventType.ELITE_DUNGEON_OPEN, _ => SetEliteData(false));
        this.Observe(mModel, DungeonEventType.ACTIVITY_DUNGEON_RESULT, OnActivityDungeonResult);
        this.Observe(mModel, DungeonEventType.ACTIVITY_DUNGEON_BATTLE_BATCH_RESULT, OnActivityDungeonResult);
        this.Observe(mModel, DungeonEventType.GET_FUBEN_PRE_BUY, OnGetFubenPreBuy);
        this.Observe(mModel, DungeonEventType.GENERAL_DUNGEON_UPDATE, OnGeneralDungeonUpdate);
        this.KeepAsking(AskAgain, atOnce: false, isDaily: true);
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.USER_LEVELUP, _ => OnLevelup());
        mModel.DoGetActivityFuben();
        ShowLocks();
        AskForElite();
    }

    protected override void OnDestroyed()
    {
        mModel.OpenID = mModel.EliteOpenID = 0;
        // Whoever leaves from a map, for a shop say, would take its music along.
        if (mMap is not null)
            AudioManager.GetInstance().PlayMusic("main_bg", true);
    }

    public void OnTabGeneral(Toggle tab)
    {
        if (!tab.IsOn)
            return;
        Enter(chapters);
        if (mModel.mGeneralDungeonList.Count == 0)
            mModel.DoInitializeGeneralDungeon();
        else
            OnGeneralDungeonResult(true);
    }

    public void OnTabElite(Toggle tab)
    {
        if (!tab.IsOn || IsRefused(DungeonModel.EliteLevel, $"精英副本需要{DungeonModel.EliteLevel}级开放！"))
            return;
        Enter(elite);
        mOffer.Ask();
        if (mModel.mEliteDungeonList.Count == 0)
            mModel.DoInitializeEliteDungeon();
        else
            SetEliteData(true);
    }

    public void OnTabActivity(Toggle tab)
    {
        if (!tab.IsOn || IsRefused(ActivityLevel, $"活动副本需要{ActivityLevel}级开放！"))
            return;
        Enter(activities);
        mModel.DoGetActivityFuben();
    }

    void Enter(int index)
    {
        mModel.mCurDungeonType = _curTabIndex = index;
        dungeonCountPanel.Object.Active = index == elite;
        if (index != elite)
            mOffer.Hide();
    }

    /// <summary>The tab that was open stays, and stays lit.</summary>
    bool IsRefused(int level, string reason)
    {
        if (Level >= level)
            return false;
        LabelAlert.Show(reason);
        Toggle[] tabs = [tabGeneral, tabElite, tabActivity];
        tabs[Math.Max(_curTabIndex, 1) - 1].SetSilently(true);
        return true;
    }

    void OnGeneralDungeonResult(object? isNew)
    {
        RenewMap();
        if (_curTabIndex == chapters)
            ShowList(mModel.mGeneralDungeonList, isNew is true && mModel.TabType != DungeonModel.ActivityTab);
        if (mModel.OpenID > 0 && mModel.GetDungeonData(mModel.OpenID) is { } chapter)
            EnterChapter(chapter);
        else if (mMap.Live() is null && mModel.GetDungeonData(chapterOpen) is { } left)
            Open(left);
        mModel.OpenID = 0;
        var tab = mModel.EliteOpenID > 0 || mModel.TabType == DungeonModel.EliteTab ? tabElite : mModel.TabType == DungeonModel.ActivityTab ? tabActivity : null;
        mModel.TabType = 0;
        tab?.IsOn = true;
    }

    void ShowLocks()
    {
        tabElite.ShowLocked(Level < DungeonModel.EliteLevel);
        tabActivity.ShowLocked(Level < ActivityLevel);
    }

    void ShowList(ListCollection list, bool isAnimate)
    {
        mListContent.DataProvider = list;
        if (isAnimate)
            mListContent.InvalidAnimateNow(1);
    }

    void OnCell(string type, object? data)
    {
        switch (type)
        {
            case DungeonEventType.GENERAL_DUNGEON:
                EnterChapter((FubenDungeonListVO)data!);
                break;
            case DungeonEventType.ELITE_DUNGEON:
                EnterEliteDungeon((FubenEliteListVO)data!);
                break;
            case DungeonEventType.ACTIVITY_DUNGEON:
                EnterActivity((FubenActivityListVO)data!);
                break;
            case DungeonEventType.ACTIVITY_PRE_BUY_TYPE:
                BuyActivityDungeonCount((int)data!);
                break;
        }
    }

    void EnterChapter(FubenDungeonListVO chapter)
    {
        if (IsLocked(chapter))
            return;
        Open(chapter);
        if (chapter.cur_star == 0 && Config.IsShowStory)
            GuideStoryPopup.Show(chapter.dungeon_id, null);
    }

    /// <summary>Then it says what opens the chapter.</summary>
    static bool IsLocked(FubenDungeonListVO chapter)
    {
        var row = XmlModel.Get<XmlDungeon>(chapter.dungeon_id);
        if (row?.level_limit1 <= Level && chapter.is_open == 1)
            return false;
        LabelAlert.Show(row?.mission_show_name ?? "");
        return true;
    }

    public void EnterGeneralDungeon(FubenDungeonListVO chapter) => EnterChapter(chapter);

    void Open(FubenDungeonListVO chapter)
    {
        mModel.EnterDungeonMap(chapter);
        ShowMap();
    }

    void ShowMap()
    {
        if (mMap.Live() is null)
        {
            mMap = AssetManager.Instace.LoadAtModule("DungeonMap", ModuleName.Dungeon)?.Make(Object).Get<DungeonMapController>();
            mMap?.nextDungeonEventHandler = GoToNextDungeon;
            mMap?.exitDungeonMapEventHandler = ExitDungeonMap;
        }

        mMap?.Show(mModel.mCurDungeonVO);
        chapterOpen = mModel.mCurDungeonVO?.dungeon_id ?? 0;
    }

    /// <summary>A new map, which begins at the place that comes next. Who can't go there yet stays where he is.</summary>
    public void GoToNextDungeon(object? id)
    {
        if (mModel.GetDungeonData((int)id!) is not { } chapter || IsLocked(chapter))
            return;
        mMap.Live()?.Object.Destroy();
        mMap = null;
        chapterOpen = 0;
        UIDelayCall.Begin(Object, 0.2f, () => EnterChapter(chapter));
    }

    public void ExitDungeonMap(object? id)
    {
        chapterOpen = 0;
        OnGeneralDungeonUpdate(id);
    }

    void OnGeneralDungeonUpdate(object? id)
    {
        if (mModel.GetDungeonData((int)id!) is { } chapter)
            mModel.mGeneralDungeonList.UpdateItem(chapter);
    }

    public void OnGoBack() => ModuleManager.Back(Object, ModuleName.HandUp);
}
