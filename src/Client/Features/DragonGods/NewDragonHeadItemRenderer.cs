/*
 * Draws the head of one living god, with a line on the one in view, and reports a touch to the
 * handler that NewDragonBossBattleCanvas sets.
 */
namespace Sixfold;

/// <summary>A god that is there, to look at.</summary>
[ForScripts]
[OnTemplate("NewDragonBossBattle/NewDragonHeadItemRenderer")]
public sealed class NewDragonHeadItemRenderer : Cell<NewDragonBossData>
{
    [Child("Head")] HeroHead mHead;
    [Child("Line")] SceneObject mLine;

    protected override void Show(NewDragonBossData god)
    {
        mHead.Show(god.draid);
        mLine.Active = god.select == 1;
    }

    protected override void OnClick()
    {
        // Lets through a head with a record whose select is 0; touching the god already in view
        // asks nothing.
        if (Record is not { select: 0 })
            return;
        eventHandler?.Invoke(NewDragonBossBattlEventType.CLICK_SELECT_ITEM, Record);
    }
}
