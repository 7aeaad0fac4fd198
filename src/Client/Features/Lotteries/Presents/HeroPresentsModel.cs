namespace Sixfold;

/// <summary>Rewards for recruiting.</summary>
[ForScripts]
public sealed class HeroPresentsModel : PresentsModel
{
    public const string GET_HERO_PRESNETS_VALUE_SUCCEED = "get_hero_presents_value_succeed";

    const int Progress = 19;

    /// <summary>As the last answer told it.</summary>
    public PresentsValue? heroPresentsValue;

    public HeroPresentsModel() => Answer<PresentsValue>(Progress, presents => NotifyAnObserver(GET_HERO_PRESNETS_VALUE_SUCCEED, heroPresentsValue = presents));

    protected override PresentsValue? Presents => heroPresentsValue;

    public void DoGetHeroPresents() => Ask(Progress);
}
