/*
 * Names the events of the equipment bag, which travel in two ways. The model sends its own through
 * NotifyAnObserver, with a page, a piece, a reply, a request or nothing as data, so a listener
 * must know which type belongs to which name. Rows hand theirs to their eventHandler together with
 * what was clicked.
 */
namespace Sixfold;

/// <summary>What the equipment model and the rows of the equipment bag tell of.</summary>
[ForScripts]
public static class EquipEventType
{
    public const string SET_ARM = "Set_arm";
    public const string UP_ITEM_LEVEL = "Up_item_level";
    public const string AUTO_UP_ITEM_LEVEL = "Auto_up_item_level";
    /// <summary>
    /// The text differs from the constant's name; whoever writes it out by hand must spell it this
    /// way.
    /// </summary>
    public const string GET_FRAGMENT_LIST = "Get_tfragment_list";
    public const string GET_DRESS_LIST = "Get_dress_list";
    public const string WASH = "Wash";
    public const string REPLACE_WASH = "Replace_wash";
    public const string BUY_BAG_SUCC = "Buy_bag_succ";
    public const string SELL_ITEM_SUCC = "Sell_item_succ";
    public const string SHOW_EQUIP_ITEM = "Show_equip_item";
    public const string SHOW_FRAGMENT_ITEM = "Show_fragment_item";
    public const string SHOW_DRESS_ITEM = "Show_dress_item";
    public const string OPEN_STRENGTHEN_WIN = "Open_strengthen_win";
    public const string OPEN_SUCCINCT_WIN = "Open_succinct_win";
    public const string FRAG_COMPOSITE = "Frag_composite";
    public const string CLICK_CHECK = "Click_check";
    public const string SELECT_STAR = "Select_star";
    public const string EQUIP_SUCCINCT = "Equip_Succinct";
}
