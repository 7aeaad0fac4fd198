/*
 * Names the messages of the awakening screens as constant strings. AwakeModel sends some of them
 * to its observers once an answer has come, while cells, windows and popups pass others to their
 * handlers when something is tapped. A listener tells messages apart by the string alone, so each
 * value has to stay unique.
 */
namespace Sixfold;

/// <summary>What the awakening model and its views tell each other.</summary>
[ForScripts]
public static class AwakeEventType
{
    public const string AWAKE_HERO_INFO = "awake_hero_info";
    public const string ON_CLICK_AWAKE_EQUIP = "on_click_awake_equip";
    public const string ON_CLICK_AWAKE_BAG = "on_click_awake_bag";
    /// <summary>
    /// Carries the skill that the try has brought, or null if the answer has none in that place.
    /// </summary>
    public const string WASH_AWAKEN_SKILL_RESULT = "wash_awaken_skill_result";
    public const string ON_CLICK_AWAKEN_SKILL = "on_click_awaken_skill";
    public const string ON_CLICK_AWAKEN_SKILL_WASH = "on_click_awaken_skill_wash";
    public const string ON_CLICK_CHANGE_AWAKEN_SKILL = "on_click_change_awaken_skill";
    public const string ON_CLICK_AWAKEN_HERO = "on_click_awaken_hero";
    public const string ON_CLICK_AWAKEN_HERO_TO_AWAKE = "on_click_awaken_hero_to_awake";
    public const string ON_CLICK_AWAKE_EQUIP_TO_AWAKE = "on_click_awake_equip_to_awake";
    public const string ON_CLICK_AWAKE_EQUIP_TO_BUY = "on_click_awake_equip_to_buy";
    /// <summary>
    /// Carries text, not an object: one line for each attribute of the item.
    /// </summary>
    public const string DRESS_AWAKEN_ITEM_RESULT = "dress_awaken_item_result";
    public const string ON_CLICK_HERO_TO_AWAKE = "on_click_hero_to_awake";
    public const string ON_CLICK_AWAKE_EQUIP_SELL = "on_click_awake_equip_sell";
    public const string HERO_AWAKEN_RESULT = "hero_awaken_result";
    public const string REPLACE_AWAKEN_SKILL_RESULT = "replace_awaken_skill_result";
    public const string HERO_AWAKEN_CLEAR = "hero_awaken_clear";
    public const string ON_CLICK_STORE = "on_click_store";
    public const string ON_CLOSE_STORE = "on_close_store";
    /// <summary>
    /// Follows each answer about tries, also one that only asked for their number.
    /// </summary>
    public const string ON_OPEN_AWAKEN_SKILL_WASH = "on_open_awaken_skill_wash";
    public const string ON_CLICK_TO_CHOOSE_AWAKEN_SKILL = "ON_CLICK_TO_CHOOSE_AWAKEN_SKILL";
    public const string ON_CLICK_CHOOSE_AWAKEN_SKILL = "ON_CLICK_CHOOSE_AWAKEN_SKILL";
    public const string ON_CLICK_CLOSE_AWAKE_EQUIP_BAG = "ON_CLICK_CLOSE_AWAKE_EQUIP_BAG";
}
