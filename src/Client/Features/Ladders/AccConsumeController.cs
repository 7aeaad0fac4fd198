/*
 * Turns the shared ladder page to spent gold; the base class lists and claims through this model.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("AccConsume/AccConsumeModule")]
public sealed class AccConsumeController : AccPayController
{
    private protected override LadderModel Model => ModelManager.GetModel<AccConsumeModel>();

    protected override string Title => "消费返利";

    protected override string About => "活动期间，累计消费元宝\n达到一定数额后即可领取\n对应奖励";
}
