/*
 * Lists the difficulties of one activity type and passes the events of its rows on to the owner.
 * The type comes from the record's dungeon_id, by which the model gathers the rows.
 */
namespace Sixfold;

/// <summary>The difficulties of a kind of activity.</summary>
[ForScripts]
[OnTemplate("Dungeon/DungeonNewFightSelect")]
public sealed class DungeonNewFightSelect : DataView<FubenActivityListVO>
{
    [Child("Background/ScrollView/ListContent")] UIListContent listContent;
    [Child("Background/Titel/TitelLabel")] Label titel;

    /// <summary>Hears what the rows tell.</summary>
    public TypeEventHandler? eventHandler;

    protected override void OnStart()
    {
        // The handler is read at the time of the event, so an owner may set it after this popup
        // has started.
        listContent.eventHandler = (type, data) => eventHandler?.Invoke(type, data);
        base.OnStart();
    }

    protected override void CommitData()
    {
        var rows = ModelManager.GetModel<DungeonModel>().GetXmlActivityDungeonListCollectByType(mData?.dungeon_id ?? 0);
        // The title is the first row's name, or empty without rows.
        titel.Text = rows.Count > 0 ? ((DungeonActivityValue)rows[0]!).xml.name : "";
        listContent.DataProvider = rows;
    }

    public void OnGoBack() => Object.Destroy();
}
