namespace Sixfold;

/// <summary>The last fights on the way, each to be seen again.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreReport")]
public sealed class UIExploreReport : JourneyPopup<UIExploreReport>
{
    [Child("ScrollView/ListContent")] UIListContent mList;

    protected override void OnStart()
    {
        var model = ModelManager.GetModel<ExploreModel>();
        mList.eventHandler = Tell;
        this.Observe(model, ExploreEventType.INIT_REPORT_SUCCEED, _ => mList.DataProvider = new ListCollection(model.Reports));
        model.DoInitReport();
        base.OnStart();
    }
}
