/*
 * Draws projectiles that point up with their trail below, one pose for each picture.Moment. The
 * movement is built on whole sine turns of the moment, so 1 matches 0 and a flight can repeat
 * without a jump. Each method scales the picture to 90 units across, or 640 for the wave, and puts
 * the origin in the upper part, near the head. FlyingSpirit and FlyingFire share Comet, FlyingWave
 * borrows Floods.Crest, and DrawArrow can also be called by itself.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using static Sixfold.Art.Fights.Lamplit;

namespace Sixfold.Art.Fights;

/// <summary>What flies from one card to another, pointing up, its tail below. 90 wide and 180 long, unless it takes a whole side along.</summary>
static class Missiles
{
    public static void FlyingArrow(Easel picture)
    {
        var e = picture.At(picture.Centre.X, picture.Height * .36f, 0, picture.Width / 90);
        // Three streaks of air, the middle one longest. Their lengths swing between 60% and 100%,
        // and x shifts the phase so that they don't pulse together.
        foreach (var (x, length) in new[] { (-11f, 74f), (10f, 92f), (0f, 118f) })
            e.Ink(FormattableString.Invariant($"M{x} 30 L{x * 1.2f} {30 + length * (.8f + .2f * MathF.Sin(picture.Moment * MathF.Tau + x))}"), Palette.Light.WithAlpha(130), x == 0 ? 5 : 2.6f);
        e.Glow(0, -40, 26, Palette.Light.WithAlpha(200));
        DrawArrow((e with { Line = .7f }).At(0, 0, 0, .84f), true);
    }

    /// <summary>A fox's fire: a cold flame with its tail behind it.</summary>
    public static void FlyingSpirit(Easel picture) => Comet(picture, picture.Tone(otherwise: "#6ac8ff"), 1);

    /// <summary>A ball of fire.</summary>
    public static void FlyingFire(Easel picture) => Feathered(picture, 0, .16f, () => Comet(picture, picture.Tone(otherwise: "#ff8420"), 1.25f));

    /// <summary>A cut that has left its blade.</summary>
    public static void FlyingBlade(Easel picture)
    {
        var e = picture.At(picture.Centre.X, picture.Height * .3f, 0, picture.Width / 90);
        var light = picture.Tone(otherwise: "#ffd070");
        // Counts down so that the farthest and faintest echo is painted first and the blade
        // itself, a hole with the lamp behind it, comes last on top.
        for (var i = 3; i >= 0; i--)
        {
            using var moon = Cut.Svg("M-42 22 C-34 -34 34 -34 42 22 C26 -8 -26 -8 -42 22z");
            // Echoes trail by 20 to 28 units each, so the third lies 60 to 84 behind.
            var echo = e.At(0, i * (24 + 4 * MathF.Sin(picture.Moment * MathF.Tau)), 0, 1 - i * .13f);
            if (i == 0) Hole(echo, moon, light);
            else Paper(echo, moon, light, .62f - i * .15f, 3);
        }
    }

    /// <summary>A crest of water or sand as wide as the stage.</summary>
    public static void FlyingWave(Easel picture) => Floods.Crest(picture.At(picture.Centre.X, picture.Height * .34f, 0, picture.Width / 640), picture.Moment, picture.Tone(otherwise: "#3a9cc8"), picture.Height * .5f);

    /// <summary>Head at (0, -58), feathers below.</summary>
    public static void DrawArrow(Easel e, bool whole)
    {
        // Without its tip the shaft starts lower, at -30, and only shaft and feathers are drawn.
        e.Stroke(whole ? "M0 -40 L0 66" : "M0 -30 L0 66", Palette.Wood.Lit(.3f), 6);
        e.Hide("M-2 34 L-15 48 L-15 80 L-2 66z M2 34 L15 48 L15 80 L2 66z", new(0xd8, 0x48, 0x30));
        if (whole) e.Hide("M0 -64 L13 -34 L3 -40 L-3 -40 L-13 -34z", Palette.Silver);
    }

    static void Comet(Easel picture, SKColor colour, float size)
    {
        var e = picture.At(picture.Centre.X, picture.Height * .3f, 0, picture.Width / 90 * size);
        var swing = picture.Moment * MathF.Tau;
        e.Glow(0, 4, 44, colour.WithAlpha(210));
        // Three flames lie on one another from wide and dark to narrow and bright. Their lengths
        // shrink less than their widths: 112, about 88 and about 67.
        foreach (var (wide, tone, strength) in new[] { (1f, colour.Deep(.3f), .8f), (.7f, colour, .95f), (.42f, colour.Lit(.9f), 1f) })
        {
            var length = 112 * (wide * .7f + .3f);
            // The sway grows from 8 units at the flank to 16 at the tip, each with its own phase,
            // so the tail whips while the head stays still.
            using var tail = Cut.Svg(FormattableString.Invariant($"M0 {-28 * wide} C{24 * wide} {-26 * wide} {30 * wide} {6 * wide} {20 * wide} {length * .34f} C{12 * wide + MathF.Sin(swing) * 8} {length * .6f} {MathF.Sin(swing + 1) * 12} {length * .74f} {MathF.Sin(swing + 2) * 16} {length} C{-6 * wide + MathF.Sin(swing + 1.4f) * 9} {length * .7f} {-16 * wide} {length * .56f} {-22 * wide} {length * .3f} C{-30 * wide} {4 * wide} {-24 * wide} {-26 * wide} 0 {-28 * wide}z"));
            Paper(e, tail, tone, strength, wide == 1 ? 6 : 0);
        }

        e.Glow(0, -6, 15, SKColors.White);
        // Embers rise as their moment grows, so running it backwards makes them drift down from
        // the head, from y = 30 to 100.
        Embers(e.At(0, 100), 6, 1 - picture.Moment, 34, 70, colour, 4);
    }
}
