namespace Sixfold;

/// <summary>Beside the pages' numbers: gold where their row goes on, silver where it ends.</summary>
[OnTemplate("Copper/CopperModule", "Page/Background")]
public sealed class PageArrows : Component
{
    /// <summary>A row that is drawn a little past its end has ended, too.</summary>
    const float tolerance = 2;

    [Child("List")] ScrollView mRow;
    [Child("arrowLeft")] Sprite mLeft;
    [Child("arrowRight")] Sprite mRight;

    protected override void OnLate(float elapsed)
    {
        var (window, row) = (mRow.Window, mRow.Bounds);
        Show(mLeft, row.Low.X < window.Low.X - tolerance);
        // A row without more than it shows has only just begun.
        Show(mRight, row.High.X > window.High.X + tolerance || row.Size.X <= window.Size.X);
    }

    static void Show(Sprite arrow, bool goesOn) => arrow.Picture = goesOn ? "arrow_gold" : "arrow_silver";
}
