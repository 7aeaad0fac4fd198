namespace Sixfold;

[ForScripts]
public static class CollectActivityEventType
{
    public const string ON_CLICK_ASSOCIATION_DETAIL = "ON_CLICK_ASSOCIATION_DETAIL";
    public const string ON_CLICK_ACTIVATE = "ON_CLICK_ACTIVATE";

    /// <summary>How far the chapters are.</summary>
    public const string GET_COLLECT_HANDBOOK_OPEN_INFO_SUCCESS = "GET_COLLECT_HANDBOOK_OPEN_INFO_SUCCESS";

    /// <summary>What the player's collections hold, and which groups are active.</summary>
    public const string GET_COLLECT_HANDBOOK_DETAIL_SUCCESS = "GET_COLLECT_HANDBOOK_DETAIL_SUCCESS";

    /// <summary>With the group's id.</summary>
    public const string DO_HANDBOOK_ACTIVATING_SUCCESS = "DO_HANDBOOK_ACTIVATING_SUCCESS";
    public const string DO_HANDBOOK_ACTIVATING_FAILD = "DO_HANDBOOK_ACTIVATING_FAILD";
}
