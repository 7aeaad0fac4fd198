namespace Sixfold;

/// <summary>A grid of so many columns that scrolls up and down.</summary>
[ForScripts]
public class UIListLayoutVerticalTiled : UIListLayout
{
    public int cellWidth = 100;
    public int cellHeight = 100;
    public int columnLimit = 2;

    protected override bool IsAcross => false;

    protected override bool IsGrid => true;

    protected override float Span => (float)cellHeight * mChildren.Count / columnLimit;

    protected override int CalculateChindrenCount() => columnLimit * ((int)MathF.Ceiling(mWindow!.Size.Y / cellHeight) + 2);

    protected override int CalculateIndex(Vector2 position) =>
        (int)position.X / cellWidth + Math.Abs((int)position.Y / cellHeight) * columnLimit;

    protected override Vector2 PositionOf(int index) => new(cellWidth * (index % columnLimit), -cellHeight * (index / columnLimit));

    protected override Vector2 ContentSize(Vector2 cell) =>
        new(columnLimit * cellWidth, (Count + columnLimit - 1) / columnLimit * cellHeight);
}
