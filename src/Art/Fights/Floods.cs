/*
 * Draws water and cold effects, where each call paints the single pose that belongs to
 * picture.Moment. Nothing is kept between calls, and the scatter comes from Chance, so the same
 * moment gives the same pose. Tide and Snowstorm hand their drawing to Feathered, which softens
 * the upper and lower edges, while IceSpike draws straight onto the canvas. Coordinates are first
 * scaled to a fixed width, 640 units or 200 for IceSpike, so shapes grow with the picture. Crest
 * also serves Missiles.FlyingWave, so a change to it shows there too.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using static Sixfold.Art.Fights.Lamplit;

namespace Sixfold.Art.Fights;

/// <summary>Water in cut waves, and the cold that it becomes.</summary>
static class Floods
{
    static readonly SKColor Deep = new(0x1c, 0x50, 0x8c);
    static readonly SKColor Water = new(0x38, 0x98, 0xd0);
    static readonly SKColor Foam = new(0xe4, 0xf8, 0xff);

    /// <summary>The tide comes over a whole side, breaks, and runs off.</summary>
    public static void Tide(Easel picture) => Feathered(picture, .02f, .24f, () => Rise(picture));

    static void Rise(Easel picture)
    {
        // The origin is the middle of the lower edge, so everything above it has a negative y, and
        // tall is the picture's height in the same 640-wide units.
        var e = picture.At(picture.Centre.X, picture.Height, 0, picture.Width / 640);
        var t = picture.Moment;
        var tall = picture.Height * 640 / picture.Width;
        // Ten values make nine steps, so the water peaks at t = 4/9. At t = .5 the place is 4.5,
        // halfway between 1 and .94, which gives .97.
        var level = Beat(t, .18f, .5f, .82f, .98f, 1, .94f, .84f, .66f, .44f, .22f);
        var fade = Math.Clamp((1 - t) * 3.4f, 0, 1);
        // Painted from back to front: row 3 reaches .9 of the level and row 0 only .3, so each
        // nearer layer leaves the one behind it visible above. Odd rows drift the other way.
        foreach (var (row, tone) in new[] { (3, Deep.Lit(.1f)), (2, Deep.Lit(.5f)), (1, Water), (0, Water.Lit(.6f)) })
        {
            var top = -tall * level * (.3f + row * .2f);
            using (var body = Waves(top, 8, 118 - row * 10, t * 150 * (row % 2 == 0 ? 1 : -1) + row * 61))
                Paper(e, body, tone.WithAlpha(225), fade * .88f, row == 3 ? 9 : 0);
        }

        Crest(e.At(0, -tall * level * .88f), t * 2, Water, 0, fade);
        for (var i = 0; i < 40; i++)
        {
            // The age wraps from 1 back to 0, where the sine below is 0 at either end, so a drop
            // is unseen when it jumps.
            var age = (t * 1.6f + Chance(i)) % 1;
            e.Glow((Chance(i, 1) - .5f) * 620, -tall * level * .8f - MathF.Sin(age * MathF.PI) * 96 + 24, 3 + 5 * Chance(i, 2), Foam.WithAlpha((byte)(235 * fade * MathF.Sin(age * MathF.PI))));
        }
    }

    /// <summary>A row of curling crests, 640 wide, that advances upwards. depth: how far the water reaches behind it.</summary>
    public static void Crest(Easel e, float moment, SKColor tone, float depth, float strength = 1)
    {
        // Tide passes a depth of 0 and gets the curls alone, because Rise has already painted the
        // water beneath them.
        if (depth > 0)
            for (var band = 3; band >= 0; band--)
            {
                // Invariant formatting keeps the decimal point; a culture with decimal commas
                // would turn one number of the path into two.
                using var body = Cut.Svg(FormattableString.Invariant($"M-316 {band * 14} Q-160 {-26 + band * 12} 0 {band * 14} Q160 {26 + band * 16} 316 {band * 14} L{290 - band * 30} {depth * (1 - band * .1f)} Q0 {depth * .7f} {-290 + band * 30} {depth * (1 - band * .1f)}z"));
                Paper(e, body, tone.Lit(.5f - band * .16f), strength * (.34f + band * .05f), 0);
            }

        for (var i = 0; i < 7; i++)
        {
            // A whole unit of moment is a full sine turn, so 0 and 1 give the same pose and a
            // flying wave can repeat without a jump.
            var lift = MathF.Sin(moment * MathF.Tau + i * 1.7f);
            var curl = e.At(-270 + i * 90, 12 * lift, 8 * lift, 1 + .12f * lift, i % 2 == 1);
            Paper(curl, "M-58 34 C-60 -16 -22 -52 20 -44 C50 -38 58 -8 40 8 C28 18 8 12 10 -4 C12 -14 24 -14 27 -7 C28 -22 2 -24 -4 -4 C-10 18 12 34 40 34z", tone.Lit(.2f), strength, 5);
            curl.Ink("M-52 22 C-50 -14 -18 -42 20 -36 C44 -31 48 -8 36 2", Foam.WithAlpha((byte)(240 * strength)), 7);
            curl.Ink("M-38 28 C-36 0 -18 -22 6 -24", Foam.WithAlpha((byte)(150 * strength)), 3.6f);
        }
    }

    /// <summary>Snow drives over a side and freezes it.</summary>
    public static void Snowstorm(Easel picture) => Feathered(picture, .12f, .12f, () =>
    {
        var e = Middle(picture, 640);
        var t = picture.Moment;
        var tall = picture.Height * 640 / picture.Width;
        var fade = Beat(t, .5f, .9f, 1, 1, 1, 1, .9f, .7f, .45f, .2f);
        // Drawn in the picture's own coordinates, not in those of e, since Centre, Width and Area
        // are measured there.
        using (var cold = Paint.Glow(picture.Centre, picture.Width * .5f, Foam.WithAlpha((byte)(125 * fade)), new SKColor(0x70, 0xb0, 0xe8).WithAlpha((byte)(95 * fade)), Deep.WithAlpha(0))) picture.Canvas.DrawRect(picture.Area, cold);
        for (var i = 0; i < 15; i++)
        {
            var age = (t * 1.3f + Chance(i)) % 1;
            var y = (Chance(i, 1) - .5f) * tall * .86f;
            var x = -370 + age * 740;
            e.Ink(FormattableString.Invariant($"M{x - 150} {y - 20} Q{x - 50} {y + 26} {x + 60} {y - 6} Q{x + 100} {y - 22} {x + 90} {y + 2}"), Foam.WithAlpha((byte)(190 * fade * MathF.Sin(age * MathF.PI))), 5);
        }

        for (var i = 0; i < 17; i++)
        {
            var age = (t + Chance(i, 4)) % 1;
            Flake(e.At(-350 + ((Chance(i, 5) + t * .8f) % 1) * 700, (Chance(i, 6) - .5f) * tall * .9f + age * 40, age * 160, .5f + .9f * Chance(i, 7)), fade * MathF.Sin(age * MathF.PI));
        }
    });

    /// <summary>A cut of cold: a crystal grows through the card and shatters.</summary>
    public static void IceSpike(Easel picture)
    {
        var e = Middle(picture);
        var t = picture.Moment;
        var grow = Beat(t, .5f, 1, 1.04f, 1.04f, 1, 1, 1);
        // Both branches give 1 at t = .55, so the fade starts without a step.
        var fade = t < .55f ? 1 : (1 - t) / .45f;
        e.Glow(0, 10, 96, new SKColor(0x70, 0xc0, 0xff).WithAlpha((byte)(200 * fade)));
        foreach (var (x, turn, size) in new[] { (-34f, -26f, .62f), (36f, 24f, .7f), (-12f, -8f, .86f), (8f, 6f, 1.05f) })
        {
            var spike = e.At(x, 84, turn, size * grow);
            Paper(spike, "M-24 0 L-30 -70 L0 -168 L26 -76 L22 0z", new(0x58, 0xb0, 0xe8), fade, 4);
            spike.Fill("M-24 -4 L-30 -70 L0 -168 L-4 -60z", Foam.WithAlpha((byte)(190 * fade)));
        }

        // Stretches the second half to 0..1, the span in which Scraps draws anything, so the
        // splinters come loose while the spikes still stand.
        if (t > .5f) Scraps(e, 18, (t - .5f) * 2, 118, new(0x9c, 0xd8, 0xff), 11, 0, 180, 12);
    }

    static void Flake(Easel e, float strength)
    {
        if (strength <= .02f) return;
        e.Glow(0, 0, 34, Foam.WithAlpha((byte)(130 * strength)));
        for (var i = 0; i < 3; i++)
        {
            // Each arm crosses the centre from -30 to 30, so three turns of 60 degrees make six
            // rays.
            var arm = e.At(0, 0, i * 60);
            arm.Ink("M0 -30 L0 30 M-8 -24 L0 -16 L8 -24 M-8 24 L0 16 L8 24", new SKColor(0x2c, 0x60, 0x9c).WithAlpha((byte)(210 * strength)), 7);
            arm.Ink("M0 -30 L0 30 M-8 -24 L0 -16 L8 -24 M-8 24 L0 16 L8 24", SKColors.White.WithAlpha((byte)(255 * strength)), 3.4f);
        }
    }

    /// <summary>
    /// Builds a closed body of water from below the lower edge up to a wavy top; the caller owns
    /// the path and must dispose of it.
    /// </summary>
    static SKPath Waves(float top, int count, float wide, float shift)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(-340, 20);
        path.LineTo(-340, top);
        for (var i = -1; i <= count; i++)
        {
            // The double remainder brings a negative shift into 0..wide: -89 with a width of 108
            // becomes 19. Starting at i = -1 then puts the first wave at or left of -340, leaving
            // no gap at the edge.
            var x = -340 + i * wide + (shift % wide + wide) % wide;
            path.QuadTo(x + wide * .18f, top - 42, x + wide * .5f, top - 30);
            path.QuadTo(x + wide * .72f, top - 16, x + wide, top);
        }

        path.LineTo(340, 20);
        path.Close();
        return path.Detach();
    }
}
