namespace Sixfold;

/// <summary>What the friends' model, cells and panels tell.</summary>
[ForScripts]
public static class FriendEventType
{
    /// <summary>A list to show: friends, suggestions, found players, or strength received.</summary>
    public const string SET_FRIEND_LIST = "Check_online_user_succ";

    /// <summary>With the friend's id.</summary>
    public const string SEND_ENDURACE_SUCC = "Send_endurace_succ";
    public const string REMOVE_FRIEND_SUCC = "Remove_friend_succ";

    /// <summary>A request of friendship is on its way; with the id of whom it asks.</summary>
    public const string ASKED = "Friend_asked";

    public const string FRIENDS = "Friends";
    public const string FRIENDS_SEND = "Friends_send";
    public const string SEND_ENDURACE = "Send_endurace";
    public const string RECEIVE_ENDURANCE = "Receive_endurance";
    public const string RECEIVE_ALL_ENDURANCE = "Receive_all_endurance";
    public const string MORE_FRIEND = "More_friend";

    /// <summary>Opens the panel with what can be done with a friend: the five below.</summary>
    public const string INTERFLOW = "Interflow";
    public const string LEAVE_A_MESSAGE = "Leave_a_message";
    public const string LEARN = "Learn";
    public const string VIEW_INFORMATION = "View_information";
    public const string REMOVE_FRIEND = "Remove_friend";
    public const string RETURNS = "Returns";

    /// <summary>What the text panel writes: a request of friendship, or a message.</summary>
    public const string SHOW_FRIENDS = "Show_friends";
    public const string SHOW_FRIENDS_REPLY = "Show_friends_reply";
}
