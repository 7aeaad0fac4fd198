namespace Sixfold;

/// <summary>What the server has to announce.</summary>
[ForScripts]
public sealed class BulletinBoardModel : RemoteModel
{
    bool mIsLoginShow = true;

    public BulletinBoardModel() : base(28, ActionResult.Type.ALERT) => Answer<ASObject>(1, OnBoardsList);

    /// <summary>Whether closing the board may still show the picture of the day.</summary>
    public bool IsLoginShow
    {
        get => mIsLoginShow;
        set => mIsLoginShow = value;
    }

    public void DoGetBoardsList() => Ask(1);

    void OnBoardsList(ASObject reply) =>
        NotifyAnObserver(BulletinBoardEventType.GET_BOARDS_LIST_SUCC, new ListCollection(ObjectHelper.Get<List<BoardsNewsInfoValue>>(reply["listVO"])));

    protected override bool IsFine(object status, ActionResult.Type say) => ActionResult.CheckPlain(status, say);
}
