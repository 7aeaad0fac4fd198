/*
 * Paints two moving auras, flames and storm, on a grid 320 wide that is scaled to the picture.
 * Motion comes from picture.Moment, called t: the sines, turning arcs and flashes written here
 * repeat when t grows by 1, which is what closes the circle. Glow lies at the back, then the
 * flames or winds, and embers come last.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using Sixfold.Art.Fights;
using static Sixfold.Art.Fights.Lamplit;

namespace Sixfold.Art.Interface;

/// <summary>What an awakened hero stands in: light around the figure, its middle free. Circles without a seam, 320 x 400.</summary>
static class Auras
{
    /// <summary>Flames at the feet that close to a wreath.</summary>
    public static void FlameAura(Easel picture)
    {
        // The origin is at the feet here, so upwards is negative; StormAura puts it in the centre.
        var e = picture.At(picture.Centre.X, picture.Height * .94f, 0, picture.Width / 320);
        var t = picture.Moment;
        e.Glow(0, -170, 180, new(0xff, 0x80, 0x20, 90));
        var tongues = new List<Flames.Tongue>();
        for (var i = 0; i < 13; i++)
        {
            var x = -132 + i * 22f;
            // 0 in the middle, 1 at the outermost tongues. The cube keeps the flames low in front
            // of the figure: 34 in the middle, about 53 halfway, 184 at the ends, before the
            // flicker of a fifth.
            var side = MathF.Abs(x) / 132;
            tongues.Add(new(x, 0 - 22 * side * side, 13, (34 + 150 * side * side * side) * (1 + .2f * MathF.Sin(MathF.Tau * (t + Chance(i)))), (x > 0 ? -1 : 1) * (10 + 22 * side) + 7 * MathF.Sin(MathF.Tau * (t + Chance(i, 1)))));
        }

        Flames.Burn(e, tongues, .94f);
        Embers(e, 18, t, 290, 350, new(0xff, 0xa0, 0x40), 5);
    }

    /// <summary>Wind and lightning that turn around the figure.</summary>
    public static void StormAura(Easel picture)
    {
        var e = picture.At(picture.Centre.X, picture.Height / 2, 0, picture.Width / 320);
        var t = picture.Moment;
        var tone = new SKColor(0x8c, 0xc0, 0xff);
        e.Glow(0, 20, 180, new(0x60, 0x80, 0xff, 90));
        for (var i = 0; i < 6; i++)
        {
            var (y, half) = (164 - i * 62f, 148 - MathF.Abs(i - 1.5f) * 14);
            var start = (t + i * .37f) * 360;
            var area = SKRect.Create(-half, y - half * .2f, half * 2, half * .4f);
            using var arc = new SKPathBuilder();
            arc.AddArc(area, start, 130);
            using var line = arc.Detach();
            // The arc is moved to canvas coordinates and drawn without the easel, so the line
            // width has to be scaled by hand as well.
            line.Transform(e.Place);
            foreach (var (width, colour) in new[] { (11f, new SKColor(0x1c, 0x2c, 0x60, 120)), (6, tone.WithAlpha(200)), (2, SKColors.White.WithAlpha(230)) })
                using (var paint = Paint.Line(colour, width * e.Place.MapRadius(1))) e.Canvas.DrawPath(line, paint);
        }

        for (var i = 0; i < 4; i++)
        {
            // Lit for a tenth of t, twice in each round: bolts 0 and 2, on the left, from 0 and
            // .5; bolts 1 and 3, on the right, from .25 and .75.
            if ((int)(t * 10 + i * 2.5f) % 5 != 0) continue;
            using var bolt = Cut.Svg("M6 -40 L-10 -4 L0 -6 L-12 34 L14 -10 L4 -8 L16 -40z");
            Paper(e.At(i % 2 == 0 ? -112 : 112, -110 + i * 70, i * 20), bolt, tone, 1, 7);
        }

        Embers(e.At(0, 180), 14, t, 280, 350, tone, 4);
    }
}
