namespace Sixfold;

static class QualityName
{
    /// <summary>In luminance; darker letters are lost on dark windows.</summary>
    const float darkest = 0.6f;

    /// <summary>The same for letters that keep their colour and can only have another rim.</summary>
    const float dark = 0.4f;

    /// <summary>The pure one would outshine everything better.</summary>
    static readonly Colour green = new(0x7d, 0xff, 0x5a);
    static readonly Colour darkRim = new(0x12, 0x0c, 0x10);
    static readonly Colour lightRim = new(0xff, 0xe8, 0xc8);

    /// <summary>Writes a name in the colour of its quality, as bright as dark windows need it.</summary>
    public static void WriteName(this Label label, string name, int quality)
    {
        label.Text = name;
        label.Tint = ColourOf(quality);
        label.HasOutline = true;
        label.OutlineColour = darkRim;
    }

    /// <summary>The same colour within a text of several.</summary>
    public static string Markup(int quality)
    {
        var colour = ColourOf(quality);
        return $"[{colour.R:x2}{colour.G:x2}{colour.B:x2}]";
    }

    /// <summary>As bright as dark windows need it.</summary>
    public static Colour ColourOf(int quality) => quality == 2 ? green : Brighten(ColorConfig.GetColor(quality));

    /// <summary>The rim with which letters of a colour stay readable.</summary>
    public static Colour RimOf(Colour colour) => LuminanceOf(new Vector3(colour.R, colour.G, colour.B) / 255) < dark ? lightRim : darkRim;

    /// <summary>To its full strength, and from there towards white.</summary>
    static Colour Brighten(Colour colour)
    {
        var light = new Vector3(colour.R, colour.G, colour.B) / Math.Max(Math.Max(colour.R, colour.G), Math.Max(colour.B, (byte)1));
        var luminance = LuminanceOf(light);
        if (luminance < darkest)
            light = Vector3.Lerp(light, Vector3.One, (darkest - luminance) / (1 - luminance));
        return Colour.From(light.X, light.Y, light.Z);
    }

    static float LuminanceOf(Vector3 colour) => Vector3.Dot(colour, new Vector3(0.3f, 0.59f, 0.11f));
}
