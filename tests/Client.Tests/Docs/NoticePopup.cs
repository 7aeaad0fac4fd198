/*
 * Counts the notices in its title and gives the list the same collection to make rows from.
 */
namespace Sixfold.Tests.Docs;

[OnTemplate("Sample/NoticePopup")]
public sealed class NoticePopup : DataPopup<NoticePopup, ListCollection>
{
    [Child("Title")] Label title;
    [Child("ScrollView/ListContent")] UIListContent list;

    protected override void CommitData()
    {
        title.Text = $"公告 {mData.Count}";
        list.DataProvider = mData;
    }
}
