/*
 * Shows how long the player has held his tree on a region's last page, or a hint when he holds
 * none there. The tree is looked up in the model's latest list, so the view is redrawn both when
 * Data is set and when a new list arrives. A click asks the model for the details of a tree, whose
 * answer reaches observers as an event.
 */
namespace Sixfold;

/// <summary>The last page of a region: small trees for everybody, shown as one.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryDisuseView")]
public sealed class FactoryDisuseController : Controller
{
    [Child("Center/Time")] Label mTime;
    [Child("Center/Tips")] SceneObject mTips;
    [Child] HoldClock mClock;

    readonly FactoryModel mFactoryModel = ModelManager.GetModel<FactoryModel>();

    FactoryPanelValue? mData;

    public FactoryPanelValue? Data
    {
        get => mData;
        set
        {
            mData = value;
            ShowTime();
        }
    }

    protected override void OnStart() => this.Observe(mFactoryModel, FactoryTypeEvent.GET_FACTORY_LIST_SUCCESSED, _ => ShowTime());

    void ShowTime()
    {
        // Matches the list's totalpage, not mData.page. With no list, or with no Data (a null
        // region equals no number), nothing is found and the hint shows.
        var own = mFactoryModel.OpenFactoryInfoListValue is { } list ? list.selfinfo.Find(tree => tree.region_id == mData?.region && tree.page_id == list.totalpage) : null;
        mTime.Object.Active = own is not null;
        mTips.Active = own is null;
        if (own is null)
            mClock.Stop();
        else
            mClock.Begin(own.start_time, held => mTime.Text = $"占领时长: {TimeHelper.GetString(held)}");
    }

    /// <summary>Everybody finds his own tree there, or a free one.</summary>
    public void OnClickBody()
    {
        // Place 1 is sent whichever tree the player ends up seeing.
        if (mData is not null)
            mFactoryModel.DoCheckFactoryInfo(mData.region, mData.page, 1);
    }
}
