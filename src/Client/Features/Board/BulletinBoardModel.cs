namespace Sixfold;

/// <summary>What the server has to announce.</summary>
[ForScripts]
public sealed class BulletinBoardModel : Model
{
    const int Module = 28;

    readonly SocketManager mSocketManager = SocketManager.GetInstance();
    bool mIsLoginShow = true;

    public BulletinBoardModel() => mSocketManager.RegisterCallback(Module, 1, OnBoardsList, true);

    /// <summary>Whether closing the board may still show the picture of the day.</summary>
    public bool IsLoginShow
    {
        get => mIsLoginShow;
        set => mIsLoginShow = value;
    }

    public void DoGetBoardsList() => mSocketManager.Ask(Module, 1);

    void OnBoardsList(ASObject? response, ASObject? request)
    {
        if (ActionResult.CheckPlain(response?["actionResult"], ActionResult.Type.ALERT))
            NotifyAnObserver(BulletinBoardEventType.GET_BOARDS_LIST_SUCC, new ListCollection(ObjectHelper.Get<List<BoardsNewsInfoValue>>(response!["listVO"])));
    }
}
