namespace Sixfold.Engine;

/// <summary>
/// A rectangle that can be touched, apart from what is drawn. Works while nothing is drawn; not when inactive, scaled to 0 or outside a clip window.
/// </summary>
[ForScripts]
public sealed class TouchArea : Component
{
    /// <summary>Zero follows the widget of its object.</summary>
    public Vector2 Size;
    public Vector2 Centre;

    /// <summary>For what can't be taken back. Who touches the place where something has just closed still means that.</summary>
    public bool IsGuarded { get; set; }

    /// <summary>For what stands for something else after each touch, such as the next offer. Who touches it twice has not seen that yet.</summary>
    public bool IsRenewed { get; set; }

    /// <summary>In the object's space.</summary>
    public Area Area
    {
        get
        {
            if (Size != Vector2.Zero)
                return new Area(Centre, Size);
            return Object.Get<Widget>() is { } widget ? widget.Area with { Centre = widget.Area.Centre + Centre } : default;
        }
    }

    internal bool Contains(Vector2 world) => Matrix3x2.Invert(Object.ToWorld, out var inverse) && Area.Contains(Vector2.Transform(world, inverse));
}
