/*
 * Holds event types as constants, so that sender and listener share one string.
 */
namespace Sixfold;

[ForScripts]
public static class GroupWarEventType
{
    public const string GET_STORE_SUCCEED = "GetStoreSucceed";
    public const string BUY_STORE_SUCCEED = "BuyStoreSucceed";
}
