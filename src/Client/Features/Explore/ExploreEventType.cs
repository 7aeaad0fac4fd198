/*
 * Names what happens on travels, on journeys and in the shop of stones. ExploreModel tells its
 * observers of answers by them, and popups hand their wishes to ExploreController.OnWish. A wish
 * is matched by name and by the type of its data, so both must fit.
 */
namespace Sixfold;

/// <summary>Events of <see cref="ExploreModel"/>, and what its views tell the screen around them.</summary>
[ForScripts]
public static class ExploreEventType
{
    public const string INIT_SUCCEED = "InitSucceed";
    public const string EXPLORE_SUCCEED = "ExploreSucceed";
    public const string REFRESH_SUCCEED = "RefreshSucceed";
    public const string MEETING_SUCCEED = "MeetingSucceed";
    public const string INIT_TOTAL_SUCCEED = "InitTotalSucceed";
    public const string INIT_REPORT_SUCCEED = "InitReportSucceed";
    public const string FINISH_SUCCEED = "FinishSucceed";
    public const string TIMER = "Timer";
    public const string OPEN_SEARCHING_SUCCEED = "OpenSearchingSucceed";
    /// <summary>
    /// Told after the new cards have been asked for; they come with OPEN_SEARCHING_SUCCEED.
    /// </summary>
    public const string FLASH_SEARCHING_SUCCEED = "FlashSearchingSucceed";
    /// <summary>
    /// The find was taken; carries the tick, which tells once from twice.
    /// </summary>
    public const string GET_SEARCHING_REWARD_SUCCEED = "GetSearchingRewardSucceed";
    /// <summary>
    /// The team has set out; carries nothing.
    /// </summary>
    public const string GET_SEARCHING_REWARD2_SUCCEED = "GetSearchingReward2Succeed";
    public const string OPEN_SHOP_SUCCEED = "OpenShopSucceed";
    /// <summary>
    /// Carries the row of the shop that was asked for.
    /// </summary>
    public const string EXCHANGE_SUCCEED = "ExchangeSucceed";
    public const string EXCHANGE_FAILED = "EXCHANGE_FAILED";
    public const string CLICK_NODE = "ClickNode";
    public const string CLOSE_AREA = "CloseArea";
    public const string CLICK_START = "ClickStart";
    public const string CLICK_REFRESH = "ClickRefresh";
    public const string CLICK_TOTAL = "ClickTotal";
    public const string CLICK_MEETING = "ClickMeeting";
    public const string CLICK_REPORT = "ClickReport";
    public const string CLICK_FINISH = "ClickFinish";
    /// <summary>
    /// Needs the length as an int.
    /// </summary>
    public const string DO_EXPLORE = "DoExplore";
    public const string DO_MEETING = "DoMeeting";
    public const string DO_CHECK_REPORT = "DoCheckReport";
    public const string CLICK_EXCHANGE = "ClickExchange";

    /// <summary>An adventure was chosen.</summary>
    public const string SELECT_MEET = "OpenMeeting";
}
