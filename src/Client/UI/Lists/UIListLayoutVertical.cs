/*
 * Stacks items downwards in one column, converting between index and y position by a step taken
 * from the window when there is one.
 */
namespace Sixfold;

/// <summary>One column.</summary>
[ForScripts]
public class UIListLayoutVertical : UIListLayout
{
    public int cellHeight = 100;

    protected override bool IsAcross => false;

    int Step => mWindow?.WholeStep(cellHeight) ?? cellHeight;

    protected override float Span => Step * mChildren.Count;

    protected override int CalculateChindrenCount() => (int)MathF.Ceiling(mWindow!.Size.Y / Step) + 2;

    /// <summary>
    /// Rows run to negative y, so Abs restores the index: -250 at step 100 gives 2.
    /// </summary>
    protected override int CalculateIndex(Vector2 position) => Math.Abs((int)position.Y / Step);

    protected override Vector2 PositionOf(int index) => new(0, -index * Step);

    protected override float Margin(Vector2 cell) => Math.Max(0, Step - cell.Y) / 2;

    protected override Vector2 ContentSize(Vector2 cell) => new(cell.X, Count * Step);
}
