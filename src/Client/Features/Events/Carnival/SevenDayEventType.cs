/*
 * Names the events of SevenDayModel; FestivalActivityModel raises ENDED too, so both feasts end by
 * the same name.
 */
namespace Sixfold;

[ForScripts]
public static class SevenDayEventType
{
    public const string GET_SEVENDAYINFO_RESULT = "GetSevenDayInfoResult";
    public const string GET_SEVENDAYAWARD_RESULT = "GetSevenDayAwardResult";
    public const string GET_SEVENDAYRED_RESULT = "GetSevenDayRedResult";

    /// <summary>The feast is over.</summary>
    public const string ENDED = "SevenDayEnded";
}
