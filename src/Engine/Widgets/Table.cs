namespace Sixfold.Engine;

/// <summary>Stacks its children by their measured sizes.</summary>
public sealed class Table : Component
{
    [Copied] Handlers<Table>? placed;

    public bool IsAcross { get; set; }

    public int PerLine { get; set; }

    public Vector2 Padding { get; set; }

    public bool SkipsHidden { get; set; } = true;

    public Handlers<Table> Placed => placed ??= new Handlers<Table>();

    public void Place()
    {
    }
}
