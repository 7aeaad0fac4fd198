namespace Sixfold;

/// <summary>Rewards for recruiting.</summary>
[ForScripts]
public sealed class HeroPresentsModel : RemoteModel
{
    public const string GET_HERO_PRESNETS_VALUE_SUCCEED = "get_hero_presents_value_succeed";

    const int Progress = 19;

    public HeroPresentsModel() : base(24) => Answer<PresentsValue>(Progress, GET_HERO_PRESNETS_VALUE_SUCCEED);

    public void DoGetHeroPresents() => Ask(Progress);
}
