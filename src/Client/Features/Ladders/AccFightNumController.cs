/*
 * Turns the shared ladder page to battle power; the base class lists and claims through this
 * model.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("AccFightNum/AccFightNumModule")]
public sealed class AccFightNumController : AccPayController
{
    private protected override LadderModel Model => ModelManager.GetModel<AccFightNumModel>();

    protected override string Title => "战力提升";

    protected override string About => "活动期间，战力提升\n达到指定要求时，获得对应奖励";
}
