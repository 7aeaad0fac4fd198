/*
 * Shows the packets of the event and decides what a tap on one does. The model's list sets the
 * countdown, the text and the cells. A tap goes to Touch, which asks the server to open a ready
 * packet and otherwise says why it can't be opened; the success notice brings back the day, by
 * which OnOpened finds the packet.
 */
namespace Sixfold;

/// <summary>A share of each day's spending lies in its packet.</summary>
[ForScripts]
[OnTemplate("DayRedPacket/DayRedPacketModule")]
public sealed class DayRedPacketController : EventController
{
    const int notYet = 0;
    const int ready = 1;
    const int claimed = 2;

    [Children("Center")] UIDayRedPacketItemRenderer[] mPackets = [];

    DayRedPacketModel mModel;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<DayRedPacketModel>();
        foreach (var packet in mPackets)
            packet.eventHandler = (_, data) => Touch(data as GoldReturnListValue);
        this.Observe(mModel, DayRedPacketType.ON_OPEN_DAY_RED_PACKET_LIST_SUCCEED, data => ShowPackets((OpenDayRedPacketListValue)data!));
        this.Observe(mModel, DayRedPacketType.ON_GET_DAY_RED_PACKET_LIST_SUCCEED, request => OnOpened(((ASObject)request!).Int("day")));
    }

    protected override void Ask() => mModel.DoOpenDayRedPacketList(mActivityID);

    void ShowPackets(OpenDayRedPacketListValue packets)
    {
        mPage.Begin(packets.remainingTime, Ask, "活动剩余时间：[00ff00]{hours}[-]");
        // The first packet gives the daily share and the seventh the extra one; a share of 0.1 is
        // shown as 10%. A missing packet counts as 0.
        var (share, last) = (packets.listInfo.FirstOrDefault()?.Share ?? 0, packets.listInfo.ElementAtOrDefault(6)?.Share ?? 0);
        mPage.About = packets.listInfo is [.., { IsOver: true }] ? "今天是最后一天，只能领取红包\n消费元宝不再存入"
            : $"每天消费元宝[00FF00]{share * 100:G7}%[-]自动存入当天红包！次天凌晨即可领取\n另追加消费元宝[00FF00]{last * 100:G7}%[-]7天后可领取";
        mPackets.ShowEach(packets.listInfo);
    }

    /// <param name="packet">None before the answer has come.</param>
    void Touch(GoldReturnListValue? packet)
    {
        switch (packet?.give)
        {
            case ready:
                // The message doesn't end the case: a packet without spending is requested, too,
                // and so becomes claimed.
                if (packet.gold <= 0)
                    LabelAlert.Show("由于该天没有任何元宝消费，您可能开了一个假红包");
                mModel.DoGetDayRedPacketList(mActivityID, packet.day);
                break;
            case claimed:
                LabelAlert.Show("您已领取过这个红包");
                break;
            case notYet:
                // The order of the tests matters. 5 gold at a share of 0.1 is worth 0: until the
                // day is over the packet is not yet open, afterwards it is empty.
                LabelAlert.Show(packet.IsEmpty ? "这个红包是空的" : packet.Worth < 1 || UIDayRedPacketItemRenderer.IsSealed(packet) ? "这个红包还未开启" : "别着急，明天就可以领取了");
                break;
        }
    }

    void OnOpened(int day)
    {
        foreach (var cell in mPackets)
        {
            if (cell.Data is not GoldReturnListValue packet || packet.day != day)
                continue;
            packet.give = claimed;
            // The cell draws from give, so this follows the change.
            cell.InvalidNow();
            if (packet.gold > 0)
                ShowGains([new ResourceValue { bid = ResourceType.ResourceBid, id = MajorType.Gold, ctype = ResourceType.Resource, num = packet.Worth }], "恭喜您获得以下奖励");
        }
    }
}
