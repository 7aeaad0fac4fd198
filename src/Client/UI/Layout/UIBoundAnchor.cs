/*
 * Measures the parent in its own space when the component starts, places the object by that box
 * and disables itself, so later changes to the parent need a call to Reposition.
 */
namespace Sixfold;

/// <summary>Puts its object once on a side or corner of everything its parent shows.</summary>
[ForScripts]
public class UIBoundAnchor : Component
{
    /// <summary>
    /// Sides.Place gets the number, so the order must match its cases.
    /// </summary>
    public enum Side
    {
        BottomLeft,
        Left,
        TopLeft,
        Top,
        TopRight,
        Right,
        BottomRight,
        Bottom,
        Center,
        OnlyTop,
        OnlyBottom,
        OnlyLeft,
        OnlyRight,
    }

    public Side side = Side.Top;
    public Vector2 offset;

    protected override void OnStart()
    {
        Reposition();
        Enabled = false;
    }

    public void Reposition()
    {
        var box = Object.Parent is { } parent ? Widget.Measure(parent, parent) : default;
        Object.Position = Sides.Place((int)side, box, Object.Position) + offset;
    }
}
