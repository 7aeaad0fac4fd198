namespace Sixfold;

/// <summary>Boxes for the VIP levels of everybody in town. Two events share it: in one each box is given once, in the other once for each person.</summary>
[ForScripts]
public sealed class VipServerGiftModel : RemoteModel
{
    public const int ONCE = 6001;

    public VipServerGiftModel() : base(24, ActionResult.Type.ALERT)
    {
        Answer<OpenVipShareServerListValue>(68, (reply, request) =>
        {
            foreach (var tier in reply.listInfo)
                tier.activity_id = request.Int("activity_id");
            NotifyAnObserver(VipServerGiftTypeEvent.OPEN_VIP_SERVER_GIFT_SUCCEED, reply);
        });
        Answer<ASObject>(69, (_, request) => NotifyAnObserver(VipServerGiftTypeEvent.GET_VIP_SERVER_GIFT_REWARD_SUCCEED, request));
    }

    public void DoOpenVipServerGift(int activity_id) => Ask(68, new ASObject { ["activity_id"] = activity_id });

    public void DoGetVipServerGiftReward(int activity_id, int sid, int id) => Send(69, new ASObject { ["activity_id"] = activity_id, ["sid"] = sid, ["id"] = id });
}
