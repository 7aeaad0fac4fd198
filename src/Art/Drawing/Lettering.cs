namespace Sixfold.Art.Drawing;

/// <summary>Characters as shapes, to cut them from hide like everything else.</summary>
static class Lettering
{
    static readonly SKTypeface Brush = Find("LXGW WenKai");
    static readonly SKTypeface Carved = Find("Noto Serif CJK SC");
    static readonly SKTypeface Plain = Find("Noto Sans CJK SC");

    /// <summary>Which fonts these are on this system.</summary>
    public static string Fonts { get; } = $"{Brush.PostScriptName} {Carved.PostScriptName} {Plain.PostScriptName}";

    /// <summary>The text with its middle at (x, y).</summary>
    /// <param name="face">"brush", "carved" or "plain".</param>
    public static SKPath Shape(string text, float x, float y, float size, string face = "carved", float spacing = 0)
    {
        using var font = new SKFont(face switch { "brush" => Brush, "plain" => Plain, _ => Carved }, size);
        using var path = new SKPathBuilder();
        float left = 0;
        foreach (var rune in text.EnumerateRunes())
        {
            var glyph = font.GetGlyph(rune.Value);
            using var outline = font.GetGlyphPath(glyph);
            if (outline is not null) path.AddPath(outline, left, 0);
            left += font.GetGlyphWidths([glyph])[0] + spacing;
        }

        var shape = path.Detach();
        var box = shape.TightBounds;
        shape.Transform(SKMatrix.CreateTranslation(x - box.MidX, y - box.MidY));
        return shape;
    }

    /// <summary>Systems that lack a family answer with none, or with one of their own. Another Chinese one then stands in.</summary>
    static SKTypeface Find(string family)
    {
        const int common = '影';
        var fonts = SKFontManager.Default;
        using var named = new SKFont(fonts.MatchFamily(family, SKFontStyle.Bold) ?? SKTypeface.Default);
        return named.ContainsGlyph(common) ? named.Typeface : fonts.MatchCharacter(null, SKFontStyle.Bold, ["zh-Hans"], common) ?? named.Typeface;
    }
}
