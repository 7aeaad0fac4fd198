/*
 * Lists the adventures that ExploreModel holds and redraws them on MEETING_SUCCEED or
 * INIT_SUCCEED, or closes once none is left.
 */
namespace Sixfold;

/// <summary>The adventures that wait for a decision.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreMeeting")]
public sealed class UIExploreMeeting : JourneyPopup<UIExploreMeeting>
{
    [Child("ScrollView/ListContent")] UIListContent mList;

    /// <summary>It stays open for the next one.</summary>
    protected override void OnStart()
    {
        var model = ModelManager.GetModel<ExploreModel>();
        mList.eventHandler = Tell;
        this.Observe(model, ExploreEventType.MEETING_SUCCEED, _ => Draw(model.Advs));
        this.Observe(model, ExploreEventType.INIT_SUCCEED, _ => Draw(model.Advs));
        // The popup sends no request of its own, so the first picture comes from what the model
        // already holds.
        Draw(model.Advs);
        base.OnStart();
    }

    void Draw(List<ExploreAdvValue> adventures)
    {
        if (adventures.Count == 0)
            Close();
        else
            mList.DataProvider = new ListCollection(adventures);
    }
}
