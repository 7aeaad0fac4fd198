using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>Where the picture lies in a window of any shape: as large as it fits, in the middle.</summary>
readonly record struct Letterbox(float Scale, Vector2 Offset)
{
    public static Letterbox In(int width, int height)
    {
        var scale = MathF.Min(width / (float)Screen.Width, height / (float)Screen.Height);
        return new Letterbox(scale, new Vector2(MathF.Round((width - Screen.Width * scale) / 2), MathF.Round((height - Screen.Height * scale) / 2)));
    }

    public Matrix3x2 ToCanvas => Matrix3x2.CreateScale(Scale) * Matrix3x2.CreateTranslation(Offset);

    /// <summary>All pixels that a box of the picture, y down, can reach, smoothed edges included.</summary>
    public SKRectI Around(SKRect box) => new(
        (int)MathF.Floor(box.Left * Scale + Offset.X) - 1,
        (int)MathF.Floor(box.Top * Scale + Offset.Y) - 1,
        (int)MathF.Ceiling(box.Right * Scale + Offset.X) + 1,
        (int)MathF.Ceiling(box.Bottom * Scale + Offset.Y) + 1);

    /// <summary>From a pixel to units of the picture, y up.</summary>
    public Vector2 ToPicture(Vector2 pixel)
    {
        var point = (pixel - Offset) / Scale;
        return point with { Y = Screen.Height - point.Y };
    }

    public Vector2 ToPixel(Vector2 point) => (point with { Y = Screen.Height - point.Y }) * Scale + Offset;
}
