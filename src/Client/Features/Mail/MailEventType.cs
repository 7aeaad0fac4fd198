namespace Sixfold;

/// <summary>What the mailbox's model, cells and reply panel tell.</summary>
[ForScripts]
public static class MailEventType
{
    public const string GET_MAIL_LIST_SUCC = "Get_mail_list_succ";
    public const string NO_MAIL = "No_mail";
    public const string UPDATE_MAIL = "Update_mail";

    /// <summary>
    /// MailController.OnEventHandler receives these from the list and the reply window.
    /// CLICK_FRIEND_REPLY must carry a MailInfoValue, and FRIENDS, GANG_INVITE and SEND_NEW_MAIL
    /// the ASObject that is sent on as the request.
    /// </summary>
    public const string CLICK_GO_TO_ARENA = "Click_go_to_arena";
    public const string CLICK_GO_TO_INDIANA = "Click_go_to_indiana";
    public const string CLICK_FRIEND_REPLY = "Click_friend_reply";
    public const string FRIENDS = "Friends";
    public const string GANG_INVITE = "Gang_invite";
    public const string SEND_NEW_MAIL = "Send_new_mail";
    public const string GET_MORE_MAIL = "Get_more_mail";
}
