namespace Sixfold;

/// <summary>What <see cref="GhostModel"/> tells, and what its panels tell the screen.</summary>
[ForScripts]
public static class GhostEventType
{
    public const string GET_GHOST_LIST_SUCCEED = "get_ghost_list_succeed";
    public const string CATCH_GHOST_SUCCEED = "catch_ghost_succeed";
    public const string CATCH_GHOST_FAILED = "catch_ghost_failed";
    public const string OPEN_EXCHANGE_SUCCEED = "open_exchange_succeed";
    public const string HAS_CAN_EXCHANGE = "has_can_exchange";
    public const string RESET_CATCH_SUCCEED = "reset_catch_succeed";

    /// <summary>The four wanted have burnt away.</summary>
    public const string FINISH_GHOST_TARGET_EFFECT = "finish_ghost_target_effect";

    /// <summary>Other rewards were confirmed.</summary>
    public const string GHOST_REFRESH_EXCHANGE = "ghost_refresh_exchange";

    /// <summary>Comes with true.</summary>
    public const string CLICK_RESET_CATCH_CONFIRM = "click_reset_catch_confirm";
}
