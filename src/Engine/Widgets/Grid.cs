namespace Sixfold.Engine;

/// <summary>Lays its children out in lines of equal cells, on request and at its own start. A child's origin is its cell's middle.</summary>
public sealed class Grid : Component
{
    [Copied] Handlers<Grid>? placed;

    public Vector2 Cell { get; set; } = new(100, 100);

    /// <summary>Cells in a line before the next begins; 0 keeps one line.</summary>
    public int PerLine { get; set; }

    /// <summary>Lines run across; else they run down.</summary>
    public bool IsAcross { get; set; } = true;

    /// <summary>Which cell middle of the whole grid lies at its origin: the first one, or the middle of all, or the last.</summary>
    public Pivot Pivot { get; set; } = Pivot.TopLeft;

    public bool SkipsHidden { get; set; } = true;

    public Handlers<Grid> Placed => placed ??= new Handlers<Grid>();

    protected internal override void OnStart() => Place();

    public void Place()
    {
        if (IsDestroyed)
            return;
        var count = 0;
        foreach (var child in Object.Children)
            if (child.Active || !SkipsHidden)
                count++;
        var perLine = PerLine > 0 ? PerLine : Math.Max(1, count);
        var last = new Vector2(Math.Min(count, perLine) - 1, (count - 1) / perLine);
        var start = Cell * (IsAcross ? last : new Vector2(last.Y, last.X)) * new Vector2((int)Pivot % 3, (int)Pivot / 3) / 2;
        var index = 0;
        foreach (var child in Object.Children)
        {
            if (!child.Active && SkipsHidden)
                continue;
            var (along, line) = (index % perLine, index / perLine);
            var cell = Cell * (IsAcross ? new Vector2(along, line) : new Vector2(line, along)) - start;
            child.Position = new Vector2(cell.X, -cell.Y);
            index++;
        }

        placed?.Invoke(this);
    }
}
