using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>Draws a single image, or a region of it whose offset wraps around.</summary>
[ForScripts]
public sealed class Picture : Widget
{
    [Copied] Image? image;
    [Copied] Area region = new(new Vector2(0.5f), Vector2.One);
    [Copied] bool isFlipped;

    public Image? Image
    {
        get => image;
        set => Set(ref image, value);
    }

    /// <summary>The part shown, in shares of the image, y up. It may reach beyond the image, which then repeats.</summary>
    public Area Region
    {
        get => region;
        set => Set(ref region, value);
    }

    /// <summary>Mirrors the picture left to right.</summary>
    public bool IsFlipped
    {
        get => isFlipped;
        set => Set(ref isFlipped, value);
    }

    public void UseNaturalSize()
    {
        if (image is not null)
            Size = image.Size;
    }

    /// <summary>Whoever still holds the widget holds no pixels with it.</summary>
    protected internal override void OnDestroyed() => image = null;

    internal override Image? Source => image;

    internal override void Draw(Painter painter)
    {
        if (image?.Pixels is not { } pixels || region.Size.X <= 0 || region.Size.Y <= 0)
            return;
        var (low, high) = (region.Low, region.High);
        for (var y = MathF.Floor(low.Y); y < high.Y; y++)
            for (var x = MathF.Floor(low.X); x < high.X; x++)
                DrawTile(painter, pixels, new Vector2(x, y), Vector2.Max(low, new Vector2(x, y)), Vector2.Min(high, new Vector2(x + 1, y + 1)));
    }

    /// <summary>What the region shows of one repetition of the image.</summary>
    void DrawTile(Painter painter, SKImage pixels, Vector2 corner, Vector2 low, Vector2 high)
    {
        var (from, to) = (low - corner, high - corner);
        if (to.X - from.X < 1e-5f || to.Y - from.Y < 1e-5f)
            return;
        var part = new SKRect(from.X * pixels.Width, (1 - to.Y) * pixels.Height, to.X * pixels.Width, (1 - from.Y) * pixels.Height);
        var (area, unit) = (Area, Area.Size / region.Size);
        var (left, right) = isFlipped ? (region.High.X - high.X, region.High.X - low.X) : (low.X - region.Low.X, high.X - region.Low.X);
        var target = Area.Between(
            area.Low + new Vector2(left, low.Y - region.Low.Y) * unit,
            area.Low + new Vector2(right, high.Y - region.Low.Y) * unit);
        painter.Image(pixels, part, target, Tint, isFlipped);
    }
}
