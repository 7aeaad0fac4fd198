using System.Globalization;

namespace Sixfold;

// Teams that fight the troops before one of the guild's bosses.
public sealed partial class ArmyGroupModel : IReconnected
{
    /// <summary>The boss before whom teams were asked for last.</summary>
    public int openTeamFubenID { get; private set; }

    /// <summary>Teams of others that have a place left.</summary>
    public List<FamilyBigTeamValue> CopyBigTeamList { get; private set; } = [];

    /// <summary>The player's own team, its leader first; empty without one.</summary>
    public List<FamilySmallTeamValue> CopySmallTeamList { get; private set; } = [];

    /// <summary>The team that the player leads.</summary>
    public string TeamID { get; set; } = "";

    void HearTeams()
    {
        Answer<ASObject>(27, OnCopies);
        Answer<ASObject>(28, OnTeams);
        foreach (var change in (int[])[29, 32, 34])
            Answer<ASObject>(change, _ => OnGetFuBenTeamInfo(openTeamFubenID));
        Answer<ASObject>(30, OnTeamJoined);
        Answer<ASObject>(31, static _ => { });
        Answer<ASObject>(33, static _ => { });
        // Teams break up while their leader is away.
        Answer<ASObject>(35, static _ => { }, refused: () => OnGetFuBenTeamInfo(openTeamFubenID));
        Message<BattleTeamFightValue>(2, battle => NotifyAnObserver(ArmyGroupEventType.GET_FIGHT_DATA_SUCC, battle), of: 20);
        Hear<ASObject>(111, static push => ModelManager.GetModel<BattleTeamModel>().StartDungeonBattle(Convert.ToString(push["battle_key"], CultureInfo.InvariantCulture) ?? ""), of: 100);
        Hear<ASObject>(115, push =>
        {
            if (push["type"] as string == "reflash_family_fuben")
                OnGetFuBenTeamInfo(openTeamFubenID);
        }, of: 100);
    }

    public void OnOpenFuBen() => Ask(27);

    public void OnGetFuBenTeamInfo(int id) => Ask(28, new ASObject { ["fuben_id"] = openTeamFubenID = id });

    public void OnMakeTeam(int id) => Send(29, new ASObject { ["fuben_id"] = id });

    /// <param name="user_id">A mate who shall come into the player's own team; 0 for the player himself.</param>
    public void OnTeamJoin(string id, int user_id) => Send(30, new ASObject { ["fuben_id"] = openTeamFubenID, ["team_id"] = id, ["invite_id"] = user_id });

    public void OnTeamKickMember(int id) => Send(31, new ASObject { ["kick_uid"] = id });

    public void OnTeamOut() => Send(32);

    public void OnTeamChangePos(ASObject args) => Send(33, args);

    public void OnTeamDelete() => Send(34);

    public void OnTeamFight() => Send(35, new ASObject { ["fuben_id"] = openTeamFubenID });

    /// <summary>A team doesn't wait for those who were away.</summary>
    void IReconnected.OnReconnected()
    {
        if (CopySmallTeamList.Count == 0)
            return;
        LabelAlert.Show("网络连接异常，组队已解散");
        OnTeamOut();
    }

    void OnCopies(ASObject reply) => NotifyAnObserver(ArmyGroupEventType.GET_FUBEN_SUCC, new FamilyFuBenValue
    {
        curproc = reply.Int("curproc"), suproc = reply.Int("suproc"), max_fight = reply.Int("max_fight"), max_sup = reply.Int("max_sup"),
        list = new ListCollection(Read<FamilyFubenListValue>(reply["listvo"]).AsEnumerable().Reverse().ToList()),
    });

    void OnTeams(ASObject reply)
    {
        CopyBigTeamList = Read<FamilyBigTeamValue>(reply["big_team"]);
        CopySmallTeamList = Read<FamilySmallTeamValue>(reply["small_team"]);
        TeamID = CopyBigTeamList.FindLast(static team => team.teamname == User.nickname)?.team_id ?? TeamID;
        NotifyAnObserver(ArmyGroupEventType.GET_COPY_TEAM);
    }

    void OnTeamJoined(ASObject reply, ASObject request)
    {
        if (request.Int("invite_id") == 0)
            OnGetFuBenTeamInfo(openTeamFubenID);
        NotifyAnObserver(ArmyGroupEventType.TEAM_JOIN_SUCCEED);
    }
}
