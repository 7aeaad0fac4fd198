namespace Sixfold;

/// <summary>What <see cref="GhostModel"/> tells.</summary>
[ForScripts]
public static class GhostEventType
{
    public const string GET_GHOST_LIST_SUCCEED = "get_ghost_list_succeed";
    public const string CATCH_GHOST_SUCCEED = "catch_ghost_succeed";
    public const string CATCH_GHOST_FAILED = "catch_ghost_failed";
    public const string OPEN_EXCHANGE_SUCCEED = "open_exchange_succeed";
    public const string HAS_CAN_EXCHANGE = "has_can_exchange";
    public const string RESET_CATCH_SUCCEED = "reset_catch_succeed";
}
