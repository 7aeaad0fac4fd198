using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>
/// One thing that is drawn, with all that decides how it looks: equal calls leave equal pixels. In units of the picture, y down.
/// There are thousands of them in each picture, so it is kept small.
/// </summary>
record struct DrawCall
{
    /// <summary>An <see cref="SKImage"/>, an <see cref="AtlasPicture"/> that stretches between its borders, a <see cref="TextLayout"/>, or none for a plain box.</summary>
    public object? Source;

    public Opening Window;

    /// <summary>Which of the drawn widgets asked for it, counted from below.</summary>
    public int Widget;

    public float Alpha;

    public Colour Tint;

    /// <summary>Clear for none.</summary>
    public Colour Outline;

    /// <summary>Of an image, in its pixels.</summary>
    public SKRect Part;

    /// <summary>In the call's own space, if it has one.</summary>
    public SKRect Target;

    /// <summary>From the widget's space to the picture.</summary>
    public Matrix3x2 Place;

    /// <summary>Whether it is drawn in the widget's space: only what is turned, mirrored or must keep its own units.</summary>
    public bool HasSpace;

    /// <summary>The box around everything that it may paint.</summary>
    public readonly SKRect Seen => HasSpace ? PictureSpace.BoxOf(Target, Place) : Target;
}
