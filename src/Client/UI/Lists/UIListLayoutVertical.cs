namespace Sixfold;

/// <summary>One column.</summary>
[ForScripts]
public class UIListLayoutVertical : UIListLayout
{
    public int cellHeight = 100;

    protected override bool IsAcross => false;

    protected override float Span => cellHeight * mChildren.Count;

    protected override int CalculateChindrenCount() => (int)MathF.Ceiling(mWindow!.Size.Y / cellHeight) + 2;

    protected override int CalculateIndex(Vector2 position) => Math.Abs((int)position.Y / cellHeight);

    protected override Vector2 PositionOf(int index) => new(0, -index * cellHeight);

    protected override Vector2 ContentSize(Vector2 cell) => new(cell.X, Count * cellHeight);
}
