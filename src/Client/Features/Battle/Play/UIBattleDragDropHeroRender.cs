/*
 * Keeps slot numbers, depths and places on the screen in step while cards are dragged.
 * OnDragStarted raises the card and saves where it stood; OnDropped looks for another card first,
 * then for a free surface, and otherwise glides back to savePosition without telling the handler.
 */
namespace Sixfold;

/// <summary>Lets an own card be dragged: dropped on another one they change places, on an empty place it moves there.</summary>
[ForScripts]
public sealed class UIBattleDragDropHeroRender : DragItem
{
    const float time = 0.2f;

    public int position;
    public Vector2 savePosition;

    /// <summary>Hears which two slots have changed places, as "pos1" and "pos2".</summary>
    public EventHandler? handler;

    protected override void OnDragStarted()
    {
        Object.Get<UIBattleHalfBodyRender>()?.BeTopDepth();
        savePosition = Object.Position;
        base.OnDragStarted();
    }

    protected override void OnDropped(SceneObject? target)
    {
        var card = Object.Get<UIBattleHalfBodyRender>();
        // Undoes the raising first, so that the swap below doesn't pass the drag's depth on to the
        // other card.
        card?.ResetDepth();
        if (target?.Get<UIBattleDragDropHeroRender>() is { } other)
        {
            if (card is not null && other.Object.Get<UIBattleHalfBodyRender>() is { } otherCard)
                (card.Depth, otherCard.Depth) = (otherCard.Depth, card.Depth);
            (position, other.position) = (other.position, position);
            Move.Begin(Object, time, other.Object.Position);
            Move.Begin(other.Object, time, savePosition);
            // The numbers are already swapped: a card from slot 2 dropped on slot 5 tells pos1 = 5
            // and pos2 = 2.
            Tell(position, other.position);
        }
        else if (target?.Get<UIBattleDragDropSurface>() is { } surface)
        {
            card?.Depth = surface.depth;
            // Saved before it is overwritten, as Tell needs the slot that was left.
            var before = position;
            position = surface.position;
            Move.Begin(Object, time, surface.Object.Position);
            Tell(position, before);
        }
        else
        {
            Move.Begin(Object, time, savePosition);
        }
    }

    void Tell(int now, int before) => handler?.Invoke(new ASObject { ["pos1"] = now, ["pos2"] = before });
}
