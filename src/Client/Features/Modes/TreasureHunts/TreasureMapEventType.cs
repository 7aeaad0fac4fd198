namespace Sixfold;

/// <summary>What <see cref="TreasureMapModel"/> tells.</summary>
[ForScripts]
public static class TreasureMapEventType
{
    public const string GET_FRIEND_SUCCEED = "GetFriendSucceed";
    public const string DELETE_SUCCEED = "DeleteSucceed";
    public const string UPDATE_SUCCEED = "UpdateSucceed";
    public const string JOIN_SUCCEED = "JoinSucceed";
    public const string QUIT_SUCCEED = "QuitSucceed";
    public const string START_SUCCEED = "StartSucceed";
    public const string INVITE_SUCCEED = "InviteSucceed";
    public const string CLICK_INVITE_FRIEND = "ClickInviteFriend";

    /// <summary>One more call for a friend or a mate, which templates and scripts may raise.</summary>
    public const string CLICK_REFRESH_FRIEND = "ClickRefreshFriend";
}
