namespace Sixfold;

/// <summary>What the garish colours that many texts name become on the game's dark windows. Tables and servers go on naming them.</summary>
static class Palette
{
    const int purple = 4;
    const int magenta = 7;

    /// <summary>A channel from here on is full, one below the other is empty: colours with both outshine everything.</summary>
    const int full = 0xe0;
    const int empty = 0x20;

    /// <summary>Plain sentences.</summary>
    public static readonly Colour Words = new(0xf2, 0xea, 0xd8);

    /// <summary>What doesn't hold yet, on parchment.</summary>
    public static readonly Colour Faint = new(0x7a, 0x5a, 0x48);

    /// <summary>Pure colours round the circle. One in between is drawn as the nearest of them.</summary>
    static readonly (Colour Named, Colour Drawn)[] circle =
    [
        .. Read("ff0000 ff6a52, ff6600 ff9a4a, ffae00 ffc46a, ffd500 ffd36a, ffff00 ffd36a, 00ff00 7dff5a, 00ffff 7de3ff, 00a2ff 7dc8ff, 0000ff 7dc8ff, ff00ff ff9df0"),
    ];

    /// <summary>Those that aren't pure, and one between green and blue that means green.</summary>
    static readonly Dictionary<Colour, Colour> others = Read("00ff9e 7dff5a, 00da00 7dff5a, ff34b3 ff9df0, de11ff ff9df0").ToDictionary();

    public static void Use()
    {
        for (var quality = purple; quality <= magenta; quality++)
            if (Colour.TryParse(ColorConfig.GetColorStr(quality).Trim('[', ']'), out var named))
                others[named] = QualityName.ColourOf(quality);
        Label.Shade = Of;
    }

    /// <summary>How a named colour is drawn.</summary>
    public static Colour Of(Colour named)
    {
        if (others.TryGetValue(named, out var drawn))
            return drawn;
        var isPure = Math.Max(named.R, Math.Max(named.G, named.B)) >= full && Math.Min(named.R, Math.Min(named.G, named.B)) < empty;
        return isPure ? circle.MinBy(shade => Distance(shade.Named, named)).Drawn with { A = named.A } : named;
    }

    static int Distance(Colour one, Colour other) => Math.Abs(one.R - other.R) + Math.Abs(one.G - other.G) + Math.Abs(one.B - other.B);

    static IEnumerable<(Colour, Colour)> Read(string pairs)
    {
        foreach (var pair in pairs.Split(", "))
            if (Colour.TryParse(pair.AsSpan(0, 6), out var named) && Colour.TryParse(pair.AsSpan(7), out var drawn))
                yield return (named, drawn);
    }
}
