/*
 * Draws single pictures of hits, each built from picture.Moment alone and without state between
 * calls. As a rule a strength called open or rest comes from Beat and drives glow, size and alpha
 * together, so an effect swells and dies as one. Light and shapes come first and flying scraps,
 * where there are any, last. Slit, Jagged, Circle and Placed make the outlines, while Paper, Hole
 * and Scraps from Lamplit put them on the sheet.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using static Sixfold.Art.Fights.Lamplit;

namespace Sixfold.Art.Fights;

/// <summary>What a weapon leaves in the sheet: a cut, a puncture, a crater. All strike upwards.</summary>
static class Blows
{
    static readonly SKColor Lamp = new(0xff, 0xb8, 0x48);
    static readonly SKColor Hide = new(0xc0, 0x4a, 0x2c);

    /// <summary>A blade: a long slit that gapes and closes.</summary>
    public static void BladeCut(Easel picture)
    {
        var e = Middle(picture);
        Slit(e, picture.Moment, picture.Tone(otherwise: "#ffb848"));
        Scraps(e, 12, picture.Moment, 116, Hide, 14, 52, 60);
    }

    /// <summary>Three great cuts, one across the other, then the sheet bursts.</summary>
    public static void ThreeCuts(Easel picture)
    {
        var e = Middle(picture);
        var t = picture.Moment;
        // Each cut has its own clock, which begins at start and reaches about .78 at t = 1. Slit
        // sees 0 at the earliest and never the end of its course.
        foreach (var (start, turn) in new[] { (0f, 0f), (.2f, 74f), (.4f, -38f) })
            if (t >= start) Slit(e.At(0, 0, turn, .84f), Math.Min(.99f, (t - start) / (1.02f - start) * .8f), Lamp);
        if (t < .6f) return;
        // The burst runs from 0 to 1 over the last two fifths of the time, with a clock of its
        // own.
        var late = (t - .6f) / .4f;
        e.Glow(0, 0, 100 * (1 - late * .4f), SKColors.White.Mix(Lamp, late).WithAlpha((byte)(230 * (1 - late))));
        Scraps(e, 24, late * .9f + .08f, 130, Hide, 15, 0, 180, 5);
    }

    /// <summary>A spear: a narrow puncture with a flower of light around it.</summary>
    public static void PoleThrust(Easel picture)
    {
        var e = Middle(picture);
        var t = picture.Moment;
        var open = Beat(t, 1, .8f, .5f, .26f, .12f, 0);
        e.Glow(0, -6, 74 * open + 8, Lamp.WithAlpha((byte)(220 * open)));
        using (var rays = new SKPathBuilder())
        {
            // The half step puts the rays at 22.5, 67.5 degrees and so on, so none falls on the
            // upright puncture. Both ends move outwards and the rays thin out with open.
            for (var i = 0; i < 8; i++) Cut.Leaf(rays, 0, -10, (i + .5f) * MathF.Tau / 8, 22 + t * 42, 40 + Slowing(t) * 52, 4.6f * open);
            using var star = rays.Detach();
            Paper(e, star, Lamp, open, 4);
        }

        using (var hole = new SKPathBuilder())
        {
            // Starts at the lower edge and points up, since y grows downwards. The tip sinks from
            // -94 to -34 while the slit narrows; the added 1 keeps some width when open is 0.
            Cut.Leaf(hole, 0, 96, -MathF.PI / 2, 0, 190 - t * 60, 15 * open + 1);
            using var slit = hole.Detach();
            Hole(e, slit, Lamp, Math.Min(1, open * 1.5f));
        }

        if (t == 0) e.Glow(0, -10, 46, SKColors.White);
        Scraps(e, 10, t, 112, Hide, 13, 0, 50);
    }

    /// <summary>A hammer: the sheet gives way, cracks run, pieces rain down.</summary>
    public static void HeavyBlow(Easel picture)
    {
        var e = Middle(picture);
        var t = picture.Moment;
        var open = Beat(t, .72f, 1, .92f, .7f, .4f, .1f);
        e.Glow(0, 0, 96, new SKColor(0xff, 0x78, 0x28).WithAlpha((byte)(210 * open)));
        for (var i = 0; i < 9; i++)
        {
            // Nine even directions, each pushed on by a chance amount, so the cracks don't look
            // like spokes.
            var way = i * MathF.Tau / 9 + Chance(i, 3) * .5f;
            var (sin, cos) = MathF.SinCos(way);
            var far = (56 + 44 * Chance(i, 4)) * Math.Min(1, .7f + t * 1.6f);
            // The bend sits a little past half way and 9 units to the side of the straight line. A
            // crack to the right with far = 60 bends at (33, 9).
            var (bendX, bendY) = (cos * far * .55f - sin * 9, sin * far * .55f + cos * 9);
            var crack = FormattableString.Invariant($"M{cos * 20} {sin * 20} L{bendX} {bendY} L{cos * far} {sin * far}");
            // The wide dark stroke must come first: the light one of 3.6 laid over its 9 leaves a
            // dark rim of 2.7 on each side.
            e.Ink(crack, Palette.Outline.WithAlpha((byte)(240 * open)), 9 * open);
            e.Ink(crack, Lamp.Lit(.5f).WithAlpha((byte)(255 * open)), 3.6f * open);
        }

        using (var crater = Jagged(13, 50 * open, 7))
            if (t == 0)
            {
                // The first picture is the weight itself: a dark mass with light breaking out behind it.
                e.Glow(0, 0, 84, SKColors.White);
                // Transform changes a path in place, so the larger mass is made from a copy, and
                // both paths are disposed separately.
                using var dark = new SKPath(crater);
                dark.Transform(SKMatrix.CreateScale(1.2f, 1.2f));
                Paper(e, dark, new(0x28, 0x0c, 0x10), 1, 0);
            }
            else Hole(e, crater, Lamp, Math.Min(1, open * 1.2f));

        Scraps(e, 18, t, 118, Hide.Deep(.2f), 18, 0, 130, 9);
    }

    /// <summary>An arrow that has hit, and trembles.</summary>
    public static void ArrowHit(Easel picture)
    {
        var e = Middle(picture);
        var t = picture.Moment;
        var rest = Beat(t, 1, 1, .95f, .7f, .2f);
        e.Glow(0, -14, Beat(t, 80, 54, 34, 20, 8), (t == 0 ? SKColors.White : Lamp).WithAlpha((byte)(235 * rest)));
        using (var hole = Jagged(9, Beat(t, 26, 20, 15, 11, 6), 21))
        {
            // Jagged cuts around the origin, so the hole is moved to where the glow lies before it
            // is placed on the sheet.
            hole.Transform(SKMatrix.CreateTranslation(0, -14));
            Hole(e, hole, Lamp, rest);
        }

        using var layer = new SKPaint();
        layer.Color = SKColors.White.WithAlpha((byte)(255 * rest));
        e.Canvas.SaveLayer(layer);
        // The turn swings 0, 7, -5, 2, 0: the shaft trembles less and less about the easel's
        // origin.
        Missiles.DrawArrow((e with { Line = .7f }).At(0, 34, Beat(t, 0, 7, -5, 2, 0), .62f), false);
        e.Canvas.Restore();
        Scraps(e, 8, t, 84, Hide, 8, 180, 70, 2);
    }

    /// <summary>A shield's glint: nothing came through.</summary>
    public static void ShieldGlint(Easel picture)
    {
        var e = Middle(picture);
        var t = picture.Moment;
        var open = Beat(t, .86f, 1, .9f, .66f, .36f, .1f);
        var steel = new SKColor(0x9c, 0xd0, 0xf0);
        e.Glow(0, 6, 96 * open, steel.WithAlpha((byte)(150 * open)));
        var size = Beat(t, 1.16f, .98f, 1, 1.02f, 1.06f, 1.12f);
        using (var layer = new SKPaint())
        {
            // Stays opaque until open falls below about .77, so the shield outlasts its glow.
            layer.Color = SKColors.White.WithAlpha((byte)(255 * Math.Min(1, open * 1.3f)));
            e.Canvas.SaveLayer(layer);
            using var round = Circle(76);
            using var middle = Circle(22);
            var shield = (e with { Line = 1.1f }).At(0, 0, t * 20, size);
            shield.Hide(round, new(0x34, 0x66, 0x98), Cut.Blossom(0, 0, 62, 12), Cut.Petals(0, 0, 1, 3));
            shield.Hide(middle, Palette.Gold);
            for (var i = 0; i < 12; i++) shield.Rivet(68 * MathF.Cos(i * MathF.Tau / 12), 68 * MathF.Sin(i * MathF.Tau / 12), 4.6f);
            // Keeps the gleam on the shield. The clip works in canvas coordinates, hence the
            // placed outline, and it must come after shield and rivets. Restore ends the clip
            // together with the layer, so the scraps below aren't cut off.
            e.Canvas.ClipPath(Placed(shield, round), antialias: true);
            var gleam = -130 + t * 260;
            e.Fill(FormattableString.Invariant($"M{gleam} 84 L{gleam + 50} -84 L{gleam + 82} -84 L{gleam + 32} 84z"), SKColors.White.WithAlpha(200));
            e.Canvas.Restore();
        }

        Scraps(e.At(0, 40), 10, t, 90, new(0xff, 0xe0, 0x90), 6, 180, 80, 4);
    }

    /// <summary>A spirit's touch: a lotus of light opens in the sheet and lets its petals go.</summary>
    public static void SpiritBurst(Easel picture)
    {
        var e = Middle(picture);
        var t = picture.Moment;
        var light = picture.Tone(otherwise: "#7ad8ff");
        var open = Beat(t, .8f, 1, .8f, .52f, .26f, .06f);
        e.Glow(0, 0, 92 * open, light.WithAlpha((byte)(230 * open)));
        using (var petals = new SKPathBuilder())
        {
            // Near and far ends both move out, the near one faster, so the petals come loose from
            // the core and grow shorter.
            for (var i = 0; i < 10; i++) Cut.Leaf(petals, 0, 0, i * MathF.Tau / 10 + t * .9f, 16 + Slowing(t) * 56, 52 + Slowing(t) * 42, 13 * open);
            using var flower = petals.Detach();
            Paper(e, flower, light, Math.Min(1, open * 1.3f), 6);
        }

        using (var core = Cut.Blossom(0, 0, 34 * open + 2, 6)) Hole(e, core, light, open);
        if (t == 0) e.Glow(0, 0, 44, SKColors.White);
    }

    // A crescent from the lower left to the upper right. Its tail catches up with the blade while it closes.
    static void Slit(Easel e, float t, SKColor light)
    {
        // Open is how far the slit gapes, tail the share of the curve that has already closed
        // behind the blade.
        var open = Beat(t, .62f, 1, .74f, .46f, .24f, .08f);
        var tail = Beat(t, 0, .02f, .14f, .32f, .52f, .7f);
        SKPoint from = new(-86, 70), bow = new(-48, -66), to = new(86, -78);
        var start = Along(from, bow, to, tail);
        var (midX, midY) = ((start.X + to.X) / 2, (start.Y + to.Y) / 2);
        // The rest of a curve is a curve with its middle moved towards the end.
        var outer = new SKPoint(bow.X + (to.X - bow.X) * tail, bow.Y + (to.Y - bow.Y) * tail);
        // Pulls the middle of the lower edge towards the chord. With open at 0 both edges are the
        // same curve and the slit has no width. With tail 0 and open 1 the outer point (-48, -66)
        // gives about (-8.6, -15.2).
        var inner = new SKPoint(outer.X + (midX - outer.X) * open * .82f, outer.Y + (midY - outer.Y) * open * .82f);
        // Runs along the outer edge to the tip and back along the inner one.
        using var slit = Cut.Svg(FormattableString.Invariant($"M{start.X} {start.Y} Q{outer.X} {outer.Y} {to.X} {to.Y} Q{inner.X} {inner.Y} {start.X} {start.Y}z"));
        if (t == 0)
        {
            e.Glow(0, -10, 94, light.WithAlpha(225));
            e.Glow(66, -66, 30, SKColors.White);
        }

        // Two thin trails up and to the left of the cut, which fade with the slit and with time.
        foreach (var (off, width) in new[] { (13f, 5f), (25f, 2.6f) })
            e.Ink(FormattableString.Invariant($"M{start.X - off} {start.Y - off * .4f} Q{outer.X - off} {outer.Y - off} {to.X - off * 2} {to.Y - off * .2f}"), light.Lit(.4f).WithAlpha((byte)(190 * open * (1 - t))), width);
        Hole(e, slit, light, Math.Min(1, open * 1.7f));
    }

    /// <summary>
    /// The point of a quadratic curve at share, which is 0 at from and 1 at to. Half way along
    /// Slit's curve it gives (-24, -35).
    /// </summary>
    static SKPoint Along(SKPoint from, SKPoint bow, SKPoint to, float share)
    {
        var rest = 1 - share;
        return new(rest * rest * from.X + 2 * rest * share * bow.X + share * share * to.X, rest * rest * from.Y + 2 * rest * share * bow.Y + share * share * to.Y);
    }

    static SKPath Circle(float radius)
    {
        using var path = new SKPathBuilder();
        path.AddCircle(0, 0, radius);
        return path.Detach();
    }

    /// <summary>
    /// Works on a copy and leaves the given path as it was, unlike the method of the same name in
    /// Flames.
    /// </summary>
    static SKPath Placed(Easel e, SKPath path)
    {
        var placed = new SKPath(path);
        placed.Transform(e.Place);
        return placed;
    }

    /// <summary>
    /// A ragged star around the origin with two points for each corner, a far one and a near one in
    /// turn. Angle, far reach and near reach use salt, salt + 1 and salt + 2, so a new salt near an
    /// old one shares some numbers with it. The caller owns the path.
    /// </summary>
    static SKPath Jagged(int corners, float radius, int salt)
    {
        using var path = new SKPathBuilder();
        for (var i = 0; i < corners * 2; i++)
        {
            // The shift is scaled by .7 of a step, which keeps the points in order around the
            // centre as long as Chance stays within 0 to 1.
            var (sin, cos) = MathF.SinCos((i + Chance(i, salt) * .7f) * MathF.PI / corners);
            var reach = radius * (i % 2 == 0 ? .9f + .5f * Chance(i, salt + 1) : .56f + .16f * Chance(i, salt + 2));
            if (i == 0) path.MoveTo(cos * reach, sin * reach);
            else path.LineTo(cos * reach, sin * reach);
        }

        path.Close();
        return path.Detach();
    }
}
