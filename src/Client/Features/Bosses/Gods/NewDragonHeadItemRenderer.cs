/*
 * Draws a god's head, with the line shown while select is 1. A click goes out as CLICK_SELECT_ITEM
 * with the god as its data, unless select is other than 0, so the chosen one cannot be picked
 * again.
 */
namespace Sixfold;

/// <summary>A god that is there, to look at.</summary>
[ForScripts]
[OnTemplate("NewDragonBossBattle/NewDragonHeadItemRenderer")]
public sealed class NewDragonHeadItemRenderer : UIItemRenderer
{
    [Child("Head")] HeroHead mHead;
    [Child("Line")] SceneObject mLine;

    protected override void CommitData()
    {
        if (mData is not NewDragonBossData god)
            return;
        mHead.Show(god.draid);
        mLine.Active = god.select == 1;
    }

    protected override void OnClick()
    {
        if (mData is not NewDragonBossData { select: 0 })
            return;
        eventHandler?.Invoke(NewDragonBossBattlEventType.CLICK_SELECT_ITEM, mData);
    }
}
