/*
 * Lays a repeating pattern over a piece of cloth that is already painted. Weave collects the marks
 * for the whole area in two paths, then strokes the net and fills the dots inside a clip, so marks
 * may overrun the edge.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Wear;

/// <summary>The woven ground of fine cloth. The higher the quality of a hero, the richer it is.</summary>
static class Brocade
{
    public static void Weave(Figure f, SKPath cloth, SKColor colour)
    {
        // Below 4 there is no pattern; 4 and 5 give single dots, 6 adds the net, and from 7 each
        // dot becomes four.
        if (f.Hero.Quality < 4) return;
        var area = cloth.Bounds;
        using var net = new SKPathBuilder();
        using var eyes = new SKPathBuilder();
        const float width = 22, height = 26;
        var odd = false;
        // Starts on a multiple of 26, so the pattern hangs on the origin and not on the cloth: a
        // top of -46 starts at -52. Rows are 13 apart and every second one shifts by 11.
        for (var y = MathF.Floor(area.Top / height) * height; y < area.Bottom + height; y += height / 2, odd = !odd)
            for (var x = MathF.Floor(area.Left / width) * width - (odd ? width / 2 : 0); x < area.Right + width; x += width)
            {
                if (f.Hero.Quality > 5) Lozenge(net, x, y, width, height);
                if (f.Hero.Quality < 7) eyes.AddCircle(x, y, 1.5f);
                else foreach (var (dx, dy) in (ReadOnlySpan<(float, float)>)[(-2.6f, 0), (2.6f, 0), (0, -3), (0, 3)]) eyes.AddCircle(x + dx, y + dy, 1.35f);
            }

        f.Canvas.Save();
        f.Canvas.ClipPath(cloth, antialias: true);
        using (var path = net.Detach())
        using (var thread = Paint.Line(colour.Lit(.8f).WithAlpha(80), 1.3f))
            f.Canvas.DrawPath(path, thread);
        using (var path = eyes.Detach())
        using (var light = Paint.Fill(Palette.Light.Mix(colour, .25f).WithAlpha(200)))
            f.Canvas.DrawPath(path, light);
        f.Canvas.Restore();
    }

    static void Lozenge(SKPathBuilder net, float x, float y, float width, float height)
    {
        // Draws only the two upper sides; the shifted row below supplies the lower ones.
        net.MoveTo(x - width / 2, y);
        net.LineTo(x, y - height / 2);
        net.LineTo(x + width / 2, y);
    }
}
