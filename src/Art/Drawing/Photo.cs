namespace Sixfold.Art.Drawing;

/// <summary>Large painted pictures, which as PNG would be ten times the size. Decoders go by the content, so the file may bear any name.</summary>
static class Photo
{
    /// <summary>The quality at which nobody sees the losses.</summary>
    public const int Fine = 90;

    public static byte[] Draw(int width, int height, int quality, Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        draw(surface.Canvas);
        using var pixels = surface.PeekPixels();
        using var data = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, quality));
        return data!.ToArray();
    }

    /// <summary>For an atlas, whose sheets are packed with losses of their own: without any, and in a quarter of the time.</summary>
    public static byte[] DrawForSheet(int width, int height, Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        draw(surface.Canvas);
        using var pixels = surface.PeekPixels();
        using var data = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossless, 0));
        return data!.ToArray();
    }
}
