namespace Sixfold;

[ForScripts]
public sealed class DayRedPacketModel : RemoteModel
{
    public const string OPEN_SUCCEED = "OnOpenDayRedPacketListSucceed";

    /// <summary>With the fields of the request.</summary>
    public const string GET_SUCCEED = "OnGetDayRedPacketListSucceed";

    const int Packets = 58;
    const int Open = 59;

    public OpenDayRedPacketListValue? OpenDayRedPacketListValue { get; private set; }

    public DayRedPacketModel() : base(24)
    {
        Answer<OpenDayRedPacketListValue>(Packets, packets => NotifyAnObserver(OPEN_SUCCEED, OpenDayRedPacketListValue = packets));
        Answer<ASObject>(Open, (_, request) => NotifyAnObserver(GET_SUCCEED, request));
    }

    public void DoOpenDayRedPacketList(int activity_id) => Ask(Packets, new ASObject { ["activity_id"] = activity_id });

    public void DoGetDayRedPacketList(int activity_id, int day) => Send(Open, new ASObject { ["activity_id"] = activity_id, ["day"] = day });
}
