namespace Sixfold;

/// <summary>The adventures that wait for a decision.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreMeeting")]
public sealed class UIExploreMeeting : JourneyPopup<UIExploreMeeting>
{
    [Child("ScrollView/ListContent")] UIListContent mList;

    protected override void OnStart()
    {
        mList.eventHandler = (wish, adventure) =>
        {
            Close();
            Tell(wish, adventure);
        };
        mList.DataProvider = new ListCollection(ModelManager.GetModel<ExploreModel>().Area.adventurelist);
        base.OnStart();
    }
}
