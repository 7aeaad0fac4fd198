/*
 * Shows the hub's modes on two tabs and opens the one that is clicked. Turning a toggle on leads
 * to ShowTab, which remembers the tab in ActivityModel, builds a new list and hands it to the
 * content. Later answers and script notices change the cards in that same list and refresh them
 * with UpdateItem. The list's place is kept in the model's PlaceInModes, not here, so that it can
 * outlast this component.
 */
namespace Sixfold;

/// <summary>The hub: what can be played besides the campaign, alone and against others.</summary>
[ForScripts]
[OnTemplate("Activity/ActivityModule")]
public sealed class ActivityController : Component
{
    const int alone = 1;
    const int againstOthers = 2;
    /// <summary>
    /// Shown for the diamond contest until its answer brings the real number; being above 0, it
    /// keeps the card closed meanwhile.
    /// </summary>
    const int daysAtMost = 7;

    /// <summary>
    /// Gives the cards of the first tab in their order; the tab's red dot and IsModeWaiting run
    /// through the same array, so a module added here joins all three.
    /// </summary>
    static readonly string[] modes =
    [
        ModuleName.BossBattle, ModuleName.HellBattle, ModuleName.DragonQuest, ModuleName.LockDemonTower, ModuleName.HeroChallance, ModuleName.Ghost, ModuleName.Explore,
        ModuleName.Factory,
    ];

    static readonly string[] contests =
    [
        ModuleName.DiamondBattle, ModuleName.Arena, ModuleName.SnatchTreasure, ModuleName.StrongestMatch, ModuleName.HeroRank, ModuleName.MatchMagical, ModuleName.WarFamily,
        ModuleName.AttributeGame,
    ];

    [Child("ScrollView/ListContent")] UIListContent content;
    [Child("TopBg/TabAct")] Toggle mTab1;
    [Child("TopBg/TabBat")] Toggle mTab2;

    readonly ActivityModel mActivityModel = ModelManager.GetModel<ActivityModel>();
    /// <summary>
    /// Holds only the cards of the tab on show, so a notice about a mode on the other tab finds
    /// nothing to change.
    /// </summary>
    ListCollection list = new();

    /// <param name="flag">1 for what is played alone.</param>
    public static ListCollection GetDataProvider(int flag) =>
        new((flag == alone ? modes : contests).Select(static module => new ActivityValue { module = module, time = module == ModuleName.DiamondBattle ? daysAtMost : 0 }).ToArray());

    [Waits(ModuleName.Activity)]
    static bool IsModeWaiting() => Array.Exists(modes, Waiting.At) || Array.Exists(contests, Waiting.At);

    /// <summary>Whole days, begun ones too.</summary>
    public static int SetDayLeftTime(int time) => (int)Math.Ceiling(Math.Abs((double)time) / 86400);

    protected override void OnStart()
    {
        content.eventHandler = OnClickTraining;
        // The observers are in place before a tab is turned on and the contest is asked for, so
        // the answer finds them.
        this.Observe(mActivityModel, ActivityEventType.ACTIVITY_DIAMOND, OnActivityDiamond);
        this.Observe(mActivityModel, ActivityEventType.OFFERS, _ => ShowOffers());
        this.KeepAsking(mActivityModel.AskOffers);
        this.Observe(mActivityModel, CityEventType.UPDATE_FLAG, UpdateRedDot);
        mTab1.Object.GetOrAdd<RedDot>().Asks = static () => Array.Exists(modes, Waiting.At);
        mTab2.Object.GetOrAdd<RedDot>().Asks = static () => Array.Exists(contests, Waiting.At);
        (mActivityModel.flagType == alone ? mTab1 : mTab2).IsOn = true;
        // The other tab asks by itself.
        if (mActivityModel.flagType == alone)
            mActivityModel.DoGetDiamondBattleInfoRequest();
    }

    /// <summary>Whoever has seen these two here needn't be called again.</summary>
    protected override void OnDestroyed()
    {
        // With 0 the model announces the contest's answer as ACTIVITY_DIAMOND, the event that this
        // hub observes.
        mActivityModel.openType = 0;
        GlobalModel.GetUser().SetMark(Marks.Fate, 0);
        GlobalModel.GetUser().SetMark(Marks.TownBoss, 0);
    }

    public void OnTabAct(Toggle tab) => ShowTab(tab, alone);

    public void OnTabBat(Toggle tab) => ShowTab(tab, againstOthers);

    void ShowTab(Toggle tab, int flag)
    {
        if (!tab.IsOn)
            return;
        mActivityModel.flagType = flag;
        list = GetDataProvider(flag);
        // The tutorial looks for a mode among all cells. They are made once, for both tabs.
        content.childrenCount = Math.Max(modes.Length, contests.Length);
        content.DataProvider = list;
        mActivityModel.PlaceInModes.Enter(content);
        if (flag == againstOthers)
            mActivityModel.DoGetDiamondBattleInfoRequest();
    }

    public void OnClickTraining(string type, object? data) => mActivityModel.PlaceInModes.Leave(content, ((ActivityValue)data!).module);

    void ShowOffers()
    {
        // The cards don't hold the offers themselves; the refresh makes their cells read them from
        // the model again.
        foreach (var mode in list)
            list.UpdateItem(mode);
    }

    /// <summary>For scripts, which raise it at <see cref="ActivityModel"/>.</summary>
    public void UpdateRedDot(object? data)
    {
        if (data is not CityNavigationValue mark)
            return;
        foreach (var mode in list.OfType<ActivityValue>().Where(mode => mode.module == mark.name))
        {
            // This overrides the card's own state until HubCard.IsFlagged sees Waiting.At change
            // for the module.
            mode.flag = mark.value;
            list.UpdateItem(mode);
        }
    }

    public void OnActivityDiamond(object? data)
    {
        if (data is not DiamondBattleInfoValue contest || list.OfType<ActivityValue>().FirstOrDefault(static mode => mode.module == ModuleName.DiamondBattle) is not { } mode)
            return;
        // The sign is dropped and a begun day counts whole: 90000 seconds, or -90000, give 2 days,
        // and 0 gives 0, which opens the card.
        mode.time = SetDayLeftTime(contest.ctime);
        list.UpdateItem(mode);
    }

    public void OnClose() => ModuleManager.Back(Object);
}
