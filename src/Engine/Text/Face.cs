using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>One typeface of the system.</summary>
sealed class Face(SKTypeface typeface)
{
    const float measuredSize = 100;
    const int simplified = '们';

    /// <summary>What the system offers when it has no font that is wanted.</summary>
    public static readonly Face Plain = new(SKTypeface.Default);

    readonly SKFont font = new(typeface, 1)
    {
        Subpixel = true,
        LinearMetrics = true,
        Hinting = SKFontHinting.None,
        Edging = SKFontEdging.Antialias,
    };

    readonly ushort[] glyph = new ushort[1];
    readonly float[] width = new float[1];

    public static Face? Named(string family, bool isBold)
    {
        var style = isBold ? SKFontStyle.Bold : SKFontStyle.Normal;
        var found = SKFontManager.Default.MatchFamily(family, style);
        // Some systems answer with a family of their own instead of none.
        return found is not null && new Face(found) is var face && face.font.ContainsGlyph(simplified) ? face : null;
    }

    /// <summary>Any face of the system that has the character, a Chinese one where several do.</summary>
    public static Face? With(int character) =>
        SKFontManager.Default.MatchCharacter(null, SKFontStyle.Normal, ["zh-Hans"], character) is { } found ? new Face(found) : null;

    /// <summary>In its unit size; the size is set before it is used and holds until the next use.</summary>
    public SKFont Sized(float size)
    {
        if (font.Size != size)
            font.Size = size;
        return font;
    }

    public bool TryGet(int character, out Glyph found)
    {
        glyph[0] = font.GetGlyph(character);
        found = default;
        if (glyph[0] == 0)
            return false;
        Sized(measuredSize).GetGlyphWidths(glyph, width, default);
        found = new Glyph(this, glyph[0], width[0] / measuredSize);
        return true;
    }
}

/// <summary>A drawn character.</summary>
/// <param name="Advance">In shares of the font size.</param>
readonly record struct Glyph(Face Face, ushort Id, float Advance);
