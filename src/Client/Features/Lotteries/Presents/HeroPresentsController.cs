/*
 * Asks HeroPresentsModel for the progress and hands each answer it announces to the base's Show,
 * with a sentence whose {0} becomes the count still missing.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("HeroPresents/HeroPresentsModule")]
public sealed class HeroPresentsController : PresentsController
{
    HeroPresentsModel mModel;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<HeroPresentsModel>();
        this.Observe(mModel, HeroPresentsType.GET_HERO_PRESNETS_VALUE_SUCCEED, presents => Show((PresentsValue)presents!, "再招募{0}次后即可获得"));
    }

    protected override void Ask() => mModel.DoGetHeroPresents();
}
