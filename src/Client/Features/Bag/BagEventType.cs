namespace Sixfold;

/// <summary>What the bag's model and cells tell.</summary>
[ForScripts]
public static class BagEventType
{
    public const string USE_ITEM_SUCCEED = "UseItemSucceed";

    /// <summary>With the stored treasure.</summary>
    public const string STRENGTHEN_SUCCEED = "StrengthenSucceed";
    public const string REFINE_SUCCEED = "RefineSucceed";
    public const string SELL_SUCCEED = "SellSucceed";
    public const string EXPAND_SUCCEED = "ExpandSucceed";

    /// <summary>A stack has left the list; with the place where it was.</summary>
    public const string ITEM_SCROLLER_POS = "ItemScrollerPos";

    public const string USE_ITEM = "UseItem";
    public const string CLICK_ITEM = "ClickItem";
    public const string CLICK_TREASURE = "ClickTreasure";
    public const string SELECT_REWARD = "SelectReward";

    /// <summary>With the server's answer, a <see cref="GetItemTreasureListValue"/>.</summary>
    public const string START_TREASURE_UPGRADE_SUCCEED = "StartTreasureUpgradeSucceed";
    public const string TREASURE_UPGRADE_SUCCEED_TO_UPDATE = "TreasureUpgradeSucceedToUpdate";
}
