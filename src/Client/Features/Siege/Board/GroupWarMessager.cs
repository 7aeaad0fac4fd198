/*
 * A drawer that slides in and reports on running fights. The screen around it sets the day, the
 * place and the two guilds, and hears SHOW and HIDE through onTrigger. OnShow starts a circle: Ask
 * sends a question, OnNews draws the answer, and AskLater leads back to Ask after a pause. While
 * the day is Over or NotYet no question is sent, but the circle goes on, so a day that is changed
 * from outside is noticed at the next turn.
 */
namespace Sixfold;

/// <summary>
/// Slides in over fights that go on: the last duels in words, and how the guilds stand; where two fight, one beside the other.
/// The screen around it says which fights are meant.
/// </summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarMessager")]
public sealed class GroupWarMessager : UIScriptBehaviour
{
    /// <summary>Instead of a day: nobody fights any more, or yet.</summary>
    public const int Over = -1;
    public const int NotYet = 0;

    /// <summary>What the screen around it hears when it is drawn in, and when it goes.</summary>
    public const string SHOW = "Show";
    public const string HIDE = "Hide";

    const int towns = 4;
    const int strongholds = 5;
    const int palace = 6;
    const float sliding = 0.5f;
    const int height = 900;

    /// <summary>Leaves the two who are fighting in sight.</summary>
    const int lowHeight = 650;

    static readonly Vector2 open = new(-26, 0);
    static readonly Vector2 closed = new(572, 0);

    /// <summary>
    /// Read anew at each question and each answer; it holds either the number of a day or one of
    /// the two constants above.
    /// </summary>
    public int day;
    public int cityid;
    public int place;
    public string ak_unique = "";
    public string df_unique = "";

    [Child("Sprite")] SceneObject mOverlay;
    [Child("Message")] SceneObject mMessage;
    [Child("Message/Window")] Widget mWindow;
    [Child("Message/Show")] SceneObject mShow;
    [Child("Message/Hide")] SceneObject mHide;
    [Child("Message/Tips")] Label mTips;
    [Child("Message/Info")] SceneObject mInfo;
    [Child("Message/Info/Report")] Label mReport;
    [Child("Message/Info/Duel")] SceneObject mDuel;
    [Child("Message/Info/Standings")] SceneObject mStandings;
    [Child("Message/Info/Standings/Own")] GuildForce mOwn;
    [Child("Message/Info/Standings/Score")] Label mScore;
    [Child("Message/Info/Standings/ScrollView/Grid")] Grid mRows;

    /// <summary>
    /// Days 4 and 6 set two guilds against each other; day 5 and the days before 4 show a table.
    /// </summary>
    bool IsDuel => day is towns or palace;

    public void OnShow()
    {
        Slide(open, mShow, mHide);
        mOverlay.Active = true;
        onTrigger?.Invoke(SHOW, null);
        Ask();
    }

    public void OnHide()
    {
        Slide(closed, mHide, mShow);
        mOverlay.Active = false;
        onTrigger?.Invoke(HIDE, null);
    }

    protected override void OnStart()
    {
        this.Observe(ModelManager.GetModel<GroupWarModel>(), GroupWarEventType.GET_MESSAGE_SUCCEED, news => OnNews((GroupWarMessageValue)news!));
        base.OnStart();
    }

    void Ask()
    {
        // Guild ids go along only on days with duels; on the others they are sent empty, whatever
        // the fields hold.
        if (TellWhenQuiet())
            AskLater();
        else
            ModelManager.GetModel<GroupWarModel>().DoGetMessage(day, cityid, place, IsDuel ? ak_unique : "", IsDuel ? df_unique : "");
    }

    void AskLater() => UIDelayCall.Begin(Object, Config.GroupWarRequestTime, () => Questions.AskAgain(Ask));

    void Slide(Vector2 to, SceneObject used, SceneObject next)
    {
        var move = Move.Begin(mMessage, sliding, to);
        move.Ease = to == open ? Easing.Out : Easing.In;
        // Handlers still on the move are dropped first, so that its end swaps the buttons for this
        // slide alone.
        move.Ended.Clear();
        move.Ended.AddOnce(() => (used.Active, next.Active) = (false, true));
    }

    bool TellWhenQuiet()
    {
        var isQuiet = day is Over or NotYet;
        (mTips.Object.Active, mInfo.Active) = (isQuiet, !isQuiet);
        mTips.Text = day == Over ? "[ff0000]当前赛事已经结束" : "[00ff00]赛事还未开始";
        return isQuiet;
    }

    void OnNews(GroupWarMessageValue news)
    {
        // Comes before the check for quiet, so that the circle does not break when the day ended
        // while the answer was on its way.
        AskLater();
        if (TellWhenQuiet())
            return;
        mReport.Text = string.Join('\n', news.reportDataVO);
        (mDuel.Active, mStandings.Active) = (IsDuel, !IsDuel);
        mWindow.Height = IsDuel ? lowHeight : height;
        // A duel needs two guilds in the answer; with fewer, both sides keep what they showed
        // before.
        if (!IsDuel)
            ShowStandings(news);
        else if (news.topDataVO is [var one, var other, ..])
            ShowDuel(one, other);
    }

    void ShowDuel(GroupWarMessageRankValue one, GroupWarMessageRankValue other)
    {
        // Each side gets the other guild as its rival, so the chances complete each other: 30
        // against 10 fighters gives 75% and 25%.
        var sides = mDuel.GetBelow<GuildForce>(true);
        sides[0].ShowChance(one, other);
        sides[1].ShowChance(other, one);
    }

    void ShowStandings(GroupWarMessageValue news)
    {
        mOwn.ShowPlace(news.selfDataVO);
        mScore.Text = day == strongholds ? "据点分" : "积分";
        // The rank is the place in the list, counted from 0. It must be set before the rows are
        // drawn, since they choose their colour by it.
        foreach (var (index, guild) in news.topDataVO.Index())
            guild.rank = index;
        mRows.Object.ShowEach<UIGroupWarMessageRankRender>(news.topDataVO);
        mRows.Place();
    }
}
