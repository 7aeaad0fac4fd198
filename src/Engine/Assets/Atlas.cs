using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>The pictures of one folder.</summary>
public sealed class Atlas
{
    readonly Dictionary<string, AtlasPicture> pictures;

    public Atlas(string name, IEnumerable<AtlasPicture> pictures)
    {
        Name = name;
        this.pictures = pictures.ToDictionary(picture => picture.Name);
        Pictures = [.. this.pictures.Keys.Order(StringComparer.Ordinal)];
    }

    public string Name { get; }

    /// <summary>In text order.</summary>
    public IReadOnlyList<string> Pictures { get; }

    /// <summary>Stands in for pictures that nobody has drawn yet, so that a screen can be judged without them.</summary>
    public static Func<string, AtlasPicture>? Placeholder { get; set; }

    public AtlasPicture? Find(string picture) =>
        pictures.TryGetValue(picture, out var found) ? found : picture.Length == 0 ? null : Placeholder?.Invoke(picture);

    /// <summary>Names of the pictures that make an animation, in text order. All of them are decoded while the first ones are shown.</summary>
    public string[] FramesOf(string prefix)
    {
        string[] names = [.. Pictures.Where(name => name.StartsWith(prefix, StringComparison.Ordinal))];
        foreach (var name in names)
            pictures[name].Sheet.Prepare();
        return names;
    }

    /// <summary>Natural size of a picture; zero for an unknown one.</summary>
    public Vector2 SizeOf(string picture) => Find(picture)?.Size ?? Vector2.Zero;
}

/// <summary>A picture and its place on a sheet, in pixels from the sheet's top left.</summary>
/// <param name="Borders">What a sliced sprite leaves unstretched on each side.</param>
/// <param name="Density">Pixels for each unit: above 1 for pictures that stay sharp in large windows.</param>
public sealed record AtlasPicture(string Name, Image Sheet, SKRectI Place, Borders Borders, float Density = 1)
{
    const int mostPlain = 16;

    Colour? plain;
    Colour? middle;

    /// <summary>In units.</summary>
    public Vector2 Size => new Vector2(Place.Width, Place.Height) / Density;

    /// <summary>
    /// The colour of a small picture that has only one, clear for all others: stretched it is a plain box, which takes half the time to draw.
    /// Asks for a sheet with pixels.
    /// </summary>
    internal Colour Plain => plain ??= Place is { Width: <= mostPlain, Height: <= mostPlain } ? OnlyColour(Place) : Colour.Clear;

    /// <summary>The same for what lies between the borders: the largest part of a frame, and often a plain one.</summary>
    internal Colour Middle => middle ??= OnlyColour(new SKRectI(Place.Left + Borders.Left, Place.Top + Borders.Top, Place.Right - Borders.Right, Place.Bottom - Borders.Bottom));

    /// <summary>Where the picture may stretch; none without borders.</summary>
    internal SKLattice? Lattice { get; } = Borders == default ? null : new SKLattice
    {
        XDivs = [Place.Left + Borders.Left, Place.Right - Borders.Right],
        YDivs = [Place.Top + Borders.Top, Place.Bottom - Borders.Bottom],
        Bounds = Place,
    };

    /// <summary>Clear when the part has several, or nothing in it.</summary>
    unsafe Colour OnlyColour(SKRectI part)
    {
        if (part.Width <= 0 || part.Height <= 0)
            return Colour.Clear;
        var pixels = new Colour[part.Width * part.Height];
        fixed (Colour* start = pixels)
            if (!Sheet.Pixels!.ReadPixels(new SKImageInfo(part.Width, part.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul), (nint)start, part.Width * sizeof(Colour), part.Left, part.Top))
                return Colour.Clear;
        return pixels.AsSpan().ContainsAnyExcept(pixels[0]) ? Colour.Clear : pixels[0];
    }
}

/// <summary>Widths of a frame's four sides in pixels.</summary>
public readonly record struct Borders(int Left, int Top, int Right, int Bottom);
