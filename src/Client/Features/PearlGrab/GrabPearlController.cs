/*
 * Runs the pearl raid screen. A chosen kind of pearl is asked for from GrabPearlModel, whose
 * answer comes back as GET_GRAB_GRADON_INFO and fills the pages, the labels and the windows that
 * are open. Events of the cells and windows arrive in EventHandler, which opens SnatchWin for a
 * guild, then GrabTeamWin for the team, and at last has BattleTeamModel start the battle. mData
 * keeps the latest answer and mSelFamily the guild under attack, so OPEN_TEAM_WIN has to come
 * before GO_PLAY.
 */
namespace Sixfold;

/// <summary>Guilds with pearls, each of them a mountain. It opens within the guild's screen.</summary>
[ForScripts]
[OnTemplate("GrabPearl/GrabPearlModule")]
public sealed class GrabPearlController : Controller
{
    /// <summary>
    /// With this many raids left or more, no countdown to the next one runs.
    /// </summary>
    const int manyRaids = 10;
    const float strength = 12;

    [Child("Kinds")] Grid mGrid;
    [Child("InfoLabel")] Label mInfoLabel;
    [Child("ScrollView")] ScrollView mPanel;
    [Child("ScrollView/ListContent")] UIListLayoutHorizontal mList;
    [Child("Empty")] SceneObject mEmpty;
    [Child("PreviousBtn")] Button mPreviousBtn;
    [Child("NextBtn")] Button mNextBtn;
    [Child("PageLabel")] Label mPageLabel;
    [Child("SurplusLabel")] Label mSurplusLabel;
    [Child("TimeLabel")] Countdown mTimeLabel;
    [Child("SnatchWin")] SnatchWin mSnatchWin;
    [Child("SnatchLogWin")] SnatchLogWin mSnatchLogWin;
    [Child("GrabTeamWin")] GrabTeamWin mGrabTeamWin;

    /// <summary>
    /// Choose changes these objects in place and hands the same list to the cells again. The first
    /// one is what the screen opens with.
    /// </summary>
    readonly List<PearlToggleValue> mGrabPearlList = [new(99913, 1), new(99914, 0), new(99915, 0)];

    GrabPearlModel mModel;
    GrabPearlValue mData = new();
    FamilyDragonInfValue? mSelFamily;
    int mPage = 1;

    /// <summary>Where the panel stands while it shows the first page.</summary>
    float mStart;

    /// <summary>
    /// At least 1, so that an empty list reads "1/1" and Math.Clamp does not get a maximum below
    /// its minimum, for which it throws.
    /// </summary>
    int Pages => Math.Max(mData.page_list.Count, 1);

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<GrabPearlModel>();
        mInfoLabel.Text = $"军团中任意1种灵珠的数量累积达到[ffd36a]{XmlModel.GetAll<XmlBallRob>().First().can_rob}[-]或以上时,该种灵珠将可能被其他军团进行抢夺.";
        foreach (var kind in mGrid.Object.GetBelow<UIPearlItemRenderer>(true))
            kind.eventHandler = EventHandler;
        // Has to be taken before the first turn of a page, since OnPage and OnMoveFinish both
        // reckon from it.
        mStart = mPanel.Object.X;
        mPanel.DragEnded.Add(OnMoveFinish);
        mList.EventHandler = mSnatchWin.eventHandler = mGrabTeamWin.eventHandler = EventHandler;
        this.Observe(mModel, GrabPearlEventType.GET_GRAB_GRADON_INFO, info => OnGrabGradonInfo((GrabPearlValue)info!));
        this.Observe(mModel, GrabPearlEventType.OPEN_FIGHT, _ => mGrabTeamWin.Object.Active = false);
        this.Observe(mModel, GrabPearlEventType.OPEN_LOG, log =>
        {
            mSnatchLogWin.Object.Active = true;
            mSnatchLogWin.Data = log;
        });
        this.Observe(mModel, GrabPearlEventType.GRABTEAM_BUY_RESULT, request => mGrabTeamWin.OnSetBuyData((ASObject)request!));
        Choose(mGrabPearlList[0].id);
        // Choose has just sent the first request, so this one need not ask at once.
        this.KeepAsking(Ask, atOnce: false, isDaily: true);
    }

    public void OnPrevious() => Turn(-1);

    public void OnNext() => Turn(1);

    public void OnSnatch() => mModel.DoGetGrabLog();

    /// <summary>Back to the guild.</summary>
    public void OnClose() => ArmyGroupController.Close(Object);

    void EventHandler(string type, object? data)
    {
        switch (type)
        {
            case GrabPearlEventType.CHANGE_GRAB_GRADON_INFO:
                Choose((int)data!);
                break;
            case GrabPearlEventType.OPEN_SNATCH_WIN:
                mSnatchWin.Object.Active = true;
                mSnatchWin.CanRaid = mData.grab_num > 0;
                mSnatchWin.Data = data;
                break;
            case GrabPearlEventType.OPEN_TEAM_WIN:
                mSelFamily = (FamilyDragonInfValue)data!;
                mGrabTeamWin.Object.Active = true;
                mGrabTeamWin.Data = mData.crew_list;
                break;
            // Without a chosen guild nothing happens. The question keeps the guild it names in
            // enemy, even if mSelFamily changes before the player answers.
            case GrabPearlEventType.GO_PLAY when mSelFamily is { } enemy:
                Alert.Ask($"确定要带领队伍攻打{Label.LiteralLine(enemy.family_name)}军团了吗？", () => Go((ASObject)data!, enemy));
                break;
        }
    }

    /// <summary>
    /// Completes the request from GrabTeamWin, which brings only "fight_ids".
    /// </summary>
    static void Go(ASObject request, FamilyDragonInfValue enemy)
    {
        request["enemy_family_id"] = enemy.family_id;
        request["dragon_type"] = GrabPearlModel.dragon_type;
        ModelManager.GetModel<BattleTeamModel>().StartDragonBattle(request);
    }

    /// <summary>
    /// Asks again for the kind that was asked for last. Unlike Choose it leaves the page as it is.
    /// </summary>
    void Ask() => mModel.DoGetGrabGradonInfo(GrabPearlModel.dragon_type);

    void Choose(int kind)
    {
        mPage = 1;
        mModel.DoGetGrabGradonInfo(kind);
        foreach (var pearl in mGrabPearlList)
            pearl.selected = pearl.id == kind ? 1 : 0;
        mGrid.Object.GetBelow<UIPearlItemRenderer>(true).ShowEach(mGrabPearlList);
    }

    void OnGrabGradonInfo(GrabPearlValue info)
    {
        mData = info;
        if (mSnatchWin.Object.Active)
            mSnatchWin.CanRaid = info.grab_num > 0;
        mSurplusLabel.Text = $"今日剩余抢夺次数:{info.grab_num}";
        mList.DataProvider = info.page_list;
        mEmpty.Active = info.page_list.Count == 0;
        // A new answer may have fewer pages: whoever was on page 3 of 3 goes to 2 when only 2 are
        // left.
        mPage = Math.Min(mPage, Pages);
        OnPage();
        // Some of those who stand there may have gone along meanwhile.
        if (SocketManager.IsUnasked)
            mGrabTeamWin.Data = info.crew_list;
        if (info.grab_num >= manyRaids)
            mTimeLabel.Stop("次数已满");
        else
            mTimeLabel.Begin(info.recover_time, "距离下次次数恢复:{0}", Ask);
    }

    void Turn(int pages)
    {
        mPage = Math.Clamp(mPage + pages, 1, Pages);
        OnPage();
    }

    void OnPage()
    {
        mPageLabel.Text = $"{mPage}/{Pages}";
        mPreviousBtn.IsDim = mPage == 1;
        mNextBtn.IsDim = mPage == Pages;
        // The content moves left by one cell width a page: with a width of 900, page 3 stands at
        // mStart - 1800.
        Spring.Begin(mPanel.Object, mPanel.Object.Position with { X = mStart - ((mPage - 1) * mList.cellWidth) }, strength);
    }

    /// <summary>A drag of a quarter turns the page.</summary>
    void OnMoveFinish(ScrollView view)
    {
        // How many pages the panel is away from where the current one rests. With a width of 900
        // on page 2, a panel at mStart - 1200 gives 1200 / 900 + 1 - 2 = 0.33, which turns to page
        // 3. Even a long drag turns one page only, and a short one springs back through OnPage.
        var moved = ((mStart - view.Object.X) / mList.cellWidth) + 1 - mPage;
        mPage = Math.Clamp(mPage + (moved > 0.25f ? 1 : moved < -0.25f ? -1 : 0), 1, Pages);
        OnPage();
    }
}
