using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>
/// One picture from the bundles. Its pixels are decoded when they are first drawn, or beside that once somebody knows that they will be.
/// <see cref="PictureMemory"/> may take them back until then.
/// </summary>
public sealed class Image
{
    static long held;

    Func<SKImage?>? decode;
    Task<SKImage?>? decoding;
    SKImage? pixels;
    int usedIn;

    /// <summary>Bytes that the collector does not see: without knowing of them it would leave unused pictures for minutes.</summary>
    long weight;

    public Image(string name, SKImage pixels)
    {
        Name = name;
        Size = new Vector2(pixels.Width, pixels.Height);
        this.pixels = pixels;
    }

    /// <param name="name">For the log.</param>
    /// <param name="size">In pixels.</param>
    /// <param name="decode">Called each time they are needed, on any thread.</param>
    internal Image(string name, Vector2 size, Func<SKImage?> decode)
    {
        Name = name;
        Size = size;
        this.decode = decode;
    }

    /// <summary>Pictures that lie over one another and move together are drawn as one: that takes as long as one of them.</summary>
    public static Image? Join(params IEnumerable<Image> layers)
    {
        var parts = layers.Where(static layer => layer.decode is not null).Select(static layer => layer.decode!).ToList();
        return layers.FirstOrDefault() is { } first ? new Image(first.Name, first.Size, () => Join(parts)) : null;
    }

    /// <summary>Bytes of all decoded pictures, those included that wait for the collector.</summary>
    public static long Held => Interlocked.Read(ref held);

    public string Name { get; }

    public Vector2 Size { get; }

    /// <summary>It has pixels or will have them soon.</summary>
    internal bool IsDecoded => weight > 0;

    /// <summary>None, and a line in the log, when the data is damaged.</summary>
    public SKImage? Pixels
    {
        get
        {
            Use();
            if (pixels is null && decode is not null)
            {
                Count();
                pixels = decoding is null ? decode() : decoding.Result;
                decoding = null;
                if (pixels is null)
                    ReportDamage();
            }

            return pixels;
        }
    }

    /// <summary>Begins to decode it on another thread.</summary>
    internal void Prepare()
    {
        Use();
        if (pixels is not null || decoding is not null || decode is null)
            return;
        Count();
        decoding = Task.Run(decode);
    }

    /// <summary>It is on the screen.</summary>
    internal void Use() => usedIn = PictureMemory.Round;

    /// <summary>Gives the pixels back until they are drawn again, unless they were used since a round of the memory.</summary>
    /// <returns>Whether there were any.</returns>
    internal bool Rest(int round)
    {
        if (decode is null || !IsDecoded || usedIn >= round)
            return false;
        (decoding, pixels) = (null, null);
        Weigh(0);
        return true;
    }

    internal void Forget()
    {
        (decode, decoding, pixels) = (null, null, null);
        Weigh(0);
    }

    ~Image() => Weigh(0);

    static SKImage? Join(List<Func<SKImage?>> parts)
    {
        using var lowest = parts.FirstOrDefault()?.Invoke();
        if (lowest is null)
            return null;
        using var surface = SKSurface.Create(new SKImageInfo(lowest.Width, lowest.Height, SKImageInfo.PlatformColorType, lowest.AlphaType));
        surface.Canvas.DrawImage(lowest, 0, 0, SKSamplingOptions.Default);
        foreach (var part in parts.Skip(1))
        {
            using var pixels = part();
            if (pixels is not null)
                surface.Canvas.DrawImage(pixels, new SKRect(0, 0, lowest.Width, lowest.Height), new SKSamplingOptions(SKFilterMode.Linear));
        }

        return surface.Snapshot();
    }

    void Count()
    {
        if (IsDecoded)
            return;
        Weigh((long)Size.X * (long)Size.Y * 4);
        PictureMemory.Add(this);
    }

    void ReportDamage()
    {
        Forget();
        Assets.ReportDamage($"The picture {Name} is damaged");
    }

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
