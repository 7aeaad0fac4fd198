/*
 * Asks for the list of packets and for the opening of one, and tells the page of each answer.
 */
namespace Sixfold;

[ForScripts]
public sealed class DayRedPacketModel : RemoteModel
{
    const int Packets = 58;
    const int Open = 59;

    public OpenDayRedPacketListValue? OpenDayRedPacketListValue { get; private set; }

    public DayRedPacketModel() : base(24)
    {
        // The assignment runs before the notice, so observers already find the new list in the
        // property.
        Answer<OpenDayRedPacketListValue>(Packets, packets => NotifyAnObserver(DayRedPacketType.ON_OPEN_DAY_RED_PACKET_LIST_SUCCEED, OpenDayRedPacketListValue = packets));
        // Observers read the opened day from the request.
        Answer<ASObject>(Open, (_, request) => NotifyAnObserver(DayRedPacketType.ON_GET_DAY_RED_PACKET_LIST_SUCCEED, request));
    }

    public void DoOpenDayRedPacketList(int activity_id) => Ask(Packets, new ASObject { ["activity_id"] = activity_id });

    public void DoGetDayRedPacketList(int activity_id, int day) => Send(Open, new ASObject { ["activity_id"] = activity_id, ["day"] = day });
}
