namespace Sixfold;

/// <summary>A bowl that turns gold into silver a few times a day, sometimes into several times as much. Boxes open by and by.</summary>
[ForScripts]
public sealed class CornucopiaModel : RemoteModel
{
    bool mIsRedTold;

    public CornucopiaModel() : base(24, ActionResult.Type.ALERT)
    {
        Answer<ASObject>(47, OnOpened, ActionResult.Type.NONE);
        Answer<ASObject>(48, reply => NotifyAnObserver(CornucopiaEventType.BOWL_GOLD, Math.Max(reply.Int("silver"), 1)));
        Answer<ASObject>(49, (_, request) => NotifyAnObserver(CornucopiaEventType.BOWL_AWARD, request.Int("num")));
    }

    /// <summary>Today.</summary>
    public int Used { get; private set; }

    /// <summary>Boxes, by the uses that they need.</summary>
    public HashSet<int> Opened { get; private set; } = [];

    public static ExtraAttempts Uses => XmlModel.Get<XmlVip>(GlobalModel.GetUser().vip_lv) is { } row ? new(row.buy_coin_time, row.buy_coin_price) : default;

    /// <summary>0 is not reached yet, 1 can be opened, 2 has been.</summary>
    public int StateOf(XmlBuyCoinGift box) => Opened.Contains(box.time) ? 2 : Used >= box.time ? 1 : 0;

    [FirstQuestion(ModuleName.Cornucopia)]
    static void AskFirst() => ModelManager.GetModel<CornucopiaModel>().DoBowlOpen();

    [Waits(ModuleName.Cornucopia)]
    static bool CanOpenBox()
    {
        var model = ModelManager.GetModel<CornucopiaModel>();
        return XmlModel.GetAll<XmlBuyCoinGift>().Any(box => model.StateOf(box) == 1);
    }

    public void DoBowlOpen() => Ask(47);

    public void DoBowlGold() => Send(48);

    public void DoBowlAward(int num) => Send(49, new ASObject { ["num"] = num });

    void OnOpened(ASObject reply)
    {
        Used = reply.Int("num");
        Opened = [.. TableText.Rows(reply["award"] as string).SelectMany(static row => row).Select(static need => (int)need)];
        NotifyAnObserver(CornucopiaEventType.BOWL_OPEN, null);
        if (Used < 1 || mIsRedTold)
            return;
        mIsRedTold = true;
        NotifyAnObserver(CornucopiaEventType.BOWL_RED, null);
    }
}
