/*
 * Names the workshop's events. Some are raised by TreasureEvoluationModel when a reply comes;
 * others, such as OPEN_TREASURE_LIST, are the types that list cells pass to their handler.
 */
namespace Sixfold;

[ForScripts]
public static class TreasureEvoluationEventType
{
    public const string INIT_SUCCEED = "InitSucceed";
    public const string CHOOSE_TREASURE_EVOLUATION = "ChooseTreasureEvoluation";
    public const string TREASURE_EVOLUATION_SUCCEED = "TreasureEvoluationSuccees";
    public const string TREASURE_EVOLUATION_FAILED = "TREASURE_EVOLUATION_FAILED";
    /// <summary>
    /// The request itself was refused and there is no new result. TREASURE_EVOLUATION_FAILED, in
    /// contrast, is an attempt that took place without luck.
    /// </summary>
    public const string TREASURE_EVOLUATION_TRUE_FAILED = "TREASURE_EVOLUATION_TRUE_FAILED";
    public const string OPEN_STORE_SUCCEED = "OPEN_STORE_SUCCEED";
    public const string BUY_STORE_ITEM_SUCCEED = "BUY_STORE_ITEM_SUCCEED";
    public const string REFRESH_STORE_ITEM_SUCCEED = "REFRESH_STORE_ITEM_SUCCEED";
    public const string CLICK_BUY = "CLICK_BUY";
    public const string SELECT_REWARD = "SELECT_REWARD";
    public const string OPEN_TREASURE_LIST = "OPEN_TREASURE_LIST";
    public const string OPEN_TREASURE_EVOLUATION_SUCCEED = "OPEN_TREASURE_EVOLUATION_SUCCEED";
    public const string CHANGE_TECHNOLOGY_BOX_SUCCEED = "CHANGE_TECHNOLOGY_BOX_SUCCEED";
}
