/*
 * Paints three tall backdrops, each from back to front, so the order of the calls is the depth of
 * the scene. Positions are fixed numbers for an easel 640 wide; the height mostly enters through
 * gradients and the fills that reach the lower edge. DeepSea and BesiegedWall push distant things
 * back with Air.Between, which mixes their colours with the mist. Path texts are built with the
 * invariant culture, since a decimal comma would be read as a separator between two numbers.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Scenes;

/// <summary>Where something huge is met: below the sea, before the city's wall, among the stars.</summary>
static class Arenas
{
    /// <summary>The dragons' hall under water, lit from above.</summary>
    public static void DeepSea(Easel e)
    {
        using (var water = Paint.Gradient(new(0, 0), new(0, e.Height), new(0x4c, 0xa8, 0xb4), new(0x20, 0x68, 0x88), new(0x12, 0x38, 0x60), new(0x0c, 0x16, 0x34))) e.Canvas.DrawRect(e.Area, water);
        for (var i = 0; i < 6; i++)
        {
            var x = 40 + i * 116f;
            using var shaft = Cut.Svg(FormattableString.Invariant($"M{x} -20 L{x + 46} -20 L{x + 150 + i * 10} 900 L{x - 10} 900z"));
            // The light is gone at 880, before the shaft ends at 900, so its lower edge never
            // shows as a cut.
            using var light = Paint.Gradient(new(0, 0), new(0, 880), new(0xd0, 0xff, 0xe8, 80), new(0xa0, 0xf0, 0xe8, 34), new(0xa0, 0xf0, 0xe8, 0));
            light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14);
            e.Canvas.DrawPath(shaft, light);
        }

        var depth = new SKColor(0x1c, 0x50, 0x74);
        // The fourth number is the share of water colour laid over the rock: the two smaller rocks
        // lose half of their own colour, the two larger ones in front a fifth. The far pair has to
        // come first.
        foreach (var (x, y, size, far) in new[] { (110f, 800f, .9f, .5f), (540f, 790f, 1f, .5f), (20f, 900f, 1.5f, .2f), (625f, 910f, 1.6f, .2f) })
            Air.Between(e, far, depth, () =>
            {
                Nature.Rock(e, x, y, size, new(0x5c, 0x70, 0x80));
                // Weed sways where rocks give it hold.
                for (var k = -1; k <= 1; k++)
                    e.At(x + k * 34, y - 40 * size, 0, size).Ink(FormattableString.Invariant($"M0 0 C{-24 + k * 8} -60 {26 - k * 6} -110 {k * 10} -180 C{-20 + k * 4} -230 12 -260 {6 + k * 8} -300"), new SKColor(0x2c, 0x8c, 0x70).Lit(k * .15f), 9);
            });
        Air.Between(e, .46f, depth, () =>
        {
            // One pillar drawn twice, 166 to either side of the middle at 320, the second
            // mirrored.
            foreach (var side in new[] { false, true })
                e.At(side ? 486 : 154, 860, 0, 1, side).Hide("M-30 0 L-26 -520 L26 -520 L30 0z M-44 -520 L44 -520 L38 -552 L-38 -552z", new(0x3c, 0x70, 0x80), Cut.Cloud(0, -440, 20), Cut.Cloud(0, -320, 20), Cut.Cloud(0, -200, 20), Cut.Cloud(0, -80, 20));
        });
        // Only the top of this oval shows as a rounded sea floor. It comes after the pillars to
        // bury their feet: at x 154 the sand begins near 853, while the pillar ends at 860.
        using (var sand = Paint.Gradient(new(0, 850), new(0, e.Height), new(0x2c, 0x5c, 0x74), new(0x14, 0x2c, 0x4c), new(0x0a, 0x12, 0x28))) e.Canvas.DrawOval(320, 1130, 560, 290, sand);
        for (var i = 0; i < 26; i++)
        {
            var radius = 3 + 9 * Fights.Lamplit.Chance(i);
            using var bubble = Paint.Line(new SKColor(0xd8, 0xff, 0xff).WithAlpha(130), 1.6f);
            e.Canvas.DrawCircle(640 * Fights.Lamplit.Chance(i, 1), 900 * Fights.Lamplit.Chance(i, 2), radius, bubble);
        }
    }

    /// <summary>Before the city's wall at dusk: smoke, torches, room for a giant.</summary>
    public static void BesiegedWall(Easel e)
    {
        Paper.Lamplight(e.Canvas, e.Area, new(320, 380), new(0xd0, 0x60, 0x38));
        using (var smoke = Paint.Gradient(new(0, 0), new(0, 380), new SKColor(0x18, 0x10, 0x20).WithAlpha(230), new SKColor(0x3c, 0x1c, 0x28).WithAlpha(120), SKColors.Transparent)) e.Canvas.DrawRect(0, 0, 640, 380, smoke);
        Paper.Mountains(e.Canvas, e.Area, 600, 230, 6, new SKColor(0x4c, 0x20, 0x28).WithAlpha(130));
        // Multiplying and taking the remainder scatters the clouds the same way on every run: the
        // first four stand at x 0, 277, 554 and 191.
        for (var i = 0; i < 9; i++) Nature.Mist(e, i * 277 % 640, 90 + i * 173 % 330, 260, new SKColor(0x30, 0x18, 0x24).WithAlpha(80));
        Air.Between(e, .38f, new(0x9c, 0x48, 0x34), () =>
        {
            Town.Pagoda(e with { Line = .7f }, 90, 640, 90, 5);
            Town.Pagoda(e with { Line = .7f }, 560, 640, 74, 4);
            Town.House(e with { Line = .7f }, 320, 640, 220, 150, 2);
        });
        Town.CityWall(e, -20, 660, 800, 170);
        // Each torch is layered as glow, pole, flame. The flame reaches down to 638 and so covers
        // the top of the pole at 636.
        foreach (var x in new[] { 60f, 200, 440, 580 })
        {
            e.Glow(x, 620, 74, new(0xff, 0x90, 0x38, 190));
            e.Stroke(FormattableString.Invariant($"M{x} 700 L{x} 636"), Palette.Wood, 7);
            e.Hide(FormattableString.Invariant($"M{x} 586 C{x + 16} 606 {x + 15} 628 {x} 638 C{x - 15} 628 {x - 16} 606 {x} 586z"), new(0xff, 0x98, 0x30));
        }

        using (var ground = Paint.Gradient(new(0, 790), new(0, e.Height), new(0x8c, 0x4c, 0x38), new(0x4c, 0x28, 0x2c), new(0x16, 0x10, 0x1c))) e.Canvas.DrawRect(0, 796, 640, e.Height - 796, ground);
        // Scratches in the ground, 30 to 66 long and almost level. For i = 5 the stroke starts at
        // 485, 1005 and runs 42 to the right and 1 down.
        for (var i = 0; i < 24; i++) e.Ink(FormattableString.Invariant($"M{i * 97 % 640} {820 + i * 37 % 280} l{30 + i % 4 * 12} {i % 3 - 1}"), new SKColor(0x2c, 0x14, 0x18).WithAlpha(130), 3);
        for (var i = 0; i < 40; i++) e.Glow(640 * Fights.Lamplit.Chance(i), 200 + 700 * Fights.Lamplit.Chance(i, 1), 2 + 3 * Fights.Lamplit.Chance(i, 2), new SKColor(0xff, 0xb0, 0x58).WithAlpha(220));
    }

    /// <summary>The sky that fate is read from, its mansions joined by thin lines.</summary>
    public static void StarHall(Easel e)
    {
        using (var sky = Paint.Gradient(new(0, 0), new(0, e.Height), new(0x10, 0x12, 0x30), new(0x28, 0x22, 0x58), new(0x3c, 0x2c, 0x60), new(0x1c, 0x18, 0x3c), new(0x0c, 0x0c, 0x20))) e.Canvas.DrawRect(e.Area, sky);
        for (var i = 0; i < 7; i++) e.Glow(640 * Fights.Lamplit.Chance(i, 5), 160 + 800 * Fights.Lamplit.Chance(i, 6), 210, new SKColor(0x90, 0x68, 0xd8).WithAlpha(50));
        for (var i = 0; i < 210; i++) e.Glow(640 * Fights.Lamplit.Chance(i), 1138 * Fights.Lamplit.Chance(i, 1), 1.4f + 2.6f * Fights.Lamplit.Chance(i, 2), SKColors.White.WithAlpha((byte)(90 + 150 * Fights.Lamplit.Chance(i, 3))));
        // The mansions' circle of 273 lies midway between the rings of 250 and 296. The comparison
        // with 296 is exact, which holds because the value is a whole number taken straight from
        // this list.
        foreach (var radius in new[] { 250f, 296, 420 })
        {
            using var ring = Paint.Line(Palette.PaleGold.WithAlpha(46), radius == 296 ? 1.4f : 2.6f);
            e.Canvas.DrawCircle(320, 500, radius, ring);
        }

        for (var mansion = 0; mansion < 28; mansion++)
        {
            var (sin, cos) = MathF.SinCos(mansion * MathF.Tau / 28);
            var (x, y) = (320 + cos * 273, 500 + sin * 273);
            e.Glow(x, y, 9, Palette.PaleGold.WithAlpha(220));
            // Each figure is built from the direction outwards and the one at right angles to it,
            // so it turns with its place on the circle: first 40 out and 16 aside, then 30 out and
            // 26 back to the other side. Mansion 0 starts at 593, 500 and has its joint at 633,
            // 484.
            e.Ink(FormattableString.Invariant($"M{x} {y} l{cos * 40 + sin * 16} {sin * 40 - cos * 16} l{cos * 30 - sin * 26} {sin * 30 + cos * 26}"), Palette.PaleGold.WithAlpha(60), 1.4f);
            // Repeats the first step of the line above to set a star on the joint; the two must be
            // changed together.
            e.Glow(x + cos * 40 + sin * 16, y + sin * 40 - cos * 16, 5, SKColors.White.WithAlpha(200));
        }

        Paper.Mountains(e.Canvas, e.Area, 1010, 190, 4, new SKColor(0x12, 0x10, 0x28).WithAlpha(190));
        Paper.Mountains(e.Canvas, e.Area, 1080, 150, 9, new SKColor(0x0a, 0x0a, 0x1a).WithAlpha(230));
    }
}
