/*
 * Lays items out in a single row of fixed-width cells, converting between an item's index and its
 * x position for the recycling base class.
 */
namespace Sixfold;

/// <summary>One row.</summary>
[ForScripts]
public class UIListLayoutHorizontal : UIListLayout
{
    public int cellWidth = 100;

    protected override bool IsAcross => true;

    protected override float Span => cellWidth * mChildren.Count;

    /// <summary>
    /// A view 640 wide gets 7 + 2 cells of 100.
    /// </summary>
    protected override int CalculateChindrenCount() => (int)MathF.Ceiling(mWindow!.Size.X / cellWidth) + 2;

    protected override int CalculateIndex(Vector2 position) => (int)position.X / cellWidth;

    protected override Vector2 PositionOf(int index) => new(index * cellWidth, 0);

    protected override Vector2 ContentSize(Vector2 cell) => new(Count * cellWidth, cell.Y);
}
