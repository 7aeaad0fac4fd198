namespace Sixfold;

/// <summary>Where a long journey could lead.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreAreas")]
public sealed class UIExploreAreas : SinglePopup<UIExploreAreas>
{
    [Child("ScrollView/ListContent")] UIListContent mList;

    public static void Show() => OpenOne();

    protected override void OnStart()
    {
        var model = ModelManager.GetModel<ExploreModel>();
        mList.eventHandler = static (_, area) => UIExploreTimeSelector.Show(((ExploreNodeValue)area!).area_id);
        mList.DataProvider = new ListCollection(model.Area.arealist);
        this.Observe(model, ExploreEventType.EXPLORE_SUCCEED, _ =>
        {
            Close();
            UIExploreArea.Show();
        });
        base.OnStart();
    }
}
