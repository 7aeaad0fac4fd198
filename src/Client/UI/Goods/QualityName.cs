namespace Sixfold;

static class QualityName
{
    /// <summary>In luminance; darker letters are lost between a dark rim and a dark window.</summary>
    const float dark = 0.4f;

    static readonly Colour darkRim = new(0x12, 0x0c, 0x10);
    static readonly Colour lightRim = new(0xff, 0xe8, 0xc8);

    /// <summary>Writes a name in the colour of its quality, with a rim that keeps every colour readable on dark windows.</summary>
    public static void WriteName(this Label label, string name, int quality)
    {
        var colour = ColorConfig.GetColor(quality);
        label.Text = name;
        label.Tint = colour;
        label.HasOutline = true;
        label.OutlineColour = RimOf(colour);
    }

    /// <summary>The rim with which letters of a colour stay readable.</summary>
    public static Colour RimOf(Colour colour) => (0.3f * colour.R + 0.59f * colour.G + 0.11f * colour.B) / 255 < dark ? lightRim : darkRim;
}
