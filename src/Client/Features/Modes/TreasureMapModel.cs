namespace Sixfold;

[ForScripts]
public sealed class TreasureMapModel : Model
{
    /// <summary>Leads its group, so that leaving dissolves it.</summary>
    public bool IsCaptain;

    readonly HashSet<int> mInvited = [];

    public void DoClose() => SocketManager.GetInstance().PushMessage(38, IsCaptain ? 8 : 6, new ASObject());

    public void DoInvite(int userid)
    {
        mInvited.Add(userid);
        SocketManager.GetInstance().PushMessage(38, 3, new ASObject { ["invite_id"] = userid });
    }

    public bool IsInvitedUser(int userid) => mInvited.Contains(userid);
}
