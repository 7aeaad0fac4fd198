/*
 * Lists the guild's news from the ListCollection that it gets as data; anything else leaves the
 * list without rows and shows the empty label.
 */
namespace Sixfold;

/// <summary>What has happened in the guild.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyDynamicWin")]
public sealed class ArmyDynamicWin : GuildWindow
{
    [Child("ScrollView/ListContent")] UIListContent mListContent;
    [Child("Empty")] Label mEmpty;

    protected override void CommitData()
    {
        mListContent.DataProvider = mData as ListCollection;
        mEmpty.Object.Active = mData is not ListCollection { Count: > 0 };
    }
}
