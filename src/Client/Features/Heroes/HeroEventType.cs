/*
 * Holds event names that sender and listener must share exactly; the string is what travels, not
 * the constant's name, so COMBINE_SUCCEED arrives as ComposeSucceed and a script that matches by
 * text has to use that value.
 */
namespace Sixfold;

/// <summary>Events of <see cref="HeroModel"/>; the clicks are what cells of hero lists tell their list.</summary>
[ForScripts]
public static class HeroEventType
{
    public const string COMBINE_SUCCEED = "ComposeSucceed";
    public const string RELIVE_SUCCEED = "ReliveSucceed";
    public const string STRHENGTHEN_SUCCEED = "StrengthenSucceed";
    public const string STRHENGTHEN_FAILED = "StrengthenFailed";
    public const string SELL_SUCCEED = "SellSucceed";
    public const string EXPAND_SUCCEED = "ExpandSucceed";
    public const string CLICK_HERO = "ClickHero";
    public const string CLICK_DEBRIS = "ClickDebris";
    public const string CLICK_DRESS = "ClickDress";
    public const string CLICK_COMBINE = "ClickCombine";
    public const string ON_CLOSE_HERO_RELIVE_SUCC_POPUP = "OnCloseHeroReleveSuccPopup";
}
