/*
 * Runs a drawing callback on an in-memory RGBA surface and encodes its pixels as PNG, copying the
 * bytes out before the surface and buffers are disposed.
 */
namespace Sixfold.Art.Drawing;

static class Png
{
    /// <summary>Draws a picture and gives its file.</summary>
    public static byte[] Draw(int width, int height, Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        draw(surface.Canvas);
        using var pixels = surface.PeekPixels();
        using var data = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 6));
        return data!.ToArray();
    }
}
