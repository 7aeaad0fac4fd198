/*
 * Names the event that carries a new PresentsValue from HeroPresentsModel to
 * HeroPresentsController.
 */
namespace Sixfold;

[ForScripts]
public static class HeroPresentsType
{
    public const string GET_HERO_PRESNETS_VALUE_SUCCEED = "get_hero_presents_value_succeed";
}
