namespace Sixfold;

/// <summary>An item that changes places with the one it is dropped on.</summary>
[ForScripts]
public class ExchangeDragDropItem : DragItem
{
    /// <summary>Put on a drop surface in its place.</summary>
    public Template? prefab;

    /// <summary>Where the other item goes.</summary>
    public Vector2 posorign;

    protected override void OnDropped(SceneObject? target)
    {
        if (target?.Get<DropSurface>() is not null && prefab is not null)
        {
            prefab.Make(target).WorldPosition = Object.WorldPosition;
            Object.Destroy();
            return;
        }

        base.OnDropped(target);
        if (Object.Live() is null || target?.GetAbove<DropContainer>() is null || target.GetAbove<DragItem>() is not { } other || ReferenceEquals(other, this))
            return;
        Object.Position = other.Object.Position;
        other.Object.Position = posorign;
    }
}
