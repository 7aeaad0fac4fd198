namespace Sixfold;

[ForScripts]
public sealed class BadGoldEggModel : RemoteModel
{
    public const string OPEN_EGG_SUCC = "Open_egg_succ";

    /// <summary>With the number of the prize.</summary>
    public const string GET_EGG_REWARD_SUCC = "Get_egg_reward_succ";

    const int Boxes = 62;
    const int Open = 63;

    public OpenEggListVO? GetOpenEggListVO { get; private set; }

    public BadGoldEggModel() : base(24)
    {
        Answer<OpenEggListVO>(Boxes, boxes =>
        {
            GetOpenEggListVO = boxes;
            NotifyAnObserver(OPEN_EGG_SUCC);
        });
        Answer<ASObject>(Open, reply => NotifyAnObserver(GET_EGG_REWARD_SUCC, reply.Int("sid")));
    }

    public void DoOpenEgg(int id) => Ask(Boxes, new ASObject { ["activity_id"] = id });

    public void DoGetEggReward(int id) => Send(Open, new ASObject { ["activity_id"] = id });

    public EggListVO? GetEggRewardBySid(int sid) => GetOpenEggListVO?.listInfo.Find(prize => prize.sid == sid);
}
