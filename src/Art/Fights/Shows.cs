/*
 * Paints the heroes' own effects, one moment per call: every public method takes picture.Moment as
 * its clock and derives angles, lengths and opacities from it. Nothing is remembered between
 * calls. Later drawing covers earlier drawing, which is why several loops count down or put glows
 * and rays before the main shape. Turns given to At are in degrees, while the angles for Cut.Leaf
 * and SinCos are in radians. PillarOfDay only wraps Strike in Feathered; the other methods draw
 * directly.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using static Sixfold.Art.Fights.Lamplit;

namespace Sixfold.Art.Fights;

/// <summary>What the six heroes with a show of their own bring along: halberd, beacons, mirror, leaves, strings, pearl.</summary>
static class Shows
{
    /// <summary>
    /// Shared by the beacons' embers, the rays around the eye and the burst under the pillar.
    /// </summary>
    static readonly SKColor Lamp = new(0xff, 0xb8, 0x48);

    /// <summary>The long halberd turns so fast that only a wheel of steel is seen. A circle without a seam.</summary>
    public static void HalberdWheel(Easel picture)
    {
        var e = Middle(picture, 400);
        e.Glow(0, 0, 196, new SKColor(0xa8, 0xd8, 0xff).WithAlpha(120));
        // Counts down so that the faint echoes, each 17 degrees further behind, are painted first
        // and the sharp blade lies on top.
        for (var echo = 4; echo >= 0; echo--)
        {
            // Half a turn is enough for a full cycle: the two blades are 180 degrees apart, so
            // after it they cover each other's places.
            var turned = e.At(0, 0, picture.Moment * 180 - echo * 17);
            foreach (var side in (ReadOnlySpan<int>)[0, 180])
            {
                using var moon = Cut.Svg("M120 -22 C160 -84 196 -40 190 8 C186 44 150 54 124 22 C150 30 168 10 164 -12 C160 -34 140 -38 120 -22z");
                // The echoes' opacity falls with their distance from the blade: .4, .3, .2 and .1.
                Paper(turned.At(0, 0, side), moon, echo == 0 ? new(0xd8, 0xe8, 0xf4) : new(0x88, 0xb8, 0xe0), echo == 0 ? 1 : .5f - echo * .1f, echo == 0 ? 5 : 2);
            }

            if (echo == 0) (turned with { Line = .9f }).Stroke("M-150 0 L150 0", Palette.Wood, 10);
        }

        for (var i = 0; i < 3; i++)
        {
            using var wind = Paint.Line(SKColors.White.WithAlpha(90), (5 - i) * e.Place.MapRadius(1));
            // DrawArc takes its rectangle in pixels, so the radii of 184, 150 and 116 units and
            // the centre are mapped by hand.
            var radius = (184 - i * 34) * e.Place.MapRadius(1);
            var middle = e.Place.MapPoint(0, 0);
            e.Canvas.DrawArc(SKRect.Create(middle.X - radius, middle.Y - radius, radius * 2, radius * 2), picture.Moment * 180 + i * 90, 130, false, wind);
        }
    }

    /// <summary>The last sweep of the halberd, as high as the picture.</summary>
    public static void NorthWind(Easel picture)
    {
        var e = Middle(picture, 400);
        var t = picture.Moment;
        var fade = Beat(t, 1, 1, 1, .9f, .7f, .5f, .3f, .1f);
        for (var i = 0; i < 3; i++)
        {
            // Each arc sweeps 150 degrees, but the followers start later, stand 14 degrees further
            // on and are smaller. The first has finished at t = .56, the third at t = .73.
            var swing = e.At(0, 0, -70 + Slowing(Math.Clamp(t * 1.8f - i * .16f, 0, 1)) * 150 + i * 14, 1 - i * .16f);
            using var arc = Cut.Svg("M-30 -190 C90 -176 186 -80 184 50 C156 -44 78 -122 -30 -190z");
            if (i == 0) Hole(swing, arc, new(0x9c, 0xd8, 0xff), fade);
            else Paper(swing, arc, new(0x78, 0xb8, 0xf0), fade * (.8f - i * .24f), 4);
        }

        Scraps(e, 22, t, 220, new(0xc8, 0xe4, 0xf8), 13, 50, 80, 2);
    }

    /// <summary>Beacon after beacon takes fire, on the run. A circle without a seam.</summary>
    public static void BeaconRun(Easel picture)
    {
        var e = Middle(picture, 520);
        var t = picture.Moment;
        // Goes from the right, where the flames are tallest, to the left, so the lower fires are
        // painted over the higher ones.
        for (var i = 5; i >= 0; i--)
        {
            var x = -210 + i * 84f;
            var high = 60 + i * 24f;
            var flames = new List<Flames.Tongue>();
            // The middle tongue is taller than its two neighbours, and the phases differ so that
            // they do not flicker in step. Time goes in as whole turns, which makes the flames at
            // t = 1 equal those at t = 0.
            for (var k = -1; k <= 1; k++) flames.Add(new(x + k * 20, 60, 17, high * (k == 0 ? 1.1f : .74f) * (1 + .2f * MathF.Sin(MathF.Tau * (t + i * .37f + k * .2f))), -34 - 12 * MathF.Sin(MathF.Tau * (t + i * .2f))));
            Flames.Burn(e, flames, .45f + i * .11f);
        }

        e.Glow(200, 10, 120, new(0xff, 0xa0, 0x40, 190));
        Embers(e.At(0, 60), 16, t, 460, 190, Lamp, 6);
    }

    /// <summary>A mirror grows out of the air, turns its face, and breaks into blades. 16 pictures: it is whole with the ninth.</summary>
    public static void MirrorBreaks(Easel picture)
    {
        var e = Middle(picture, 320);
        var t = picture.Moment * 16;
        // Counted in pictures, whole climbs to 1 at t = 8 while broken stays 0 up to there. The
        // two phases therefore never overlap, and the picture at exactly 8 still shows the full
        // mirror.
        var whole = Math.Min(1, t / 8);
        var broken = Math.Max(0, (t - 8) / 8);
        var silver = new SKColor(0xa0, 0xe4, 0xf4);
        if (broken <= 0)
        {
            e.Glow(0, 0, 150, silver.WithAlpha((byte)(200 * whole)));
            using var disc = new SKPathBuilder();
            // The cosine narrows the oval as if it turned: full width at whole = 1, edge-on at .5.
            // The added 1 leaves a sliver at that point, where the width would otherwise be zero.
            disc.AddOval(SKRect.Create(-104 * whole * MathF.Abs(MathF.Cos(whole * MathF.PI)), -112 * whole, 208 * whole * MathF.Abs(MathF.Cos(whole * MathF.PI)) + 1, 224 * whole));
            using var glass = disc.Detach();
            Hole(e, glass, silver, 1);
            return;
        }

        var fade = 1 - broken * broken;
        // The flash is white just after the break: at t = 9 broken is .125, at t = 10 it is .25
        // and the glow is already silver.
        e.Glow(0, 0, 158 * fade, (broken < .2f ? SKColors.White : silver).WithAlpha((byte)(235 * fade)));
        for (var i = 0; i < 18; i++)
        {
            // Steps of 2.4 radians, about 137 degrees, spread the shards around without lining
            // them up in rows; the turn of each shard follows the same step.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var far = 20 + (90 + 60 * Chance(i)) * Slowing(broken);
            using var shard = Cut.Svg("M0 -34 L15 -4 L5 30 L-13 10z");
            Paper(e.At(cos * far, sin * far, i * 137 + broken * 240, 1.2f - broken * .5f + .5f * Chance(i, 1)), shard, i % 2 == 0 ? silver : new(0xe0, 0xf8, 0xff), fade, 4);
        }
    }

    /// <summary>Threads shoot out of ten fingers.</summary>
    public static void PuppetThreads(Easel picture)
    {
        var e = Middle(picture, 400);
        var t = picture.Moment;
        var fade = Beat(t, .7f, 1, 1, 1, .9f, .7f, .4f, .1f);
        for (var i = 0; i < 10; i++)
        {
            var y = -150 + i * 33f;
            var reach = 400 * Slowing(Math.Min(1, t * 2.4f + .2f)) - 200;
            // The threads start close together, since y is multiplied by .12, and fan out to their
            // full spacing at the tips. The sine moves just one control point, so both ends stay
            // steady while the middle quivers.
            var line = FormattableString.Invariant($"M-190 {y * .12f} C-60 {y * 1.3f + 30 * MathF.Sin(t * 12 + i)} 60 {y * .9f} {reach} {y}");
            e.Ink(line, new SKColor(0x30, 0x0c, 0x38).WithAlpha((byte)(220 * fade)), 7);
            e.Ink(line, (i % 2 == 0 ? new SKColor(0xf0, 0x50, 0x70) : new SKColor(0xc0, 0x80, 0xff)).WithAlpha((byte)(255 * fade)), 3.4f);
            e.Glow(reach, y, 13, SKColors.White.WithAlpha((byte)(230 * fade)));
        }
    }

    /// <summary>An eye opens under the pearl: everything around becomes bright.</summary>
    public static void EyeOpens(Easel picture)
    {
        var e = Middle(picture, 400);
        var t = picture.Moment;
        var open = Beat(t, .04f, .1f, .3f, .7f, 1, 1, 1, 1, 1);
        var fade = Math.Clamp((1 - t) * 4, 0, 1);
        e.Glow(0, 0, 196 * (.4f + .6f * open), Lamp.WithAlpha((byte)(225 * fade)));
        using (var rays = new SKPathBuilder())
        {
            // The rays turn with t and grow with the eye. They are painted before the lid, so
            // their inner ends lie beneath it.
            for (var i = 0; i < 16; i++) Cut.Leaf(rays, 0, 0, i * MathF.Tau / 16 + t, 120, 130 + 66 * open, 10);
            using var star = rays.Detach();
            Paper(e, star, Lamp, open * fade, 4);
        }

        using (var lid = Cut.Svg(FormattableString.Invariant($"M-150 0 Q0 {-190 * open} 150 0 Q0 {190 * open} -150 0z"))) Hole(e, lid, new(0xff, 0xe0, 0x90), fade);
        // The added 1 keeps the iris from shrinking to nothing while open is close to zero.
        using var iris = Cut.Blossom(0, 0, 56 * open + 1, 12);
        Paper(e.At(0, 0, t * 80), iris, new(0xff, 0x90, 0x20), fade, 4);
    }

    /// <summary>Daylight comes down in a pillar and bursts on the ground.</summary>
    public static void PillarOfDay(Easel picture) => Feathered(picture, .2f, .04f, () => Strike(picture));

    /// <summary>
    /// Everything meets at y = 60: the pillar falls from -330 by 390 units, and rays, glow and
    /// scraps start from there. Change that height in all of them together.
    /// </summary>
    static void Strike(Easel picture)
    {
        var e = Middle(picture, 640);
        var t = picture.Moment;
        var down = Beat(t, .3f, .8f, 1, 1, 1, 1, 1, 1);
        // These are half widths in units, not shares of 1: the pillar swells to 120 and thins out
        // again.
        var wide = Beat(t, 18, 40, 90, 120, 104, 84, 56, 22, 4);
        var fade = Math.Clamp((1 - t) * 3, 0, 1);
        using (var pillar = Cut.Svg(FormattableString.Invariant($"M{-wide * .7f} -330 L{wide * .7f} -330 L{wide} {-330 + 390 * down} Q0 {-290 + 390 * down} {-wide} {-330 + 390 * down}z"))) Hole(e, pillar, new(0xff, 0xd8, 0x70), fade);
        // Before this moment just the pillar is drawn. The steps below subtract the same .14, so
        // the burst starts from zero and its clock cannot be negative.
        if (t < .14f) return;
        var burst = Slowing(Math.Min(1, (t - .14f) * 1.8f));
        using (var rays = new SKPathBuilder())
        {
            // Long and short rays alternate: with burst at 1 they reach 255 and about 205.
            for (var i = 0; i < 20; i++) Cut.Leaf(rays, 0, 60, i * MathF.Tau / 20, 40, 90 + 165 * burst * (i % 2 == 0 ? 1 : .7f), 15);
            using var star = rays.Detach();
            Paper(e, star, Lamp, fade * .9f, 9);
        }

        e.Glow(0, 60, 250 * burst, SKColors.White.WithAlpha((byte)(220 * fade)));
        Scraps(e.At(0, 60), 30, Math.Clamp((t - .14f) * 1.16f, 0, 1), 330, Palette.Gold, 17, 0, 110, 7);
    }

    /// <summary>White light over everything, and out of it lanterns.</summary>
    public static void WhiteDay(Easel picture)
    {
        var e = Middle(picture, 640);
        var t = picture.Moment;
        var white = Beat(t, .5f, .9f, 1, .9f, .7f, .5f, .34f, .2f, .08f, 0);
        using (var light = Paint.Glow(picture.Centre, picture.Height * .6f, SKColors.White.WithAlpha((byte)(250 * white)), new SKColor(0xff, 0xec, 0xb0).WithAlpha((byte)(235 * white)), new SKColor(0xff, 0xd0, 0x70).WithAlpha((byte)(170 * white)))) picture.Canvas.DrawRect(picture.Area, light);
        var tall = picture.Height * 640 / picture.Width;
        using var layer = new SKPaint();
        // The opacity belongs to the whole layer and takes effect at Restore, so overlapping
        // lanterns fade as one group. It is full from about t = .19 to .81 and zero at both ends.
        layer.Color = SKColors.White.WithAlpha((byte)(255 * Math.Min(1, MathF.Sin(t * MathF.PI) * 1.8f)));
        e.Canvas.SaveLayer(layer);
        // Lanterns stand 54 units apart from -270 to 270. Chance varies their speed, starting
        // height and size, so they do not rise as a row.
        for (var i = 0; i < 11; i++) Scenes.Nature.Lantern(e with { Line = .9f }, -270 + 54 * i, tall * (.5f - t * .8f * (.6f + .5f * Chance(i)) - .2f * Chance(i, 1)), .9f + .7f * Chance(i, 2), i % 2 == 0 ? new SKColor(0xf0, 0x98, 0x30) : null);
        e.Canvas.Restore();
    }
}
