/*
 * Asks BoxPresentsModel for the progress and hands each answer it announces to the base's Show,
 * with a sentence whose {0} becomes the count still missing.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("BoxPresents/BoxPresentsModule")]
public sealed class BoxPresentsController : PresentsController
{
    BoxPresentsModel mModel;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<BoxPresentsModel>();
        this.Observe(mModel, BoxPresentsType.GET_BOX_PRESNETS_VALUE_SUCCEED, presents => Show((PresentsValue)presents!, "再开启{0}个宝箱后即可获得"));
    }

    protected override void Ask() => mModel.DoGetBoxPresents();
}
