/*
 * Paints a crossing of stepping stones from a short rule for where the stones lie. PlacesOf gives
 * the places of a row relative to the picture's middle, and At turns them into picture
 * coordinates. MirrorLake lays water, moonlight and leaves first, then the small steps between
 * neighbouring rows, then the stones over the steps' ends, and lanterns and dark edges last.
 * Scatter comes from remainders of the loop counter, so the same picture appears each time.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Scenes;

/// <summary>
/// A lake by night, 640 x 1960, that is crossed on stones: every second row has one place, the others two between which one chooses.
/// </summary>
static class Lake
{
    const int Rows = 13;
    const float Aside = 150;

    /// <summary>From the picture's middle, the lowest row first. Tables name the same places.</summary>
    static IEnumerable<SKPoint> PlacesOf(int row)
    {
        // Row 0 lies at 870 and row 12 at -834, which in a picture 1960 high is 1850 and 146. The
        // last stone thus ends up in the moon's glow at 150.
        var y = 870 - row * 142f;
        // Single places swing from side to side: rows 0, 4, 8 and 12 at -30, rows 2, 6 and 10 at
        // 30.
        return row % 2 == 0 ? [new(row % 4 == 0 ? -30 : 30, y)] : [new(-Aside, y), new(Aside, y)];
    }

    public static void MirrorLake(Easel picture)
    {
        var e = picture with { Line = .8f };
        using (var water = Paint.Gradient(new(0, 0), new(0, e.Height), new(0x3c, 0x3c, 0x7c), new(0x24, 0x44, 0x78), new(0x1c, 0x4c, 0x74), new(0x18, 0x34, 0x60), new(0x14, 0x20, 0x48))) e.Canvas.DrawRect(e.Area, water);
        // The moon lies in the water.
        e.Glow(320, 150, 300, new(0xff, 0xf0, 0xd0, 120));
        for (var i = 0; i < 60; i++)
        {
            // Glints widen on average towards the viewer and fade from alpha 90 to 31. The first
            // starts at x 300, y 70 and is 34 long.
            var (y, half) = (70 + i * 31f, 20 + 60 * MathF.Abs(MathF.Sin(i * 1.7f)) + i * 1.4f);
            e.Ink(FormattableString.Invariant($"M{320 - half + i * 37 % 50} {y} h{half * 1.7f}"), new SKColor(0xff, 0xf0, 0xd0).WithAlpha((byte)Math.Max(14, 90 - i)), 3.4f);
        }

        for (var i = 0; i < 34; i++)
        {
            // Even leaves stay between 16 and 146, odd ones between 494 and 624, which leaves the
            // middle free for the crossing.
            var (x, y) = (i % 2 == 0 ? 16 + i * 47 % 130f : 624 - i * 53 % 130f, 40 + i * 57f);
            Leaf(e, x, y, 1 + i % 3 * .24f, i * 67);
            if (i % 3 == 0) e.At(x + 26, y - 26, 0, .24f).Hide("M0 40 C-60 30 -90 -20 -84 -60 C-60 -50 -46 -40 -40 -26 C-40 -70 -20 -100 0 -120 C20 -100 40 -70 40 -26 C46 -40 60 -50 84 -60 C90 -20 60 30 0 40z", new(0xf0, 0x8c, 0xb0), Cut.Petals(0, -20, 16, 5));
        }

        // Stops one row early, since steps need a row above. One of two neighbouring rows has a
        // single place, so each pair of rows gets two links.
        for (var row = 0; row < Rows - 1; row++)
            foreach (var from in PlacesOf(row))
                foreach (var to in PlacesOf(row + 1))
                    Steps(e, At(e, from), At(e, to));
        for (var row = 0; row < Rows; row++)
            foreach (var place in PlacesOf(row))
                Stone(e, At(e, place), row == Rows - 1 ? 86 : 62);
        for (var i = 0; i < 12; i++) Nature.Lantern(e, i % 2 == 0 ? 46 + i * 17 % 60 : 594 - i * 23 % 60, 130 + i * 152, .7f);
        // Each pair runs from the dark rim inwards; Math.Min finds the left side of the strip, 560
        // for the right one.
        foreach (var (from, to) in new[] { (0, 80), (640, 560) })
            using (var edge = Paint.Gradient(new(from, 0), new(to, 0), new SKColor(0x0c, 0x10, 0x28).WithAlpha(190), new SKColor(0x0c, 0x10, 0x28).WithAlpha(0))) e.Canvas.DrawRect(Math.Min(from, to), 0, 80, e.Height, edge);
    }

    static SKPoint At(Easel e, SKPoint place) => new(e.Width / 2 + place.X, e.Height / 2 + place.Y);

    static void Steps(Easel e, SKPoint from, SKPoint to)
    {
        // Four steps at 20, 40, 60 and 80 per cent of the way; the ends are left out because
        // stones lie there.
        for (var i = 1; i < 5; i++)
        {
            var share = i / 5f;
            var (x, y) = (from.X + (to.X - from.X) * share, from.Y + (to.Y - from.Y) * share);
            using (var ring = Paint.Fill(new SKColor(0x10, 0x20, 0x48).WithAlpha(150))) e.Canvas.DrawOval(x + 2, y + 5, 18, 10, ring);
            e.Hide(FormattableString.Invariant($"M{x - 16} {y} C{x - 16} {y - 12} {x + 16} {y - 12} {x + 16} {y} C{x + 16} {y + 10} {x - 16} {y + 10} {x - 16} {y}z"), new(0x9c, 0xa0, 0xb0));
        }
    }

    static void Stone(Easel e, SKPoint at, float radius)
    {
        e.Glow(at.X, at.Y, radius * 1.7f, new(0xff, 0xe0, 0xa8, 110));
        // The outer ring comes first with half the alpha, 45 against 90.
        for (var ring = 2; ring > 0; ring--)
            using (var wave = Paint.Line(new SKColor(0xd0, 0xe8, 0xff).WithAlpha((byte)(90 / ring)), 2.4f)) e.Canvas.DrawOval(at.X, at.Y + 7, radius + ring * 13, (radius + ring * 13) * .52f, wave);
        // The outlines below are drawn for a radius of 62, so the last stone, with 86, is scaled
        // by about 1.39.
        var flat = e.At(at.X, at.Y, 0, radius / 62);
        flat.Hide("M-60 6 C-60 32 60 32 60 6 L60 16 C60 44 -60 44 -60 16z", new(0x6c, 0x70, 0x88));
        flat.Hide("M-60 4 C-60 -32 60 -32 60 4 C60 36 -60 36 -60 4z", new(0xb0, 0xb4, 0xc4), Cut.Row(-38, 4, 38, 4, 5, 3.4f));
    }

    static void Leaf(Easel e, float x, float y, float size, float turn)
    {
        // Keeps the turn between -25 and 25 for turns from zero up; 67, for example, becomes -8.
        var l = e.At(x, y, turn % 50 - 25, size);
        l.Hide("M0 0 L30 -14 C40 2 30 18 4 20 C-24 22 -42 8 -36 -6 C-30 -20 4 -24 22 -18z", new(0x4c, 0x98, 0x84));
        l.Ink("M0 0 L-26 -4 M0 0 L-12 14 M0 0 L14 12", new SKColor(0x2c, 0x60, 0x64).WithAlpha(190), 2.4f);
    }
}
