namespace Sixfold;

/// <summary>A picture that is longer than the window through which it is seen, such as a road.</summary>
static class LongPicture
{
    const int strength = 6;

    /// <summary>Brings a height of it to the middle of the window, as far as the picture reaches.</summary>
    public static void GoTo(this Panel panel, float y, float length, bool isAtOnce)
    {
        if (panel.Clip is not { } window)
            return;
        var top = panel.Object.Position.Y + panel.ClipOffset.Y;
        var target = panel.Object.Position with { Y = top + Math.Clamp(window.Centre.Y - y, 0, length - window.Size.Y) };
        if (isAtOnce)
            panel.Scroll(target - panel.Object.Position);
        else
            Spring.Begin(panel.Object, target, strength);
    }
}
