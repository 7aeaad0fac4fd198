/*
 * Shows the guilds it is handed as data, with their number; it asks the model for nothing.
 */
namespace Sixfold;

/// <summary>The guilds that have signed up for this week's siege.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarSignList")]
public sealed class GroupWarSignList : UIScriptBehaviour
{
    [Child("ScrollView/ListContent")] UIListContent mLayout;
    [Child("Tips")] Label mTips;
    [Child("Empty")] SceneObject mEmpty;

    public void OnClose() => Object.Destroy();

    protected override void CommitData()
    {
        // Anything but a ListCollection, null included, leaves the display as it is.
        if (mData is not ListCollection guilds)
            return;
        mLayout.DataProvider = guilds;
        mTips.Text = $"本周共有[ffff00]{guilds.Count}[-]支军团报名";
        mEmpty.Active = guilds.Count == 0;
    }
}
