/*
 * Shows one bracket in two halves, the first round and the last eight, of which one is visible at
 * a time. CurState picks the request, the event and the texts, and has to be set before OnStart,
 * as does CurGid for an elite group. Ask is repeated through KeepAsking; each answer comes back as
 * Data, and CommitData hands it with CurState to both halves.
 */
namespace Sixfold;

/// <summary>A bracket of sixteen: one of the elite groups, or the last one. Its first round has a tab of its own.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchTeamFightView")]
public sealed class StrongestMatchTeamFightView : StrongestMatchView
{
    public const int Elites = 1;
    public const int Last = 2;

    const int lastRoundOfSixteen = 2;

    [Child("Top/Grid/Tab1")] Toggle mFirstTab;
    [Child("Top/Grid/Tab2")] Toggle mSecondTab;
    [Child("Top/Update")] SceneObject mUpdate;
    [Child("Top/Title")] Label mTitle;
    [Child("ScrollView")] SceneObject mFirst;
    [Child("ScrollView/Fight16")] UIStrongestMatchTeamFightTeamItem mFight16;
    [Child("Fight8")] UIStrongestMatchTeamFightTeam8Item mFight8;
    [Child("Fight16Labe")] Label mFight16Label;
    [Child("Fight8Labe")] Label mFight8Label;

    /// <summary>1 for an elite group, 2 for the last bracket.</summary>
    public int CurState { get; set; }

    /// <summary>The elite group that is shown.</summary>
    public int CurGid { get; set; }

    public override string CloseEvent => "StrongestMatchTeamFightView";

    protected override void OnStart()
    {
        base.OnStart();
        // The event is chosen once, here, so a later change of CurState would leave the view
        // listening for the other bracket's answer.
        this.Observe(mModel, CurState == Elites ? StrongestMatchEventType.TOP_FIGHT_WEDEDAY_SUCCESS : StrongestMatchEventType.TOP_FIGHT_LAST_SUCCESS, _ => Data = mModel.OpenTopFightWedndayRet);
        this.KeepAsking(Ask, atOnce: false);
    }

    void Ask()
    {
        if (CurState == Elites)
            mModel.DoTopFightWededayList(CurGid);
        else
            mModel.DoTopFightLastList(1);
    }

    protected override void CommitData()
    {
        if (Data is not OpenTopFightWedndayRetValue bracket)
            return;
        mTitle.Text = CurState == Elites ? "精英赛" : "巅峰赛";
        mUpdate.Active = mModel.IsCurMatchFight();
        (mFight16Label.Text, mFight8Label.Text) = CurState == Last
            ? ("第一轮淘汰赛周六12：00开始", "四强赛每周六20：00开始\n半决赛每周日12：00开始\n总决赛每周日20：00开始")
            : ("分组赛每周三12:00开始", "四强赛每周三20:00开始\n半决赛每周四12:00开始\n决赛每周四20:00开始");
        (mFight16.CurState, mFight16.Data) = (CurState, bracket.listvo.FirstOrDefault());
        (mFight8.CurState, mFight8.Data) = (CurState, bracket.listvo);
        // An answer the game asked for by itself renews the bracket but leaves the tab the player
        // is looking at.
        if (SocketManager.IsUnasked)
            return;
        // Rounds 1 and 2 alone open the first tab; once a round 3 is in the list, the second one
        // opens.
        var isLate = bracket.listvo.Exists(static round => round.round > lastRoundOfSixteen);
        (isLate ? mSecondTab : mFirstTab).IsOn = true;
        // Called directly, so the halves don't depend on the toggle reporting a change.
        ShowTab();
    }

    /// <summary>
    /// Which tab reports doesn't matter, because ShowTab looks at mFirstTab alone.
    /// </summary>
    public void OnChangeToggle(Toggle tab) => ShowTab();

    void ShowTab()
    {
        mFirst.Active = mFight16Label.Object.Active = mFirstTab.IsOn;
        mFight8.Object.Active = mFight8Label.Object.Active = !mFirstTab.IsOn;
    }

    public void OnUpdate()
    {
        // The line-up is sent first, then the bracket is asked for again.
        mModel.DoReplaceTopFightHero();
        Questions.AskAgain(Ask);
    }
}
