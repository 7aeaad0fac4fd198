namespace Sixfold;

/// <summary>The older bulletin board: all announcements below each other.</summary>
[ForScripts]
[OnTemplate("BulletinBoard/BulletinBoardModule")]
public sealed class BulletinBoardController : Controller
{
    [Child("GameStartBtn")] Button mClose = null!;
    [Child("Panel/ListContent")] UIAdaptiveListContent mList = null!;

    BulletinBoardModel? mModel;

    protected override void OnStart()
    {
        mList.ItemRenderer = Load("BulletinBoardItemRenderer");
        mModel = ModelManager.GetModel<BulletinBoardModel>();
        mModel.AddObserver(BulletinBoardEventType.GET_BOARDS_LIST_SUCC, OnGetBoardsList);
        mModel.DoGetBoardsList();
        mClose.Clicked.Add(OnClose);
    }

    protected override void OnDestroyed() => mModel?.RemoveObserver(BulletinBoardEventType.GET_BOARDS_LIST_SUCC, OnGetBoardsList);

    void OnGetBoardsList(object? data) => mList.DataProvider = (ListCollection)data!;

    void OnClose()
    {
        AudioManager.PlayButtonSound();
        ModuleManager.Hide(Object, true);
    }
}
