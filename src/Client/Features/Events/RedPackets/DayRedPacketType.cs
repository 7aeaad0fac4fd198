namespace Sixfold;

[ForScripts]
public static class DayRedPacketType
{
    public const string ON_OPEN_DAY_RED_PACKET_LIST_SUCCEED = "OnOpenDayRedPacketListSucceed";

    /// <summary>With the fields of the request.</summary>
    public const string ON_GET_DAY_RED_PACKET_LIST_SUCCEED = "OnGetDayRedPacketListSucceed";
}
