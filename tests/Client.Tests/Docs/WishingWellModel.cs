namespace Sixfold.Tests.Docs;

public sealed class WishingWellModel : Model
{
    public const string GRANTED = "WishGranted";

    readonly SocketManager socket = SocketManager.GetInstance();

    public WishingWellModel() => socket.RegisterCallback(90, 1, OnWish, isShowConnecting: true);

    public void DoWish(int coins) => socket.PushMessage(90, 1, new ASObject { ["coins"] = coins });

    void OnWish(ASObject? reply, ASObject? request)
    {
        if (ActionResult.Check(reply, ActionResult.Type.LABEL))
            NotifyAnObserver(GRANTED, ObjectHelper.Get<List<ResourceValue>>(reply!["listvo"]));
    }
}
