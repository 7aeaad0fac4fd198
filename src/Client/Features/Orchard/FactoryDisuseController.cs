namespace Sixfold;

/// <summary>The last page of a region: small trees for everybody, shown as one.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryDisuseView")]
public sealed class FactoryDisuseController : Controller
{
    [Child("Center/Time")] Label mTime;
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
        if (mFactoryModel.OpenFactoryInfoListValue is { } list && list.selfinfo.FirstOrDefault() is { } own && own.region_id == mData?.region && own.page_id == list.totalpage)
        {
            mClock.Begin(own.start_time, held => mTime.Text = $"占领时长: {TimeHelper.GetString(held)}");
            return;
        }

        mClock.Stop();
        mTime.Text = "";
    }

    /// <summary>Everybody finds his own tree there, or a free one.</summary>
    public void OnClickBody()
    {
        if (mData is not null)
            mFactoryModel.DoCheckFactoryInfo(mData.region, mData.page, 1);
    }
}
