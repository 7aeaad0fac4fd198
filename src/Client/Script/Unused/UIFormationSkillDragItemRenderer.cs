namespace Sixfold;

/// <summary>A skill that can be dragged to another place. It only asks for the change, and goes back.</summary>
public sealed class UIFormationSkillDragItemRenderer : DragItem
{
    const int usualDepth = 4;
    const int draggedDepth = 10;

    protected override void OnDragStarted()
    {
        Object.Get<Sprite>()?.Depth = draggedDepth;
        base.OnDragStarted();
    }

    protected override void OnDropped(SceneObject? target)
    {
        var from = OldParent?.Get<UIFormationSkillDragDropSurface>();
        base.OnDropped(null);
        Object.Position = Vector2.Zero;
        Object.Get<Sprite>()?.Depth = usualDepth;
        if (from is not null && target?.GetAbove<UIFormationSkillDragDropSurface>() is { } to)
            ModelManager.GetModel<FormationModel>().NotifyAnObserver(FormationEventType.EVOLUTION_CHANGE_SKILL, $"{from.position}|{to.position}");
    }
}
