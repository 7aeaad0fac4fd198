/*
 * Lists the log entries it is given, in a new collection each time. Null gives an empty list, and
 * closing only hides the panel.
 */
namespace Sixfold;

/// <summary>Who has taken which place lately.</summary>
[ForScripts]
[OnTemplate("Copper/CopperModule", "CopperMsg")]
public sealed class CopperMsgPanelController : DataView<List<CopperMsgVO>>
{
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    protected override void CommitData() => mListContent.DataProvider = new ListCollection(mData ?? []);

    public void OnClickClose() => Object.Active = false;
}
