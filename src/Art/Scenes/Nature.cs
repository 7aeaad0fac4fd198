/*
 * Draws the plants, stones and lamps that the scenes share. Most methods open a frame with At, in
 * which the outline is written around a foot or a hanging point, and draw through that frame.
 * Where a path is put on the canvas directly, as in Garland, Willow and Mist, it must first be
 * transformed by the frame's Place; Blossom maps its middle and radius instead. Shapes are painted
 * from back to front, and no state is kept between calls.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Scenes;

/// <summary>Trees, rocks, clouds and the lamps that hang between them.</summary>
static class Nature
{
    public static void Lantern(Easel e, float x, float y, float scale, SKColor? silk = null)
    {
        var red = silk ?? new SKColor(0xe0, 0x3c, 0x28);
        // The origin is the top of the lamp: the cord reaches 24 up, the tassels 84 down. At scale
        // .5 a lantern therefore needs 42 below y.
        var l = e.At(x, y, 0, scale);
        l.Glow(0, 26, 66, new(0xff, 0xb0, 0x50, 150));
        l.Ink("M0 -24 L0 0", Palette.Gold.Deep(.3f), 3);
        l.Hide("M-16 2 C-36 14 -36 40 -16 52 L16 52 C36 40 36 14 16 2z", red, Cut.Petals(0, 27, 9, 6));
        // A second glow over the silk makes it look lit from within; the first one lies behind it.
        l.Glow(0, 27, 26, new(0xff, 0xe8, 0xa0, 170));
        l.Ink("M-9 3 C-18 16 -18 38 -9 51 M9 3 C18 16 18 38 9 51", red.Deep(.45f), 1.6f);
        l.Hide("M-17 -3 h34 v7 h-34z M-17 50 h34 v7 h-34z", Palette.Gold);
        l.Ink("M-7 58 L-8 78 M0 58 L0 84 M7 58 L8 78", Palette.Gold, 2.6f);
    }

    /// <summary>Lanterns on a sagging cord.</summary>
    public static void Garland(Easel e, SKPoint from, SKPoint to, int count, float scale)
    {
        // The sag follows the horizontal distance only, so a cord that hangs straight down does
        // not bend.
        var sag = MathF.Abs(to.X - from.X) * .16f;
        // The term 4 * share * (1 - share) is 0 at both ends and 1 in the middle. Between x 0 and
        // 400 at equal height the sag is 64: the middle hangs 64 lower, a quarter of the way 48.
        SKPoint At(float share) => new(from.X + (to.X - from.X) * share, from.Y + (to.Y - from.Y) * share + sag * 4 * share * (1 - share));
        using (var cord = new SKPathBuilder())
        {
            cord.MoveTo(from);
            for (var i = 1; i <= 24; i++) cord.LineTo(At(i / 24f));
            using var path = cord.Detach();
            // The points are in the easel's frame, but the canvas is drawn on directly, so the
            // frame has to be applied here.
            path.Transform(e.Place);
            using var line = Paint.Line(Palette.Outline, 2.4f);
            e.Canvas.DrawPath(path, line);
        }

        for (var i = 0; i < count; i++)
        {
            // Takes the middle of equal parts, so no lantern hangs at an end: four of them sit at
            // .125, .375, .625 and .875. With a count of 0 only the cord is drawn.
            var point = At((i + .5f) / count);
            // Hangs 18 below the cord, less than the 24 of the lantern's own string, so the string
            // reaches the cord.
            Lantern(e, point.X, point.Y + 18 * scale, scale * (1 + .12f * (i % 2)), i % 3 == 1 ? new SKColor(0xf0, 0x98, 0x30) : null);
        }
    }

    /// <summary>A leaning pine with flat clouds of needles.</summary>
    public static void Pine(Easel e, float x, float y, float scale, bool left = false, SKColor? needles = null)
    {
        var green = needles ?? new SKColor(0x2c, 0x5c, 0x50);
        var t = e.At(x, y, 0, scale, left);
        t.Hide("M-16 0 C-8 -60 -22 -110 4 -160 C18 -200 50 -220 60 -262 L74 -256 C70 -216 44 -186 34 -150 C50 -166 80 -172 104 -178 L106 -166 C76 -156 42 -140 28 -112 C18 -70 28 -30 22 0z", new(0x5a, 0x36, 0x2c), Cut.Row(4, -30, 12, -120, 5, 3));
        // The clumps come after the trunk and hide its upper end. Larger ones are lit more, which
        // brings them forward.
        foreach (var (dx, dy, size) in new[] { (118f, -172f, .8f), (-34f, -176f, .74f), (20f, -226f, .9f), (76f, -272f, 1f), (150f, -206f, .55f) })
            t.At(dx, dy, 0, size).Hide("M-70 8 C-84 -8 -62 -24 -44 -18 C-40 -38 -10 -44 2 -30 C18 -46 50 -38 50 -20 C74 -24 86 -2 68 8 C40 20 -40 20 -70 8z", green.Lit(size * .1f), Cut.Row(-44, 0, 44, 0, 7, 3), Cut.Row(-24, -14, 26, -16, 4, 2.6f));
    }

    /// <summary>Hanging willow twigs from a bough at the top of the picture.</summary>
    public static void Willow(Easel e, float x, float y, float scale)
    {
        var t = e.At(x, y, 0, scale);
        t.Hide("M-20 -34 C60 -26 130 -8 214 38 C216 42 212 46 206 44 C130 6 60 -2 -20 -2z", new(0x4c, 0x30, 0x28), Cut.Row(10, -14, 110, 2, 5, 2.4f));
        for (var i = 0; i < 11; i++)
        {
            // The roots step down with the bough, from (10, -4) to (200, 32). If the bough's
            // outline changes, this line must follow.
            var (rootX, rootY) = (10 + i * 19f, -4 + i * 3.6f);
            // Lengths vary between 76 and 224.
            var length = 150 + 74 * MathF.Sin(i * 2.3f);
            t.Ink(FormattableString.Invariant($"M{rootX} {rootY} C{rootX + 22} {rootY + length * .3f} {rootX + 4} {rootY + length * .7f} {rootX + 12} {rootY + length}"), new(0x3c, 0x5a, 0x3c), 2.4f);
            using var leaves = new SKPathBuilder();
            for (var leaf = 1; leaf < 11; leaf++)
            {
                // Dividing by 10.5 rather than 10 keeps the tenth leaf short of the twig's tip.
                var share = leaf / 10.5f;
                // Only approximates the curve of the twig drawn above; changing one means
                // adjusting the other.
                var at = new SKPoint(rootX + 22 * MathF.Sin(share * 2.6f) * (1 - share * .5f), rootY + length * share);
                // The two angles add up to about pi, so the leaves mirror each other on both sides
                // of the twig.
                Cut.Leaf(leaves, at.X, at.Y, leaf % 2 == 0 ? 1.05f : 2.1f, 0, 19, 3.4f);
            }

            using var shape = leaves.Detach();
            shape.Transform(t.Place);
            using var fill = Paint.Fill(new SKColor(0x4e, 0x86, 0x50).Lit(i % 3 * .16f));
            e.Canvas.DrawPath(shape, fill);
        }
    }

    /// <summary>A blossoming branch that reaches in from the side.</summary>
    public static void Plum(Easel e, float x, float y, float scale, bool left = false)
    {
        var t = e.At(x, y, 0, scale, left);
        t.Hide("M-10 -16 C50 -10 90 -40 150 -44 C190 -46 220 -70 262 -78 L264 -70 C226 -58 200 -34 160 -30 C180 -10 214 -8 232 12 L226 18 C200 4 168 4 140 -24 C90 -20 50 14 -10 12z", new(0x4a, 0x2c, 0x2a));
        // These points are set by hand along the branch and its tips, in its frame, and have to
        // move with the outline.
        foreach (var (dx, dy, size) in new[] { (60f, -18f, 1f), (104f, -40f, 1.2f), (150f, -52f, .9f), (176f, -22f, 1.1f), (206f, -58f, 1.2f), (232f, 12f, 1f), (262f, -78f, 1.1f), (204f, 0f, .8f), (30f, 4f, .8f) })
            Blossom(t, dx, dy, 12 * size, new(0xff, 0x8c, 0xa0));
    }

    public static void Bamboo(Easel e, float x, float y, float height, float lean)
    {
        var t = e.At(x, y, lean);
        var joint = height / 8;
        var width = height * .016f + 2;
        for (var i = 0; i < 8; i++)
        {
            var w = width * (1 - i * .07f);
            // Each piece is drawn in to about the middle and ends 2 short of its joint, which
            // leaves the knot visible. Width shrinks by 7 per cent of the lowest piece at each
            // step, to .51 at the top.
            t.Hide(FormattableString.Invariant($"M{-w} {-i * joint} C{-w * .8f} {-(i + .5f) * joint} {-w * .8f} {-(i + .5f) * joint} {-w} {-(i + 1) * joint + 2} L{w} {-(i + 1) * joint + 2} C{w * .8f} {-(i + .5f) * joint} {w * .8f} {-(i + .5f) * joint} {w} {-i * joint}z"), new SKColor(0x6c, 0x98, 0x50).Deep(i % 2 * .1f));
        }

        // drooping leaves, three to a twig
        using var leaves = new SKPathBuilder();
        // Twigs begin at the third joint and change sides. The last turn, 8, is the tip of the
        // stem: it gets leaves but no twig.
        for (var i = 3; i < 9; i++)
        {
            var side = i % 2 == 0 ? 1 : -1;
            var twig = new SKPoint(side * joint * .42f, -i * joint + joint * .16f);
            if (i < 8) t.Ink(FormattableString.Invariant($"M0 {-i * joint} L{twig.X} {twig.Y}"), new(0x4c, 0x70, 0x3c), 2);
            foreach (var angle in new[] { .35f, .95f, 1.5f }) Cut.Leaf(leaves, twig.X, twig.Y, side > 0 ? angle : MathF.PI - angle, 0, joint * (.95f - angle * .12f), joint * .1f);
        }

        using var shape = leaves.Detach();
        // The leaves are still in the frame's own coordinates; Hide is called on that same frame,
        // so there is no Transform as in Willow.
        t.Hide(shape, new(0x4c, 0x88, 0x50));
    }

    public static void Rock(Easel e, float x, float y, float scale, SKColor? stone = null)
    {
        var grey = stone ?? new SKColor(0x5c, 0x54, 0x62);
        var r = e.At(x, y, 0, scale);
        r.Hide("M-80 6 C-86 -20 -66 -40 -50 -50 C-46 -82 -14 -98 8 -78 C30 -84 48 -62 48 -44 C74 -40 90 -14 80 6z", grey, Cut.Row(-50, -12, 50, -12, 5, 3));
        r.Ink("M-46 -48 C-34 -36 -32 -20 -38 -4 M10 -76 C2 -56 10 -40 24 -30 M48 -42 C40 -30 42 -18 50 -8", grey.Deep(.5f), 4);
    }

    /// <summary>A low band of curled mist.</summary>
    public static void Mist(Easel e, float x, float y, float width, SKColor colour)
    {
        using var cloud = Cut.Cloud(x, y, width / 2);
        cloud.Transform(e.Place);
        using var fill = Paint.Fill(colour);
        e.Canvas.DrawPath(cloud, fill);
    }

    public static void Blossom(Easel e, float x, float y, float radius, SKColor colour)
    {
        var middle = e.Place.MapPoint(x, y);
        // The petals are laid out on the canvas itself, so one points straight up even if the
        // branch is turned.
        var size = e.Place.MapRadius(radius);
        foreach (var (share, tone) in new[] { (1.18f, Palette.Outline), (1f, colour), (.42f, Palette.Light) })
        {
            using var petals = new SKPathBuilder();
            for (var i = 0; i < 5; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5 - MathF.PI / 2);
                // Min holds the rim's petals at the same distance as the coloured ones and lets
                // only their radius grow. For size 10 the distance is 5.6 for both, the radii are
                // 5.9 and 5; the heart shrinks in both to about 2.35 and 2.1.
                petals.AddCircle(middle.X + cos * size * .56f * MathF.Min(1, share), middle.Y + sin * size * .56f * MathF.Min(1, share), size * .5f * share);
            }

            using var flower = petals.Detach();
            using var fill = Paint.Fill(tone);
            e.Canvas.DrawPath(flower, fill);
        }
    }
}
