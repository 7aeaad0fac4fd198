namespace Sixfold.Engine;

/// <summary>Stacks its children by their measured sizes from its origin to the right and down, on request and at its own start.</summary>
public sealed class Table : Component
{
    /// <summary>One line across; else one child below the other. With lines of several it makes no difference.</summary>
    public bool IsAcross { get; set; }

    /// <summary>Children side by side before the next line begins; 0 keeps to one line.</summary>
    public int PerLine { get; set; }

    /// <summary>Between two children.</summary>
    public Vector2 Padding { get; set; }

    public bool SkipsHidden { get; set; } = true;

    protected internal override void OnStart() => Place();

    public void Place()
    {
        if (IsDestroyed)
            return;
        var children = new List<(SceneObject Child, Area Box)>();
        foreach (var child in Object.Children)
            if (child.Active || !SkipsHidden)
                children.Add((child, Widget.Measure(child, Object)));
        var perLine = PerLine > 0 ? PerLine : IsAcross ? Math.Max(1, children.Count) : 1;
        var widths = new float[perLine];
        for (var i = 0; i < children.Count; i++)
            widths[i % perLine] = MathF.Max(widths[i % perLine], children[i].Box.Size.X);

        var corner = Vector2.Zero;
        for (var first = 0; first < children.Count; first += perLine)
        {
            float height = 0;
            corner.X = 0;
            for (var i = first; i < Math.Min(first + perLine, children.Count); i++)
            {
                var (child, box) = children[i];
                child.Position += corner - new Vector2(box.Low.X, box.High.Y);
                corner.X += widths[i - first] + Padding.X;
                height = MathF.Max(height, box.Size.Y);
            }

            corner.Y -= height + Padding.Y;
        }
    }
}
