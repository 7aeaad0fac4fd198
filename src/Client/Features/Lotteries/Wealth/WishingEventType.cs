/*
 * Names the events by which WishingModel tells its observers how a request ended.
 */
namespace Sixfold;

[ForScripts]
public static class WishingEventType
{
    public const string GET_WISHING_DATA_SUCCESS = "get_wishing_data_success";
    public const string GET_WISHING_AWARD_SUCCESS = "get_wishing_award_success";
    public const string GET_WISHING_AWARD_FAILURE = "get_wishing_award_failure";
}
