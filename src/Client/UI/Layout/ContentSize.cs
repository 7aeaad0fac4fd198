namespace Sixfold;

/// <summary>Sizes by what an object shows.</summary>
static class ContentSize
{
    public static Vector2 Of(SceneObject? content) => content.Live() is { } shown ? Widget.Measure(shown, shown).Size : Vector2.Zero;

    /// <summary>Makes the object's widget as high, or as wide, as the content and a gap, in whole units.</summary>
    public static void Fit(SceneObject target, SceneObject? content, bool isVertical, float gap)
    {
        if (target.Get<Widget>() is not { } widget)
            return;
        var size = Of(content) + new Vector2(gap);
        widget.Size = isVertical ? widget.Size with { Y = MathF.Truncate(size.Y) } : widget.Size with { X = MathF.Truncate(size.X) };
    }
}
