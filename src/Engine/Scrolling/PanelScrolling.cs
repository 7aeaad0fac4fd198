namespace Sixfold.Engine;

static class PanelScrolling
{
    /// <summary>Moves the panel and takes the same from its clip offset: the content moves, the window stands.</summary>
    public static void Scroll(this Panel panel, Vector2 step)
    {
        panel.Object.Position += step;
        panel.ClipOffset -= step;
    }
}
