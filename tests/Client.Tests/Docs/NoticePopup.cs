namespace Sixfold.Tests.Docs;

[OnTemplate("Sample/NoticePopup")]
public sealed class NoticePopup : UIAutoCommitBehaviour
{
    public Template row;

    [Child("Title")] Label title;
    [Child("ScrollView/ListContent")] UIListContent list;

    ListCollection notices = new();

    public static NoticePopup Show(ListCollection notices)
    {
        var popup = AssetManager.Instace.LoadAtModule("NoticePopup", "Sample")!.Make().Get<NoticePopup>()!;
        PopupManager.AddPopup(popup.Object);
        popup.notices = notices;
        popup.InvalidNow();
        return popup;
    }

    protected override void CommitData()
    {
        title.Text = $"公告 {notices.Count}";
        list.ItemRenderer = row;
        list.DataProvider = notices;
    }

    public void OnClose() => PopupManager.RemovePopup(Object);
}
