namespace Sixfold;

/// <summary>The last fights on the way, each to be seen again.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreReport")]
public sealed class UIExploreReport : SinglePopup<UIExploreReport>
{
    [Child("ScrollView/ListContent")] UIListContent mList;

    public static void Show() => OpenOne();

    protected override void OnStart()
    {
        var model = ModelManager.GetModel<ExploreModel>();
        this.Observe(model, ExploreEventType.INIT_REPORT_SUCCEED, _ => mList.DataProvider = new ListCollection(model.Reports));
        model.DoInitReport();
        base.OnStart();
    }
}
