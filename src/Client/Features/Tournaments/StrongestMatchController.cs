/*
 * Shows the stage of the top fight that is under way and opens the views that belong to it.
 * StrongestMatchModel asks the server and raises StrongestMatchEventType events; OnStart
 * subscribes to them, Show stores the row in mData, and SetState and SetAutoSign redraw from mData
 * and the model. OnFrame works apart from that and renews the countdowns from the server clock.
 * The public On... handlers either check the stage through IsAt and then open a view or ask the
 * model, or open a window that depends on no stage.
 */
namespace Sixfold;

/// <summary>The weekly top fight: three cards for its stages, of which today's is lit, and the ways to everything about it.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchModule")]
public sealed partial class StrongestMatchController : Controller
{
    const int mostDots = 3;

    static readonly Colour dark = new(128, 128, 128);

    [Child("ScrollView/Grid/StrongestMatch1/Background")] Picture mCard1;
    [Child("ScrollView/Grid/StrongestMatch2/Background")] Picture mCard2;
    [Child("ScrollView/Grid/StrongestMatch3/Background")] Picture mCard3;
    [Child("ScrollView/Grid/StrongestMatch1/Background/Signup")] Button mSignUp;
    [Child("ScrollView/Grid/StrongestMatch1/Background/AutoSignup/Tip")] SceneObject mAutoSignUp;
    [Child("ScrollView/Grid/StrongestMatch1/Background/AutoFight/Tip")] SceneObject mAutoFight;
    [Child("ScrollView/Grid/StrongestMatch2/Background/FightIcon")] SceneObject mEliteMark;
    [Child("ScrollView/Grid/StrongestMatch3/Background/FightIcon")] SceneObject mLastMark;
    [Child("ScrollView/Grid/StrongestMatch1/Background/CountDown")] SceneObject mTime1;
    [Child("ScrollView/Grid/StrongestMatch2/Background/CountDown")] SceneObject mTime2;
    [Child("ScrollView/Grid/StrongestMatch3/Background/CountDown")] SceneObject mTime3;

    /// <summary>What is to be done today stands on the card that is lit.</summary>
    [Child("ScrollView/Grid/StrongestMatch1/Background/Enter")] SceneObject mEnter1;
    [Child("ScrollView/Grid/StrongestMatch2/Background/Enter")] SceneObject mEnter2;
    [Child("ScrollView/Grid/StrongestMatch3/Background/Enter")] SceneObject mEnter3;
    [Child("ScrollView/Grid/StrongestMatch3/Background/Guess")] Button mGuess;

    readonly StrongestMatchModel mModel = ModelManager.GetModel<StrongestMatchModel>();

    /// <summary>What is under way; none before the first answer, and in a week without a contest.</summary>
    TopFightPanelValue? mData;
    /// <summary>
    /// Zero to three dots that StageClock.Tell receives for its text; they grow by one with each
    /// change of the server second.
    /// </summary>
    string point = "";
    /// <summary>
    /// The server second that was drawn last, so that further frames within the same second do
    /// nothing.
    /// </summary>
    int mShownTime;

    /// <summary>
    /// Subscribes before asking, so that no answer can arrive unheard. SetState runs once with
    /// mData still null, which darkens the three cards until the first row comes.
    /// </summary>
    protected override void OnStart()
    {
        this.Observe(mModel, StrongestMatchEventType.TOP_FIGHT_SIGNUP_SUCCESS, _ => SetState());
        this.Observe(mModel, StrongestMatchEventType.GET_TOP_FIGHT_PANEL_SUCCESS, row => Show((TopFightPanelValue)row!));
        this.Observe(mModel, StrongestMatchEventType.GET_TOP_FIGHT_PANEL_NO_OPEN, _ => Show(null));
        this.Observe(mModel, StrongestMatchEventType.AUTO_BATTLE_SIGN_SUCCESS, _ => SetAutoSign());
        this.Observe(mModel, StrongestMatchEventType.TOP_FIGHT_LAST_SUCCESS, _ => ShowLastBracket());
        SetState();
        this.KeepAsking(mModel.DoGetTopfightPanel);
        if (mModel.GetStrongestMatchOpenType == StrongesMatchOpenType.StrongestMatchShow)
            ShowChampions(StrongestMatchShowView.ToTheCity);
        // The wish to open with a certain view holds for one opening only; left standing, it would
        // bring up the champions again the next time this screen starts.
        mModel.GetStrongestMatchOpenType = StrongesMatchOpenType.None;
    }

    /// <summary>
    /// Drops only the bracket that was fetched last; the champions, the rankings and the current
    /// stage stay in the model.
    /// </summary>
    protected override void OnDestroyed() => mModel.Clear();

    protected override void OnFrame(float elapsed)
    {
        // Before the first answer, and when no stage is open, mData is null and the countdowns are
        // left as they are.
        if (mData is null || mShownTime == TimeHelper.ServerTime)
            return;
        mShownTime = TimeHelper.ServerTime;
        // Runs through "", ".", "..", "..." and back to "": at a length of 3 it starts afresh,
        // otherwise it gains a dot.
        point = point.Length == mostDots ? "" : point + ".";
        ShowTime();
    }

    /// <summary>
    /// StageClock.Tell gives the card's number counted from 1 and the text for it. With card 2,
    /// index 1 matches: mTime2 shows the text and hides its "Plan", while the other two show "Plan"
    /// and an empty label. A number outside 1 to 3 leaves "Plan" on all three.
    /// </summary>
    void ShowTime()
    {
        var (card, text) = StageClock.Tell(TimeHelper.ServerTime, point);
        foreach (var (index, time) in new[] { mTime1, mTime2, mTime3 }.Index())
        {
            var isToday = card == index + 1;
            time.Find("Plan")!.Active = !isToday;
            time.Find<Label>("CountDownTittle")!.Text = isToday ? text : "";
        }
    }

    /// <summary>
    /// Takes null when no stage is open. The row must be stored first, since SetState reads mData
    /// and not an argument.
    /// </summary>
    void Show(TopFightPanelValue? row)
    {
        mData = row;
        SetState();
        SetAutoSign();
    }

    /// <summary>
    /// Works from mData alone, so it can be repeated at any time. After a sign-up it is called
    /// without a new row: the model has by then set sign on the current stage, and the button turns
    /// to its refused text.
    /// </summary>
    void SetState()
    {
        // Without a row the stage counts as 0, and takesPart is false because a missing sign
        // equals nothing.
        var stage = mData?.id ?? 0;
        mCard1.Tint = stage is TopFightStage.SigningUp or TopFightStage.Groups ? Colour.White : dark;
        mCard2.Tint = stage == TopFightStage.Elites ? Colour.White : dark;
        mCard3.Tint = stage is TopFightStage.Guessing or TopFightStage.Last ? Colour.White : dark;
        var takesPart = mData?.sign == TopFightStage.TakesPart;
        mSignUp.Object.Active = stage == TopFightStage.SigningUp;
        if (takesPart)
            mSignUp.Refuse("已报名");
        else
            mSignUp.Offer("报名");
        mEnter1.Active = stage == TopFightStage.Groups;
        mEnter2.Active = stage == TopFightStage.Elites;
        mEnter3.Active = stage == TopFightStage.Last;
        mGuess.ShowAsMain(stage == TopFightStage.Guessing);
        mEliteMark.Active = stage == TopFightStage.Elites && takesPart;
        mLastMark.Active = stage == TopFightStage.Last && takesPart;
    }

    void SetAutoSign()
    {
        // The pattern needs at least two entries; with null or a shorter array the tips keep their
        // state. The first entry is for signing up, the second for fighting.
        if (mModel.AutoSign is not [var signsUp, var fights, ..])
            return;
        mAutoSignUp.Active = signsUp == 1;
        mAutoFight.Active = fights == 1;
    }

    /// <summary>Says why not, unless that stage is under way.</summary>
    bool IsAt(int stage, string otherwise)
    {
        // A null mData never equals a stage, so a true result also guarantees that mData is set;
        // OnStrongestMatch1 relies on that.
        if (mData?.id == stage)
            return true;
        LabelAlert.Show(mData is null ? TopFightStage.NotOpen : otherwise);
        return false;
    }

    public void OnSignup()
    {
        if (IsAt(TopFightStage.SigningUp, "现在不是预选赛报名时间"))
            mModel.DoTopFightSginup();
    }

    public void OnAutoSignup() => SwitchAutomatic(1, mAutoSignUp, TopFightStage.VipOfSignUp, "报名");

    public void OnAutoFight() => SwitchAutomatic(2, mAutoFight, TopFightStage.VipOfFights, "挑战");

    /// <summary>
    /// Type is 1 for signing up and 2 for fighting, as in DoAutoBattleSign. The tip's visibility
    /// serves as the present setting: a visible tip sends 0, a hidden one sends 1.
    /// </summary>
    void SwitchAutomatic(int type, SceneObject tip, int vip, string what)
    {
        if (GlobalModel.GetUser().vip_lv >= vip)
        {
            // The tip is not touched here. It changes when the answer raises
            // AUTO_BATTLE_SIGN_SUCCESS and SetAutoSign reads the stored values.
            mModel.DoAutoBattleSign(type, tip.Active ? 0 : 1);
            return;
        }

        tip.Active = false;
        LabelAlert.Show($"VIP{vip}或以上可使用自动{what}");
    }

    public void OnStrongestMatch1()
    {
        if (!IsAt(TopFightStage.Groups, "现在不是预选赛时间"))
            return;
        // Being at the right stage is not enough here: only a player who signed up has a group to
        // look at. The elite and last stages have no such check, so others may watch.
        if (mData!.sign == TopFightStage.TakesPart)
            Open<StrongestMatchPreView>("StrongestMatchPreView", 4);
        else
            LabelAlert.Show("此次巅峰赛您未报名");
    }

    public void OnStrongestMatch2()
    {
        if (IsAt(TopFightStage.Elites, "现在不是精英赛时间"))
            Open<StrongestMatchElitesView>("StrongestMatchElitesView", 5);
    }

    public void OnStrongestMatch3()
    {
        // Opens nothing itself; the answer raises TOP_FIGHT_LAST_SUCCESS, and ShowLastBracket
        // opens the view once the bracket is in the model.
        if (IsAt(TopFightStage.Last, "现在不是巅峰赛时间"))
            mModel.DoTopFightLastList(1);
    }

    /// <summary>One that stands open asks by itself.</summary>
    void ShowLastBracket()
    {
        if (!SocketManager.IsUnasked)
            Open<StrongestMatchTeamFightView>("StrongestMatchTeamFightView", 7, view =>
            {
                // The state is set before the data, as it tells the view which bracket it is
                // drawing. The same value goes to the scripts as the last argument.
                view.CurState = StrongestMatchTeamFightView.Last;
                view.Data = mModel.OpenTopFightWedndayRet;
            }, StrongestMatchTeamFightView.Last);
    }

    public void OnGuess()
    {
        if (IsAt(TopFightStage.Guessing, "现在不是巅峰竞猜时间"))
            Open<StrongestMatchGuessView>("StrongestMatchGuessView", 6);
    }

    public void OnStrongest() => ShowChampions(StrongestMatchShowView.ToTheScreen);

    /// <summary>
    /// The close type goes two ways: into the view through the callback, and to the scripts behind
    /// the view's number 1.
    /// </summary>
    void ShowChampions(int closeType) => Open<StrongestMatchShowView>("StrongestMatchShowView", 1, view => view.CloseType = closeType, closeType);

    public void OnRank() => Open<StrongestRankView>("StrongestMatchRankView", 2);

    public void OnRewardPreview() => Open<StrongestMatchTeamFightRewardView>("StrongestMatchTeamFightRewardView", 3);

    public void OnExplain() => ExplainPopup.Show(StrongestMatchRules.Text);

    public void OnClose() => ModuleManager.Back(Object);
}
