using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>Pictures of a stage without a window.</summary>
public static class Snapshot
{
    /// <summary>The whole picture as a PNG file.</summary>
    public static byte[] Take(Stage stage)
    {
        using var picture = TakeImage(stage);
        using var file = picture.Encode(SKEncodedImageFormat.Png, 100);
        return file.ToArray();
    }

    public static SKImage TakeImage(Stage stage, float scale = 1)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Round(Screen.Width * scale), (int)MathF.Round(Screen.Height * scale)));
        surface.Canvas.Clear(SKColors.Black);
        stage.Draw(surface.Canvas, scale);
        return surface.Snapshot();
    }
}
