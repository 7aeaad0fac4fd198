namespace Sixfold;

/// <summary>Lucky boxes. They are bought through the shop's pair and opened through the bag's; "type" in the request tells theirs from the others.</summary>
[ForScripts]
public sealed class BoxActivityModel : RemoteModel, IBoxActivityModel
{
    const int bag = 3;
    const int Boxes = 8;
    const int Buy = 4;
    const int Use = 13;

    public BoxActivityModel() : base(22)
    {
        Answer<BoxActivityVO>(Boxes, BoxActivityEventType.GET_BOXKEYLIST_RESULT);
        SocketManager.GetInstance().RegisterCallback(22, Buy, (reply, request) => OnOwn(reply, request, _ => NotifyAnObserver(BoxActivityEventType.BUY_BOX_RESULT)), true);
        SocketManager.GetInstance().RegisterCallback(bag, Use, (reply, request) => OnOwn(reply, request, gains => NotifyAnObserver(BoxActivityEventType.USE_BOX_RESULT, ObjectHelper.Get<List<ResourceValue>>(gains["list"]))), true);
    }

    public void DoGetBoxKeyListRequest() => Ask(Boxes);

    public void DoBuy(ASObject obj) => Send(Buy, obj);

    public void DoUseDirect(ASObject args) => Send(Use, args, bag);

    void OnOwn(ASObject? reply, ASObject? request, Action<ASObject> done)
    {
        if (request?.ContainsKey("type") != true)
            return;
        if (reply is not null && ActionResult.Check(reply["actionResult"] ?? reply, ActionResult.Type.LABEL))
            done(reply);
        else
            NotifyAnObserver(BoxActivityEventType.BUY_BOX_RESULT_FALSE);
    }
}

/// <summary>For whoever asks for the model by its name.</summary>
public interface IBoxActivityModel : IModel
{
    void DoGetBoxKeyListRequest();

    void DoBuy(ASObject obj);

    void DoUseDirect(ASObject args);
}
