/*
 * Copies the logger's lines into one label whenever the logger's version number changes. OnFrame
 * compares the numbers and makes the panel and label at the first difference, so nothing is built
 * before then.
 */
namespace Sixfold;

/// <summary>Shows the on-screen debug log over everything, and takes no touches.</summary>
sealed class ScreenLog : Component
{
    const int depth = 1000;

    int shown = Logger.ScreenVersion;
    Label? label;

    protected override void OnFrame(float elapsed)
    {
        if (shown == Logger.ScreenVersion)
            return;
        shown = Logger.ScreenVersion;
        label ??= Make();
        label.Text = Label.Literal(string.Join('\n', Logger.ScreenLines));
    }

    Label Make()
    {
        var place = new SceneObject("ScreenLog", PopupManager.Root);
        place.Add<Panel>().Depth = depth;
        // From -310 a width of 620 reaches to 310, and the top-left pivot lets added lines grow
        // downwards.
        var made = new SceneObject("Lines", place) { Position = new Vector2(-310, Config.RealHeight / 2 - 10) }.Add<Label>();
        (made.Pivot, made.FontSize, made.Fit, made.HasOutline, made.Size) = (Pivot.TopLeft, 15, Fit.Grow, true, new Vector2(620, 20));
        return made;
    }
}
