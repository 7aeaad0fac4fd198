/*
 * Keeps the state of a two-person treasure party and exchanges its messages with the server.
 * Nearly all changes lead to DoCheck: its answer reaches OnParty, which stores the members through
 * SetData and then tells observers that the party has changed or is gone, or opens the module if
 * the player has just joined. mInvited remembers whom the player has invited and marks them in the
 * friend list. The fight itself starts from a push, not from the answer to DoStart.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>A party of two who follow a treasure map. Whoever has unrolled it leads.</summary>
[ForScripts]
public sealed class TreasureMapModel : RemoteModel, IReconnected
{
    /// <summary>Of a friend who was invited already.</summary>
    internal const int Invited = -1;

    /// <summary>
    /// Ids whose invitation the server has confirmed or that were added from outside; Clear empties
    /// it.
    /// </summary>
    readonly List<int> mInvited = [];

    /// <summary>The player is on the way into somebody's party.</summary>
    bool mIsJoining;

    public TreasureMapModel() : base(38)
    {
        Answer<ASObject>(2, OnParty);
        Answer<ASObject>(3, OnInvited);
        Answer<ASObject>(4, OnJoined);
        // After a kick the party is read anew instead of being changed here, so the server's list
        // of members remains the only source.
        Answer<ASObject>(5, _ => DoCheck(FubenID));
        Answer<ASObject>(6, _ =>
        {
            LabelAlert.Show("你已成功离开队伍");
            NotifyAnObserver(TreasureMapEventType.QUIT_SUCCEED);
        });
        Answer<ASObject>(8, _ => NotifyAnObserver(TreasureMapEventType.DELETE_SUCCEED));
        // Nothing to do on the answer to DoStart, since OnFight acts on push 122 that carries the
        // battle key.
        Answer<ASObject>(9, static _ => { });
        // Friends are asked for and answered with 13 instead of the 38 given to the base;
        // DoGetFriend has to name the same number.
        Answer<ASObject>(11, OnFriends, of: 13);
        Hear<ASObject>(121, _ => DoCheck(FubenID), of: 100);
        Hear<ASObject>(122, OnFight, of: 100);
    }

    /// <summary>The leader, and who goes with him.</summary>
    public TreasureMapUserValue? LeftUserValue { get; private set; }

    public TreasureMapUserValue? RightUserValue { get; private set; }

    public string TeamID { get; private set; } = "";

    /// <summary>Key of <see cref="XmlWealth"/>.</summary>
    public int FubenID { get; private set; }

    /// <summary>Leads the party, so that leaving dissolves it.</summary>
    public bool IsCaptain { get; set; }

    public void DoCheck(int fubenID) => Ask(2, new ASObject { ["fuben_id"] = fubenID });

    public void DoInvite(int userid) => Send(3, new ASObject { ["invite_id"] = userid });

    /// <param name="inviteId">0 joins the party oneself.</param>
    public void DoJoin(int fubenID, string teamID, int inviteId) => Send(4, new ASObject { ["fuben_id"] = fubenID, ["team_id"] = teamID, ["invite_id"] = inviteId });

    public void DoKick(int userid) => Send(5, new ASObject { ["kick_uid"] = userid });

    public void DoQuit() => Send(6);

    public void DoDelete() => Send(8);

    public void DoStart(int fubenID)
    {
        // The second member must be known from the last SetData; otherwise only a label appears
        // and nothing is sent.
        if (RightUserValue is null)
            LabelAlert.Show("未达到开战最低人数");
        else
            Send(9, new ASObject { ["fuben_id"] = fubenID });
    }

    public void DoGetFriend() => Ask(11, of: 13);

    public void DoClose()
    {
        // Sends 8 to dissolve the party or 6 to leave it, so IsCaptain must be set correctly
        // before; Clear resets it to false.
        if (IsCaptain)
            DoDelete();
        else
            DoQuit();
    }

    /// <summary>Takes over a party as the server describes it.</summary>
    public void SetData(ASObject record)
    {
        var members = ObjectHelper.Get<List<TreasureMapUserValue>>(record["small_team"]);
        // Must run before the members are replaced, as it needs the previous second member. If 7
        // led with 9 and the answer now holds only 7, then 9 leaves mInvited and can be invited
        // again.
        if (members.Count < 2 && RightUserValue is { } gone)
            mInvited.Remove(gone.userid);
        (LeftUserValue, RightUserValue) = (members.ElementAtOrDefault(0), members.ElementAtOrDefault(1));
        // The id becomes culture-independent text whatever type the record holds it in, and a
        // missing one becomes an empty string.
        TeamID = Convert.ToString(record["team_id"], CultureInfo.InvariantCulture) ?? "";
        FubenID = record.Int("fuben_id");
    }

    public void Clear()
    {
        (LeftUserValue, RightUserValue, TeamID, FubenID) = (null, null, "", 0);
        // Both flags belong to the party that is dropped; a leftover mIsJoining would make the
        // next party answer open the module.
        IsCaptain = mIsJoining = false;
        mInvited.Clear();
    }

    public void AddInvitedUser(int userid) => mInvited.Add(userid);

    public void RemoveInvitedUser(int userid) => mInvited.Remove(userid);

    public bool IsInvitedUser(int userid) => mInvited.Contains(userid);

    /// <summary>A party doesn't wait for those who were away.</summary>
    void IReconnected.OnReconnected()
    {
        // Only a player who has the treasure module open is taken out of the party; elsewhere a
        // reconnection changes nothing.
        if (ModuleManager.Current.Live()?.Name != ModuleName.TreasureMap)
            return;
        LabelAlert.Show("网络连接异常，组队已解散");
        DoClose();
    }

    void OnParty(ASObject party)
    {
        // Stored before anything is raised, so observers read the new members from the properties.
        SetData(party);
        // An empty member list means that the party no longer exists, and observers get the same
        // event as after leaving.
        if (LeftUserValue is null)
        {
            LabelAlert.Show("队伍已经解散");
            NotifyAnObserver(TreasureMapEventType.QUIT_SUCCEED);
        }
        else if (mIsJoining)
        {
            // Reset first, so that later answers for the same party count as updates and don't
            // open the module again.
            mIsJoining = false;
            ModuleManager.Show(ModuleName.TreasureMap);
        }
        else
            NotifyAnObserver(TreasureMapEventType.UPDATE_SUCCEED);
    }

    void OnInvited(ASObject reply, ASObject request)
    {
        // Recorded only on the server's confirmation. The reply doesn't need to repeat the id, as
        // it is taken from the request.
        mInvited.Add(request.Int("invite_id"));
        LabelAlert.Show("发送邀请成功");
        NotifyAnObserver(TreasureMapEventType.INVITE_SUCCEED, request.Int("invite_id"));
    }

    void OnJoined(ASObject reply, ASObject request)
    {
        NotifyAnObserver(TreasureMapEventType.JOIN_SUCCEED, request);
        // An invite_id of 0 means that the player joined; any other id means that somebody was
        // added to the party. The flag has to be set before DoCheck, because OnParty reads it when
        // the answer comes.
        mIsJoining = request.Int("invite_id") == 0;
        if (mIsJoining)
            DoCheck(request.Int("fuben_id"));
    }

    void OnFriends(ASObject reply)
    {
        // The answer is marked with the ids in mInvited before it is raised, so a list fetched
        // again still refuses those already invited.
        var friends = ObjectHelper.Get<List<MyFriendValue>>(reply["listvo"]);
        foreach (var friend in friends.Where(friend => IsInvitedUser(friend.user_id)))
            friend.status = Invited;
        NotifyAnObserver(TreasureMapEventType.GET_FRIEND_SUCCEED, friends);
    }

    void OnFight(ASObject push)
    {
        // A missing key and an empty one are both ignored: no battle starts and no event is
        // raised.
        if (Convert.ToString(push["battle_key"], CultureInfo.InvariantCulture) is not { Length: > 0 } key)
            return;
        ModelManager.GetModel<BattleTeamModel>().StartReportBattle(key);
        NotifyAnObserver(TreasureMapEventType.START_SUCCEED);
    }
}
