/*
 * Makes a new antialiased SKPaint at each call, so callers can still set a blend mode or path
 * effect on it, as Hide does, without touching another's paint.
 */
namespace Sixfold.Art.Drawing;

/// <summary>Ready-made paints; dispose them with using.</summary>
static class Paint
{
    public static SKPaint Fill(SKColor colour) => new() { Color = colour, IsAntialias = true };

    /// <summary>
    /// The stroke lies half on each side of the path. Its round caps turn the .01 long dashes of
    /// Hide.Trim into dots.
    /// </summary>
    public static SKPaint Line(SKColor colour, float width) => new()
    {
        Color = colour, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round,
    };

    /// <summary>A straight gradient with its colours evenly spread.</summary>
    public static SKPaint Gradient(SKPoint from, SKPoint to, params SKColor[] colours) => new()
    {
        IsAntialias = true, Shader = SKShader.CreateLinearGradient(from, to, colours, SKShaderTileMode.Clamp),
    };

    /// <summary>
    /// Beyond the radius the last colour goes on.
    /// </summary>
    public static SKPaint Glow(SKPoint centre, float radius, params SKColor[] colours) => new()
    {
        IsAntialias = true, Shader = SKShader.CreateRadialGradient(centre, radius, colours, SKShaderTileMode.Clamp),
    };

    /// <summary>
    /// The blur also spreads outside the shape.
    /// </summary>
    public static SKPaint Soft(SKColor colour, float blur) => new()
    {
        Color = colour, IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur),
    };
}
