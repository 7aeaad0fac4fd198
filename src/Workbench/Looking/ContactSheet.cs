/*
 * Lays titled pictures out row by row in cells of equal size and returns the page as one image.
 * Pictures are shrunk to fit their cell but not enlarged. The sheet takes over the images it is
 * given: each is disposed once it is drawn, so callers must not use them afterwards.
 */
using SkiaSharp;

namespace Sixfold.Workbench.Looking;

/// <summary>Many pictures on one page, each with its title below.</summary>
static class ContactSheet
{
    const int titleHeight = 22;
    const int gap = 10;
    const int widest = 2400;

    public static SKImage Draw(IReadOnlyList<(string Title, SKImage Image)> pictures, int width, int perLine = 0)
    {
        // Without a given count, as many cells as the widest page holds: a width of 480 gives 2400
        // / 490 = 4, or fewer if there are fewer pictures. The list must not be empty, since the
        // clamp throws when its upper bound is 0.
        perLine = perLine > 0 ? perLine : Math.Clamp(widest / (width + gap), 1, pictures.Count);
        var height = width * Screen.Height / Screen.Width;
        // Rounds up, so that 9 pictures at 4 per line get 3 lines.
        var lines = (pictures.Count + perLine - 1) / perLine;
        using var surface = SKSurface.Create(new SKImageInfo(perLine * (width + gap) + gap, lines * (height + titleHeight + gap) + gap));
        using var font = new SKFont(SKTypeface.FromFamilyName("Noto Sans CJK SC"), 14);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        surface.Canvas.Clear(new SKColor(40, 40, 44));
        for (var i = 0; i < pictures.Count; i++)
        {
            var (title, image) = pictures[i];
            var corner = new SKPoint(gap + i % perLine * (width + gap), gap + i / perLine * (height + titleHeight + gap));
            var scale = Math.Min(1, Math.Min((float)width / image.Width, (float)height / image.Height));
            surface.Canvas.DrawImage(image, SKRect.Create(corner.X, corner.Y, image.Width * scale, image.Height * scale), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            var fitting = font.BreakText(title, width);
            surface.Canvas.DrawText(title[..fitting], corner.X, corner.Y + height + 16, SKTextAlign.Left, font, paint);
            image.Dispose();
        }

        return surface.Snapshot();
    }
}
