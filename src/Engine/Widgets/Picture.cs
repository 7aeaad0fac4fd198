namespace Sixfold.Engine;

/// <summary>Draws a single image, or a region of it whose offset wraps around.</summary>
public sealed class Picture : Widget
{
    [Copied] Image? image;
    [Copied] Area region = new(new Vector2(0.5f), Vector2.One);

    public Image? Image
    {
        get => image;
        set => Set(ref image, value);
    }

    /// <summary>The part shown, in shares of the image.</summary>
    public Area Region
    {
        get => region;
        set => Set(ref region, value);
    }

    public bool IsFlipped { get; set; }

    public void UseNaturalSize()
    {
    }
}
