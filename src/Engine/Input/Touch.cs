namespace Sixfold.Engine;

/// <summary>What happened to the pointer over an object.</summary>
public enum TouchKind
{
    Pressed,
    Released,
    DragStarted,
    Dragged,
    DragEnded,
    Wheel,
    Entered,
    Left,
}

/// <summary>One event of the pointer at its target.</summary>
/// <param name="World">Where, in world space.</param>
/// <param name="Moved">Units since the last event; for the wheel its turn in notches.</param>
public readonly record struct Touch(TouchKind Kind, SceneObject Target, Vector2 World, Vector2 Moved);

/// <summary>A component that hears the pointer events of its object. Having one with drags makes the object take drags.</summary>
public interface ITouched
{
    bool TakesDrags => false;

    void OnTouch(Touch touch);
}
