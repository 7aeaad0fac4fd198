/*
 * Holds what the client knows of the dojo contest and carries its questions to the server. Each Do
 * method sends a numbered request, and the constructor binds the answer of the same number to an
 * event of WarFamilyEventType. Answers that several screens need are stored first and announced
 * afterwards, so observers can read the model's properties at once. The gift state is worked out
 * here from the stored wins and claimed ids, and feeds the reward view and the red dot.
 */
namespace Sixfold;

/// <summary>A week of duels in six dojos, for the guild's honour.</summary>
[ForScripts]
public sealed class WarFamilyModel : RemoteModel
{
    /// <summary>
    /// The numbers below must match those in the Do methods.
    /// </summary>
    public WarFamilyModel() : base(43, ActionResult.Type.ALERT)
    {
        Answer<ASObject>(1, reply =>
        {
            EndTime = reply.Int("mtime");
            NotifyAnObserver(WarFamilyEventType.OPEN_WAR_FAMILY_INFO, ObjectHelper.Get<List<WarFamilyListValue>>(reply["info"]));
        });
        // The request is passed on, because it names the dojo that was chosen.
        Answer<ASObject>(2, (_, request) => NotifyAnObserver(WarFamilyEventType.SET_WAR_FAMILY_FIRE, request));
        Answer<WarHeroInfoValue>(3, (dojo, request) =>
        {
            // The dojo's number is taken from the request and stored before the event, so that
            // observers asking again use the right one.
            WarJodo = request.Int("dojo");
            NotifyAnObserver(WarFamilyEventType.OPEN_WAR_FAMILY_BATTLE_INFO, WarHeroInfo = dojo);
        });
        // Replaces the opponents but leaves WarJodo as it is.
        Answer<WarHeroInfoValue>(4, dojo => NotifyAnObserver(WarFamilyEventType.REFRESH_WAR_FAMILY_BATTLE_INFO, WarHeroInfo = dojo));
        Answer<ASObject>(5, _ => NotifyAnObserver(WarFamilyEventType.GOLD_WAR_FAMILY_BATTLE_NUM));
        Answer<WarBattleValue>(6, WarFamilyEventType.BATTLE_WAR_FAMILY_ARMY);
        Answer<ASObject>(7, _ => NotifyAnObserver(WarFamilyEventType.BATTLE_WAR_FAMILY_AUTO));
        // The gifts are stored before the red dot is checked, since the check reads them.
        Answer<WarWinAwardInfoValue>(8, gifts =>
        {
            WarWinAwardInfo = gifts;
            CheckWarFamilyWinAwardRedDot();
            NotifyAnObserver(WarFamilyEventType.OPEN_WARD_FAMILY_WIN_AWARD, gifts);
        });
        // Only announces the claim. WarFamilyWinRewardController adds the id to WarWinAwardInfo.
        Answer<ASObject>(9, (_, request) => NotifyAnObserver(WarFamilyEventType.GIVE_WARD_FAMILY_WIN_AWARD, request));
        Answer<WarBattleRecordInfoValue>(10, WarFamilyEventType.GET_WAR_FAMILY_BATTLE_RECORD);
        Answer<WarFamilyAllValue>(11, WarFamilyEventType.GET_WAR_FAMILY_RANK_DOJO);
        Answer<WarPeopleValue>(12, WarFamilyEventType.GET_WAR_FAMILY_RANK_PEOPLE);
        Answer<WarPeopleValue>(13, WarFamilyEventType.GET_WAR_FAMILY_RANK_FAMILY);
        Answer<WarFamilyCheckUserDetailValue>(14, WarFamilyEventType.GET_WAR_FAMILY_BATTLE_USRE_SCORE);
        Answer<ActionResult>(15, WarFamilyEventType.GET_WAR_FAMILY_USRE_RANK_SCORE);
    }

    /// <summary>The dojo that was entered last.</summary>
    public int WarJodo { get; set; }

    /// <summary>Seconds until the week is decided.</summary>
    public int EndTime { get; set; }

    /// <summary>
    /// Also true before the first answer, when EndTime is still 0.
    /// </summary>
    internal bool IsDecided => EndTime == 0;

    public WarHeroInfoValue? WarHeroInfo { get; set; }

    public WarWinAwardInfoValue WarWinAwardInfo { get; set; } = new();

    /// <summary>
    /// A list of its own, filled when the model is built.
    /// </summary>
    public List<XmlAllTeamFighWinGift> AllTeamFightWinGiftXmls { get; set; } = [.. XmlModel.GetAll<XmlAllTeamFighWinGift>()];

    static ASObject In(int dojo) => new() { ["dojo"] = dojo };

    public void DoOpenWarFamilyInfo(int dojo) => Ask(1, In(dojo));

    public void DoSetWarFamilyFire(int dojo) => Send(2, In(dojo));

    public void DoOpenWarFamilyBattleInfo(int dojo) => Ask(3, In(dojo));

    public void DoRefreshWarFamilyBattleInfo(int dojo) => Send(4, In(dojo));

    public void DoGoldWarFamilyBattleNum() => Send(5);

    public void DoBattleWarFamilyArmy(int dojo, int id) => Send(6, new ASObject { ["dojo"] = dojo, ["id"] = id });

    public void DoBattleWarFamilyAuto(int dojo) => Send(7, In(dojo));

    public void DoOpenWarFamilyWinAward() => Ask(8);

    /// <summary>
    /// The key "awardId" is read again from the request once the claim is answered.
    /// </summary>
    public void DoGiveWarFamilyWinAward(int awardIid) => Send(9, new ASObject { ["awardId"] = awardIid });

    public void DoGetWarFamilyBattleRecord() => Ask(10);

    public void DoGetWarFamilyRankDojo() => Ask(11);

    public void DoGetWarFamilyRankPeople() => Ask(12);

    public void DoGetWarFamilyRankFamily() => Ask(13);

    public void DoGetWarFamilyBattleUserScore(int todojo, string toaccountid) => Ask(14, new ASObject { ["todojo"] = todojo, ["toaccountid"] = toaccountid });

    public void DoGetWarFamilyUserRankScore(int tofamilyId, int toserverid, string toaccountid) =>
        Ask(15, new ASObject { ["tofamilyId"] = tofamilyId, ["toserverid"] = toserverid, ["toaccountid"] = toaccountid });

    /// <summary>0 too early, 1 ready, 2 claimed.</summary>
    internal int StateOf(XmlAllTeamFighWinGift gift) => WarWinAwardInfo.awardId.Contains(gift.id) ? 2 : WarWinAwardInfo.wimNum >= gift.id ? 1 : 0;

    /// <summary>
    /// True as soon as one gift is ready; claimed ones don't count.
    /// </summary>
    bool HasGift => AllTeamFightWinGiftXmls.Exists(gift => StateOf(gift) == 1);

    public void CheckWarFamilyWinAwardRedDot() => NotifyAnObserver(WarFamilyEventType.CHECK_WAR_FAMILY_WIN_AWARD_RED_DOT, HasGift);

    /// <summary>
    /// Fetches wins and claimed ids, without which IsGiftReady has only the empty default to judge
    /// by.
    /// </summary>
    [FirstQuestion(ModuleName.WarFamily)]
    static void AskFirst() => ModelManager.GetModel<WarFamilyModel>().DoOpenWarFamilyWinAward();

    [Waits(ModuleName.WarFamily)]
    static bool IsGiftReady() => ModelManager.GetModel<WarFamilyModel>().HasGift;
}
