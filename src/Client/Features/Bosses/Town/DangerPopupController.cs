/*
 * Lists those who have hit a boss hardest and opens the formation of the one who is clicked. The
 * boss's screen activates the popup before the rows are there; setting Data then fills the list,
 * and the tips appear if it is empty.
 */
namespace Sixfold;

/// <summary>The ten who have hit a boss hardest.</summary>
[ForScripts]
public class DangerPopupController : UIAutoCommitBehaviour
{
    [Child("TipsPopup")] SceneObject tips;
    [Child("ScrollView/ListContent")] UIListContent mDangerContent;
    [Child("Close")] Button btnClose;

    List<BossBattleTopListVO>? mData;

    public object? Data
    {
        get => mData;
        set
        {
            // Anything but a list of rows becomes null, and CommitData then leaves the rows shown
            // before.
            mData = value as List<BossBattleTopListVO>;
            InvalidNow();
        }
    }

    protected override void OnStart()
    {
        mDangerContent.eventHandler = OnClickItem;
        btnClose.Clicked.Add(OnClickClose);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is null)
            return;
        mDangerContent.DataProvider = new ListCollection(mData);
        tips.Active = mData.Count == 0;
    }

    public void OnClickItem(string type, object? data)
    {
        if (type != BossDangerItemRenderer.CLICK || data is not BossBattleTopListVO row)
            return;
        Object.Active = false;
        CheckFormationPopup.Show(row.user_id, "", "", null);
    }

    public void OnClickClose() => Object.Active = false;
}
