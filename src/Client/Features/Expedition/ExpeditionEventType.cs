/*
 * Names the steps of an expedition: those with Succeed reach the model's observers, those with
 * Click go through onTrigger from a node or card to the controller.
 */
namespace Sixfold;

/// <summary>What <see cref="ExpeditionModel"/> and the views of the road tell.</summary>
[ForScripts]
public static class ExpeditionEventType
{
    public const string INIT_SUCCEED = "InitSucceed";
    public const string FIGHT_SUCCEED = "FightSucceed";
    public const string GET_REWARD_SUCCEED = "GetRewardSucceed";
    public const string BUY_TIMES_SUCCEED = "BuyTimesSucceed";
    public const string RESET_FIGHT_SUCCEED = "ResetFightSucceed";
    public const string CLICK_BODY = "ClickBody";
    public const string CLICK_CHEST = "ClickChest";
    public const string CLICK_FIGHT = "ClickFight";
}
