/*
 * Paints single moments of battle effects: each public method reads picture.Moment, works out
 * positions, sizes and opacities from it, and draws them at once. The class changes no field, so
 * movement comes purely from calling a method again with another Moment. PoisonMist, SoundRings,
 * ThunderStrike and InkFlood pass their drawing to Feathered as a callback, while the others draw
 * directly. Shapes are laid out in small units of an easel made by At or Middle, and later calls
 * paint over earlier ones, so the order of the steps is the layering. Bubble serves both poison
 * effects.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using static Sixfold.Art.Fights.Lamplit;

namespace Sixfold.Art.Fights;

/// <summary>What creeps, rings and darkens: poison, curses, ink, thunder and the night itself.</summary>
static class Shadows
{
    /// <summary>
    /// Mist, clouds and bubbles derive their greens from this colour through Deep, Lit and
    /// WithAlpha, so a change here recolours both poison effects.
    /// </summary>
    static readonly SKColor Poison = new(0x7c, 0xc8, 0x28);

    /// <summary>Poisonous mist creeps in along the ground and reaches up.</summary>
    public static void PoisonMist(Easel picture) => Feathered(picture, .2f, .16f, () =>
    {
        // Puts the origin at the middle of the bottom edge and makes the picture 640 units wide,
        // so heights above the ground are negative y.
        var e = picture.At(picture.Centre.X, picture.Height, 0, picture.Width / 640);
        var t = picture.Moment;
        // The picture's height in those same units: 960 by 480 pixels gives 480 * 640 / 960 = 320.
        var tall = picture.Height * 640 / picture.Width;
        var fade = Beat(t, .4f, .75f, .95f, 1, 1, 1, 1, .92f, .75f, .5f, .25f);
        // The added .12 lets the mist be on its way in the first picture; the argument reaches 1
        // at t = .65, and the rest of the time only sways and fades.
        var creep = Slowing(Math.Min(1, t * 1.35f + .12f));
        // The gradient's upper end climbs from the ground as creep grows, and its last colour has
        // no opacity, so the fog rises without a hard edge. It is drawn in picture pixels, not in
        // the units of e.
        using (var fog = Paint.Gradient(new(0, picture.Height), new(0, picture.Height * (1 - creep)), Poison.Deep(.3f).WithAlpha((byte)(170 * fade)), new SKColor(0x58, 0x30, 0x80).WithAlpha((byte)(110 * fade)), new SKColor(0x58, 0x30, 0x80).WithAlpha(0))) picture.Canvas.DrawRect(picture.Area, fog);
        // Long wisps come in from both sides, each curled at its head like a snake.
        for (var i = 0; i < 11; i++)
        {
            var side = i % 2 == 0 ? -1 : 1;
            var y = -34 - (i + .7f * Chance(i, 7)) * tall * .078f - MathF.Sin(t * 5 + i * 2) * 9;
            // Heads start at 340, just outside the half width of 320, and higher wisps come less
            // far. With creep at 1 and Chance at 0, the lowest ends at -20, past the middle, and
            // the highest (i = 10) at about 59.
            var head = 340 - (360 + 220 * Chance(i, 1)) * creep * (1 - i * .022f);
            // The outline has its tail towards positive x, so wisps from the left are mirrored to
            // keep the tail trailing behind the head.
            var wisp = e.At(side * head, y, side * (Chance(i, 8) * 22 - 8), 1, side < 0);
            var (bow, size) = (26 * MathF.Sin(t * 8 + i * 1.7f), .7f + .9f * Chance(i, 2));
            // Only the curled head scales with size; bow bends the tail, whose two edges end 4
            // units apart whatever its value. Invariant formatting matters here and in the other
            // built paths: a culture with decimal commas would spoil the path data.
            using var shape = Cut.Svg(FormattableString.Invariant($"M{-8 * size} {10 * size} C{-44 * size} {14 * size} {-48 * size} {-32 * size} {-14 * size} {-34 * size} C{12 * size} {-34 * size} {14 * size} {-8 * size} {-4 * size} {-8 * size} C{-16 * size} {-8 * size} {-14 * size} {-20 * size} {-6 * size} {-20 * size} C{40 * size} {-40 * size + bow} {170} {-24 * size - bow} 460 {-4 + bow * 2} L460 {bow * 2} C190 {4 - bow} {70 * size} {18 * size + bow} {-8 * size} {10 * size}z"));
            Paper(wisp, shape, Poison.Deep(.12f + Chance(i, 3) * .2f).Mix(new(0x70, 0x40, 0x98), i / 11f), fade * .78f, 6);
        }

        for (var i = 0; i < 16; i++)
        {
            // The remainder sends a bubble back to the ground when its age passes 1. Its strength
            // is a sine that is zero at both ends of that life, so the jump is not seen.
            var age = (t * 1.4f + Chance(i, 9)) % 1;
            Bubble(e.At((Chance(i, 10) - .5f) * 600, -16 - age * tall * .8f), 5 + 13 * Chance(i, 11) * age, fade * MathF.Sin(age * MathF.PI));
        }
    });

    /// <summary>A card hangs in its own shadow: dark threads wind in, and something is taken out of it.</summary>
    public static void Curse(Easel picture)
    {
        var e = Middle(picture);
        var t = picture.Moment;
        var tone = picture.Tone(otherwise: "#9c58e8");
        var fade = Beat(t, .8f, 1, 1, 1, .9f, .7f, .4f, .15f);
        e.Glow(0, 0, 98, tone.Deep(.5f).WithAlpha((byte)(220 * fade)));
        for (var i = 0; i < 7; i++)
        {
            // Seven copies of one curl stand about 51 degrees apart; together they turn by 200
            // degrees and shrink from 1.06 to .56 while t runs from 0 to 1.
            var arm = e.At(0, 0, i * 360f / 7 + t * 200, 1.06f - .5f * t);
            var curl = "M88 0 C70 40 20 48 2 20 C-8 2 12 -12 22 0";
            // The dark line goes first and is 15 wide, so the coloured line of 5 on top leaves 5
            // units of dark on either side.
            arm.Ink(curl, new SKColor(0x1c, 0x0c, 0x2c).WithAlpha((byte)(250 * fade)), 15);
            arm.Ink(curl, tone.WithAlpha((byte)(255 * fade)), 5);
        }

        var eye = Beat(t, .1f, .7f, 1, 1, .8f, .3f, 0, 0);
        // A nearly closed eye would give an outline without area, so the lid is left out. A
        // quadratic curve reaches half its control height: the lid opens to 22 * eye, which keeps
        // the pupil's 18 * eye inside it.
        if (eye > .02f)
            using (var lid = Cut.Svg(FormattableString.Invariant($"M-40 0 Q0 {-44 * eye} 40 0 Q0 {44 * eye} -40 0z"))) Hole(e, lid, tone, fade);
        e.Fill(FormattableString.Invariant($"M0 {-18 * eye} Q9 0 0 {18 * eye} Q-9 0 0 {-18 * eye}z"), new SKColor(0x1c, 0x0c, 0x2c).WithAlpha((byte)(255 * fade)));
        Embers(e.At(0, 70), 9, t, 120, 170, tone, 5);
    }

    /// <summary>The night is cut out and laid over a side; its moon and stars are holes.</summary>
    public static void NightFalls(Easel picture)
    {
        var e = Middle(picture, 640);
        var t = picture.Moment;
        var tall = picture.Height * 640 / picture.Width;
        var down = Beat(t, .3f, .75f, 1, 1, 1, 1, 1, 1, 1, 1);
        var fade = Math.Clamp((1 - t) * 3.2f, 0, 1);
        var top = -tall / 2 + 10;
        // With down at 1 the cloth ends 16 units above the picture's lower edge, as it began 10
        // below the upper one: 10 + 16 = 26.
        var foot = top + (tall - 26) * down;
        using var hem = new SKPathBuilder();
        hem.MoveTo(-304, top);
        hem.LineTo(304, top);
        hem.LineTo(304, foot);
        // Eight scallops of 76 units make up the width of 608. They run from right to left because
        // the outline has just come down the right side, and the last one ends at -304, where
        // Close goes back up.
        for (var i = 7; i >= 0; i--) hem.QuadTo(-304 + (i + .5f) * 76, foot - 44 - 10 * MathF.Sin(i + t * 9), -304 + i * 76, foot);
        hem.Close();
        using var cloth = hem.Detach();
        Paper(e, cloth, new(0x2c, 0x2a, 0x5c), fade * .93f, 12);
        e.Canvas.Save();
        using (var inside = new SKPath(cloth))
        {
            // The clip is set in canvas coordinates, so a copy of the cloth is moved there by
            // e.Place. It must stay between Save and Restore, or it would also cut whatever is
            // drawn later.
            inside.Transform(e.Place);
            e.Canvas.ClipPath(inside, antialias: true);
        }

        // Moon and stars are placed by the full height, not by the falling hem, so they stand
        // still and the clip uncovers them as the cloth comes down.
        using (var moon = Cut.Svg("M24 -70 C-34 -72 -72 -34 -70 10 C-68 54 -24 78 22 66 C-14 56 -34 24 -28 -12 C-24 -40 -4 -60 24 -70z")) Hole(e.At(120, top + tall * .42f, -14, .95f), moon, new(0xff, 0xe0, 0x90), fade);
        for (var i = 0; i < 30; i++)
        {
            // Swings between .1 and 1, so a star dims but keeps some light, and the opacity made
            // from it stays within a byte.
            var twinkle = .55f + .45f * MathF.Sin(t * 16 + i * 2.1f);
            var at = e.At((Chance(i, 1) - .5f) * 580, top + tall * (.06f + .84f * Chance(i, 2)), i * 20, .5f + .6f * Chance(i, 3));
            at.Glow(0, 0, 20, Palette.Light.WithAlpha((byte)(120 * fade * twinkle)));
            at.Fill("M0 -15 L4 -4 L15 0 L4 4 L0 15 L-4 4 L-15 0 L-4 -4z", Palette.Light.WithAlpha((byte)(255 * fade * twinkle)));
        }

        e.Canvas.Restore();
    }

    /// <summary>A drum, a bell or a string: rings that shake everything on a side.</summary>
    public static void SoundRings(Easel picture) => Feathered(picture, .12f, .12f, () =>
    {
        var e = Middle(picture, 640);
        var t = picture.Moment;
        // Squeezes the circles towards the picture's proportions: at 960 by 480 a ring is .675
        // times as high as it is wide.
        var flat = picture.Height / picture.Width * 1.35f;
        var tone = picture.Tone(otherwise: "#ffc050");
        e.Glow(0, 0, 120 * (1 - t) + 20, SKColors.White.WithAlpha((byte)(230 * (1 - t))));
        for (var i = 0; i < 4; i++)
        {
            // Each ring starts .16 / 1.5, about .11 of the time, after the one before. The first
            // is over at t = .67 and the fourth at t = .99, so none is cut off by the end.
            var age = t * 1.5f - i * .16f;
            if (age is <= 0 or >= 1) continue;
            var (radius, strength) = (40 + 282 * Slowing(age), MathF.Min(1, (1 - age) * 1.6f));
            using var ring = new SKPathBuilder();
            const int petals = 22;
            for (var step = 0; step <= petals * 6; step++)
            {
                var (sin, cos) = MathF.SinCos(step * MathF.Tau / petals / 6);
                // The sine is zero at every sixth step and largest midway, which gives 22 petals
                // that bulge by 5.5 percent. The loop includes step 132, which falls on the
                // starting point again and closes the line.
                var reach = radius * (1 + .055f * MathF.Abs(MathF.Sin(step * MathF.PI / 6)));
                if (step == 0) ring.MoveTo(cos * reach, sin * reach * flat);
                else ring.LineTo(cos * reach, sin * reach * flat);
            }

            using var line = ring.Detach();
            // The path is in pixels from here on, so line widths have to be scaled by MapRadius as
            // well. Outline, tone and white are then drawn from wide to narrow, each leaving a
            // border of the one before.
            line.Transform(e.Place);
            foreach (var (width, colour) in new[] { (21f, Palette.Outline.WithAlpha((byte)(170 * strength))), (14f, tone.WithAlpha((byte)(255 * strength))), (5f, SKColors.White.WithAlpha((byte)(240 * strength))) })
                using (var paint = Paint.Line(colour, width * (1 - age * .6f) * e.Place.MapRadius(1))) e.Canvas.DrawPath(line, paint);
        }
    });

    /// <summary>Lightning in two strokes.</summary>
    public static void ThunderStrike(Easel picture) => Feathered(picture, .16f, 0, () =>
    {
        var e = Middle(picture);
        var t = picture.Moment;
        var blue = new SKColor(0x70, 0xb8, 0xff);
        var flash = Beat(t, .5f, 1, .4f, .95f, .5f, .28f, .1f);
        e.Glow(0, 20, 98, blue.WithAlpha((byte)(225 * flash)));
        for (var stroke = 0; stroke < 2; stroke++)
        {
            // Both strokes share one outline; the second, mirrored and turned by 9 degrees, gains
            // strength after the first has gone out. Below the threshold nothing is cut.
            var strength = stroke == 0 ? Beat(t, .75f, 1, .25f, 0, 0, 0, 0) : Beat(t, 0, 0, .2f, 1, .6f, .2f, 0);
            if (strength <= .05f) continue;
            using var bolt = Cut.Svg("M18 -104 L-30 -24 L-4 -28 L-34 34 L-10 28 L-22 84 L40 4 L10 10 L46 -52 L14 -46 L44 -104z");
            Hole(e.At(0, 0, stroke * 9, 1, stroke == 1), bolt, blue, strength);
        }

        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * .9f + t * 3);
            var arc = FormattableString.Invariant($"M{cos * 30} {60 + sin * 12} l{cos * 18} {-8 + sin * 10} l{cos * 12 + 6} {9} l{cos * 20} {-10}");
            e.Ink(arc, blue.Lit(.8f).WithAlpha((byte)(240 * Beat(t, 0, .7f, 1, .8f, .9f, .6f, .3f))), 3.4f);
        }

        // The scraps wait until t = .1 and finish at about .93; without the clamp their clock
        // would start at -.12.
        Scraps(e.At(0, 60), 10, Math.Clamp(t * 1.2f - .12f, 0, 1), 96, new(0x58, 0x48, 0x6c), 10, 0, 100, 17);
    });

    /// <summary>One stroke of the brush is a mountain, the next one water.</summary>
    public static void InkFlood(Easel picture) => Feathered(picture, .02f, .2f, () => Brush(picture));

    /// <summary>
    /// InkFlood runs this inside Feathered. The origin is at the bottom edge: first the wide brush
    /// stroke grows from the left, then the peaks rise over it, and the drops fall in front.
    /// </summary>
    static void Brush(Easel picture)
    {
        var e = picture.At(picture.Centre.X, picture.Height, 0, picture.Width / 640);
        var t = picture.Moment;
        var tall = picture.Height * 640 / picture.Width;
        var fade = Math.Clamp((1 - t) * 3, 0, 1);
        var ink = new SKColor(0x20, 0x22, 0x3c);
        var stroke = Slowing(Math.Min(1, t * 2.6f + .3f));
        using (var brush = Cut.Svg(FormattableString.Invariant($"M-316 {-tall * .1f} C-220 {-tall * .34f} -120 {-tall * .02f} {-316 + 632 * stroke} {-tall * .16f} L{-316 + 626 * stroke} {-tall * .04f} C-100 {tall * .04f} -220 -20 -312 -6z"))) Paper(e, brush, ink.Lit(.2f), fade * .9f, 8);
        for (var i = 0; i < 5; i++)
        {
            // Peaks rise one after another: the first is under way at t = 0, while the fifth
            // starts at t = .32 and is full at .65.
            var grow = Slowing(Math.Clamp(t * 3 + .24f - i * .3f, 0, 1));
            if (grow <= 0) continue;
            var (x, high) = (-250 + i * 126f, tall * (.48f + .34f * Chance(i, 3)) * grow);
            using var peak = Cut.Svg(FormattableString.Invariant($"M{x - 118} -4 C{x - 70} {-high * .3f} {x - 50} {-high * .9f} {x - 6} {-high} C{x + 20} {-high * .86f} {x + 34} {-high * .5f} {x + 64} {-high * .42f} C{x + 84} {-high * .2f} {x + 104} -16 {x + 124} -4z"));
            Paper(e, peak, ink.Mix(new(0x48, 0x60, 0x90), i % 2 * .4f), fade * .95f, 5);
            e.Ink(FormattableString.Invariant($"M{x - 6} {-high * .94f} C{x - 30} {-high * .6f} {x - 34} {-high * .4f} {x - 66} {-high * .16f} M{x} {-high * .84f} C{x + 4} {-high * .5f} {x + 26} {-high * .3f} {x + 30} {-high * .12f}"), Palette.Light.WithAlpha((byte)(190 * fade)), 4);
        }

        for (var i = 0; i < 18; i++)
        {
            var age = Math.Clamp(t * 1.7f - .4f * Chance(i), 0, 1);
            if (age is <= 0 or >= 1) continue;
            // The sine carries a drop up and back to the height it started from, a tenth of the
            // picture above the ground.
            var drop = e.At((Chance(i, 1) - .5f) * 600, -tall * (.1f + .8f * MathF.Sin(age * MathF.PI) * Chance(i, 2)), 0, .6f + Chance(i, 3));
            drop.Fill("M0 -14 C9 -2 10 10 0 12 C-10 10 -9 -2 0 -14z", ink.WithAlpha((byte)(245 * fade)));
        }
    }

    /// <summary>What rises from a poisoned card; a circle without a seam.</summary>
    public static void Poisoned(Easel picture)
    {
        var e = Middle(picture, 120);
        var t = picture.Moment;
        e.Glow(0, 30, 50, Poison.WithAlpha(110));
        for (var i = 0; i < 3; i++)
        {
            using var cloud = Cloud();
            // Time enters as whole turns of the sine, so the clouds stand at t = 1 exactly where
            // they stood at t = 0.
            Paper(e.At(-28 + i * 28 + 5 * MathF.Sin(MathF.Tau * (t + i / 3f)), 41 - 4 * MathF.Sin(MathF.Tau * (t + i * .4f)), 0, .46f, i == 1), cloud, Poison.Deep(.2f + i * .1f), .9f, 3);
        }

        for (var i = 0; i < 7; i++)
        {
            var age = (t + Chance(i, 2)) % 1;
            Bubble(e.At((Chance(i, 3) - .5f) * 84 + MathF.Sin(age * 8) * 4, 40 - age * 88), 3 + 7 * age, MathF.Sin(age * MathF.PI));
        }
    }

    /// <summary>
    /// Draws straight on the canvas, so centre and radius are first mapped to pixels. The radius
    /// must be mapped before rim and shine are measured from it; the rim keeps at least 1.4 pixels,
    /// and its share of 18 percent takes over above a radius of about 7.8.
    /// </summary>
    static void Bubble(Easel e, float radius, float strength)
    {
        if (strength <= .03f) return;
        var middle = e.Place.MapPoint(0, 0);
        radius *= e.Place.MapRadius(1);
        using (var body = Paint.Fill(Poison.Lit(.3f).WithAlpha((byte)(120 * strength)))) e.Canvas.DrawCircle(middle, radius, body);
        using (var rim = Paint.Line(Poison.Lit(.9f).WithAlpha((byte)(250 * strength)), Math.Max(1.4f, radius * .18f))) e.Canvas.DrawCircle(middle, radius, rim);
        using var shine = Paint.Fill(SKColors.White.WithAlpha((byte)(220 * strength)));
        e.Canvas.DrawCircle(middle.X - radius * .36f, middle.Y - radius * .4f, radius * .2f, shine);
    }
}
