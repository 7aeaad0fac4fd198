/*
 * Sends command 19 and stores the answer in heroPresentsValue before observers hear of it, so that
 * the base's reward list, built from Presents, matches what they were told.
 */
namespace Sixfold;

/// <summary>Rewards for recruiting.</summary>
[ForScripts]
public sealed class HeroPresentsModel : PresentsModel
{
    const int Progress = 19;

    /// <summary>As the last answer told it.</summary>
    public PresentsValue? heroPresentsValue;

    public HeroPresentsModel() => Answer<PresentsValue>(Progress, presents => NotifyAnObserver(HeroPresentsType.GET_HERO_PRESNETS_VALUE_SUCCEED, heroPresentsValue = presents));

    protected override PresentsValue? Presents => heroPresentsValue;

    public void DoGetHeroPresents() => Ask(Progress);
}
