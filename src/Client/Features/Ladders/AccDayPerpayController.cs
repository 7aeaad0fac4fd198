namespace Sixfold;

[ForScripts]
[OnTemplate("AccDayPerpay/AccDayPerpayModule")]
public sealed class AccDayPerpayController : AccPayController
{
    private protected override LadderModel Model => ModelManager.GetModel<AccDayPerpayModel>();

    protected override string Title => "单笔充值";

    protected override string About => "活动期间，单笔充值达到一定数额\n即可领取对应奖励";
}
