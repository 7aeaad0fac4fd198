namespace Sixfold;

/// <summary>What <see cref="SnatchTreasureModel"/> and the cells of its screens tell.</summary>
[ForScripts]
public static class SnatchTreasureType
{
    /// <summary>With a <see cref="SnatchTreasureValue"/>.</summary>
    public const string GET_FRAGMENT_LIST_SUCCEED = "GetFragmentListSucceed";
    public const string GET_INDIANA_LIST_SUCCEED = "get_indiana_list_succeed";

    /// <summary>With whether the piece was won. The fight is only about to be shown.</summary>
    public const string START_STEAL_SUCCEED = "start_steal_succeed";
    public const string OPEN_NO_WAR_SUCCEED = "open_no_war_succeed";

    /// <summary>With the attempts.</summary>
    public const string ONE_CLICK_SUCCEED = "one_click_succeed";

    /// <summary>With whether the piece was won.</summary>
    public const string ONE_CLICK_FIVE_SUCCEED = "one_click_five_succeed";

    /// <summary>With how many treasures were made.</summary>
    public const string FRAGMENT_SYNTHESIS_SUCCEED = "fragment_synthesis_succeed";
    public const string FRAGMENT_SYNTHESIS_DEFAIL = "fragment_synthesis_defail";

    /// <summary>With whether all pieces of the chosen treasure are there.</summary>
    public const string UPDATE_TREASURE_COMPOSE_STATE = "update_treasure_compose_state";

    /// <summary>Raised when a player who lacks the right to fight at one click wants it.</summary>
    public const string GOTO_BUY_FOREVERYGOD = "goto_buy_forevergod";

    /// <summary>Raised by scripts that have changed who has the piece.</summary>
    public const string AFTER_CHANGE_ENEMY = "after_change_enemy";

    public const string CLICK_FRAG = "click_frag";
    public const string CLICK_BODY = "click_body";
    public const string CLICK_HEAD = "click_head";
    public const string CLICK_SNATCH_ENEMY = "click_snatch_enemy";
    public const string CLICK_SNATCH_FIVE_ENEMY = "click_snatch_five_enemy";

    /// <summary>Free for scripts, as is the next one.</summary>
    public const string CLOSE_SNATCH_ENEMY = "close_snatch_enemy";
    public const string FINISH_COMPOSE_EFFECT = "finish_compose_effect";
}
