namespace Sixfold;

/// <summary>Where a long journey could lead.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreAreas")]
public sealed class UIExploreAreas : JourneyPopup<UIExploreAreas>
{
    [Child("ScrollView/ListContent")] UIListContent mList;

    ExploreModel mModel;

    public void OnTotal() => Tell(ExploreEventType.CLICK_TOTAL);

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<ExploreModel>();
        mList.eventHandler = Tell;
        this.Observe(mModel, ExploreEventType.EXPLORE_SUCCEED, _ => Draw());
        this.Observe(mModel, ExploreEventType.INIT_SUCCEED, _ => Draw());
        Draw();
        base.OnStart();
    }

    /// <summary>Whoever is on the way sees how it goes, also when the answer that began it was lost.</summary>
    void Draw()
    {
        if (mModel.Area.area_id == 0)
        {
            mList.DataProvider = new ListCollection(mModel.Area.arealist);
            return;
        }

        Close();
        UIExploreArea.Show(onTrigger);
    }
}
