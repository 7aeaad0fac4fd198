namespace Sixfold.Engine;

public sealed partial class SceneObject
{
    Vector2 position;
    Vector2 scale = Vector2.One;
    float turn;
    bool isMirrored;
    Matrix3x2 toWorld = Matrix3x2.Identity;
    bool isMoved = true;

    /// <summary>In the parent's space, y up.</summary>
    public Vector2 Position
    {
        get => position;
        set => Change(ref position, value);
    }

    public float X
    {
        get => position.X;
        set => Position = position with { X = value };
    }

    public float Y
    {
        get => position.Y;
        set => Position = position with { Y = value };
    }

    /// <summary>Negative mirrors; 0 hides, and nothing there can be touched.</summary>
    public Vector2 Scale
    {
        get => scale;
        set => Change(ref scale, value);
    }

    /// <summary>Degrees, counter-clockwise.</summary>
    public float Turn
    {
        get => turn;
        set => Change(ref turn, value);
    }

    /// <summary>Turned by 180 degrees about its vertical axis.</summary>
    public bool IsMirrored
    {
        get => isMirrored;
        set => Change(ref isMirrored, value);
    }

    /// <summary>World space is 2 units high with the origin in the middle of the picture.</summary>
    public Vector2 WorldPosition
    {
        get => ToWorld.Translation;
        set => Position = parent is null ? value : parent.FromWorld(value);
    }

    public Matrix3x2 ToWorld
    {
        get
        {
            if (isMoved)
            {
                toWorld = parent is null ? ToParent : ToParent * parent.ToWorld;
                isMoved = false;
            }

            return toWorld;
        }
    }

    internal Matrix3x2 ToParent => Matrix3x2.CreateScale(isMirrored ? -scale.X : scale.X, scale.Y)
        * Matrix3x2.CreateRotation(turn * (MathF.PI / 180))
        * Matrix3x2.CreateTranslation(position);

    /// <summary>A world point in this object's space; the origin while a scale of 0 leaves no space.</summary>
    public Vector2 FromWorld(Vector2 point) => Matrix3x2.Invert(ToWorld, out var inverse) ? Vector2.Transform(point, inverse) : Vector2.Zero;

    /// <summary>A point of this object's space in the space of another.</summary>
    public Vector2 PointIn(SceneObject other, Vector2 point) => Vector2.Transform(point, ToSpaceOf(other));

    /// <summary>Straight up where the other lies above, so that whole units stay whole. All zero while a scale of 0 leaves no space.</summary>
    internal Matrix3x2 ToSpaceOf(SceneObject other)
    {
        var way = Matrix3x2.Identity;
        for (var place = this; place is not null; place = place.parent)
        {
            if (ReferenceEquals(place, other))
                return way;
            way *= place.ToParent;
        }

        return Matrix3x2.Invert(other.ToWorld, out var fromWorld) ? way * fromWorld : default;
    }

    /// <summary>Puts it under another parent without moving it on the picture; its own turn and scale stay.</summary>
    public void MoveInto(SceneObject target)
    {
        var place = WorldPosition;
        Parent = target;
        WorldPosition = place;
    }

    void Change<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value) || IsDestroyed)
            return;
        field = value;
        MarkMoved();
    }

    void MarkMoved()
    {
        if (isMoved)
            return;
        isMoved = true;
        Stage?.Changed();
        foreach (var child in Children)
            child.MarkMoved();
    }
}
