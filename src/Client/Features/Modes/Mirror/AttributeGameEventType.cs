/*
 * Holds the names for two channels: the first four go from the model to its observers, the
 * on_click ones from panels and cells through onTrigger or eventHandler to the controller's
 * OnPanel.
 */
namespace Sixfold;

/// <summary>What <see cref="AttributeGameModel"/> tells, and what the panels tell the screen.</summary>
[ForScripts]
public static class AttributeGameEventType
{
    public const string OPEN_ATTRIBUTE_VIEW_RESULE = "open_attribute_view_resule";
    public const string OPEN_BATTLE_VIEW_RESULT = "open_battle_view_result";
    public const string OPEN_ATTRIBUTE_NATURE_RESULT = "open_attribute_nature_result";
    /// <summary>
    /// Sent without data, just before the altar and the map are asked for again.
    /// </summary>
    public const string ADD_ATTRIBUTE_RESULT = "add_attribute_result";
    public const string ON_CLICK_ATTRIBUTE_ITEM = "on_click_attribute_item";
    public const string ON_CLICK_ATTRIBUTE_FIGHT = "on_click_attribute_fight";
    public const string ON_CLICK_ATTRIBUTE_NATURE = "on_click_attribute_nature";
    public const string ON_CLICK_ATTRIBUTE_BOX = "on_click_attribute_box";
    public const string ON_CLICK_ATTRIBUTE_SHOP = "on_click_attribute_shop";
    public const string ON_CLICK_ATTRIBUTE_EXPLAIN = "on_click_attribute_explain";
    public const string ON_CLICK_ATTRIBUTE_RESET = "on_click_attribute_reset";
    /// <summary>
    /// Comes with null data, so the controller's case tests nothing but the name.
    /// </summary>
    public const string ON_CLICK_ATTRIBUTE_NATURE_CLOSE = "on_click_attribute_nature_close";
}
