using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>One picture from the bundles. Its pixels are decoded when they are first drawn, or beside that once somebody knows that they will be.</summary>
public sealed class Image
{
    Func<SKImage?>? decode;
    Task<SKImage?>? decoding;
    SKImage? pixels;

    static long held;

    /// <summary>Bytes that the collector does not see: without knowing of them it would leave unused pictures for minutes.</summary>
    long weight;

    public Image(string name, SKImage pixels)
    {
        Name = name;
        Size = new Vector2(pixels.Width, pixels.Height);
        this.pixels = pixels;
    }

    internal Image(string name, Vector2 size, Func<SKImage?> decode)
    {
        Name = name;
        Size = size;
        this.decode = decode;
    }

    /// <summary>Bytes of all decoded pictures, those included that wait for the collector.</summary>
    public static long Held => Interlocked.Read(ref held);

    public string Name { get; }

    public Vector2 Size { get; }

    /// <summary>None, and a line in the log, when the data is damaged.</summary>
    public SKImage? Pixels
    {
        get
        {
            if (decode is not null)
            {
                pixels = decoding is null ? decode() : decoding.Result;
                (decode, decoding) = (null, null);
                if (pixels is null)
                    Assets.ReportDamage($"The picture {Name} is damaged");
                else
                    Weigh(pixels.Info.BytesSize64);
            }

            return pixels;
        }
    }

    /// <summary>Begins to decode it on another thread.</summary>
    internal void Prepare()
    {
        if (decode is not null)
            decoding ??= Task.Run(decode);
    }

    internal void Forget()
    {
        (decode, decoding, pixels) = (null, null, null);
        Weigh(0);
    }

    ~Image() => Weigh(0);

    void Weigh(long bytes)
    {
        if (weight > 0)
            GC.RemoveMemoryPressure(weight);
        Interlocked.Add(ref held, bytes - weight);
        weight = bytes;
        if (weight > 0)
            GC.AddMemoryPressure(weight);
    }
}
