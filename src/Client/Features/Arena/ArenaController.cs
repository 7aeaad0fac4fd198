/*
 * Runs three tabs over one shared list. Switching a tab on empties the list and asks the model for
 * that tab's data; the answer returns as an event, and its handler fills the list with the tab's
 * own template and row size if the tab is still on. The figures above the list come from the
 * model's athleticsVal, which each list answer replaces. KeepAsking repeats the question for the
 * open tab, and OnStart subscribes before it selects the first one.
 */
namespace Sixfold;

/// <summary>The arena: whom the player can fight for his rank, who stands first, and what reputation buys.</summary>
[ForScripts]
[OnTemplate("Arena/ArenaModule")]
public sealed partial class ArenaController : Controller
{
    const int peopleSize = 174;
    const int goodsSize = 148;

    public Template challengeRow;
    public Template rankRow;
    public Template exchangeRow;

    [Child("TabBackground/Grid/Challenge")] Toggle mTabArena;
    [Child("TabBackground/Grid/Rank")] Toggle mTabRank;
    [Child("TabBackground/Grid/Exchange")] Toggle mTabExchange;
    [Child("ScrollView/ListContent")] UIListContent mListContent;
    [Child("Info/Rank")] Label mCurRank;
    [Child("Info/Best")] Label mBestRank;
    [Child("Info/Reputation")] Label mReputation;
    [Child("Info/Badges")] Label mBadges;
    [Child("Info/Endurance")] Label mEndurance;
    [Child("Info/Daily")] SceneObject mDaily;
    [Child("Info/Daily/Reward1")] Label mDailyReputation;
    [Child("Info/Daily/Reward2")] Label mDailyGold;
    [Child("Info/Time")] Countdown mTime;

    readonly ArenaModel mModel = ModelManager.GetModel<ArenaModel>();
    /// <summary>
    /// The player's own row from the last challenge list that held him; a list without him leaves
    /// it unchanged, and before the first it is an empty record.
    /// </summary>
    ArenaDefianterInfoValue mOwn = new();
    ArenaDefianterInfoValue? mTarget;

    /// <summary>The player's figure walks in once.</summary>
    bool mHasEntered;

    protected override void OnStart()
    {
        // WantedTab tests the same flag, so a hidden ranking tab is not opened by ShowType either.
        mTabRank.Object.Active = Config.IsShowVip;
        mListContent.eventHandler = OnTriggerEvent;
        this.Observe(mModel, ArenaEventType.GET_CHALLENGE_LIST_SUCC, list => ShowOpponents((ListCollection)list!));
        this.Observe(mModel, ArenaEventType.GET_RANK_LIST_SUCC, list => ShowPeople((ListCollection)list!, mTabRank, rankRow));
        this.Observe(mModel, ArenaEventType.GET_EXCHANGE_LIST_SUCC, _ => ShowGoods());
        this.Observe(mModel, ArenaEventType.ExchangeResult, result => OnExchanged((ASObject)result!));
        this.Observe(mModel, ArenaEventType.CHANGE_MY_RANK, _ => ShowVictory());
        this.Observe(mModel, ArenaEventType.RANKING_MORE_FIGHT_SUCCESS, won => OnSeveralFights((List<ResourceValue>)won!));
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => ShowEndurance());
        // No question at once, because the first tab asks through OnTab when it starts.
        this.KeepAsking(AskAgain, atOnce: false);
        RedDot.Show(mTabExchange.Object, mModel.CheckExchangeGoodsRedDot());
        // It tells of itself when it starts.
        WantedTab().SetSilently(true);
    }

    Toggle WantedTab()
    {
        var wanted = (string)mModel.ShowType;
        // The wish counts for one opening; after it is cleared, the arena opens with the challenge
        // tab unless somebody sets ShowType again.
        mModel.ShowType = "";
        return wanted == "2" ? mTabExchange : wanted == "1" && Config.IsShowVip ? mTabRank : mTabArena;
    }

    public void OnTab(Toggle tab)
    {
        // The tab that goes off is ignored, so one switch asks one question.
        if (!tab.IsOn)
            return;
        // Clears the former tab's rows straight away instead of leaving them up until the answer
        // comes.
        mListContent.DataProvider = new ListCollection();
        AskAgain();
    }

    void AskAgain()
    {
        if (mTabArena.IsOn)
            mModel.DoChallengeList();
        else if (mTabRank.IsOn)
            mModel.DoRankingList();
        else
            mModel.DoExchangeList();
    }

    void ShowOpponents(ListCollection list)
    {
        // The other pages' answers don't tell the time.
        mTime.Begin(mModel.ctime, "距发奖 {0}", mModel.DoChallengeList);
        mOwn = list.Cast<ArenaDefianterInfoValue>().FirstOrDefault(static row => row.userid == GlobalModel.GetUser().id) ?? mOwn;
        mDaily.Active = true;
        mDailyReputation.Text = mOwn.DailyReward(MajorType.Prestige);
        mDailyGold.Text = mOwn.DailyReward(MajorType.Gold);
        ShowPeople(list, mTabArena, challengeRow);
        // The list is sorted by rank, so index 5 scrolls to 4 and leaves the next better player
        // visible above the own row. Index 0 needs no scrolling, and -1 means that mOwn was kept
        // from an earlier list.
        if (mTabArena.IsOn && list.Cast<object>().ToList().IndexOf(mOwn) is > 0 and var index)
            mListContent.MoveTo(index - 1);
    }

    /// <summary>Lists come late at times, when another page is open already.</summary>
    void ShowPeople(ListCollection list, Toggle tab, Template row)
    {
        ShowFigures();
        if (tab.IsOn)
            Fill(list, row, peopleSize);
    }

    void ShowGoods()
    {
        ShowFigures();
        RedDot.Show(mTabExchange.Object, mModel.CheckExchangeGoodsRedDot());
        // The list is there because the model stores it before it notifies. Sorting makes a new
        // collection of the same row objects, so what OnExchanged changes in the model's rows
        // shows up here too.
        if (mTabExchange.IsOn)
            Fill(new ListCollection(mModel.mExchangeList!.Cast<ArenaExchangeListValue>().Order(ArenaStoreComparer.Instance).ToArray()), exchangeRow, goodsSize);
    }

    void Fill(ListCollection list, Template row, int size)
    {
        // Size and template go in before the data, so that new rows are not paired with the former
        // tab's settings.
        mListContent.itemSize = size;
        mListContent.ItemRenderer = row;
        mListContent.DataProvider = list;
    }

    void ShowFigures()
    {
        // Before the first answer there are no figures, and the labels stay as they are.
        if (mModel.athleticsVal is not { } own)
            return;
        mCurRank.Text = $"我的排名:[ffff00]{own.order_num}[-]";
        mBestRank.Text = $"历史最高排名: [ffff00]{own.max_order}[-]";
        mReputation.Text = $"声望:{StringHelper.Short(own.score)}";
        mBadges.Text = StringHelper.Short(own.medal);
        ShowEndurance();
    }

    void ShowEndurance()
    {
        // Endurance belongs to the user and not to the arena's answers, which is why
        // UPDATE_USER_AFTER redraws it alone.
        var user = GlobalModel.GetUser();
        mEndurance.Text = $"耐力:{user.endurace}/{user.endu_max}";
    }

    public void OnTime() => Alert.Show("竞技场会在每天的22点发放奖励", "提示");

    public void OnClose() => ModuleManager.Back(Object, ModuleName.Activity);
}
