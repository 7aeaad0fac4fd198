namespace Sixfold.Engine;

/// <summary>
/// Can be dragged out of its place and dropped on another object. While it moves it lies above everything and can't be touched.
/// Replaced steps call the base for what every item does.
/// </summary>
public class DragItem : Component
{
    /// <summary>Drags a copy and leaves the original where it is.</summary>
    public bool Copies;

    int oldIndex;
    Vector2 oldPosition;
    bool isCopy;

    // The layer above has no scale of its own, so the item takes over what lay between.
    float lifted = 1;

    /// <summary>Where it came from.</summary>
    public SceneObject? OldParent { get; internal set; }

    /// <summary>Lifts the item out of its place.</summary>
    protected internal virtual void OnDragStarted()
    {
        SetTouchable(false);
        var before = Object.ToWorld.GetDeterminant();
        Object.MoveInto(Object.Stage!.DragLayer);
        var after = Object.ToWorld.GetDeterminant();
        lifted = after != 0 && before != 0 ? MathF.Sqrt(MathF.Abs(before / after)) : 1;
        Object.Scale *= lifted;
    }

    /// <summary>Released over an object, or over none. The item lies under its old parent again, where it was let go.</summary>
    protected internal virtual void OnDropped(SceneObject? target)
    {
        if (isCopy)
        {
            Object.Destroy();
            return;
        }

        if (target?.GetAbove<DropContainer>() is { } container)
            Object.MoveInto(container.To.Live() ?? container.Object);
        else
            Object.Position = oldPosition;
        PlaceAround(OldParent);
        PlaceAround(Object.Parent);
    }

    /// <summary>The item that moves: this one, or its copy.</summary>
    internal DragItem? Begin()
    {
        var moving = this;
        if (Copies)
        {
            moving = Object.Copy(Object.Parent, Object.Name).Get<DragItem>()!;
            moving.isCopy = true;
        }

        moving.OldParent = Object.Parent;
        moving.oldIndex = moving.Object.Index;
        moving.oldPosition = moving.Object.Position;
        Stage.Guard(moving, static item => ((DragItem)item).OnDragStarted());
        return moving.Live();
    }

    internal void MoveBy(Vector2 units) => Object.Position += PictureSpace.Way(units, Object.Parent);

    internal void End(SceneObject? target)
    {
        var isLifted = ReferenceEquals(Object.Parent, Object.Stage?.DragLayer);
        if (isLifted && OldParent == null)
        {
            // Its screen was closed meanwhile, and it with it.
            Object.Destroy();
            return;
        }

        if (isLifted && OldParent.Live() is { } parent)
        {
            Object.Scale /= lifted;
            Object.MoveInto(parent);
            Object.Index = oldIndex;
        }

        SetTouchable(true);
        try
        {
            OnDropped(target);
        }
        catch (Exception exception)
        {
            Log.Error($"{GetType().Name} failed at being dropped", exception);
        }
    }

    void SetTouchable(bool touchable)
    {
        foreach (var component in Object.Components)
            if (component is TouchArea or DragForwarder)
                component.Enabled = touchable;
    }

    static void PlaceAround(SceneObject? place)
    {
        place.Live()?.Get<Grid>()?.Place();
        place.Live()?.Get<Table>()?.Place();
    }
}
