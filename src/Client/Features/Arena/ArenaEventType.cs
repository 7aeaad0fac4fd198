/*
 * Names the events by which the arena's model, page, rows and windows talk to each other. Some are
 * raised by the model for its observers, others reach ArenaController.OnTriggerEvent from rows and
 * the count window. Listeners match the text exactly, including its uneven capitals, so a changed
 * value must also change wherever the text itself is used.
 */
namespace Sixfold;

/// <summary>What the arena's model and its cells tell.</summary>
[ForScripts]
public static class ArenaEventType
{
    public const string GET_CHALLENGE_LIST_SUCC = "Get_challenge_list_succ";
    public const string REFRESH_CHALLENGE_LIST = "Refresh_challenge_list";
    public const string RANKING_FIGHT = "Ranking_fight";
    public const string RANKING_MORE_FIGHT = "Ranking_more_fight";
    public const string GET_RANK_LIST_SUCC = "Get_rank_list_succ";
    public const string GET_EXCHANGE_LIST_SUCC = "Get_exchange_list_succ";
    public const string EXCHANGE_ITEM = "Exchange_item";
    public const string EXCHANGE_ITEM_NUM = "Exchange_item_num";
    public const string UPDATE_AREA_USER = "Update_area_user";
    public const string SHOW_HERO = "Show_hero";
    public const string CHANGE_MY_RANK = "change_my_rank";
    public const string CHANGE_MY_RANK_FINISH = "change_my_rank_finish";
    public const string MARK_MY_RANK = "mark_my_rank";
    /// <summary>
    /// Handed to the effect's onTrigger and not sent through the model.
    /// </summary>
    public const string WIN_EFFECT_FINISH = "win_effect_finish";
    public const string HIDE_ARENA_RANK = "hide_arena_rank";
    public const string EXCHANGE_FAIL = "exchange_fail";
    public const string RANKING_MORE_FIGHT_SUCCESS = "Ranking_More_Fight_Success";

    /// <summary>
    /// Carries exid and num of the request once an exchange has succeeded, so that listeners can
    /// subtract them.
    /// </summary>
    [NotForScripts]
    internal const string ExchangeResult = "ExchangeGoodsResult";
}
