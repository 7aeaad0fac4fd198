/*
 * Names the events that the crystal model raises for its observers and those that cells and views
 * send up through their handlers. Each value repeats its constant's name letter for letter, so a
 * listener that compares plain text must keep the same spelling. What travels with an event is
 * untyped, and the receiver has to cast it to what the sender passes.
 */
namespace Sixfold;

/// <summary>What the crystals' model, screens and cells tell.</summary>
[ForScripts]
public static class TreasureStoneEventType
{
    // Of the model.
    public const string DO_INSERT_STONE_SUCCEEED = "DO_INSERT_STONE_SUCCEEED";
    public const string GET_GAMBLE_INIT_SUCCEED = "GET_GAMBLE_INIT_SUCCEED";
    public const string GAMBLE_STONE_SUCCEED = "GAMBLE_STONE_SUCCEED";
    public const string STONE_EXCHANGE_SUCCEED = "STONE_EXCHANGE_SUCCEED";
    public const string GAMBLE_GEM_BATCH_SUCCEED = "GAMBLE_GEM_BATCH_SUCCEED";
    /// <summary>
    /// Carries the list of TreasureStoneInsertValue, one for each socket level, and not the
    /// treasure itself.
    /// </summary>
    public const string UPDATE_SELECTED_TREASURE = "UPDATE_SELECTED_TREASURE";

    // Of cells and views.
    public const string CHOOSE_TREASURE_TO_INSERT = "CHOOSE_TREASURE_TO_INSERT";
    public const string CLICK_STONE = "CLICK_STONE";
    public const string DO_INSERT_STONE = "DO_INSERT_STONE";
    public const string SHOW_LIST_POPUP = "SHOW_LIST_POPUP";
    public const string SHOW_IDENTIFY_STONE = "SHOW_IDENTIFY_STONE";
    public const string CLOSE_STONE_GAMBLE = "CLOSE_STONE_GAMBLE";
    public const string OPEN_TREASURE_STONE_STORE = "OPEN_TREASURE_STONE_STORE";
    public const string CLOSE_SHOP = "CLOSE_SHOP";
    public const string CLICK_EXCHAGE = "CLICK_EXCHAGE";
    public const string CLICK_INSERT = "CLICK_INSERT";
    public const string CLICK_GAMBLE_REWARD = "CLICK_GAMBLE_REWARD";
}
