namespace Sixfold;

/// <summary>The adventures that wait for a decision.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreMeeting")]
public sealed class UIExploreMeeting : SinglePopup<UIExploreMeeting>
{
    [Child("ScrollView/ListContent")] UIListContent mList;

    public static void Show() => OpenOne();

    protected override void OnStart()
    {
        mList.eventHandler = (_, adventure) =>
        {
            Close();
            UIExploreMeetSelector.Show((ExploreAdvValue)adventure!);
        };
        mList.DataProvider = new ListCollection(ModelManager.GetModel<ExploreModel>().Area.adventurelist);
        base.OnStart();
    }
}
