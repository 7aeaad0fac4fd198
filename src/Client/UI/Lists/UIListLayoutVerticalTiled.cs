/*
 * Places items row by row, left to right and then downwards, in a fixed number of columns.
 * PositionOf and CalculateIndex must stay inverses, since the base class looks up a cell's item
 * from its position.
 */
namespace Sixfold;

/// <summary>A grid of so many columns that scrolls up and down.</summary>
[ForScripts]
public class UIListLayoutVerticalTiled : UIListLayout
{
    public int cellWidth = 100;
    public int cellHeight = 100;
    public int columnLimit = 2;

    /// <summary>From one row to the next.</summary>
    internal int Step => mWindow?.WholeStep(cellHeight) ?? cellHeight;

    protected override bool IsAcross => false;

    protected override bool IsGrid => true;

    protected override float Span => (float)Step * mChildren.Count / columnLimit;

    protected override int CalculateChindrenCount() => columnLimit * ((int)MathF.Ceiling(mWindow!.Size.Y / Step) + 2);

    /// <summary>
    /// With two columns and steps of 100, (100, -200) gives 1 + 2 * 2 = 5.
    /// </summary>
    protected override int CalculateIndex(Vector2 position) =>
        (int)position.X / cellWidth + Math.Abs((int)position.Y / Step) * columnLimit;

    protected override Vector2 PositionOf(int index) => new(cellWidth * (index % columnLimit), -Step * (index / columnLimit));

    protected override float Margin(Vector2 cell) => Math.Max(0, Step - cell.Y) / 2;

    /// <summary>
    /// Adding columnLimit - 1 rounds up: 5 items in 2 columns need 3 rows.
    /// </summary>
    protected override Vector2 ContentSize(Vector2 cell) =>
        new(columnLimit * cellWidth, (Count + columnLimit - 1) / columnLimit * Step);
}
