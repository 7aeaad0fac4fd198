/*
 * Takes the list out of the info record and hands it to the item renderer below; other data
 * changes nothing.
 */
namespace Sixfold;

/// <summary>What each god wants before it comes.</summary>
[ForScripts]
[OnTemplate("NewDragonBossBattle/NewDragonBossBattleModule", "Kinds")]
public sealed class NewDragonBossInfoCanvas : UIItemRenderer
{
    protected override void CommitData()
    {
        if (mData is NewDragonBossInfoData info)
            Object.GetBelow<NewDragonBossInfoItemRenderer>(true).ShowEach(info.listvo);
    }
}
