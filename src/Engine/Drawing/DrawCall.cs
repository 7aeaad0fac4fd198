using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>
/// One thing that is drawn, with all that decides how it looks: equal calls leave equal pixels. In units of the picture, y down.
/// </summary>
record struct DrawCall
{
    /// <summary>An <see cref="SKImage"/>, an <see cref="AtlasPicture"/> that stretches between its borders, a <see cref="TextLayout"/>, or none for a plain box.</summary>
    public object? Source;

    /// <summary>Which of the drawn widgets asked for it, counted from below.</summary>
    public int Widget;

    public Colour Tint;

    public Colour? Outline;

    public float Alpha;

    /// <summary>Of an image, in its pixels.</summary>
    public SKRect Part;

    /// <summary>In the call's own space, if it has one.</summary>
    public SKRect Target;

    /// <summary>Of the widget, where the call has no space of its own; texts are placed by it.</summary>
    public Vector2 Origin;

    /// <summary>From its own space to the picture; only for what is turned, mirrored or must keep its own units.</summary>
    public Matrix3x2? Space;

    /// <summary>The box around everything that it may paint.</summary>
    public SKRect Seen;

    /// <summary>What it is seen through.</summary>
    public SKRect Window;
}
