namespace Sixfold;

/// <summary>A fair beside the road, with one thing at a time.</summary>
[ForScripts]
public sealed class NightFairModel : Model
{
    readonly SocketManager mSocketManager = SocketManager.GetInstance();

    public NightFairModel() => mSocketManager.RegisterCallback(42, 7, OnOpen, true);

    /// <summary>Offers that are left.</summary>
    public short Time { get; private set; }

    public void DoOpen() => mSocketManager.Ask(42, 7);

    void OnOpen(ASObject? reply, ASObject? request)
    {
        if (!ActionResult.Check(reply, alert: false))
            return;
        var fair = ObjectHelper.Get<OpenGuaJiShopValue>(reply);
        Time = (short)fair.fnum;
        NotifyAnObserver("Select", fair);
    }
}
