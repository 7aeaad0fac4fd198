using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>The paints for text, changed only where the next text needs another.</summary>
sealed class TextPaint
{
    // Of the outline in shares of the font size; half of the stroke lies under the letter.
    const float outlineShare = 0.17f;
    const float thinnestOutline = 3;

    readonly SKPaint fill = new() { IsAntialias = true };
    readonly SKPaint outline = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round };
    SKColor fillColour = SKColors.Black;
    SKColor outlineColour = SKColors.Black;
    SKShader? gradient;
    Colour gradientTint = Colour.White;
    float outlineWidth;

    /// <summary>Room that an outline needs around the letters.</summary>
    public static float OutlineReach(float fontSize) => OutlineWidth(fontSize) / 2;

    public SKPaint Fill(in TextRun run, Colour tint, float alpha)
    {
        if (!ReferenceEquals(gradient, run.Gradient))
            fill.Shader = gradient = run.Gradient;
        var filtered = gradient is null ? Colour.White : tint with { A = 255 };
        if (gradientTint != filtered)
            fill.ColorFilter = TintFilters.Of(gradientTint = filtered);
        SetColour(fill, ref fillColour, run.Colour * tint, alpha);
        return fill;
    }

    public SKPaint Outline(Colour colour, float fontSize, float alpha)
    {
        var width = OutlineWidth(fontSize);
        if (outlineWidth != width)
            outline.StrokeWidth = outlineWidth = width;
        SetColour(outline, ref outlineColour, colour, alpha);
        return outline;
    }

    static float OutlineWidth(float fontSize) => MathF.Max(thinnestOutline, fontSize * outlineShare);

    static void SetColour(SKPaint paint, ref SKColor present, Colour colour, float alpha)
    {
        var wanted = colour.Faded(alpha);
        if (present != wanted)
            paint.Color = present = wanted;
    }
}
