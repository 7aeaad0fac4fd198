/*
 * Keys of the merchant's events: the first three are observed on SecretStoreModel, while CLICK_BUY
 * comes from a goods cell's buy button.
 */
namespace Sixfold;

[ForScripts]
public static class SecretStoreEventType
{
    public const string OPEN_SECRET_STORE_SUCCEED = "open_secret_store_succeed";
    public const string BUY_SECRET_STORE_ITEM_SUCCEED = "buy_secret_store_item_succeed";
    public const string REFRESH_SECRET_STORE_ITEM_SUCCEED = "refresh_secret_store_item_succeed";
    public const string CLICK_BUY = "click_buy";
}
