namespace Sixfold;

[ForScripts]
[OnTemplate("AccPayGift/AccPayGiftModule")]
public sealed class AccPayGiftController : AccPayController
{
    private protected override LadderModel Model => ModelManager.GetModel<AccPayGiftModel>();

    protected override string Title => ModelManager.GetModel<MoreActivityModel>().selectID is >= 69 and <= 73 ? "每日累充" : "充值有礼";

    protected override string About => "今天累计充值元宝\n达到一定数额后即可领取对应奖励（次日零点重置）";
}
