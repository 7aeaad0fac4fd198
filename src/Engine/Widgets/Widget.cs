namespace Sixfold.Engine;

/// <summary>Something with a size that may draw. A plain one draws nothing and serves as a measure. Disabled it is not drawn.</summary>
[ForScripts]
public class Widget : Component, IFading
{
    [Copied] Vector2 size = new(100, 100);
    [Copied] Pivot pivot = Pivot.Centre;
    [Copied] int depth;
    [Copied] Colour tint = Colour.White;
    [Copied] float alpha = 1;

    /// <summary>Raised with each new value, so that what was worked out from them is kept until then.</summary>
    private protected int Changes { get; private set; }

    /// <summary>In whole units; fractions are cut.</summary>
    public virtual Vector2 Size
    {
        get => size;
        set => Set(ref size, new Vector2(MathF.Truncate(value.X), MathF.Truncate(value.Y)));
    }

    public float Width
    {
        get => Size.X;
        set => Size = Size with { X = value };
    }

    public float Height
    {
        get => Size.Y;
        set => Size = Size with { Y = value };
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
        set
        {
            if (Set(ref depth, value))
                Object?.Stage?.TreeChanged();
        }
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
    public Area Area
    {
        get
        {
            var present = Size;
            return new Area(present * new Vector2(0.5f - (int)pivot % 3 * 0.5f, (int)pivot / 3 * 0.5f - 0.5f), present);
        }
    }

    /// <summary>The image it takes its picture from.</summary>
    internal virtual Image? Source => null;

    internal virtual void Draw(Painter painter)
    {
    }

    /// <summary>
    /// The box of all shown widgets at or below an object, in the space of another; empty at the origin when there are none.
    /// Whether the object itself is shown does not matter.
    /// </summary>
    public static Area Measure(SceneObject tree, SceneObject space)
    {
        var box = new Box();
        box.Add(tree, tree.ToSpaceOf(space));
        return box.Area;
    }

    /// <summary>True when the value is a new one.</summary>
    protected bool Set<T>(ref T field, T value)
    {
        if (IsDestroyed || EqualityComparer<T>.Default.Equals(field, value))
            return false;
        field = value;
        Changes++;
        Object?.Stage?.Changed();
        return true;
    }

    struct Box()
    {
        Vector2 low = new(float.MaxValue);
        Vector2 high = new(float.MinValue);

        public readonly Area Area => low.X > high.X ? default : Area.Between(low, high);

        public void Add(SceneObject tree, in Matrix3x2 toSpace)
        {
            foreach (var component in tree.Components)
                if (component is Widget { Enabled: true } widget)
                    Add(widget.Area, toSpace);
            foreach (var child in tree.Children)
                if (child.Active)
                    Add(child, child.ToParent * toSpace);
        }

        void Add(Area area, in Matrix3x2 toSpace)
        {
            Add(Vector2.Transform(area.Low, toSpace));
            Add(Vector2.Transform(area.High, toSpace));
            Add(Vector2.Transform(new Vector2(area.Low.X, area.High.Y), toSpace));
            Add(Vector2.Transform(new Vector2(area.High.X, area.Low.Y), toSpace));
        }

        void Add(Vector2 corner)
        {
            low = Vector2.Min(low, corner);
            high = Vector2.Max(high, corner);
        }
    }
}
