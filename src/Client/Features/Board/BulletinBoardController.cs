/*
 * Asks the model for the announcements once it has begun to observe the answer, so that no reply
 * is missed, and hands the list that arrives to an adaptive list, which shows it.
 */
namespace Sixfold;

/// <summary>The older bulletin board: all announcements below each other.</summary>
[ForScripts]
[OnTemplate("BulletinBoard/BulletinBoardModule")]
public sealed class BulletinBoardController : Controller
{
    [Child("Panel/ListContent")] UIAdaptiveListContent mList;

    protected override void OnStart()
    {
        var model = ModelManager.GetModel<BulletinBoardModel>();
        this.Observe(model, BulletinBoardEventType.GET_BOARDS_LIST_SUCC, OnGetBoardsList);
        model.DoGetBoardsList();
    }

    void OnGetBoardsList(object? data) => mList.DataProvider = (ListCollection)data!;

    public void OnClose() => ModuleManager.Hide(Object, true);
}
