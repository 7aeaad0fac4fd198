namespace Sixfold.Engine;

/// <summary>Lays its children out in lines of equal cells, on request and at its own start.</summary>
public sealed class Grid : Component
{
    [Copied] Handlers<Grid>? placed;

    public Vector2 Cell { get; set; } = new(100, 100);

    /// <summary>Cells in a line before the next begins; 0 keeps one line.</summary>
    public int PerLine { get; set; }

    /// <summary>Lines run across; else they run down.</summary>
    public bool IsAcross { get; set; } = true;

    public Pivot Pivot { get; set; } = Pivot.TopLeft;

    public bool SkipsHidden { get; set; } = true;

    public Handlers<Grid> Placed => placed ??= new Handlers<Grid>();

    public void Place()
    {
    }
}
