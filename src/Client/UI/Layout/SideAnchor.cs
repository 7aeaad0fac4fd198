/*
 * Places an object at a side or corner of the `Box` that a derived class supplies, moved by
 * `offset`. `OnStart` does it once and then disables the component, so whoever changes the box,
 * `side` or `offset` later has to call `Reposition`.
 */
namespace Sixfold;

/// <summary>Puts its object once on a side or corner of a box.</summary>
[ForScripts]
public abstract class SideAnchor : Component
{
    /// <summary>The Only sides keep the other coordinate.</summary>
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

    /// <summary>In the space of the object's parent.</summary>
    protected abstract Area Box { get; }

    protected override void OnStart()
    {
        Reposition();
        Enabled = false;
    }

    public void Reposition()
    {
        // For a box from (0, 0) to (100, 40) and an offset of (5, -5), Right gives (100, 20) and
        // so (105, 15). OnlyTop takes just the height from the box: an object at x 30 comes to
        // (35, 35). High.Y is the top edge.
        var (box, present) = (Box, Object.Position);
        Object.Position = offset + side switch
        {
            Side.BottomLeft => box.Low,
            Side.Left => new Vector2(box.Low.X, box.Centre.Y),
            Side.TopLeft => new Vector2(box.Low.X, box.High.Y),
            Side.Top => new Vector2(box.Centre.X, box.High.Y),
            Side.TopRight => box.High,
            Side.Right => new Vector2(box.High.X, box.Centre.Y),
            Side.BottomRight => new Vector2(box.High.X, box.Low.Y),
            Side.Bottom => new Vector2(box.Centre.X, box.Low.Y),
            Side.Center => box.Centre,
            Side.OnlyTop => present with { Y = box.High.Y },
            Side.OnlyBottom => present with { Y = box.Low.Y },
            Side.OnlyLeft => present with { X = box.Low.X },
            Side.OnlyRight => present with { X = box.High.X },
            _ => present,
        };
    }
}
