namespace Sixfold;

/// <summary>The Saturday contest: whoever has signed up fights until one is left, and all others can cheer them for silver.</summary>
[ForScripts]
public sealed class MatchMagicalModel : RemoteModel
{
    int mEnd;

    public MatchMagicalModel() : base(21, ActionResult.Type.ALERT)
    {
        Answer<MatchMagicalVO>(1, OnGetMatchMagical);
        Answer<ASObject>(2, _ => OnSigned("报名成功"));
        Answer<ASObject>(3, _ => OnSigned("更换成功"));
        Answer<ASObject>(4, OnMagicBattleRevise);
        Answer<ASObject>(5, _ => NotifyAnObserver(MatchMagicalEventType.CHEER_BATTLE_RESULT));
        Answer<ASObject>(6, reply => NotifyAnObserver(MatchMagicalEventType.MATCH_MY_GAME_RESULT, ObjectHelper.Get<List<MatchMagicalMyGameVO>>(reply["listvo"])));
        Answer<ASObject>(7, _ => OnWorshipped(), ActionResult.Type.LABEL);
        Answer<ASObject>(8, static _ => ModuleManager.Show(ModuleName.MatchMagical));
    }

    /// <summary>From the last 16 on, as far as it has come.</summary>
    public List<MagicBattleReviseVO> MagicBattleReviseVO { get; private set; } = [];

    /// <summary>Seconds until the next round; 0 when none is to come this week.</summary>
    public int LeftTiem => Math.Max(0, mEnd - TimeHelper.ServerTime);

    /// <summary>Endurance that the bow brings that was asked for last.</summary>
    public int Gcum { get; set; }

    /// <summary>Who is cheered, for how much silver, and the gold it may bring: as last chosen.</summary>
    public string Name = "";
    public int Sliver;
    public int MoneyBack;

    public void DoGetMatchMagicalRequest() => Ask(1);

    public void DoMagicSginUpRequest() => Send(2);

    public void DoReplaceMagicHeroRequest() => Send(3);

    public void DoMagicBattleReviseRequest() => Ask(4);

    public void DoCheerBattleRequest(ASObject args) => Send(5, args);

    public void DoMatchMyGameRequest() => Ask(6);

    public void DoWorshipChampRequest(ASObject args) => Send(7, args);

    public void DoCreatMatchMagicalRequest() => Send(8);

    void OnGetMatchMagical(MatchMagicalVO contest)
    {
        if (contest is { sign_status: MatchMagicalVO.SignedUp, Remaining: 0 })
            NotifyAnObserver(MatchMagicalEventType.MATCH_MAGICAL_RED_ROT);
        NotifyAnObserver(MatchMagicalEventType.GET_MATCH_MAGICAL_RESULT, contest);
    }

    void OnSigned(string text)
    {
        LabelAlert.Show(text);
        DoGetMatchMagicalRequest();
    }

    void OnMagicBattleRevise(ASObject reply)
    {
        MagicBattleReviseVO = ObjectHelper.Get<List<MagicBattleReviseVO>>(reply["listvo"]);
        mEnd = TimeHelper.ServerTime + reply.Int("lefttime");
        NotifyAnObserver(MatchMagicalEventType.GET_MAGIC_BATTLE_REVISE_RESULT, LeftTiem);
    }

    void OnWorshipped()
    {
        LabelAlert.Show($"膜拜成功，恭喜获得{Gcum}耐力值");
        NotifyAnObserver(MatchMagicalEventType.WORSHIP_CHAMP_RESULT);
    }
}
