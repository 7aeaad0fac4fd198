/*
 * Holds the last state of the recharge boxes and sends the requests to load it and to open a box.
 * The controller changes the held object after a win.
 */
namespace Sixfold;

[ForScripts]
public sealed class BadGoldEggModel : RemoteModel
{
    const int Boxes = 62;
    const int Open = 63;

    public OpenEggListVO? GetOpenEggListVO { get; private set; }

    public BadGoldEggModel() : base(24)
    {
        Answer<OpenEggListVO>(Boxes, boxes =>
        {
            // Stored before observers are told, since they read it from here and not from the
            // message.
            GetOpenEggListVO = boxes;
            NotifyAnObserver(BadGoldEggEventType.OPEN_EGG_SUCC);
        });
        Answer<ASObject>(Open, reply => NotifyAnObserver(BadGoldEggEventType.GET_EGG_REWARD_SUCC, reply.Int("sid")));
    }

    public void DoOpenEgg(int id) => Ask(Boxes, new ASObject { ["activity_id"] = id });

    public void DoGetEggReward(int id) => Send(Open, new ASObject { ["activity_id"] = id });

    public EggListVO? GetEggRewardBySid(int sid) => GetOpenEggListVO?.listInfo.Find(prize => prize.sid == sid);
}
