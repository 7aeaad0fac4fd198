/*
 * Holds the state of the top fight and is the one place that talks to the server about it. The
 * Do... methods send numbered requests, the constructor ties each number to its answer, and the
 * handlers store results and raise events for the controller and its views. Champions and the
 * sixteen are kept for a time and served without a request; other lists are asked for anew. Fights
 * are shown through BattleModel by their key.
 */
namespace Sixfold;

/// <summary>The weekly top fight: sign-up, groups, elite brackets, guesses, and the last bracket.</summary>
[ForScripts]
public sealed partial class StrongestMatchModel : RemoteModel
{
    /// <summary>Seconds for which lists are kept that change once a week.</summary>
    const int validity = 600;

    /// <summary>The stage that is under way; none before the first answer.</summary>
    public TopFightPanelValue? mTopFightValue;

    /// <summary>
    /// Each number pairs with the Ask or Send of the same number further down, so the two must
    /// change together.
    /// </summary>
    public StrongestMatchModel() : base(21)
    {
        Answer<ASObject>(20, OnPanel);
        Answer<ASObject>(21, OnSignedUp);
        Answer<ASObject>(22, OnGroup);
        Answer<ASObject>(23, OnGroupFight);
        Answer<OpenTopFightWedndayRetValue>(24, OnEliteBracket);
        // Has no handler: the answer goes straight out as the event's data and is not stored here.
        Answer<OpenTopFightCheerListVO>(25, StrongestMatchEventType.CHEER_WHAT_WIN_SUCCESS);
        Answer<ASObject>(26, OnGuessed);
        Answer<OpenTopFightPassTopListVO>(27, OnChampions);
        Answer<OpenTopFightSixteenTopListVO>(28, OnRanking);
        Answer<CheckFormationValue>(29, static lineup => CheckFormationPopup.Show(lineup, null));
        Answer<ASObject>(30, static _ => LabelAlert.Show("阵容刷新成功！"));
        Answer<OpenTusdayTopListVO>(31, OnGroupRanking);
        Answer<OpenTopFightWedndayRetValue>(32, OnLastBracket);
        Answer<ASObject>(33, OnAutomatic);
    }

    /// <summary>
    /// Set before the screen opens; the controller reads it once and puts it back to None.
    /// </summary>
    public StrongesMatchOpenType GetStrongestMatchOpenType { get; set; }

    /// <summary>Signing up by itself, fighting by itself: 1 for yes.</summary>
    public int[]? AutoSign { get; set; }

    /// <summary>
    /// Kept for CanTakePart, which looks in it for opponents not yet fought. OnPanel clears it as
    /// soon as the open stage is not the groups.
    /// </summary>
    public TopFightTusedayPanelVO? TopFightTusedayPanel { get; set; }

    /// <summary>The bracket that was asked for last.</summary>
    public OpenTopFightWedndayRetValue? OpenTopFightWedndayRet { get; set; }

    /// <summary>The oldest week first.</summary>
    public OpenTopFightPassTopListVO? OpenTopFightPassTopList { get; set; }

    public OpenTopFightSixteenTopListVO? OpenTopFightSixteenTopList { get; private set; }

    public OpenTusdayTopListVO? OpenTusdayTopList { get; private set; }

    /// <summary>
    /// Looks at the sign of the stored stage only, whichever stage that is; false before the first
    /// answer.
    /// </summary>
    public bool IsCurMatchFight() => mTopFightValue?.sign == TopFightStage.TakesPart;

    public void Clear() => OpenTopFightWedndayRet = null;

    public void DoGetTopfightPanel() => Ask(20);

    public void DoTopFightSginup() => Send(21);

    public void DoTopFightTuseday() => Ask(22);

    public void DoTopFightTusedayPerson(string accountid) => Send(23, new ASObject { ["accountid"] = accountid });

    /// <param name="gid">0 asks in which group the player is.</param>
    public void DoTopFightWededayList(int gid) => Ask(24, new ASObject { ["gid"] = gid });

    public void DoCheerWhatWin() => Ask(25);

    public void DoCheerWhoWin(string accountid, int ctype) => Send(26, new ASObject { ["accountid"] = accountid, ["ctype"] = ctype });

    /// <summary>
    /// Answers from the stored list while it is valid, raising the same event as a fresh answer, so
    /// callers need not tell the two apart. With a validTime of 1600, a call at 1599 is served from
    /// the store and one at 1600 asks again. Without a list the comparison is false, and the
    /// request goes out.
    /// </summary>
    public void DoGetTopPlayerOne()
    {
        if (OpenTopFightPassTopList?.validTime > TimeHelper.ServerTime)
            NotifyAnObserver(StrongestMatchEventType.GET_TOP_PLAYER_ONE_SUCCESS);
        else
            Ask(27);
    }

    public void DoGetTopPlayerTwo()
    {
        if (OpenTopFightSixteenTopList?.validTime > TimeHelper.ServerTime)
            NotifyAnObserver(StrongestMatchEventType.GET_TOP_FIGHT_SIXTEEN_SUCCESS);
        else
            Ask(28);
    }

    public void DoCheckTopPlayerInfo(string accountid, int num) => Ask(29, new ASObject { ["accountid"] = accountid, ["num"] = num });

    public void DoReplaceTopFightHero() => Send(30);

    /// <summary>
    /// Unlike the two lists above, the group ranking has no expiry and is requested on every call.
    /// </summary>
    public void DoGetTuePlayerOrder() => Ask(31);

    public void DoTopFightLastList(int gid) => Ask(32, new ASObject { ["gid"] = gid });

    /// <param name="type">1 for signing up, 2 for fighting.</param>
    public void DoAutoBattleSign(int type, int value) => Send(33, new ASObject { ["type"] = type, ["value"] = value });

    /// <summary>Shows a fight of the groups; when it has been seen, the next opponent steps forward.</summary>
    public void StartStrongestMatchPreBattle(string key) => Replay(key, _ => NotifyAnObserver(StrongestMatchEventType.TOP_FIGHT_TUSEDAY_BATTLE_SUCCESS));

    /// <summary>
    /// Plays a fight without telling anybody when it ends; only the group stage needs that signal.
    /// </summary>
    public void StartStrongestMatchBattle(string key) => Replay(key, static _ => { });

    /// <summary>
    /// The callback is registered before the battle starts, so that its end cannot be missed.
    /// </summary>
    static void Replay(string key, NotificationObserver finished)
    {
        var battle = ModelManager.GetModel<BattleModel>();
        battle.AfterFight(finished);
        battle.StartFactoryBattleReportBattle(key);
    }

    [FirstQuestion(ModuleName.StrongestMatch)]
    static void AskFirst() => ModelManager.GetModel<StrongestMatchModel>().DoGetTopfightPanel();

    /// <summary>
    /// Tells whether something is left for the player to do. While sign-up runs, that is so until
    /// he has signed up. In the groups he must take part, it must not be evening, and some opponent
    /// must still lack a battle_key: keys "a" and "" give true, "a" and "b" false. A panel not yet
    /// loaded gives false, which is why OnPanel fetches it.
    /// </summary>
    [Waits(ModuleName.StrongestMatch)]
    static bool CanTakePart() => ModelManager.GetModel<StrongestMatchModel>() is var model && model.mTopFightValue switch
    {
        { id: TopFightStage.SigningUp } stage => stage.sign != TopFightStage.TakesPart,
        { id: TopFightStage.Groups, sign: TopFightStage.TakesPart } => !StageClock.IsEvening && model.TopFightTusedayPanel?.challenge.Exists(static row => row.battle_key.Length == 0) == true,
        _ => false,
    };
}
