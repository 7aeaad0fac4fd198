namespace Sixfold.Engine;

/// <summary>Something with a size that may draw. A plain one draws nothing and serves as a measure.</summary>
public class Widget : Component, IFading
{
    [Copied] Vector2 size = new(100, 100);
    [Copied] Pivot pivot = Pivot.Centre;
    [Copied] int depth;
    [Copied] Colour tint = Colour.White;
    [Copied] float alpha = 1;

    /// <summary>In whole units; fractions are cut.</summary>
    public Vector2 Size
    {
        get => size;
        set => Set(ref size, new Vector2(MathF.Truncate(value.X), MathF.Truncate(value.Y)));
    }

    public Pivot Pivot
    {
        get => pivot;
        set => Set(ref pivot, value);
    }

    /// <summary>Order within the panel; equal ones lie in tree order.</summary>
    public int Depth
    {
        get => depth;
        set => Set(ref depth, value);
    }

    public Colour Tint
    {
        get => tint;
        set => Set(ref tint, value);
    }

    public float Alpha
    {
        get => alpha;
        set => Set(ref alpha, value);
    }

    /// <summary>Its rectangle in its object's space.</summary>
    public Area Area => new(Size * new Vector2(0.5f - (int)pivot % 3 * 0.5f, (int)pivot / 3 * 0.5f - 0.5f), Size);

    /// <summary>The box of all shown widgets at or below an object, in the space of another; empty at the origin when there are none.</summary>
    public static Area Measure(SceneObject tree, SceneObject space) => default;

    protected void Set<T>(ref T field, T value)
    {
        if (IsDestroyed || EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Object?.Stage?.Changed();
    }
}
