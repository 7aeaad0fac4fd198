namespace Sixfold;

/// <summary>Menus that grow out of the button that opens them.</summary>
static class Folding
{
    const float time = 0.2f;

    /// <summary>Opens a hidden one, or closes the open one.</summary>
    /// <param name="content">What grows and shrinks.</param>
    public static void Fold(this SceneObject menu, SceneObject content)
    {
        var wasOpen = menu.Active;
        menu.Active = true;
        var grow = Grow.Begin(content, time, wasOpen ? Vector2.Zero : Vector2.One, wasOpen ? null : Vector2.Zero);
        grow.Ease = Easing.Out;
        grow.Ended.Clear();
        if (wasOpen)
            grow.Ended.AddOnce(() => menu.Active = false);
    }
}
