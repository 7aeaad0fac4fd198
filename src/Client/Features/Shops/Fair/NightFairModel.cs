namespace Sixfold;

/// <summary>A fair beside the road, with one thing at a time.</summary>
[ForScripts]
public sealed class NightFairModel : RemoteModel
{
    public const short DEST = 42;
    public const short CMD_OPEN = 7;
    public const short CMD_GET = 8;

    public NightFairModel() : base(DEST, ActionResult.Type.LABEL)
    {
        Answer<OpenGuaJiShopValue>(CMD_OPEN, OnOffer, ActionResult.Type.NONE);
        Answer<OpenGuaJiShopValue>(CMD_GET, (offer, request) =>
        {
            NotifyAnObserver(GlobalEventType.COMPLETE, request.Int("stype") == 1);
            OnOffer(offer);
        });
    }

    /// <summary>Offers that are left.</summary>
    public short Time { get; private set; }

    [FirstQuestion("ShopSale")]
    static void AskFirst() => ModelManager.GetModel<NightFairModel>().DoOpen();

    public void DoOpen() => Ask(CMD_OPEN);

    public void DoGetOrCancel(bool isGet) => Send(CMD_GET, new ASObject { ["stype"] = isGet ? 1 : 0 });

    /// <summary>When its time is over the next one is asked for, whether somebody looks or not.</summary>
    void OnOffer(OpenGuaJiShopValue offer)
    {
        Time = (short)offer.fnum;
        var timers = UpdateManager.GetInstance();
        timers.RemoveDelayCall(OnOver);
        timers.DelayCall(OnOver, Math.Max(offer.ctime, 1), null);
        if (offer.ctime > 0)
            NotifyAnObserver(GlobalEventType.SELECT, offer);
    }

    void OnOver(object? sender) => DoOpen();
}
