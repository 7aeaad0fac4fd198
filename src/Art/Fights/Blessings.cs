/*
 * Draws single pictures of helpful effects: each public effect reads picture.Moment, turns it into
 * strengths and positions, and paints one picture. Nothing is kept between calls, so a picture
 * depends on the Easel passed in and the numbers asked of Chance. Most work in units fitted to a
 * nominal width such as 640, with the origin in the middle or at the foot of the picture. Lotus,
 * Shaft, Rising and Chevron are the shared pieces, and later calls paint over earlier ones.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using static Sixfold.Art.Fights.Lamplit;

namespace Sixfold.Art.Fights;

/// <summary>What friends do for each other: heal, cheer, cover, wash clean, light up.</summary>
static class Blessings
{
    static readonly SKColor Spring = new(0x6c, 0xe0, 0x78);
    static readonly SKColor Gold = new(0xff, 0xc0, 0x40);

    /// <summary>A lotus opens under one card, and its petals rise through it.</summary>
    public static void HealOne(Easel picture)
    {
        var e = Middle(picture);
        var t = picture.Moment;
        var fade = Beat(t, .6f, 1, 1, 1, .95f, .8f, .55f, .25f);
        Shaft(e, 62, 180, Spring, fade);
        // The flower grows while it unfolds, and it comes after the shaft so that the light stays
        // behind its petals.
        Lotus(e.At(0, 68, 0, .9f * Beat(t, .4f, .9f, 1, 1, 1, 1, 1)), Beat(t, .2f, .8f, 1, 1, 1, 1), fade);
        Rising(e.At(0, 70), 13, t, 130, 170, fade);
    }

    /// <summary>Lotuses open along the whole line.</summary>
    public static void HealSide(Easel picture)
    {
        var e = Middle(picture, 640);
        var t = picture.Moment;
        // The height in the same units in which the width counts 640, so rows can be placed by a
        // share of it: 1280 by 800 gives 400.
        var tall = picture.Height * 640 / picture.Width;
        var fade = Beat(t, .5f, .9f, 1, 1, 1, 1, .92f, .7f, .4f, .15f);
        foreach (var x in (ReadOnlySpan<float>)[-180, 0, 180])
            foreach (var row in (ReadOnlySpan<float>)[-.1f, .36f])
            {
                // Flowers further from the middle start later: 180 units out costs .1. At t = .2
                // the middle one has .26, which times four is fully open, while those at the sides
                // have .16 and are open by .64.
                var late = Math.Clamp(t * 1.3f - MathF.Abs(x) / 1800, 0, 1);
                Shaft(e.At(x, tall * row), 56, 170, Spring, fade * .8f);
                Lotus(e.At(x, tall * row + 20, 0, .95f), Math.Min(1, late * 4), fade);
            }

        // Stands outside the loops: one swarm of petals serves the whole picture instead of one
        // for each flower.
        Rising(e.At(0, tall * .46f), 44, t, 600, tall * .95f, fade);
    }

    /// <summary>Banners and flames of courage: all strike harder, or grow angry.</summary>
    public static void RallySide(Easel picture) => Feathered(picture, 0, .16f, () =>
    {
        // The origin is the middle of the lower edge, so heights above it are negative.
        var e = picture.At(picture.Centre.X, picture.Height, 0, picture.Width / 640);
        var t = picture.Moment;
        var tall = picture.Height * 640 / picture.Width;
        var fade = Beat(t, .7f, 1, 1, 1, 1, 1, .9f, .6f, .25f);
        // Above 1 the banners overshoot. At .2 they still stand 208 units too low, at 1.06 about
        // 16 too high.
        var up = Beat(t, .2f, .86f, 1.06f, 1, 1, 1, 1.02f, 1.06f, 1.1f);
        e.Glow(0, -tall * .3f, 300, new SKColor(0xff, 0x80, 0x28).WithAlpha((byte)(120 * fade)));
        for (var i = 0; i < 5; i++)
        {
            var flag = e.At(-240 + i * 120, 20 + (1 - up) * 260 + i % 2 * 22, (i - 2) * 3);
            // Pole, cloth and rivet are painted at full strength into a layer that fades as a
            // whole. Faded one by one, the pole would show through the cloth. The Restore at the
            // end of the round must match this SaveLayer.
            using var layer = new SKPaint();
            layer.Color = SKColors.White.WithAlpha((byte)(255 * fade));
            e.Canvas.SaveLayer(layer);
            flag.Stroke("M0 0 L0 -292", Palette.Wood, 8);
            // The index shifts the phase, so neighbouring banners don't wave in step.
            var wave = 12 * MathF.Sin(t * 15 + i);
            (flag with { Line = .9f }).Hide(FormattableString.Invariant($"M2 -286 C34 {-300 + wave} 62 {-270 - wave} 98 {-282 + wave} L80 {-238 - wave * .4f} L100 {-196 + wave} C62 {-184 - wave} 34 {-214 + wave} 2 -200z"), i % 2 == 0 ? new(0xd0, 0x34, 0x24) : new(0xe8, 0x94, 0x24), Cut.Blossom(40, -242, 20, 6));
            flag.Rivet(0, -296, 9);
            e.Canvas.Restore();
        }

        for (var i = 0; i < 9; i++)
        {
            // Runs from 0 to 1 and starts again, for each chevron from its own point. The sine
            // below is 0 at both ends, so the jump back to the foot can't be seen.
            var age = (t * 1.5f + Chance(i)) % 1;
            Chevron(e.At(-280 + i * 70, -40 - age * tall * .72f), Gold, fade * MathF.Sin(age * MathF.PI), 1.2f);
        }
    });

    /// <summary>Shields close before the line.</summary>
    public static void GuardSide(Easel picture)
    {
        var e = Middle(picture, 640);
        var t = picture.Moment;
        var fade = Beat(t, .7f, 1, 1, 1, 1, 1, .85f, .55f, .22f);
        e.Glow(0, 0, 300, new SKColor(0x60, 0xa8, 0xe8).WithAlpha((byte)(110 * fade)));
        for (var i = 0; i < 7; i++)
        {
            // Distance from the middle shield: 0 for the fourth, 3 for the two outermost.
            var order = MathF.Abs(i - 3);
            // The middle shield has a lead of .4 and each step outwards costs .2. The middle one
            // is finished at t = .25, the outermost start after t = .08 and are finished at t =
            // .5.
            var there = Beat(Math.Clamp(t * 2.4f + .4f - order * .2f, 0, 1), 0, 1.16f, 1, 1);
            // Leaves before the layer is opened, so SaveLayer and Restore stay in pairs.
            if (there <= .02f) continue;
            using var layer = new SKPaint();
            layer.Color = SKColors.White.WithAlpha((byte)(250 * fade));
            e.Canvas.SaveLayer(layer);
            (e with { Line = .9f }).At(-252 + i * 84, order * 7, 0, there * .98f).Hide("M-44 -96 C-20 -112 20 -112 44 -96 C50 -30 48 40 0 104 C-48 40 -50 -30 -44 -96z", i % 2 == 0 ? new(0x34, 0x64, 0x98) : new(0x2c, 0x80, 0x8c), Cut.Blossom(0, -26, 27, 8), Cut.Row(-26, 32, 26, 32, 4, 4));
            e.Canvas.Restore();
        }

        var gleam = -420 + t * 1000;
        // A slanted strip of light that crosses from left to right. Invariant keeps the point as
        // decimal mark; a culture that writes a comma would break the path data.
        e.Fill(FormattableString.Invariant($"M{gleam} 110 L{gleam + 60} -110 L{gleam + 110} -110 L{gleam + 50} 110z"), SKColors.White.WithAlpha((byte)(120 * fade)));
    }

    /// <summary>Clear water takes everything bad along.</summary>
    public static void ClearSide(Easel picture) => Feathered(picture, .12f, .12f, () =>
    {
        var e = Middle(picture, 640);
        var t = picture.Moment;
        var tall = picture.Height * 640 / picture.Width;
        var fade = Beat(t, .7f, 1, 1, 1, 1, .9f, .7f, .4f, .15f);
        // The wave starts above the upper edge, at -.55 of the height, and ends below the lower
        // one, at .6; the edges themselves lie at half the height.
        var at = -tall * .55f + t * tall * 1.15f;
        var blue = new SKColor(0x8c, 0xe4, 0xff);
        // The same curve four times, from wide and faint to narrow and nearly opaque. The order
        // matters, since a wide stroke drawn later would cover the bright core.
        foreach (var (width, tone) in new[] { (150f, blue.WithAlpha((byte)(70 * fade))), (96, blue.WithAlpha((byte)(130 * fade))), (46, blue.Lit(.5f).WithAlpha((byte)(200 * fade))), (14, SKColors.White.WithAlpha((byte)(250 * fade))) })
            e.Ink(FormattableString.Invariant($"M-420 {at + 60} C-260 {at - 90} -120 {at + 110} 20 {at} C150 {at - 100} 280 {at + 60} 420 {at - 60}"), tone, width);
        for (var i = 0; i < 26; i++)
        {
            // Each drop falls in a loop of its own and is invisible at both ends of it, as with
            // the chevrons of RallySide.
            var age = (t * 1.2f + Chance(i)) % 1;
            var drop = e.At((Chance(i, 1) - .5f) * 600, -tall * .46f + age * tall * .92f, 0, .7f + .7f * Chance(i, 2));
            drop.Fill("M0 -22 C10 -4 12 10 0 13 C-12 10 -10 -4 0 -22z", blue.Lit(.3f).WithAlpha((byte)(240 * fade * MathF.Sin(age * MathF.PI))));
            drop.Fill("M-3 -4 C-6 2 -6 6 -3 8 C-1 4 -1 0 -3 -4z", SKColors.White.WithAlpha((byte)(250 * fade * MathF.Sin(age * MathF.PI))));
        }
    });

    /// <summary>All lamps at once: nobody can hide any more.</summary>
    public static void Daylight(Easel picture) => Feathered(picture, .12f, .12f, () =>
    {
        var e = Middle(picture, 640);
        var t = picture.Moment;
        var fade = Beat(t, .6f, 1, 1, 1, .95f, .9f, .8f, .6f, .38f, .15f);
        var light = picture.Tone(otherwise: "#ffe080");
        using (var rays = new SKPathBuilder())
        {
            // Eighteen rays, 20 degrees apart, long and short in turn. Cut.Leaf takes its angle in
            // radians, unlike the turns given to e.At. The growth is complete at t = .28.
            for (var i = 0; i < 18; i++) Cut.Leaf(rays, 0, 0, i * MathF.Tau / 18 + t * .5f, 30, (i % 2 == 0 ? 320 : 250) * Slowing(Math.Min(1, t * 2.5f + .3f)), 17);
            using var star = rays.Detach();
            Paper(e, star, light, fade * .8f, 10);
        }

        using (var sun = Cut.Blossom(0, 0, 40 + 62 * Slowing(t), 12)) Hole(e, sun, light, fade);
        e.Glow(0, 0, 240 * fade, SKColors.White.WithAlpha((byte)(190 * fade)));
        for (var i = 0; i < 8; i++)
        {
            // Starting height and speed are drawn separately, so the lanterns don't climb as one
            // row.
            var lamp = e.At(-280 + i * 80, 120 - t * (130 + 90 * Chance(i)) - 60 * Chance(i, 1));
            // The lantern is made of several parts and takes no strength here, so a layer fades it
            // as one.
            using var layer = new SKPaint();
            layer.Color = SKColors.White.WithAlpha((byte)(235 * fade));
            e.Canvas.SaveLayer(layer);
            Scenes.Nature.Lantern(lamp with { Line = .8f }, 0, 0, .62f + .3f * Chance(i, 2), i % 2 == 0 ? new SKColor(0xf0, 0x98, 0x30) : null);
            e.Canvas.Restore();
        }
    });

    /// <summary>Before a great deed: the lamp's light winds itself around the one who does it.</summary>
    public static void Gathering(Easel picture)
    {
        var e = Middle(picture, 240);
        var t = picture.Moment;
        var tone = picture.Tone(otherwise: "#ffc040");
        var fade = Beat(t, .6f, .9f, 1, 1, 1, .9f, .6f, .2f);
        e.Glow(0, 0, 60 + 52 * t, tone.WithAlpha((byte)(190 * fade)));
        for (var i = 0; i < 9; i++)
        {
            // Nine rays 40 degrees apart fill the circle, and all turn together by 130 degrees as
            // t goes from 0 to 1.
            var ray = e.At(0, 0, i * 40 + t * 130);
            // Both ends move inwards, the near one faster: from 104 to 120 at t = 0 to 20 to 58 at
            // t = 1, so the ray grows longer while it is drawn in.
            var (near, far) = (104 - 84 * t, 120 - 62 * t);
            using var shape = new SKPathBuilder();
            Cut.Leaf(shape, 0, 0, 0, near, far, 7);
            using var leaf = shape.Detach();
            Paper(ray, leaf, tone, fade, 3);
        }

        foreach (var (radius, width) in new[] { (112 - 60 * t, 6f), (84 - 56 * t, 3.4f) })
        {
            // The circle goes straight to the canvas, which knows nothing of the easel's placing.
            // Centre, radius and line width must therefore be mapped by hand.
            using var ring = Paint.Line(tone.Lit(.6f).WithAlpha((byte)(230 * fade)), width * e.Place.MapRadius(1));
            e.Canvas.DrawCircle(e.Place.MapPoint(0, 0), radius * e.Place.MapRadius(1), ring);
        }

        Embers(e.At(0, 90), 16, t, 170, 190, tone, 5);
    }

    /// <summary>Signs that stay on a card: up or down, a mirror's glints, a shell, a healing spring, stars before the eyes. Circles without a seam.</summary>
    public static void Standing(Easel picture)
    {
        var e = Middle(picture, 120);
        var t = picture.Moment;
        var tone = picture.Tone();
        switch (picture.Row.Text("what"))
        {
            case "up" or "down":
                var rises = picture.Row.Text("what") == "up";
                for (var i = 0; i < 4; i++)
                {
                    // Four arrows a quarter of a round apart. At t = 1 they stand where they stood
                    // at t = 0, and each is invisible when it jumps back.
                    var age = (t + i / 4f) % 1;
                    Chevron(e.At(i % 2 == 0 ? -36 : 36, rises ? 46 - age * 88 : -42 + age * 88, rises ? 0 : 180), tone, MathF.Sin(age * MathF.PI), .62f);
                }

                break;
            case "stars":
                // Two passes for depth: the first draws the stars on the far half of the orbit,
                // where the sine is negative, the second those in front, which may cover them.
                for (var pass = 0; pass < 2; pass++)
                    for (var i = 0; i < 5; i++)
                    {
                        // In one round each star moves a fifth of the orbit, to the place of the
                        // next one, so the last picture leads into the first.
                        var (sin, cos) = MathF.SinCos(MathF.Tau * (t / 5 + i / 5f));
                        if (sin < 0 != (pass == 0)) continue;
                        using var star = Interface.Marks.StarShape(0, 0, 11 + 3 * sin);
                        Paper(e.At(cos * 44, -34 + sin * 13, t * 72), star, tone, .75f + .25f * sin, 3);
                    }

                break;
            case "shell":
                e.Glow(0, 0, 58, tone.WithAlpha(70));
                for (var i = 0; i < 6; i++)
                {
                    using var plate = Cut.Svg("M-13 0 L-7 -11 L7 -11 L13 0 L7 11 L-7 11z");
                    // The first At turns, the second steps 46 units out along the turned axis, so
                    // each plate keeps facing outwards while the ring moves on by 60 degrees.
                    Paper(e.At(0, 0, (t + i) * 60).At(0, -46), plate, tone, .8f + .2f * MathF.Sin(MathF.Tau * (t + i / 3f)), 3);
                }

                break;
            case "mirror":
                for (var i = 0; i < 5; i++)
                {
                    using var shard = Cut.Svg("M0 -15 L9 -2 L3 14 L-8 6z");
                    Paper(e.At(0, 0, (t + i) * 72).At(0, -44, 30), shard, tone, .7f + .3f * MathF.Sin(MathF.Tau * (t + i * .4f)), 4);
                }

                break;
            default:
                // Any sign not named above ends here, so a new value of "what" shows rising petals
                // until it gets a case.
                Rising(e.At(0, 50), 9, t, 90, 96, 1, .62f);
                break;
        }
    }

    /// <summary>
    /// Six petals in three mirrored pairs turn about their common foot. With open at 0 they all
    /// stand upright, at 1 they lean 78, 48 and 20 degrees to each side. Strength scales the alpha
    /// and should stay within 0 to 1. Entrances.Rebirth uses it too.
    /// </summary>
    public static void Lotus(Easel e, float open, float strength)
    {
        // The outermost pair comes first, so the steeper petals lie over it.
        foreach (var (turn, length, tone) in new[] { (78f, 62f, new SKColor(0xe0, 0x5c, 0x84)), (48f, 66f, new SKColor(0xf0, 0x7c, 0x9c)), (20f, 70f, new SKColor(0xff, 0xa8, 0xb8)) })
            foreach (var side in new[] { -1, 1 })
            {
                using var petal = Cut.Svg(FormattableString.Invariant($"M0 0 C18 -18 16 {-length * .7f} 0 {-length} C-16 {-length * .7f} -18 -18 0 0z"));
                Paper(e.At(0, 0, side * turn * open, .8f), petal, tone, strength, 3);
            }

        e.Glow(0, -18, 34, Gold.WithAlpha((byte)(200 * strength)));
    }

    /// <summary>
    /// Stretches a round glow into an upright ellipse by scaling the canvas. Position and size are
    /// taken from the easel, a turn of it is not.
    /// </summary>
    static void Shaft(Easel e, float half, float height, SKColor tone, float strength)
    {
        var middle = e.Place.MapPoint(0, -height * .06f);
        var zoom = e.Place.MapRadius(1);
        e.Canvas.Save();
        e.Canvas.Translate(middle.X, middle.Y);
        e.Canvas.Scale(half * zoom * 1.25f, height * zoom * .58f);
        // The gradient is centred at .25 with radius 1 and so ends at 1.25; the disc of 1.3 covers
        // it without a hard edge.
        using (var light = Paint.Glow(new(0, .25f), 1, tone.Lit(.8f).WithAlpha((byte)(215 * strength)), tone.WithAlpha((byte)(120 * strength)), tone.WithAlpha(0))) e.Canvas.DrawCircle(0, 0, 1.3f, light);
        e.Canvas.Restore();
    }

    /// <summary>
    /// Petals that climb from the easel's origin to height above it, scattered over width. Each
    /// loops with its own offset, sways sideways and turns, and fades in and out by a sine, so the
    /// pictures can be repeated in a circle.
    /// </summary>
    static void Rising(Easel e, int count, float t, float width, float height, float strength, float size = 1)
    {
        for (var i = 0; i < count; i++)
        {
            var age = (t + Chance(i, 1)) % 1;
            var petal = e.At((Chance(i, 2) - .5f) * width + MathF.Sin(age * 7 + i) * 9, -age * height, i * 50 + age * 260, size * (.7f + .6f * Chance(i, 3)));
            var seen = strength * MathF.Sin(age * MathF.PI);
            petal.Glow(0, 0, 17, Spring.WithAlpha((byte)(150 * seen)));
            petal.Fill("M0 -12 C9 -7 9 5 0 12 C-9 5 -9 -7 0 -12z", (i % 3 == 0 ? new SKColor(0xff, 0xb0, 0xc0) : Spring.Lit(.5f)).WithAlpha((byte)(255 * seen)));
        }
    }

    /// <summary>
    /// The arrow points up; for a falling one the caller passes an easel turned by 180 degrees.
    /// </summary>
    static void Chevron(Easel e, SKColor tone, float strength, float size)
    {
        using var arrow = Cut.Svg("M0 -26 L26 2 L26 18 L0 -6 L-26 18 L-26 2z");
        Paper(e.At(0, 0, 0, size), arrow, tone, strength, 4);
    }
}
