namespace Sixfold;

/// <summary>The hub: what can be played besides the campaign, alone and against others.</summary>
[ForScripts]
[OnTemplate("Activity/ActivityModule")]
public sealed class ActivityController : Component
{
    const int alone = 1;
    const int againstOthers = 2;
    const int daysAtMost = 7;

    static readonly HubPlace place = new();

    [Child("ScrollView/ListContent")] UIListContent content;
    [Child("TopBg/TabAct")] Toggle mTab1;
    [Child("TopBg/TabBat")] Toggle mTab2;

    readonly ActivityModel mActivityModel = ModelManager.GetModel<ActivityModel>();
    ListCollection list = new();

    /// <param name="flag">1 for what is played alone.</param>
    public static ListCollection GetDataProvider(int flag)
    {
        var user = GlobalModel.GetUser();
        ActivityValue[] modes = flag == alone
            ?
            [
                new() { module = ModuleName.BossBattle, flag = user.GetMark(Marks.TownBoss) == 1 },
                new() { module = ModuleName.HellBattle, flag = user.GetMark(Marks.Gauntlet) == 1 },
                new() { module = ModuleName.DragonQuest, flag = user.GetMark(Marks.Dragon) > 0 },
                new() { module = ModuleName.LockDemonTower, flag = user.GetMark(Marks.TowerResets) > 0 },
                new() { module = ModuleName.HeroChallance },
                new() { module = ModuleName.Ghost, flag = user.GetMark(Marks.Ghosts) == 1 },
                new() { module = ModuleName.Explore, flag = user.GetMark(Marks.Exploration) > 0 },
                new() { module = ModuleName.Factory },
            ]
            :
            [
                new() { module = ModuleName.DiamondBattle, time = daysAtMost },
                new() { module = ModuleName.Arena },
                new() { module = ModuleName.SnatchTreasure, flag = ModelManager.GetModel<GlobalModel>().CheckTreasureFargmentCompose() },
                new() { module = ModuleName.StrongestMatch },
                new() { module = ModuleName.HeroRank },
                new() { module = ModuleName.MatchMagical, flag = user.GetMark(Marks.Tournament) == 1 },
                new() { module = ModuleName.WarFamily },
                new() { module = ModuleName.AttributeGame, flag = user.GetMark(Marks.AttributeGame) == 1 },
            ];
        user.SetMark(Marks.Fate, 0);
        user.SetMark(Marks.TownBoss, 0);
        return new ListCollection(modes);
    }

    /// <summary>Whole days, begun ones too.</summary>
    public static int SetDayLeftTime(int time) => (int)Math.Ceiling(Math.Abs((double)time) / 86400);

    protected override void OnStart()
    {
        SubUserInfoController.Show(Object);
        content.ItemRenderer = AssetManager.Instace.LoadAtModule("ActivityItemRenderer", ModuleName.Activity);
        content.eventHandler = OnClickTraining;
        this.Observe(mActivityModel, ActivityEventType.ACTIVITY_DIAMOND, OnActivityDiamond);
        this.Observe(mActivityModel, CityEventType.UPDATE_FLAG, UpdateRedDot);
        (mActivityModel.flagType == alone ? mTab1 : mTab2).IsOn = true;
    }

    protected override void OnDestroyed() => mActivityModel.openType = 0;

    public void OnTabAct(Toggle tab) => ShowTab(tab, alone);

    public void OnTabBat(Toggle tab) => ShowTab(tab, againstOthers);

    void ShowTab(Toggle tab, int flag)
    {
        if (!tab.IsOn)
            return;
        mActivityModel.flagType = flag;
        list = GetDataProvider(flag);
        // The tutorial looks for a mode among all cells.
        content.childrenCount = list.Count;
        content.DataProvider = list;
        place.Enter(content);
        if (flag == againstOthers)
            mActivityModel.DoGetDiamondBattleInfoRequest();
    }

    public void OnClickTraining(string type, object? data) => place.Leave(content, ((ActivityValue)data!).module);

    public void UpdateRedDot(object? data)
    {
        if (data is CityNavigationValue mark)
            Change(mark.name, mode => mode.flag = mark.value);
    }

    public void OnActivityDiamond(object? data)
    {
        if (data is DiamondBattleInfoValue contest)
            Change(ModuleName.DiamondBattle, mode => mode.time = SetDayLeftTime(contest.ctime));
    }

    void Change(string module, Action<ActivityValue> change)
    {
        foreach (var mode in list.OfType<ActivityValue>().Where(mode => mode.module == module).ToList())
        {
            change(mode);
            list.UpdateItem(mode);
        }
    }

    public void OnClose() => ModuleManager.Hide(Object, true);
}
