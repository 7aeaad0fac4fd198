namespace Sixfold;

[ForScripts]
public static class GrowthProjectEventType
{
    public const string GROW_OPEN_TREASURE_SUCCEED = "grow_open_treasure_succeed";
    public const string GET_GROW_TREASURE_SUCCEED = "get_grow_treasure_succeed";

    /// <summary>With the row whose button was pressed.</summary>
    public const string CLICK_GET = "click_get";

    /// <summary>For scripts, once for each fund: nothing is left to claim. With 1, 2 or 3 for the fund.</summary>
    public const string SET_RED_DOT = "GrowthProjectRedDot";
}
