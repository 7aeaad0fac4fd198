/*
 * Asks the model for the reports of past fights and lists them when they arrive, or shows the
 * Nothing object if there are none.
 */
namespace Sixfold;

/// <summary>The last fights on the way, each to be seen again.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreReport")]
public sealed class UIExploreReport : JourneyPopup<UIExploreReport>
{
    [Child("ScrollView/ListContent")] UIListContent mList;
    [Child("Nothing")] SceneObject mNothing;

    protected override void OnStart()
    {
        var model = ModelManager.GetModel<ExploreModel>();
        mList.eventHandler = Tell;
        this.Observe(model, ExploreEventType.INIT_REPORT_SUCCEED, _ => Draw(model.Reports));
        // Asked only after the observer is in place, so that the answer finds a listener.
        model.DoInitReport();
        base.OnStart();
    }

    void Draw(List<ExploreReportValue> reports)
    {
        mNothing.Active = reports.Count == 0;
        mList.DataProvider = new ListCollection(reports);
    }
}
