/*
 * Shows the ranking of players or guilds in one shared list. A tab that goes on asks the model,
 * and the event of the answer fills the list through Show with the row template for that kind.
 */
namespace Sixfold;

/// <summary>Who has most points in the siege: people, and guilds.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarRank")]
public sealed class GroupWarRank : SiegePopup
{
    public Template person;
    public Template guild;

    [Child("ScrollView/ListContent")] UIListContent mContent;
    [Child("Empty")] SceneObject mEmpty;

    static GroupWarModel Model => ModelManager.GetModel<GroupWarModel>();

    protected override void OnStart()
    {
        this.Observe(Model, GroupWarEventType.GET_PLAYER_RANK_SUCCEED, people => Show((List<GroupWarPlayerRankValue>)people!, person));
        this.Observe(Model, GroupWarEventType.GET_FAMILY_RANK_SUCCEED, guilds => Show((List<GroupWarFamilyRankValue>)guilds!, guild));
    }

    public void OnTab(Toggle tab)
    {
        // The tab that goes off is ignored, or its list would be asked for too.
        if (!tab.IsOn)
            return;
        if (tab.Object.Name == "Family")
            Model.DoGetFamilyRank();
        else
            Model.DoGetPlayerRank();
    }

    void Show(System.Collections.ICollection rows, Template row)
    {
        // Both kinds share mContent, so the template has to change along with the rows.
        mContent.ItemRenderer = row;
        mContent.DataProvider = new ListCollection(rows);
        mEmpty.Active = rows.Count == 0;
    }
}
