namespace Sixfold.Engine;

/// <summary>Can be dragged out of its place and dropped on another object.</summary>
public class DragItem : Component
{
    /// <summary>Drags a copy and leaves the original where it is.</summary>
    public bool Copies;

    /// <summary>Where it came from.</summary>
    public SceneObject? OldParent { get; internal set; }

    protected internal virtual void OnDragStarted()
    {
    }

    /// <summary>Released over an object, or over none.</summary>
    protected internal virtual void OnDropped(SceneObject? target)
    {
    }
}
