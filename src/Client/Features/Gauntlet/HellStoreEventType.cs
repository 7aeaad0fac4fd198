/*
 * Names the events by which the merchant's model tells its screen of a new offer, a purchase or a
 * refresh.
 */
namespace Sixfold;

[ForScripts]
public static class HellStoreEventType
{
    public const string OPEN_HELL_STORE_SUCCEED = "open_hell_store_succeed";
    public const string BUY_HELL_STORE_ITEM_SUCCEED = "buy_hell_store_item_succeed";
    public const string REFRESH_HELL_STORE_ITEM_SUCCEED = "refresh_hell_store_item_succeed";
    public const string CLICK_BUY = "click_buy";
}
