/*
 * Draws single pictures of arriving, having fallen and coming back, each from picture.Moment and
 * without state between calls. StageEntrance and Rebirth run once from start to end, while
 * FallenMark is made to repeat. Rebirth splits its time at the moment the figure stands, and
 * borrows the lotus of Blessings; smoke, embers and paper come from Lamplit.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using static Sixfold.Art.Fights.Lamplit;

namespace Sixfold.Art.Fights;

/// <summary>How figures come onto the stage, what is left of them, and how they rise again.</summary>
static class Entrances
{
    static readonly SKColor Lamp = new(0xff, 0xb8, 0x48);

    /// <summary>Smoke and lamplight at the feet of somebody who steps onto the stage.</summary>
    public static void StageEntrance(Easel picture)
    {
        var e = Middle(picture, 220);
        var t = picture.Moment;
        var fade = Beat(t, .9f, 1, .9f, .75f, .55f, .35f, .18f, .06f);
        e.Glow(0, 20, 108, (t < .13f ? SKColors.White : Lamp).WithAlpha((byte)(225 * fade)));
        // Drawn straight on the canvas, so width, centre and radii are mapped by hand. The line
        // thins from 9 to 1.
        using (var ring = Paint.Line(Lamp.Lit(.6f).WithAlpha((byte)(235 * fade)), (9 - 8 * t) * e.Place.MapRadius(1)))
        {
            var middle = e.Place.MapPoint(0, 72);
            e.Canvas.DrawOval(middle.X, middle.Y, (34 + 70 * Slowing(t)) * e.Place.MapRadius(1), (10 + 20 * Slowing(t)) * e.Place.MapRadius(1), ring);
        }

        for (var i = 0; i < 8; i++)
        {
            var side = i % 2 == 0 ? -1 : 1;
            // Whole-number division puts the clouds in pairs: 8, 21, 34 and 47 units to the left
            // and right, then outwards with time.
            var far = (8 + 13 * (i / 2)) * (.5f + Slowing(t));
            using var cloud = Cloud();
            Paper(e.At(side * far, 74 - 40 * t * Chance(i) - 8 * Chance(i, 1), 0, .5f + .5f * t + .3f * Chance(i, 2), side < 0), cloud, new(0xe0, 0xb8, 0x90), fade, 3);
        }
    }

    /// <summary>Where somebody has fallen: a broken stick, and a lantern that smoulders. A circle without a seam.</summary>
    public static void FallenMark(Easel picture)
    {
        var e = (Middle(picture, 120) with { Line = .8f }).At(0, -3);
        // A full sine wave moved into 0 to 1, so Moment 1 gives the same glow as Moment 0.
        var pulse = .5f + .5f * MathF.Sin(picture.Moment * MathF.Tau);
        e.Glow(10, 22, 46, new SKColor(0xff, 0x70, 0x28).WithAlpha((byte)(90 + 60 * pulse)));
        e.Stroke("M-46 40 L-12 -2", Palette.Wood, 6);
        e.Stroke("M-6 -12 L8 -48", Palette.Wood, 6);
        var lamp = e.At(16, 26, 68, .86f);
        lamp.Hide("M-22 -20 C-42 -8 -42 20 -22 30 L22 30 C42 20 42 -8 22 -20z", new(0x80, 0x2c, 0x24), Cut.Svg("M-14 -8 L2 2 L-6 12 L14 20 L4 6 L12 -4z"));
        lamp.Hide("M-22 -26 h44 v8 h-44z M-22 28 h44 v8 h-44z", Palette.OldGold);
        e.Glow(14, 26, 13 + 5 * pulse, new SKColor(0xff, 0xb0, 0x50).WithAlpha((byte)(150 + 70 * pulse)));
        for (var i = 0; i < 3; i++)
        {
            // Three puffs a third of a round apart, each invisible when it starts again at the
            // lantern.
            var age = (picture.Moment + i / 3f) % 1;
            using var smoke = Cloud();
            Paper(e.At(18 + 7 * MathF.Sin(age * 6), 2 - age * 54, 0, .14f + .2f * age), smoke, new(0x8c, 0x80, 0x88), .6f * MathF.Sin(age * MathF.PI), 2);
        }
    }

    /// <summary>The scraps of a fallen figure find together: with the eighth picture it stands.</summary>
    public static void Rebirth(Easel picture)
    {
        var e = Middle(picture, 240);
        var t = picture.Moment;
        const float stands = 7 / 12f;
        // Before and after split the time at stands, and each runs from 0 to 1 in its part. At t =
        // 7/24 before is .5 and after 0; at t = 19/24 before is 1, after .5 and fade .75.
        var before = Math.Min(1, t / stands);
        var after = Math.Max(0, (t - stands) / (1 - stands));
        var fade = 1 - after * after;
        e.Glow(0, 0, 50 + 66 * before, Lamp.WithAlpha((byte)((90 + 130 * before) * fade)));
        // Wings of fire close behind the one who comes back.
        foreach (var side in (ReadOnlySpan<bool>)[false, true])
            for (var i = 0; i < 6; i++)
            {
                using var feather = new SKPathBuilder();
                Cut.Leaf(feather, 0, 0, 0, 12, 62 + i * 8 * before, 11);
                using var shape = feather.Detach();
                // The first At sets the shoulder and mirrors the second wing, the next turns each
                // feather. At first all lie at 30 degrees; by the time the figure stands they are
                // fanned out down to -80.
                Paper(e.At(0, 30, 0, 1, side).At(0, 0, 30 - i * 22 * before - after * 26), shape, new SKColor(0xff, 0x70, 0x20).Mix(new(0xff, 0xd0, 0x50), i / 6f), Math.Min(1, before * 1.6f) * fade * .92f, 4);
            }

        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f + before * 3.4f);
            // Shrinks to 0 just when the figure stands, so all scraps meet in the middle.
            var reach = (1 - before * before) * (60 + 56 * Chance(i));
            // After doesn't depend on i, so past that moment no scrap is drawn at all.
            if (after > 0) break;
            var scrap = e.At(cos * reach, sin * reach * 1.05f, i * 40 + before * 500, 1 + .6f * Chance(i, 1));
            // The larger dark shape below the coloured one serves as its outline.
            scrap.Fill("M-9 -3 L2 -9 L9 1 L0 8z", Palette.Outline);
            scrap.Fill("M-6.4 -2.4 L1.6 -6.6 L6.6 .8 L-.2 5.6z", (i % 2 == 0 ? Lamp : new SKColor(0xd8, 0x50, 0x2c)).Lit(before * .6f));
        }

        // A white flash around the moment of standing, above wings and scraps, so it hides the
        // change.
        if (t is > stands - .1f and < stands + .15f) e.Glow(0, 0, 116, SKColors.White.WithAlpha(245));
        Blessings.Lotus(e.At(0, 96, 0, 1.06f), before, fade);
        Embers(e.At(0, 90), 18, t, 150, 190, Lamp, 5);
    }
}
