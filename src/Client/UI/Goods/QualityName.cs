namespace Sixfold;

static class QualityName
{
    /// <summary>In luminance; darker letters are lost on dark windows.</summary>
    const float darkest = 0.5f;

    static readonly Colour rim = new(0x12, 0x0c, 0x10);

    /// <summary>Writes a name in the colour of its quality, as bright as dark windows need it.</summary>
    public static void WriteName(this Label label, string name, int quality)
    {
        label.Text = name;
        label.Tint = Brighten(ColorConfig.GetColor(quality));
        label.HasOutline = true;
        label.OutlineColour = rim;
    }

    /// <summary>To its full strength, and from there towards white.</summary>
    static Colour Brighten(Colour colour)
    {
        var light = new Vector3(colour.R, colour.G, colour.B) / Math.Max(Math.Max(colour.R, colour.G), Math.Max(colour.B, (byte)1));
        var luminance = Vector3.Dot(light, new Vector3(0.3f, 0.59f, 0.11f));
        if (luminance < darkest)
            light = Vector3.Lerp(light, Vector3.One, (darkest - luminance) / (1 - luminance));
        return Colour.From(light.X, light.Y, light.Z);
    }
}
