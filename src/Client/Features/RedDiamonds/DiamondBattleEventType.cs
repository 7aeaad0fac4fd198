namespace Sixfold;

/// <summary>Events of <see cref="DiamondBattleModel"/> and <see cref="DiamondBattleStroeModel"/>.</summary>
[ForScripts]
public static class DiamondBattleEventType
{
    /// <summary>With a <see cref="DiamondBattleInfoValue"/>.</summary>
    public const string GET_DIAMONDBATTLEINFO_RESULT = "get_diamondbattleinfo_result";

    /// <summary>With a <see cref="DiamondBattleSendVO"/>.</summary>
    public const string SEND_DIAMOND_RESULT = "send_diamond_result";

    /// <summary>With what was gained today, as a list of <see cref="ResourceValue"/>.</summary>
    public const string CURRENT_REWARD_RESULT = "current_reward_result";
    public const string DRIVER_REWARD_RESULT = "driver_reward_result";

    /// <summary>With a <see cref="DiamondBattleMsgVO"/>.</summary>
    public const string OPEN_MINING_INFO_RESULT = "open_mining_info_result";

    /// <summary>With a <see cref="DiamondBattleRankInfoValue"/>.</summary>
    public const string OPEN_RANK_RESULT = "open_rank_result";
    public const string MATCH_BATTLE_RESULT = "match_battle_result";

    /// <summary>A dig is over: with "win" and "rewards".</summary>
    public const string FIGHT_RESLUT = "fight_reslut";

    /// <summary>Raised by the mines, with the one that was picked.</summary>
    public const string ON_CLICK_BATTLE = "on_click_battle";

    /// <summary>With a <see cref="HellStoreValue"/>.</summary>
    public const string OPEN_DIAMONDSHOP_RESULT = "open_diamondshop_result";
    public const string BUY_HELL_STORE_ITEM_SUCCEED = "buy_hell_store_item_succeed";

    /// <summary>The server has no mines for the player, or hasn't let him dig in the one that he picked.</summary>
    internal const string REFUSED = "diamond_refused";
}
