using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>One picture from the bundles. Its pixels are decoded when they are first drawn.</summary>
public sealed class Image
{
    Func<SKImage?>? decode;
    SKImage? pixels;
    bool isDecoded;

    public Image(string name, SKImage pixels)
    {
        Name = name;
        Size = new Vector2(pixels.Width, pixels.Height);
        this.pixels = pixels;
        isDecoded = true;
    }

    internal Image(string name, Vector2 size, Func<SKImage?> decode)
    {
        Name = name;
        Size = size;
        this.decode = decode;
    }

    public string Name { get; }

    public Vector2 Size { get; }

    /// <summary>None, and a line in the log, when the data is damaged.</summary>
    public SKImage? Pixels
    {
        get
        {
            if (!isDecoded)
            {
                isDecoded = true;
                pixels = decode!();
                decode = null;
                if (pixels is null)
                {
                    Log.Error($"The picture {Name} is damaged");
                    Bundle.TellDamage();
                }
            }

            return pixels;
        }
    }

    internal void Forget()
    {
        isDecoded = true;
        pixels = null;
    }
}
