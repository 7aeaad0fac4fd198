/*
 * Names the pack in the title and lists the things that ResourceValue.ParseAll reads from its
 * vip_show; closing only deactivates the window.
 */
namespace Sixfold;

/// <summary>What is in a pack.</summary>
[ForScripts]
public sealed class PacksShowWin : DataView<XmlItemShop>
{
    [Child("Title")] Label mTitle;
    [Child("ScrollView/ListContent")] UIListContent mList;

    public void OnClose() => Object.Active = false;

    protected override void CommitData()
    {
        if (mData is null)
            return;
        mTitle.Text = $"{mData.name}包含以下物品";
        mList.DataProvider = new ListCollection(ResourceValue.ParseAll(mData.vip_show));
    }
}
