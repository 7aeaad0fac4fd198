namespace Sixfold;

/// <summary>Events of <see cref="MoreActivityModel"/> and of the hub's buttons.</summary>
[ForScripts]
public static class MoreActivityEventType
{
    /// <summary>With the buttons of all events that run.</summary>
    public const string INIT_MORE_ACTIVITY_SUCC = "Init_more_activity_succ";

    /// <summary>With a button whose red dot has come or gone.</summary>
    public const string MARKED = "Marked";
    public const string CLICK_ACTIVITY_BUTTON = "Click_activity_button";

    /// <summary>The hub is about to show another event.</summary>
    public const string CHANGE_ACTIVITY = "ChangeActivity";
}
