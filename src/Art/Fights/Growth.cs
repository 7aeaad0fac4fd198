/*
 * Draws leaves, vines, rocks and sweeping blows as a pose for picture.Moment, without keeping
 * state between calls. Each public method sets up an easel of fixed width, 640 units for a side or
 * row and 220 for a column, then reads its timing from Beat or clamped ramps and paints with
 * Paper, Hole and Scraps from Lamplit. The column effects put the origin at the middle of the
 * lower edge, the others at the centre. LeafStorm and VineColumn share One for their leaves and
 * are softened at the edges by Feathered.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using static Sixfold.Art.Fights.Lamplit;

namespace Sixfold.Art.Fights;

/// <summary>Leaves, vines and stones: the ridge fights with what lies about there.</summary>
static class Growth
{
    static readonly SKColor Leaf = new(0x58, 0xb0, 0x44);
    static readonly SKColor Gold = new(0xf0, 0xb8, 0x34);

    /// <summary>Every leaf of the wood whirls over a side.</summary>
    public static void LeafStorm(Easel picture) => Feathered(picture, .1f, .1f, () =>
    {
        var e = Middle(picture, 640);
        var t = picture.Moment;
        // Squeezes the circles below into ellipses that follow the picture's proportions; a
        // picture half as high as wide gives .625.
        var flat = picture.Height / picture.Width * 1.25f;
        var fade = Beat(t, .6f, 1, 1, 1, 1, 1, 1, .96f, .8f, .55f, .25f);
        e.Glow(0, 0, 290, new SKColor(0x8c, 0xe0, 0x60).WithAlpha((byte)(110 * fade)));
        for (var i = 0; i < 5; i++)
        {
            var (start, reach) = (i * 1.3f + t * 7, 110 + i * 44f);
            using var gust = new SKPathBuilder();
            for (var step = 0; step <= 14; step++)
            {
                // Fifteen points, .12 radians apart, trace an arc of 1.68 radians, a little over a
                // quarter turn, so five gusts read as separate streaks and not as rings.
                var (sin, cos) = MathF.SinCos(start + step * .12f);
                if (step == 0) gust.MoveTo(cos * reach, sin * reach * flat);
                else gust.LineTo(cos * reach, sin * reach * flat);
            }

            // The path is moved into canvas coordinates by hand because it is drawn on the canvas
            // directly and not through the easel.
            using var line = gust.Detach();
            line.Transform(e.Place);
            using var wind = Paint.Line(Palette.Light.WithAlpha((byte)(120 * fade)), 5);
            e.Canvas.DrawPath(line, wind);
        }

        for (var i = 0; i < 66; i++)
        {
            // Steps of 2.4 radians, close to the golden angle, keep neighbours apart without
            // visible spokes, and the speed varies from 5.5 to 8.5 radians.
            var (sin, cos) = MathF.SinCos(i * 2.4f + t * (5.5f + 3 * Chance(i)));
            // The whirl opens from 55% to its full reach by t = .45. Min holds it there, since
            // Slowing goes on rising past a share of 1.
            var reach = (40 + 276 * Chance(i, 1)) * (.55f + .45f * Slowing(Math.Min(1, t * 2.2f)));
            One(e.At(cos * reach, sin * reach * flat, i * 57 + t * 900 * (i % 2 == 0 ? 1 : -1), .8f + .9f * Chance(i, 2)), i, fade);
        }
    });

    /// <summary>Vines shoot up a column of cards and hold it.</summary>
    public static void VineColumn(Easel picture) => Feathered(picture, 0, .06f, () =>
    {
        var e = picture.At(picture.Centre.X, picture.Height, 0, picture.Width / 220);
        var t = picture.Moment;
        // Leaves 16 units free above the tips of the full-grown vines.
        var tall = picture.Height * 220 / picture.Width - 16;
        var grown = Beat(t, .25f, .6f, .9f, 1, 1, 1, 1, 1);
        var fade = Math.Clamp((1 - t) * 3.6f, 0, 1);
        for (var vine = 0; vine < 3; vine++)
        {
            using var path = new SKPathBuilder();
            path.MoveTo(-40 + vine * 40, 0);
            // Only whole steps are drawn: at t = 0 this is 34 * .25 = 8.5, so 8, and the vines
            // already show in the first picture.
            var steps = (int)(34 * grown);
            // A point depends on its step and vine but not on how far the vine has grown, so the
            // part already drawn stays still while the tip climbs.
            SKPoint At(int step) => new((vine - 1) * 30 + MathF.Sin(step * .42f + vine * 2.1f) * (54 - vine * 8), -tall * step / 34f);
            for (var step = 1; step <= steps; step++) path.LineTo(At(step));
            using var line = path.Detach();
            line.Transform(e.Place);
            // Three strokes over the same line, wide to narrow, give outline, stem and highlight.
            // Their widths are scaled here because the path is already in canvas coordinates.
            foreach (var (width, tone) in new[] { (15f, Palette.Outline), (10f, new SKColor(0x3c, 0x80, 0x3c)), (3.4f, new SKColor(0xa8, 0xe0, 0x78)) })
                using (var stem = Paint.Line(tone.WithAlpha((byte)(250 * fade)), width * e.Place.MapRadius(1))) e.Canvas.DrawPath(line, stem);
            // A leaf appears only once the stem has passed its step. Steps 3, 11, 19 put it on the
            // right and 7, 15, 23 on the left.
            for (var step = 3; step < steps; step += 4)
            {
                var at = At(step);
                One(e.At(at.X + (step % 8 < 4 ? 15 : -15), at.Y, step % 8 < 4 ? 70 : -70, 1.35f), 0, fade);
            }
        }

        // The added .05 makes chips fly in the very first picture, as Scraps draws nothing at 0.
        if (t < .3f) Scraps(e, 14, t * 3 + .05f, 130, Palette.Wood, 11, 0, 60, 3);
    });

    /// <summary>Half a mountain comes down on a row of cards.</summary>
    public static void Rockfall(Easel picture)
    {
        var e = Middle(picture, 640);
        var t = picture.Moment;
        var tall = picture.Height * 640 / picture.Width;
        var ground = tall * .36f;
        var fade = Math.Clamp((1 - t) * 3, 0, 1);
        for (var i = 0; i < 9; i++)
        {
            // Each rock has its own landing time between .04 and .28, and all its later stages are
            // counted from there.
            var land = .04f + .24f * Chance(i, 8);
            var x = -272 + i * 68 + 22 * (Chance(i, 1) - .5f);
            var size = .95f + .5f * Chance(i, 2);
            // Reaches 1 exactly when t equals land. The .06 starts the fall before the first
            // picture: a rock that lands at .04 is already at .6 when t = 0.
            var fall = Math.Min(1, (t + .06f) / (land + .06f));
            // The square makes the rock gather speed; the 24 * size lifts its centre so that it
            // rests on the ground line.
            var y = ground - 24 * size - (1 - fall * fall) * tall * .95f;
            // Time since landing, which is full about .45 later; dust, bounce, break and rubble
            // are all timed by it.
            var lies = Math.Clamp((t - land) * 2.2f, 0, 1);
            if (fall >= 1)
            {
                using var dust = Cloud();
                foreach (var side in (ReadOnlySpan<int>)[-1, 1]) Paper(e.At(x + side * (20 + 60 * Slowing(lies)), ground + 6, 0, size * (.5f + lies * .8f), side < 0), dust, new(0xc8, 0xa8, 0x80), (1 - lies) * .92f, 3);
                if (lies < .25f) e.Glow(x, ground - 10, 110, new SKColor(0xff, 0xd8, 0x90).WithAlpha(225));
            }
            else e.Ink(FormattableString.Invariant($"M{x - 16} {y - 150} L{x - 13} {y - 56} M{x + 16} {y - 190} L{x + 13} {y - 56}"), Palette.Light.WithAlpha(150), 5);

            // It bounces once, then breaks.
            var hop = MathF.Sin(Math.Min(1, lies * 1.8f) * MathF.PI) * 26;
            // The rock vanishes between .62 and .82 of lies. The bounce ends at about .56, where
            // the rubble starts, so the scraps cover the change.
            var whole = 1 - Math.Clamp((lies - .62f) / .2f, 0, 1);
            using var layer = new SKPaint();
            layer.Color = SKColors.White.WithAlpha((byte)(255 * fade * whole));
            // The layer fades the rock as one piece, outline and markings together. It must be
            // closed by the Restore below, or later drawing would land in it.
            e.Canvas.SaveLayer(layer);
            (e with { Line = .9f }).At(x, y - hop, i * 40 + fall * 90 + lies * 50, size).Hide("M-46 16 L-38 -24 L-8 -44 L32 -34 L48 2 L30 36 L-20 42z", new SKColor(0x80, 0x70, 0x68).Lit(i % 3 * .12f), Cut.Row(-20, -8, 20, -12, 3, 4));
            e.Canvas.Restore();
            Scraps(e.At(x, ground - 20), 9, Math.Clamp((lies - .56f) / .44f, 0, 1), 110, new(0x98, 0x84, 0x78), 20, 0, 110, i * 5);
        }
    }

    /// <summary>A blade, a tail or a broom goes along a whole row.</summary>
    public static void RowSweep(Easel picture)
    {
        var e = Middle(picture, 640);
        var t = picture.Moment;
        var light = picture.Tone(otherwise: "#ffb848");
        // The slash spans from tail to head: the head is across by t = 2/7, while the tail waits
        // until 1/7 and then follows.
        var head = Beat(t, .1f, .8f, 1, 1, 1, 1, 1);
        var tail = Beat(t, -1, -1, -.7f, -.2f, .3f, .7f, .98f);
        var fade = Beat(t, 1, 1, 1, .8f, .55f, .3f, .1f);
        var (left, right) = (tail * 300, head * 300);
        // Close to t = 1 the ends nearly meet (.98 * 300 = 294 against 300), and then nothing is
        // drawn, scraps included.
        if (right - left < 8) return;
        // A parabola that is 44 at either end, x = -300 or 300, and -64 in the middle; 90000 is
        // 300 squared.
        float Bow(float x) => 44 - 108 * (1 - x * x / 90000);
        var middle = (left + right) / 2;
        // Twice the middle less the mean of the ends is the control point that makes the curve
        // pass through Bow(middle). Shifting it by 44 up and 46 down moves the edges by half as
        // much, so the slash is 45 thick at full fade and thins with it.
        using (var slash = Cut.Svg(FormattableString.Invariant($"M{left} {Bow(left)} Q{middle} {2 * Bow(middle) - (Bow(left) + Bow(right)) / 2 - 44 * fade} {right} {Bow(right)} Q{middle} {2 * Bow(middle) - (Bow(left) + Bow(right)) / 2 + 46 * fade} {left} {Bow(left)}z")))
            Hole(e, slash, light, fade);
        if (t < .5f) e.Glow(right, Bow(right), 92, SKColors.White.WithAlpha((byte)(240 * fade)));
        // Five bursts start .07 apart from left to right, following the blow; the differing salts
        // keep them from looking alike.
        for (var i = 0; i < 5; i++) Scraps(e.At(-240 + i * 120, 0), 5, Math.Clamp((t - i * .07f) * 1.25f, 0, 1), 130, new(0xc0, 0x4a, 0x2c), 13, 20, 70, i * 9);
    }

    /// <summary>Hooves, a plough or a wheel run up a whole column.</summary>
    public static void ColumnCharge(Easel picture)
    {
        var e = picture.At(picture.Centre.X, picture.Height, 0, picture.Width / 220);
        var t = picture.Moment;
        var tall = picture.Height * 220 / picture.Width;
        // Ends at 1.05 so that the tips run out beyond the upper edge.
        var head = Beat(t, .42f, .86f, 1.05f, 1.05f, 1.05f, 1.05f, 1.05f);
        var tail = Beat(t, 0, .04f, .2f, .5f, .74f, .9f, 1);
        var fade = Beat(t, 1, 1, .95f, .8f, .55f, .3f, .08f);
        var light = picture.Tone(otherwise: "#ffb040");
        // Furrows, and the wave of air that is pushed along.
        using (var furrows = new SKPathBuilder())
        {
            // The furrows go into one path so that Hole lights them as a single shape. Max keeps
            // each end ahead of its start: at t = 1 the outermost would otherwise stop at .81 with
            // its tail at 1.
            foreach (var (x, shorter) in new[] { (-34f, .2f), (-17f, .06f), (0f, 0f), (17f, .1f), (34f, .24f) })
                Cut.Leaf(furrows, x, 0, -MathF.PI / 2, tall * tail, tall * Math.Max(tail + .02f, head - shorter), 7 * fade + 1);
            using var lines = furrows.Detach();
            Hole(e, lines, light, fade);
        }

        for (var i = 0; i < 3; i++)
        {
            using var bow = Cut.Svg("M-74 62 C-64 0 -30 -34 0 -40 C30 -34 64 0 74 62 C52 16 28 -8 0 -12 C-28 -8 -52 16 -74 62z");
            // The bows halt at .9 of the height, so they stay in view when the head has left.
            Paper(e.At(0, -tall * Math.Min(.9f, head) + i * 46, 0, 1 - i * .16f), bow, light, fade * (.95f - i * .28f) * (t < .5f ? 1 : .4f), 5);
        }

        for (var i = 0; i < 10; i++)
        {
            var at = (i + .5f) / 10;
            // Dust rises only where the head has been; at t = 0 the head is at .42, so the four
            // lowest puffs show.
            if (at > head) continue;
            // Higher puffs are younger, by .26 over the full height, because the charge reaches
            // them later.
            var age = Math.Clamp(t * 1.2f - at * .26f, 0, 1);
            using var dust = Cloud();
            Paper(e.At((i % 2 == 0 ? 1 : -1) * (30 + 40 * Slowing(age)), -tall * at - age * 20, 0, .5f + age * .5f, i % 2 == 0), dust, new(0xd8, 0xa8, 0x70), fade * .9f * (1 - age * .7f), 2);
        }

        Scraps(e.At(0, -tall * .5f), 18, t, 190, Palette.Wood.Lit(.3f), 15, 0, 110, 4);
    }

    /// <summary>
    /// Draws one leaf about its own centre, as a dark shape with a smaller coloured one on top that
    /// leaves a rim. The kind picks the colour by its remainder, so a running index gives a mix,
    /// while the vines pass 0 and stay green.
    /// </summary>
    static void One(Easel e, int kind, float strength)
    {
        var tone = (kind % 4) switch { 0 => Leaf, 1 => Gold, 2 => Leaf.Lit(.5f), _ => new SKColor(0xe0, 0x6c, 0x30) };
        e.Fill("M0 -21 C15 -10 13 10 0 21 C-13 10 -15 -10 0 -21z", Palette.Outline.WithAlpha((byte)(235 * strength)));
        e.Fill("M0 -17 C11.5 -8 10 8 0 17 C-10 8 -11.5 -8 0 -17z", tone.WithAlpha((byte)(255 * strength)));
        e.Ink("M0 -12 L0 13", Palette.Light.WithAlpha((byte)(200 * strength)), 2);
    }
}
