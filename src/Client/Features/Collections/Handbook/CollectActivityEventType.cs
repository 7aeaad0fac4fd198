namespace Sixfold;

[ForScripts]
public static class CollectActivityEventType
{
    // The first five are free for scripts: the screens hear their own buttons without them.
    public const string ON_CLICK_SUM = "on_click_sum";
    public const string ON_CLICK_Explain = "on_click_explain";
    public const string ON_CLICK_Collect = "on_click_collect";
    public const string ON_CLICK_ACHIEVEMENT = "ON_CLICK_ACHIEVEMENT";
    public const string ON_BACK_TO_COLLECT = "ON_BACK_TO_COLLECT";

    public const string ON_CLICK_ASSOCIATION_DETAIL = "ON_CLICK_ASSOCIATION_DETAIL";
    public const string ON_CLICK_ACTIVATE = "ON_CLICK_ACTIVATE";

    /// <summary>How far the chapters are.</summary>
    public const string GET_COLLECT_HANDBOOK_OPEN_INFO_SUCCESS = "GET_COLLECT_HANDBOOK_OPEN_INFO_SUCCESS";

    /// <summary>The same after a group was activated.</summary>
    public const string UPDATE_ACTIVATE_NUMBER = "UPDATE_ACTIVATE_NUMBER";

    /// <summary>What the player's collections hold, and which groups are active.</summary>
    public const string GET_COLLECT_HANDBOOK_DETAIL_RED_DOT = "GET_COLLECT_HANDBOOK_DETAIL_RED_DOT";

    /// <summary>The same for a script that has set "IsOpenHandbookDetail" before it asked.</summary>
    public const string GET_COLLECT_HANDBOOK_DETAIL_SUCCESS = "GET_COLLECT_HANDBOOK_DETAIL_SUCCESS";

    /// <summary>With what the active groups give.</summary>
    public const string GET_HANDBOOK_ATTRIBUTES_SUCCESS = "GET_HANDBOOK_ATTRIBUTES_SUCCESS";

    /// <summary>With the group's id.</summary>
    public const string DO_HANDBOOK_ACTIVATING_SUCCESS = "DO_HANDBOOK_ACTIVATING_SUCCESS";
    public const string DO_HANDBOOK_ACTIVATING_FAILD = "DO_HANDBOOK_ACTIVATING_FAILD";
}
