namespace Sixfold;

[ForScripts]
public static class DayOfflineAwardTypeEvent
{
    /// <summary>With five numbers: the row of <see cref="XmlOfflineReward"/>, nothing, the seconds that it stays, 1 if it can be claimed, 1 if more of it can be bought.</summary>
    public const string OPEN_DAY_OFFLINE_AWARD_SUCCEED = "OpenDayOfflineAwardSucceed";
    public const string GET_DAY_OFFLINE_AWARD_SUCCEED = "GetDayOfflineAwardSucceed";
}
