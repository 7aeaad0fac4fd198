using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>The paint for plain boxes, changed only where the next box needs another.</summary>
sealed class BoxPaint(SKBlendMode blend = SKBlendMode.SrcOver)
{
    readonly SKPaint paint = new() { BlendMode = blend };
    SKColor colour = SKColors.Black;
    bool isSmooth;

    public SKPaint With(Colour tint, float alpha, bool smoothEdges)
    {
        var wanted = tint.Faded(alpha);
        if (colour != wanted)
            paint.Color = wanted;
        if (isSmooth != smoothEdges)
            paint.IsAntialias = smoothEdges;
        (colour, isSmooth) = (wanted, smoothEdges);
        return paint;
    }
}
