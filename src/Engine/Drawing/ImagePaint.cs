using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>The paint for images, changed only where the next image needs another.</summary>
sealed class ImagePaint
{
    readonly SKPaint paint = new();
    Colour tint = Colour.White;
    float alpha = 1;
    bool isSmooth;

    /// <summary>None for an image that is drawn just as it is.</summary>
    public SKPaint? With(Colour wantedTint, float wantedAlpha, bool smoothEdges) =>
        wantedAlpha >= 1 && wantedTint == Colour.White && !smoothEdges ? null : Changed(wantedTint, wantedAlpha, smoothEdges);

    SKPaint Changed(Colour wantedTint, float wantedAlpha, bool smoothEdges)
    {
        wantedAlpha *= wantedTint.A / 255f;
        wantedTint = wantedTint with { A = 255 };
        if (alpha != wantedAlpha)
            paint.Color = SKColors.White.WithAlpha((byte)MathF.Round(Math.Clamp(wantedAlpha, 0, 1) * 255));
        if (tint != wantedTint)
            paint.ColorFilter = TintFilters.Of(wantedTint);
        if (isSmooth != smoothEdges)
            paint.IsAntialias = smoothEdges;
        (tint, alpha, isSmooth) = (wantedTint, wantedAlpha, smoothEdges);
        return paint;
    }
}
