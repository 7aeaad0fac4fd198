/*
 * Names the events of FestivalActivityModel; the festival's end is told by SevenDayEventType.ENDED
 * instead.
 */
namespace Sixfold;

[ForScripts]
public static class FestivalActivityEventType
{
    public static string GET_SEVEN_DAY_INFO_RESULT = "get_seven_day_info_result";
    public static string GET_SEVEN_FESTIVAL_RED_RESULT = "get_seven_festival_red_result";
    public static string GET_SEVEN_FESTIVAL_AWARD_RESULT = "get_seven_festival_award_result";
    /// <summary>
    /// This and the next two hold the values that FestivalSeason compares with templeId.
    /// </summary>
    public static string TN_SEVEN_A1 = "a1";
    public static string TN_SEVEN_A2 = "b2";
    public static string TN_SEVEN_A3 = "c3";
}
