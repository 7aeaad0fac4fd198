/*
 * Paints effects that spread over a sheet, bar or icon, each call giving the state at
 * picture.Moment. Nothing is stored between calls; unevenness comes from Chance, called with an
 * index and often a second number that keeps one use apart from another. InkBand builds its band
 * from three outlines made by Stroke, which rounds its edges with Between. The remaining methods
 * build their own shapes, and in all of them the dark or wide parts are painted before the bright
 * and narrow ones.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using static Sixfold.Art.Fights.Lamplit;

namespace Sixfold.Art.Fights;

/// <summary>What takes the whole sheet: the band of ink behind a rage skill, and the shows of linked skills.</summary>
static class Splashes
{
    /// <summary>A brush goes over the sheet from left to right, its ink stays as long as a name can be read, and runs dry. 16 pictures, 2 seconds.</summary>
    public static void InkBand(Easel picture)
    {
        var e = Middle(picture, 640);
        var t = picture.Moment * 16;
        var tone = picture.Tone();
        // The brush crosses the sheet within the first 2.4 pictures; from then on its argument is
        // held at 1 and the right end stands still.
        var head = Beat(Math.Min(1, t / 2.4f), .32f, 1);
        var gone = Math.Max(0, (t - 13) / 3);
        // Drying starts at picture 13 and moves the left end, not the right. The square makes it
        // start slowly: at 14.5 gone is .5 and left is -170, at 16 it is 340, almost at the right
        // end of 350.
        var (left, right) = (-340 + 680 * gone * gone, -340 + 690 * head);
        // Three strokes of one wide brush: the dyed rim, the ink, the shine of what is still wet.
        foreach (var (half, colour, salt) in new[] { (150f, tone, 1), (132f, new SKColor(0x14, 0x10, 0x1e), 2), (118f, new SKColor(0x24, 0x1c, 0x30), 3) })
        {
            // The halves shrink from 150 to 132 to 118, so each stroke leaves a rim of the one
            // before. Salt gives each stroke its own ragged edge and also marks the first, the one
            // drawn by Paper.
            using var stroke = Stroke(left, right, half * (1 - gone * .3f), salt);
            if (salt == 1) Paper(e, stroke, colour, 1, 9);
            else
            {
                // DrawPath works in pixels, so the outline must be moved there first; the stroke
                // above is handed to Paper in units, together with e.
                stroke.Transform(e.Place);
                using var ink = Paint.Fill(colour);
                e.Canvas.DrawPath(stroke, ink);
            }
        }

        // Dry bristles draw lines that run with the figure.
        for (var i = 0; i < 15; i++)
        {
            var y = -112 + i * 16f;
            var run = (t * .13f + Chance(i)) % 1;
            var x = -330 + run * 700;
            // Bristle lines are left out near the ends, so they stay on the ink as it grows and
            // dries. The start below is held at left + 20, which leaves a line at least 10 units
            // long.
            if (x < left + 30 || x > right - 60) continue;
            e.Ink(FormattableString.Invariant($"M{Math.Max(left + 20, x - 70 - 120 * Chance(i, 1))} {y} L{x} {y - 3}"), (i % 3 == 0 ? tone.Lit(.5f) : tone.Deep(.3f)).WithAlpha(150), 1.5f + 3 * Chance(i, 2));
        }

        for (var i = 0; i < 12; i++)
        {
            var drop = e.At(right - 30 + 40 * Chance(i), (Chance(i, 3) - .5f) * 360, i * 50, .6f + Chance(i, 4));
            // Drops fly at the brush's head just while it is still moving.
            if (head < 1) drop.Fill("M0 -13 C9 -3 10 9 0 12 C-10 9 -9 -3 0 -13z", new(0x14, 0x10, 0x1e));
        }
    }

    /// <summary>In front of the figure: sparks and torn paper fly with it. 16 pictures, the last one empty.</summary>
    public static void InkSparks(Easel picture)
    {
        var e = Middle(picture, 640);
        var t = picture.Moment;
        var fade = Beat(t, .4f, 1, 1, 1, 1, 1, 1, .5f, 0);
        for (var i = 0; i < 34; i++)
        {
            // Sparks run at different speeds and start again at the left after a full crossing.
            // Their strength is zero at both ends of the run, which hides the jump from 350 back
            // to -350.
            var run = (t * (1.1f + .9f * Chance(i)) + Chance(i, 1)) % 1;
            var x = -350 + run * 700;
            var y = (Chance(i, 2) - .5f) * 270 + MathF.Sin(run * 5 + i) * 12;
            var strength = fade * MathF.Sin(run * MathF.PI);
            if (i % 3 == 0)
            {
                var scrap = e.At(x, y, run * 700 + i * 40, .8f + Chance(i, 3));
                scrap.Fill("M-9 -3 L2 -9 L9 1 L0 8z", Palette.PaleGold.WithAlpha((byte)(235 * strength)));
            }
            else
            {
                // The tail is drawn to the left of the spark because it travels to the right.
                e.Ink(FormattableString.Invariant($"M{x - 40 - 40 * Chance(i, 4)} {y} L{x} {y}"), new SKColor(0xff, 0xc8, 0x60).WithAlpha((byte)(150 * strength)), 2.4f);
                e.Glow(x, y, 9, new SKColor(0xff, 0xd8, 0x80).WithAlpha((byte)(245 * strength)));
            }
        }
    }

    /// <summary>Behind the characters of a linked skill's name: a ring of one brush stroke, closed with gold.</summary>
    public static void BrushRing(Easel picture)
    {
        var e = Middle(picture, 640);
        var t = picture.Moment;
        var round = Slowing(Math.Min(1, t * 3 + .12f));
        var fade = Math.Clamp((1 - t) * 3.4f, 0, 1);
        using (var path = new SKPathBuilder())
        {
            const int steps = 60;
            for (var inside = 0; inside < 2; inside++)
                for (var i = 0; i <= steps; i++)
                {
                    // The first pass follows the outer edge forwards and the second the inner edge
                    // backwards, so the points form one closed band.
                    var share = inside == 0 ? i / (float)steps : 1 - i / (float)steps;
                    // The stroke starts at the upper left and covers at most 97 percent of a turn,
                    // leaving a gap of about 11 degrees between its ends.
                    var (sin, cos) = MathF.SinCos(-2.2f + share * round * MathF.Tau * .97f);
                    // Apart from the ragged part from Chance, the thickness is about 16 at the
                    // start, 41 before the middle and 17 at the end, like a brush pressed down and
                    // lifted.
                    var thick = 34 * MathF.Sin(MathF.Min(1, share * 1.1f + .1f) * MathF.PI * .9f) + 7 + 5 * Chance(i, inside);
                    var reach = 168 + (inside == 0 ? thick : -thick) * .62f;
                    if (inside == 0 && i == 0) path.MoveTo(cos * reach * 1.5f, sin * reach);
                    else path.LineTo(cos * reach * 1.5f, sin * reach);
                }

            path.Close();
            using var ring = path.Detach();
            Paper(e, ring, new(0x20, 0x18, 0x2c), fade, 0);
        }

        using (var gold = new SKPathBuilder())
        {
            for (var i = 0; i <= 60; i++)
            {
                // Uses the same start and the same growth as the brush, so the gold keeps pace
                // with it. Its radii of 282 and 188 have the ratio 1.5 by which the ring is
                // stretched.
                var (sin, cos) = MathF.SinCos(-2.2f + i / 60f * round * MathF.Tau * .97f);
                if (i == 0) gold.MoveTo(cos * 282, sin * 188);
                else gold.LineTo(cos * 282, sin * 188);
            }

            using var line = gold.Detach();
            line.Transform(e.Place);
            using var paint = Paint.Line(Palette.PaleGold.WithAlpha((byte)(255 * fade)), 5 * e.Place.MapRadius(1));
            e.Canvas.DrawPath(line, paint);
        }

        e.Glow(0, 0, 230, new SKColor(0xff, 0x90, 0x30).WithAlpha((byte)(110 * fade)));
        Scraps(e, 26, Math.Clamp((t - .22f) * 1.3f, 0, 1), 330, Palette.Gold, 15, 0, 180, 8);
    }

    /// <summary>A puppeteer's strings fall over the whole stage and draw tight: the next hand joins in.</summary>
    public static void Strings(Easel picture)
    {
        // The origin is at the middle of the top edge, so y grows downwards along the falling
        // strings.
        var e = picture.At(picture.Centre.X, 0, 0, picture.Width / 640);
        var t = picture.Moment;
        var tall = picture.Height * 640 / picture.Width;
        var fall = Beat(t, .45f, 1, 1, 1, 1, 1);
        // Stays at zero while the strings begin to fall, so they hang straight before they are
        // drawn together.
        var tight = Beat(t, 0, 0, .6f, 1, 1, 1);
        var fade = Math.Clamp((1 - t) * 3, 0, 1);
        var knot = new SKPoint(0, tall * .5f);
        for (var i = 0; i < 9; i++)
        {
            var top = -280 + i * 70f;
            var end = tall * fall;
            var bend = (knot.X - top) * tight;
            // Tight pulls the middle of a string to the knot at x = 0 and its foot to the opposite
            // side. For top = -280 the foot is at -280 with tight at 0, at 0 with .5, and at 280
            // with 1. Min keeps the middle from running ahead of the falling end.
            var line = FormattableString.Invariant($"M{top} 0 C{top} {end * .3f} {top + bend} {end * .4f} {top + bend} {Math.Min(end, knot.Y)} C{top + bend} {end * .6f} {-top * tight + top * (1 - tight)} {end * .7f} {-top * tight + top * (1 - tight)} {end}");
            e.Ink(line, new SKColor(0x40, 0x08, 0x0c).WithAlpha((byte)(230 * fade)), 9);
            e.Ink(line, new SKColor(0xf0, 0x40, 0x30).WithAlpha((byte)(255 * fade)), 4.6f);
        }

        // The flower and scraps wait until the strings have come at least halfway to the knot.
        if (tight < .5f) return;
        e.Glow(knot.X, knot.Y, 250 * tight, new SKColor(0xff, 0xa0, 0x40).WithAlpha((byte)(215 * fade)));
        using (var flower = Cut.Blossom(0, 0, 118 * tight, 10)) Hole(e.At(knot.X, knot.Y, t * 60), flower, new(0xff, 0xb8, 0x48), fade);
        Scraps(e.At(knot.X, knot.Y), 24, Math.Clamp((t - .4f) * 1.6f, 0, 1), 320, new(0xe0, 0x40, 0x30), 16, 0, 180, 3);
    }

    /// <summary>Light runs over the linkage bar.</summary>
    public static void BarLight(Easel picture)
    {
        var e = Middle(picture, 300);
        var t = picture.Moment;
        // The light enters at -170 and leaves at 210, both outside the 150 units on either side of
        // the middle.
        var at = -170 + t * 380;
        // The offset gives some light in the first picture; the argument reaches 1 at t = .84,
        // where the sine is zero, and Min holds it there so that the light does not turn negative.
        var fade = MathF.Sin(Math.Min(1, t * 1.1f + .08f) * MathF.PI);
        e.Glow(at, 0, 110, new SKColor(0xff, 0xb8, 0x48).WithAlpha((byte)(220 * fade)));
        for (var i = 0; i < 3; i++) e.Ink(FormattableString.Invariant($"M{at - 120} {-46 + i * 46} Q{at - 40} {-60 + i * 50} {at + 30} {-30 + i * 30}"), Palette.Light.WithAlpha((byte)(230 * fade)), 5 - i);
        for (var i = 0; i < 12; i++) Things.Stones.Spark(e, at - 110 * Chance(i), (Chance(i, 1) - .5f) * 140, 16 * fade * Chance(i, 2));
    }

    /// <summary>A wreath of light around a skill's icon. A circle without a seam.</summary>
    public static void IconLight(Easel picture)
    {
        var e = Middle(picture, 80);
        using (var ring = Paint.Line(new SKColor(0xff, 0xd0, 0x60).WithAlpha(160), 3 * e.Place.MapRadius(1))) e.Canvas.DrawCircle(e.Place.MapPoint(0, 0), 31 * e.Place.MapRadius(1), ring);
        for (var i = 0; i < 8; i++)
        {
            // In one cycle the eight lights advance by an eighth of a turn, so each ends where its
            // neighbour began and the picture repeats.
            var (sin, cos) = MathF.SinCos((i + picture.Moment) * MathF.Tau / 8);
            e.Glow(cos * 31, sin * 31, 9, new(0xff, 0xe0, 0x90, 235));
        }
    }

    /// <summary>
    /// Gives a closed outline in units: along the top to the right, through the bristles, and back
    /// along the bottom. The caller owns the path and has to dispose of it.
    /// </summary>
    static SKPath Stroke(float left, float right, float half, int salt)
    {
        using var path = new SKPathBuilder();
        const int steps = 11;
        // The band starts at about 70 percent of its width and is full from the fifth point on.
        // Top and bottom pass different sides, so their edges are not mirror images.
        float Edge(int i, int side) => half * (.9f + .15f * Chance(i, salt + side)) * MathF.Min(1, .7f + i * .09f);
        SKPoint Top(int i) => new(left + (right - left) * i / steps, -Edge(i, 0) - 12 + i * 2);
        SKPoint Foot(int i) => new(left + (right - left) * i / steps, Edge(i, 20) + 8 - i);
        path.MoveTo(left, 0);
        path.LineTo(Top(0));
        // The points serve as controls and the curve passes through the midpoints between them, so
        // neighbouring pieces join without a corner.
        for (var i = 1; i < steps; i++) path.QuadTo(Top(i), Between(Top(i), Top(i + 1)));
        // The brush is lifted, hair by hair.
        for (var i = 0; i < 9; i++)
        {
            var y = -half * .84f + i * half * .2f;
            // Each of the nine hairs goes out past the right end and then back to at least 20
            // units before it, which makes the torn edge.
            path.LineTo(right + 44 * Chance(i, salt + 9), y);
            path.LineTo(right - 20 - 44 * Chance(i, salt + 10), y + half * .1f);
        }

        path.LineTo(Foot(steps));
        for (var i = steps - 1; i > 0; i--) path.QuadTo(Foot(i), Between(Foot(i), Foot(i - 1)));
        path.LineTo(Foot(0));
        path.Close();
        return path.Detach();
    }

    static SKPoint Between(SKPoint one, SKPoint other) => new((one.X + other.X) / 2, (one.Y + other.Y) / 2);
}
