/*
 * Joins three panels that don't know each other: it adds them as scripts, feeds them data and
 * listens to their onTrigger. The answer of the model fills mList, whose first entry goes to the
 * description and whose whole goes to the titles; a tapped title comes back through OnTittle. A
 * panel whose place is not in the template stays null and is passed over.
 */
namespace Sixfold;

/// <summary>The bulletin board: titles on one side, the chosen announcement on the other.</summary>
[ForScripts]
[OnTemplate("NewBulletinBoard/NewBulletinBoardModule")]
public sealed class NewBulletinBoardController : Controller
{
    readonly ListCollection mList = new();
    BulletinBoardModel mModel;
    UIScriptBehaviour? mNewBulletinBoardCanvas;
    UIScriptBehaviour? mNewBulletinBoardTittle;
    UIScriptBehaviour? mNewBulletinBoardCloseCanvas;

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<BulletinBoardModel>();
        this.Observe(mModel, BulletinBoardEventType.GET_BOARDS_LIST_SUCC, OnGetBoardsList);
        mModel.DoGetBoardsList();
        mNewBulletinBoardCanvas = Add("Popup/DescCanvas", nameof(NewBulletinBoardDescCanvas));
        mNewBulletinBoardTittle = Add("Popup/TittleCanvas", nameof(NewBulletinBoardTittle));
        mNewBulletinBoardTittle?.onTrigger = OnTittle;
        mNewBulletinBoardCloseCanvas = Add("Popup/BtnPanel", nameof(NewBulletinBoardCloseCanvas));
        mNewBulletinBoardCloseCanvas?.onTrigger = OnClose;
    }

    public void OnGetBoardsList(object? data)
    {
        mList.Clear();
        foreach (BoardsNewsInfoValue news in (ListCollection)data!)
        {
            // The count before adding is 0 for the first entry alone, so the title marked is the
            // one described below.
            news.select = mList.Count == 0 ? 1 : 0;
            mList.Add(news);
        }

        if (mList.Count > 0)
            mNewBulletinBoardCanvas?.Data = mList[0];
        mNewBulletinBoardTittle?.Data = mList;
    }

    public void OnTittle(string type, object? data)
    {
        if (type != NewBulletinBoardTittle.ONCLICKITEM)
            return;
        mNewBulletinBoardCanvas?.Data = data;
        // The titles keep their list and only move the mark.
        mNewBulletinBoardTittle?.Call(nameof(NewBulletinBoardTittle.OnUpdataItem), data);
    }

    public void OnClose(string type, object? data)
    {
        if (type != NewBulletinBoardCloseCanvas.ClickClose)
            return;
        ModuleManager.Hide(Object, true);
        if (!mModel.IsLoginShow || GlobalModel.GetUser().GetMark(Marks.LoginPicture) is not (> 0 and var day))
            return;
        // Cleared before the picture is shown, so a second closing shows none unless IsLoginShow
        // is set again.
        mModel.IsLoginShow = false;
        if (XmlModel.Get<XmlLoginPrompt>(day) is { } prompt)
            ImagePopup.Show(prompt.image);
    }

    UIScriptBehaviour? Add(string path, string panel) => Object.Find(path) is { } place ? ScriptManager.AddScript(place, panel) : null;
}
