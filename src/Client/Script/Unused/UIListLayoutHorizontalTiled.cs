/*
 * Fills columns from top to bottom, then goes right; PositionOf and CalculateIndex must stay
 * inverse to each other.
 */
namespace Sixfold;

/// <summary>A grid of so many rows that scrolls sideways.</summary>
[ForScripts]
public class UIListLayoutHorizontalTiled : UIListLayout
{
    public int cellWidth = 100;
    public int cellHeight = 100;
    public int rowLimit = 2;

    protected override bool IsAcross => true;

    protected override bool IsGrid => true;

    protected override float Span => (float)cellWidth * mChildren.Count / rowLimit;

    /// <summary>
    /// A window 450 wide with cells of 100 gives 5 + 2 columns, so 14 cells in two rows.
    /// </summary>
    protected override int CalculateChindrenCount() => rowLimit * ((int)MathF.Ceiling(mWindow!.Size.X / cellWidth) + 2);

    /// <summary>
    /// Y runs negative downwards, hence Abs: (250, -150) gives 1 + 2 * 2 = 5.
    /// </summary>
    protected override int CalculateIndex(Vector2 position) =>
        Math.Abs((int)position.Y / cellHeight) + rowLimit * ((int)position.X / cellWidth);

    protected override Vector2 PositionOf(int index) => new(cellWidth * (index / rowLimit), -cellHeight * (index % rowLimit));

    /// <summary>
    /// Rounds up to whole columns: 5 entries in two rows are 300 wide.
    /// </summary>
    protected override Vector2 ContentSize(Vector2 cell) =>
        new((Count + rowLimit - 1) / rowLimit * cellWidth, cellHeight * rowLimit);
}
