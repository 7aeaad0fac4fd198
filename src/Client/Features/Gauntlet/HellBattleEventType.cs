/*
 * Names the events by which HellBattleModel passes on the server's answers. The screen subscribes
 * with the same constants, so sender and observer agree on the text. What comes with an event
 * differs, and an observer has to cast to the type that the model sends.
 */
namespace Sixfold;

/// <summary>What <see cref="HellBattleModel"/> tells.</summary>
[ForScripts]
public static class HellBattleEventType
{
    public const string STATE = "GetHellBattleResult";
    public const string RANKING = "GetHellOrderResult";
    /// <summary>
    /// Comes with the HellBattleVO of the new run; its counterpart below comes with nothing.
    /// </summary>
    public const string BEGUN = "InitBreakHellResult";
    public const string NOT_BEGUN = "InitBreakHellFalseResult";
    /// <summary>
    /// Raised for two different replies, both with a HellBattleVO.
    /// </summary>
    public const string GO_ON = "GoToPlay";
    public const string FOUGHT = "StartBreakHellResult";
    public const string ATTEMPT_OFFERED = "PreBuyHellResult";
    public const string FOUGHT_SEVERAL = "PassThreeResult";
    public const string GIFT_BOUGHT = "BuyUnderHellSuccess";
    public const string EXCHANGE_LIST = "HELL_EXCHANGE_LIST_SUCCESS";
    public const string EXCHANGED = "ExchangeGoodsResult";
    public const string SKIPPED = "HELL_GET_QUICK_VIEW_SUCCESS";
    public const string BONUSES_CHOSEN = "HELL_CHOOSE_CONSUME_SUCCESS";
    public const string MERCHANT = "OPEN_HELL_STORE_SUCCEED";
}
