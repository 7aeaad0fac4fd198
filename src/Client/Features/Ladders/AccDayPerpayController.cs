/*
 * Turns the shared ladder page to single payments; the base class lists and claims through this
 * model.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("AccDayPerpay/AccDayPerpayModule")]
public sealed class AccDayPerpayController : AccPayController
{
    private protected override LadderModel Model => ModelManager.GetModel<AccDayPerpayModel>();

    protected override string Title => "单笔充值";

    protected override string About => "活动期间，玩家单笔充值\n达到一定数额后即可领取对应奖励";
}
