/*
 * Lets the player rearrange own cards between the walk-in and the start button. StartDesign lays a
 * drop surface on each slot and makes the live cards draggable; ChangePosition records each
 * exchange; OnClickStart takes the aids away through FinishDesign and only then asks the model for
 * the battle.
 */
namespace Sixfold;

/// <summary>Before a wave that waits for the start button, own cards can be dragged to other places.</summary>
public abstract partial class FightController
{
    static readonly Vector2 cardSize = new(150, 170);

    void StartDesign()
    {
        mStart.Object.Active = true;
        for (var pos = 1; pos <= Slots; pos++)
        {
            var card = mOwnerCards[pos].Live();
            // Empty slots get a surface too, with no card to show, so that a card can be moved
            // there.
            if (Make("BattleDragDropSurface", ownerTransform)?.Get<UIBattleDragDropSurface>() is { } surface)
            {
                surface.Object.Position = sceneController.GetBottomCardPosition(pos);
                (surface.position, surface.depth, surface.itemRenderer) = (pos, DepthOf(pos, BattleDirection.Owner), card?.Object);
            }

            if (card is null)
                continue;
            var area = card.Object.Add<TouchArea>();
            (area.Centre, area.Size) = (card.root.Position, cardSize);
            var item = card.Object.Add<UIBattleDragDropHeroRender>();
            (item.position, item.handler) = (pos, ChangePosition);
        }
    }

    void FinishDesign()
    {
        foreach (var surface in ownerTransform.GetBelow<UIBattleDragDropSurface>())
            surface.Object.Destroy();
        for (var pos = 1; pos <= Slots; pos++)
        {
            if (mOwnerCards[pos].Live() is not { } card)
                continue;
            // An exchange only swaps array entries, so each card is put on its slot's place here.
            card.SetPosition(sceneController.GetBottomCardPosition(pos));
            card.Object.Get<TouchArea>()?.Destroy();
            card.Object.Get<UIBattleDragDropHeroRender>()?.Destroy();
        }
    }

    public void OnClickStart()
    {
        FinishDesign();
        mStart.Object.Active = false;
        Model.DoBattle();
    }

    /// <summary>
    /// Array and army must agree, so both are swapped: with 2 and 5, the hero at 2 goes to 5, the
    /// one at 5 to 2, and others stay.
    /// </summary>
    void ChangePosition(object? data)
    {
        if (data is not ASObject change)
            return;
        var (first, second) = (change.Int("pos1"), change.Int("pos2"));
        (mOwnerCards[first], mOwnerCards[second]) = (mOwnerCards[second], mOwnerCards[first]);
        foreach (var hero in Model.GetOwnerArmy() ?? [])
            hero.pos = hero.pos == first ? second : hero.pos == second ? first : hero.pos;
    }
}
