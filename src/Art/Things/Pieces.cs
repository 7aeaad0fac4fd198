using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Things;

/// <summary>Fragments: piece="2" shows the second quarter of a thing, torn off, and the rest of it as a shade.</summary>
static class Pieces
{
    // Each quarter, a little larger than it is, with a torn edge towards the middle.
    static readonly string[] Torn =
    [
        "M0 0 L236 0 L212 40 L230 76 L204 108 L222 150 L196 184 L206 216 L160 200 L124 222 L84 198 L40 218 L0 200z",
        "M164 0 L400 0 L400 200 L362 222 L318 200 L280 224 L240 202 L194 216 L204 180 L180 150 L198 108 L172 76 L188 40z",
        "M0 180 L44 204 L88 182 L126 206 L164 184 L206 196 L190 236 L214 268 L188 306 L212 346 L194 400 L0 400z",
        "M400 180 L400 400 L172 400 L196 346 L170 306 L196 268 L174 236 L194 198 L240 186 L280 208 L318 184 L362 206z",
    ];

    public static void Draw(Easel e, Action<Easel> draw)
    {
        if (!e.Row.Has("piece"))
        {
            draw(e);
            return;
        }

        var piece = e.Row.Number("piece") - 1;
        using (var shade = new SKPaint())
        {
            // Grey and dark, but still the thing.
            shade.ColorFilter = SKColorFilter.CreateColorMatrix(
            [
                .13f, .22f, .05f, 0, .06f,
                .12f, .21f, .05f, 0, .06f,
                .13f, .23f, .07f, 0, .10f,
                0, 0, 0, .82f, 0,
            ]);
            e.Canvas.SaveLayer(shade);
            draw(e);
            e.Canvas.Restore();
        }

        using var torn = Cut.Svg(Torn[piece]);
        e.Canvas.Save();
        e.Canvas.ClipPath(torn, antialias: true);
        e.Canvas.SaveLayer();
        draw(e);
        foreach (var (colour, width) in new[] { (Palette.Outline, 30f), (Palette.Light, 20f) })
        {
            using var burnt = Paint.Line(colour, width);
            burnt.BlendMode = SKBlendMode.SrcATop;
            e.Canvas.DrawPath(torn, burnt);
        }

        e.Canvas.Restore();
        e.Canvas.Restore();
    }
}
