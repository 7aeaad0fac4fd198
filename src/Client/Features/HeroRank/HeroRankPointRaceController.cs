/*
 * Runs the view of either race, with its four tabs sharing one scroll list. Show sets captions,
 * buttons, countdown and figures for the race in the model's BattleType; OnTab clears the list and
 * fills it from the opponents held, from reward tables or from a reply that an observer of OnStart
 * receives later. Rows pass through Fill, which ignores a page whose tab is off. The view keeps no
 * figures of its own: it reads the model each time.
 */
namespace Sixfold;

/// <summary>One of the races: the opponents, what wins and ranks bring, and who stands where.</summary>
[ForScripts]
public sealed partial class HeroRankPointRaceController : Controller
{
    const int peopleSize = 175;
    const int rewardSize = 148;

    // Edges of the list's ground, which is a little higher than the list.
    const int top = -248;
    /// <summary>
    /// The list ends here while the bar with the opponents' buttons is shown, and at lowest on the
    /// other tabs.
    /// </summary>
    const int aboveBar = -1012;
    const int lowest = -1126;
    const int edges = 12;
    /// <summary>
    /// Sent as f when buying: OnAttemptBought raises the refresh count for 1 and the fight count
    /// for anything else.
    /// </summary>
    const int buysRefresh = 1;
    const int buysFight = 2;

    public Template battleRow;
    public Template winRow;
    public Template rewardRow;
    public Template rankRow;
    public Template reportRow;

    [Child("Toggle/Tab1")] Toggle mOpponents;
    [Child("Toggle/Tab2")] Toggle mSecond;
    [Child("Toggle/Tab3")] Toggle mThird;
    [Child("Toggle/Tab4")] Toggle mFourth;
    [Child("UserInfo")] HeroRankUserInfo mUser;
    [Child("UserInfo/Rank")] Label mRank;
    [Child("UserInfo/Point")] Label mPoint;
    [Child("UserInfo/Money")] Label mMoney;
    [Child("UserInfo/Gold")] Label mGold;
    [Child("UserInfo/Time")] Countdown mTime;
    [Child("Bottom")] SceneObject mBottom;
    [Child("Bottom/Num")] UIAddSpriteAtLabel mNum;
    [Child("Bottom/RefreshTime")] UIAddSpriteAtLabel mRefreshTime;
    [Child("Bottom/Matched")] SceneObject mMatched;
    [Child("Bottom/Refresh")] SceneObject mRefresh;
    [Child("Bottom/TopBattle")] SceneObject mTopBattle;
    [Child("Canvas")] Sprite mCanvas;
    [Child("Nothing")] SceneObject mNothing;
    [Child("ScrollView")] Panel mWindow;
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    readonly HeroRankModel mModel = ModelManager.GetModel<HeroRankModel>();

    /// <summary>
    /// Anything but 2 counts as the race for points, also the 0 that BattleType holds before the
    /// first answer.
    /// </summary>
    bool IsPointRace => mModel.BattleType != HeroRankModel.RankRace;

    /// <summary>
    /// Before the first answer this is a new object at each call, so readers need no null check,
    /// but a value written to it would be lost.
    /// </summary>
    OpenEnterOtherValue Left => mModel.OpenEnterArenaListValue?.otherinfo ?? new OpenEnterOtherValue();

    protected override void OnStart()
    {
        mListContent.eventHandler = OnRow;
        this.Observe(mModel, HeroRankEventType.OPEN_HERO_RANK_REWARD_SUCCEED, _ => ShowWins());
        this.Observe(mModel, HeroRankEventType.GET_HERO_RANK_REWARD_SUCCEED, goods => OnClaimed((List<ResourceValue>)goods!));
        this.Observe(mModel, HeroRankEventType.FIGHT_HERO_RANK_SUCCEED, result => Play((ArenaResultValue)result!));
        this.Observe(mModel, HeroRankEventType.UPDATE_HERO_RANK_INFO_SUCCEED, _ => OnFought());
        this.Observe(mModel, HeroRankEventType.ADD_HERO_RANK_TIME_SUCCEED, _ => ShowFigures());
        this.Observe(mModel, HeroRankEventType.GET_HERO_RANK_RANK_SUCCEED, list => Fill(mFourth, ((OpenArenaTopListValue)list!).arenalistvo, rankRow, peopleSize));
        this.Observe(mModel, HeroRankEventType.GET_HERO_RANK_BATTLE_RECORD_SUCCEED, list => ShowLog((List<ArenaReportItemValue>)list!));
    }

    /// <summary>With new opponents. When the game has asked for them by itself, the player goes on reading.</summary>
    public void Show()
    {
        (mOpponents.Text, mSecond.Text, mThird.Text) = IsPointRace ? ("积分赛", "胜场奖励", "排行奖励") : ("排位赛", "排行奖励", "日志");
        mFourth.Object.Active = mRefresh.Active = mRefreshTime.Object.Active = IsPointRace;
        mTopBattle.Active = mMatched.Active = !IsPointRace;
        // OverTime never falls below 0, so 0 covers both a race that is over and one whose time is
        // not known.
        if (mModel.OverTime > 0)
            mTime.Begin(mModel.OverTime, "结束时间: {0}", OnOver);
        else
            ShowEnd();
        mUser.Show(GlobalModel.GetUser());
        ShowFigures();
        // The opponents are drawn directly only when their tab is on already; otherwise the tab is
        // switched, unless the reply was unasked.
        if (mOpponents.IsOn)
            ShowOpponents();
        else if (!SocketManager.IsUnasked)
            mOpponents.IsOn = true;
    }

    void ShowEnd() => mTime.Stop("结束时间: 已结束");

    /// <summary>Nobody can be challenged any more.</summary>
    void OnOver()
    {
        ShowEnd();
        ShowOpponentsAgain();
    }

    public void OnTab(Toggle tab)
    {
        // Only the tab that is on may clear and fill the shared list.
        if (!tab.IsOn)
            return;
        // Emptied first, because some pages wait for a reply and would show the previous tab's
        // rows until then.
        mListContent.DataProvider = new ListCollection();
        mNothing.Active = false;
        mBottom.Active = tab == mOpponents;
        Layout(mBottom.Active ? aboveBar : lowest);
        // The second and third tab change meaning with the race: rewards for wins and for ranks in
        // the race for points, rewards for ranks and the log in the other. Rewards for ranks come
        // from local tables, the rest from the server.
        if (tab == mOpponents)
            ShowOpponents();
        else if (tab == mSecond && IsPointRace)
            mModel.DoOpenHeroRankReward(mModel.BattleType);
        else if (tab == mSecond)
            ShowTiers(tab, XmlModel.GetAll<XmlFightPaiweireward>().Select(static row => (row.id, row.reward, row.chenghao)));
        else if (tab == mThird && IsPointRace)
            ShowTiers(tab, XmlModel.GetAll<XmlFightJifenreward>().Select(static row => (row.id, row.reward, 0)));
        else if (tab == mThird)
            mModel.DoHeroRankBattleRecord();
        else
            mModel.DoGetHeroRankRank();
    }

    void Layout(int bottom)
    {
        // Y runs downwards into negative numbers. With aboveBar the height is -248 + 1012 = 764
        // and the middle -630, with lowest 878 and -687; the clipped window is 12 lower than the
        // ground, so 752 or 866.
        var (height, middle) = (top - bottom, (top + bottom) / 2);
        mCanvas.Height = height;
        mCanvas.Object.Y = middle;
        mWindow.ClipHeight(height - edges, middle);
    }

    void ShowOpponents()
    {
        if (mModel.OpenEnterArenaListValue is not { } list)
            return;
        // A player is known by account and server together, so the own row is marked only when
        // both match.
        Fill(mOpponents, list.arenalistvo.ConvertAll(enemy => new HeroRankBattleItemValue
        {
            enemy = enemy,
            battleType = mModel.BattleType,
            isMySelf = enemy.accountid == list.selfinfo.accountid && enemy.serverid == list.selfinfo.serverid,
        }), battleRow, peopleSize);
    }

    void ShowOpponentsAgain()
    {
        // Used for redrawing after a fight or at the end of the race, when the list should not
        // jump away from where the player has scrolled.
        if (mOpponents.IsOn)
            mWindow.Object.Get<ScrollView>()!.KeepPlace(ShowOpponents);
    }

    void ShowWins()
    {
        var wins = mModel.ListOpenWinArenaValue ?? [];
        // The dot is set whichever tab is open, unlike the rows. It shows when a reward has reach
        // 1, and is cleared in the race for ranks, where this tab holds no wins.
        RedDot.Show(mSecond.Object, IsPointRace && wins.Exists(static reward => reward.reach == 1));
        if (IsPointRace)
            Fill(mSecond, wins.ConvertAll(info => new HeroRankWinItemValue { info = info, winNum = mModel.WinNum }), winRow, rewardSize);
    }

    void ShowLog(List<ArenaReportItemValue> fights)
    {
        Fill(mThird, fights, reportRow, rewardSize);
        // The log can arrive after the player has left its tab, so the note for an empty one
        // checks the tab as well.
        mNothing.Active = mThird.IsOn && fights.Count == 0;
    }

    void ShowTiers(Toggle tab, IEnumerable<(int Last, string Reward, int Title)> rows)
    {
        // The tables name only the last rank of each tier, so its first is one after the previous
        // last. Rows ending at 1, 3 and 10 give 1-1, 2-3 and 4-10; they have to come in rising
        // order.
        var first = 1;
        var tiers = new List<HeroRankRankRewardItemValue>();
        foreach (var (last, reward, title) in rows)
        {
            tiers.Add(new HeroRankRankRewardItemValue { rank1 = first, rank2 = last, reward = reward, chenghao = title });
            first = last + 1;
        }

        Fill(tab, tiers, rewardRow, rewardSize);
    }

    /// <summary>Lists come late at times, when another page is open already.</summary>
    void Fill<T>(Toggle tab, List<T> list, Template row, int size)
    {
        if (!tab.IsOn)
            return;
        // The pages share one list but not one row height or template, so both are set along with
        // the rows.
        mListContent.itemSize = size;
        mListContent.ItemRenderer = row;
        mListContent.DataProvider = new ListCollection(list);
    }

    void ShowFigures()
    {
        mRank.Text = $"排名: [ffff00]{mModel.SelfRank}[-]";
        mPoint.Text = $"当前积分: [ffff00]{mModel.Num}[-]";
        mMoney.Text = StringHelper.Short(mModel.Money);
        mGold.Text = StringHelper.Short(GlobalModel.GetUser().gold);
        // Without attempts the label shows the price of the next one instead. After 3 purchases
        // PriceOf takes the fourth row, or the last if there are fewer; an empty table gives 0.
        // The doubled braces leave {daoju_05} in the text for Write.
        mNum.Write(Left.fight_num < 1 ? $"购买挑战: {{daoju_05}}{PriceOf(Left.buy_fight_num)?.fight_buy ?? 0}" : $"今日剩余次数: [ffff00]{Left.fight_num}");
        mRefreshTime.Write(Left.flash_num < 1 ? $"购买刷新次数: {{daoju_05}}{PriceOf(Left.buy_flash_num)?.refresh_buy ?? 0}" : $"免费刷新次数: [ffff00]{Left.flash_num}");
    }

    /// <summary>The last row holds for all after it.</summary>
    static XmlFightJifen? PriceOf(int bought) => XmlModel.GetAll<XmlFightJifen>().Take(bought + 1).LastOrDefault();
}
