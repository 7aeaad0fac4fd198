namespace Sixfold;

[ForScripts]
public sealed class TreasureMapModel : Model, IReconnected
{
    /// <summary>Leads its group, so that leaving dissolves it.</summary>
    public bool IsCaptain;

    public const string JOIN_SUCCEED = "JoinSucceed";

    readonly HashSet<int> mInvited = [];

    public TreasureMapModel() => SocketManager.GetInstance().RegisterCallback(38, 4, JoinCallback, true);

    /// <summary>Whether the player is on the way into somebody's team.</summary>
    public bool IsJoined { get; private set; }

    public void DoClose() => SocketManager.GetInstance().PushMessage(38, IsCaptain ? 8 : 6, new ASObject());

    /// <summary>A team does not wait for those who were away.</summary>
    void IReconnected.OnReconnected()
    {
        if (ModuleManager.Current.Live()?.Name != ModuleName.TreasureMap)
            return;
        LabelAlert.Show("网络连接异常，组队已解散");
        DoClose();
    }

    public void DoInvite(int userid)
    {
        mInvited.Add(userid);
        SocketManager.GetInstance().PushMessage(38, 3, new ASObject { ["invite_id"] = userid });
    }

    public bool IsInvitedUser(int userid) => mInvited.Contains(userid);

    /// <param name="inviteId">Whom the player adds to the own team; 0 joins the team oneself.</param>
    public void DoJoin(int fubenId, string teamId, int inviteId) =>
        SocketManager.GetInstance().PushMessage(38, 4, new ASObject { ["fuben_id"] = fubenId, ["team_id"] = teamId, ["invite_id"] = inviteId });

    void JoinCallback(ASObject? response, ASObject? request)
    {
        if (request is null || !ActionResult.Check(response?["actionResult"], ActionResult.Type.LABEL))
            return;
        NotifyAnObserver(JOIN_SUCCEED, request);
        IsJoined = request.Int("invite_id") == 0;
        if (IsJoined)
            SocketManager.GetInstance().PushMessage(38, 2, new ASObject { ["fuben_id"] = request["fuben_id"] });
    }
}
