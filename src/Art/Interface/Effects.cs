/*
 * Paints single frames of short light effects. Each public method reads e.Moment as a share from 0
 * to 1 and works out places, sizes and alphas from it, so nothing is kept between frames and the
 * same moment gives the same picture. What looks random is arithmetic on the loop index, which
 * keeps a petal or spark on its own course from frame to frame. Out eases the movement, while
 * Burst, Petals and Petal draw the shapes that several effects share. Later drawing lies on top,
 * so the glow usually comes first. A moment outside 0 to 1 would give negative widths and alphas
 * that do not fit the byte casts.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Interface;

/// <summary>Short animations of light and petals. Each begins and ends with next to nothing, or closes its circle.</summary>
static class Effects
{
    static readonly SKColor Warm = new(0xff, 0xd0, 0x70);

    /// <summary>Where a finger touched: a ring that opens, and six petals.</summary>
    public static void Touch(Easel e)
    {
        // Half the width serves as the middle in both directions, so the picture must be square.
        var (t, half) = (Out(e.Moment), e.Width / 2);
        var fade = 1 - e.Moment;
        e.Glow(half, half, half * .5f * fade + 4, Warm.WithAlpha((byte)(200 * fade)));
        // The ring grows from .16 to .78 of half the width while its line thins from 6 to 1.
        // Because of the easing, most of the way is done early: at moment .5 Out gives .875 and
        // the radius is already about .70 of half.
        using (var ring = Paint.Line(Palette.Light.WithAlpha((byte)(230 * fade)), 1 + 5 * fade)) e.Canvas.DrawCircle(half, half, half * (.16f + t * .62f), ring);
        for (var i = 0; i < 6; i++)
        {
            // The petal is drawn straight above the middle, and the turn carries it to its place:
            // 60 degrees between neighbours, plus 40 degrees for all six over the run.
            var petal = e.At(half, half, i * 60 + t * 40);
            // The petal's length shrinks with the fade from 16 to 4. The invariant format is
            // needed because a decimal comma would be read as a separator between two numbers of
            // the path.
            petal.Fill(FormattableString.Invariant($"M0 {-half * (.2f + t * .6f)} q{4 * fade + 1} -7 0 {-12 * fade - 4} q{-4 * fade - 1} 5 0 {12 * fade + 4}z"), new SKColor(0xff, 0x9a, 0x70).WithAlpha((byte)(255 * fade)));
        }
    }

    /// <summary>Something gives its strength away: light winds itself up and flies off as sparks.</summary>
    public static void Release(Easel e)
    {
        // Half the shorter side is the measure, so the effect fits pictures that are not square.
        var (t, size) = (e.Moment, Math.Min(e.Width, e.Height) / 2);
        e.Glow(e.Centre.X, e.Centre.Y, size * (.4f + .6f * MathF.Sin(t * MathF.PI)), Warm.WithAlpha((byte)(60 + 190 * MathF.Sin(t * MathF.PI))));
        for (var i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f + t * 5);
            // The share (t + i * .071) % 1 is a spark's own age. As it grows, the spark moves
            // inward from .95 to .1 of the size and gets bigger, then starts again outside.
            // Fourteen steps of .071 make almost exactly 1, so the ages are spread evenly. With t
            // = .5 and i = 10 the age is .21 and the reach about .77.
            var reach = size * (.95f - ((t + i * .071f) % 1) * .85f);
            Things.Stones.Spark(e, e.Centre.X + cos * reach, e.Centre.Y + sin * reach, size * .2f * ((t + i * .071f) % 1) + 2);
        }

        // The sine is about zero at both ends of the run, so Burst gets a radius below 1 there and
        // draws nothing.
        Burst(e, e.Centre, size * .9f * MathF.Sin(t * MathF.PI), 8, t * .5f, (byte)(200 * MathF.Sin(t * MathF.PI)));
    }

    /// <summary>Strength arrives: a flash, a ring of gold, petals all around.</summary>
    public static void Hit(Easel e)
    {
        var (t, fade, size) = (Out(e.Moment), 1 - e.Moment, e.Width / 2);
        // The flash starts white and turns to the warm colour as it fades, since the moment itself
        // is the share of the mixture.
        e.Glow(e.Centre.X, e.Centre.Y, size * (.5f + t * .5f), SKColors.White.Mix(Warm, e.Moment).WithAlpha((byte)(245 * fade)));
        Burst(e, e.Centre, size * (.4f + t * .6f), 14, .1f, (byte)(240 * fade));
        using (var ring = Paint.Line(Palette.PaleGold.WithAlpha((byte)(235 * fade)), 14 * fade + 1)) e.Canvas.DrawCircle(e.Centre, size * t * .92f, ring);
        Petals(e, e.Centre, 22, size * .2f, e.Height / 2 * .95f, e.Moment, 13);
    }

    /// <summary>A success that fills the screen: a shaft of light, turning rays, rising petals.</summary>
    public static void Triumph(Easel e)
    {
        // Strength starts near .19, reaches 1 at about moment .59, holds until .7 and then falls
        // evenly to 0; at .85 it is .5. The shaft, the rays and the petals are all multiplied by
        // it, so they go out together.
        var (t, strength) = (e.Moment, MathF.Sin(MathF.Min(1, e.Moment * 1.5f + .12f) * MathF.PI * .5f) * (e.Moment > .7f ? (1 - e.Moment) / .3f : 1));
        var middle = new SKPoint(e.Centre.X, e.Height * .46f);
        // The shaft gets a layer of its own because the DstIn pass below multiplies whatever it
        // covers by its own alpha. Drawn straight on the canvas, that pass would also wipe out the
        // top and bottom of everything painted before.
        e.Canvas.SaveLayer();
        var wide = e.Width * .4f * Out(t);
        // The extra 1 keeps the two ends of the gradient apart at moment 0, when wide is 0.
        using (var shaft = Paint.Gradient(new(middle.X - wide, 0), new(middle.X + wide + 1, 0), Warm.WithAlpha(0), Warm.WithAlpha((byte)(36 * strength)), Warm.WithAlpha((byte)(180 * strength)), Warm.WithAlpha((byte)(36 * strength)), Warm.WithAlpha(0))) e.Canvas.DrawRect(e.Area, shaft);
        using (var ends = new SKPaint { BlendMode = SKBlendMode.DstIn })
        {
            // Only the alpha of these colours counts: the shaft fades in over the upper three
            // tenths of the height and out over the lower three.
            ends.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, e.Height), [SKColors.Transparent, SKColors.White, SKColors.White, SKColors.Transparent], [0, .3f, .7f, 1], SKShaderTileMode.Clamp);
            e.Canvas.DrawRect(e.Area, ends);
        }

        e.Canvas.Restore();
        using (var layer = new SKPaint())
        {
            // The wheel is painted at full strength into a layer, and this alpha is applied once
            // when the layer is restored, so overlapping parts fade as one picture.
            layer.Color = SKColors.White.WithAlpha((byte)(230 * strength));
            e.Canvas.SaveLayer(layer);
            e.Canvas.Translate(middle.X, middle.Y);
            e.Canvas.RotateDegrees(t * 40);
            // Half of the 1.1 widths given to the wheel is taken back here, which puts the wheel's
            // own middle on the turning point. The Restore below ends the layer and undoes these
            // moves as well.
            e.Canvas.Translate(-e.Width * .55f, -e.Width * .55f);
            Lights.RayWheel(e with { Width = e.Width * 1.1f, Height = e.Width * 1.1f });
            e.Canvas.Restore();
        }

        using (var ring = Paint.Line(Palette.PaleGold.WithAlpha((byte)(220 * (1 - t))), 12 * (1 - t) + 1)) e.Canvas.DrawCircle(middle, e.Width * .52f * Out(t), ring);
        for (var i = 0; i < 34; i++)
        {
            // Each petal has its own age and begins again at the bottom when the age passes 1. The
            // sine in its alpha is zero at both ends of that age, so the jump from top to bottom
            // is not seen.
            var age = (t * 1.1f + i * .137f) % 1;
            // The remainder is taken in whole numbers before the division: i = 3 gives 111 % 84 =
            // 27 and so .35 of the width. As 37 and 84 share no divisor, all 34 petals get
            // different columns.
            var x = e.Width * (.08f + i * 37 % 84 / 100f) + MathF.Sin(age * 7 + i) * 12;
            Petal(e, x, e.Height * (1.02f - age * 1.05f), 7 + i % 4 * 2, i * 47 + age * 260, i, (byte)(245 * strength * MathF.Sin(age * MathF.PI)));
        }
    }

    /// <summary>A new level: lanterns rise through the light.</summary>
    public static void Ascent(Easel e)
    {
        // Triumph comes first, so that the lanterns rise in front of its light.
        Triumph(e);
        var strength = e.Moment > .75f ? (1 - e.Moment) / .25f : Math.Min(1, e.Moment * 5);
        using var layer = new SKPaint();
        layer.Color = SKColors.White.WithAlpha((byte)(255 * strength));
        e.Canvas.SaveLayer(layer);
        // Each entry is a column, a starting height and a scale. A start above 1 lies below the
        // lower edge. Larger lanterns climb faster and so seem nearer: scale 1.5 rises 1.01
        // heights in the run, scale .7 only about .74. The largest stands last in the list to be
        // drawn over the others.
        foreach (var (x, start, scale) in new[] { (.1f, .9f, .9f), (.24f, 1.12f, 1.3f), (.38f, .98f, .7f), (.6f, 1.08f, .8f), (.73f, .94f, 1.2f), (.88f, 1.14f, 1f), (.5f, 1.26f, 1.5f) })
            Scenes.Nature.Lantern(e with { Line = .9f }, e.Width * x + MathF.Sin(e.Moment * 6 + x * 9) * 8, e.Height * (start - e.Moment * (.5f + scale * .34f)), scale, scale > 1 ? null : new SKColor(0xf0, 0x98, 0x30));

        e.Canvas.Restore();
    }

    /// <summary>Under the letters of a victory: a line of light opens to both sides, and petals are thrown up and fall.</summary>
    public static void VictoryPetals(Easel e)
    {
        var (t, fade) = (Out(e.Moment), 1 - e.Moment);
        var (middle, half) = (new SKPoint(e.Centre.X, e.Height * .62f), e.Width * .48f * t);
        e.Glow(middle.X, middle.Y, e.Height * (.3f + .3f * t), Warm.WithAlpha((byte)(190 * fade)));
        using (var line = Paint.Gradient(new(middle.X - half - 1, 0), new(middle.X + half + 1, 0), Warm.WithAlpha(0), Warm.WithAlpha((byte)(250 * fade)), SKColors.White.WithAlpha((byte)(255 * fade)), Warm.WithAlpha((byte)(250 * fade)), Warm.WithAlpha(0)))
            e.Canvas.DrawOval(middle.X, middle.Y, half, 5 * fade + 1, line);
        // The squared fade makes the star go out sooner than the glow: halfway through, its alpha
        // is 55 while the glow still has 95.
        Burst(e, middle, e.Height * .5f * t, 12, .13f, (byte)(220 * fade * fade));
        for (var i = 0; i < 44; i++)
        {
            // Even petals go left and odd ones right. The remainders scatter the distance between
            // .05 and .47 of the width and the throw between .55 and 1.04.
            var (side, far, high) = (i % 2 == 0 ? -1 : 1, .05f + i * 37 % 43 / 100f, .55f + i * 29 % 50 / 100f);
            var x = middle.X + side * e.Width * far * t;
            // The height above the line is 1.9 * moment * (high - moment), a throw with gravity.
            // With high = .8 the petal peaks at moment .4, about .3 of the height up, crosses the
            // line again at .8 and then falls below it.
            var y = middle.Y - e.Height * (high * 1.9f * e.Moment - 1.9f * e.Moment * e.Moment);
            Petal(e, x, y, 7 + i % 4 * 2.2f, i * 47 + e.Moment * 400 * side, i, (byte)(255 * Math.Min(1, fade * 2)));
        }
    }

    /// <summary>Light that runs around a frame.</summary>
    public static void FrameLight(Easel e)
    {
        var colour = e.Tone(otherwise: "#ffd86a");
        var area = e.Area;
        area.Inflate(-e.Width * .1f, -e.Height * .1f);
        using var outline = new SKPathBuilder();
        outline.AddRoundRect(new SKRoundRect(area, 12));
        using var path = outline.Detach();
        using var measure = new SKPathMeasure(path);
        using (var faint = Paint.Line(colour.WithAlpha(110), 3)) e.Canvas.DrawPath(path, faint);
        // Two comets run half an outline apart. Larger i lies further ahead, bigger and brighter,
        // so i = 25 is the head and the tail covers about .28 of the outline. The remainder makes
        // moment 1 equal moment 0, which closes the loop.
        foreach (var comet in new[] { 0f, .5f })
            for (var i = 0; i < 26; i++)
            {
                var at = measure.GetPosition((e.Moment + comet + i * .011f) % 1 * measure.Length);
                e.Glow(at.X, at.Y, 2 + i * .27f, colour.Mix(SKColors.White, i / 40f).WithAlpha((byte)(10 + i * 3)));
            }
    }

    /// <summary>Light that runs around a round place.</summary>
    public static void RoundLight(Easel e)
    {
        var (colour, radius) = (e.Tone(), e.Width * .4f);
        using (var faint = Paint.Line(colour.WithAlpha(120), 3)) e.Canvas.DrawCircle(e.Centre, radius, faint);
        for (var comet = 0; comet < 3; comet++)
            for (var i = 0; i < 20; i++)
            {
                // One run moves the light by only a third of a turn. With three comets a third
                // apart, each ends where the next began, so the loop closes. More or fewer comets
                // would need both divisors changed with them.
                var (sin, cos) = MathF.SinCos((e.Moment / 3 + comet / 3f + i * .012f) * MathF.Tau);
                e.Glow(e.Centre.X + cos * radius, e.Centre.Y + sin * radius, 2 + i * .3f, colour.Mix(SKColors.White, i / 30f).WithAlpha((byte)(12 + i * 4)));
            }
    }

    /// <summary>A square frame flares up and throws off its light.</summary>
    public static void FrameFlare(Easel e)
    {
        var (t, fade) = (Out(e.Moment), 1 - e.Moment);
        var area = e.Area;
        // The margin shrinks from .13 to .05 of the side, so the frame grows outward as it fades.
        area.Inflate(-e.Width * (.13f - .08f * t), -e.Height * (.13f - .08f * t));
        e.Glow(e.Centre.X, e.Centre.Y, e.Width * .5f, Warm.WithAlpha((byte)(190 * fade)));
        // Three lines on the same outline, from broad and faint to thin and white, make a glowing
        // edge; the white core must come last.
        foreach (var (width, colour) in new[] { (16f, Warm.WithAlpha((byte)(110 * fade))), (8, Warm.WithAlpha((byte)(220 * fade))), (3, SKColors.White.WithAlpha((byte)(255 * fade))) })
            using (var line = Paint.Line(colour, width * (.5f + fade * .5f))) e.Canvas.DrawRoundRect(area, 13, 13, line);
        Petals(e, e.Centre, 14, e.Width * .3f, e.Width * .5f, e.Moment, 9);
    }

    /// <summary>A stroke of light under a number that has changed.</summary>
    public static void PowerStroke(Easel e)
    {
        // The stroke is fully open at about moment .56 and begins to fade at .6, so it stands
        // complete for only an instant.
        var (t, fade) = (Out(Math.Min(1, e.Moment * 1.8f)), e.Moment > .6f ? (1 - e.Moment) / .4f : 1);
        var half = e.Width * .5f * t;
        var red = new SKColor(0x9c, 0x2c, 0x1c);
        // Each call makes a new paint that the caller must dispose. The extra 1 keeps the
        // gradient's ends apart while half is still 0.
        SKPaint Across(SKColor colour, byte strength) => Paint.Gradient(new(e.Centre.X - half, 0), new(e.Centre.X + half + 1, 0), colour.WithAlpha(0), colour.WithAlpha((byte)(strength * fade)), colour.WithAlpha((byte)(strength * fade)), colour.WithAlpha(0));
        using (var stroke = Cut.Svg(FormattableString.Invariant($"M{e.Centre.X - half} {e.Height * .26f} C{e.Centre.X - half * .5f} {e.Height * .14f} {e.Centre.X + half * .4f} {e.Height * .16f} {e.Centre.X + half} {e.Height * .2f} L{e.Centre.X + half} {e.Height * .8f} C{e.Centre.X + half * .5f} {e.Height * .86f} {e.Centre.X - half * .3f} {e.Height * .88f} {e.Centre.X - half} {e.Height * .78f}z")))
        using (var light = Across(red, 225))
            e.Canvas.DrawPath(stroke, light);
        using (var line = Across(Warm, 255))
            foreach (var y in (ReadOnlySpan<float>)[.17f, .83f]) e.Canvas.DrawRect(e.Centre.X - half, e.Height * y - 1, half * 2, 2, line);
        // The remainders run 0, 31, 2, 33 and so on, so neighbouring sparks alternate between the
        // upper part and the middle of the stroke. Abs keeps the twinkling size from going
        // negative.
        for (var i = 0; i < 9; i++) Things.Stones.Spark(e, e.Centre.X + (i / 4f - 1) * half * .9f, e.Height * (.2f + i * 31 % 60 / 100f), 11 * fade * MathF.Abs(MathF.Sin(e.Moment * 9 + i)));
    }

    /// <summary>The smith's hammer comes down.</summary>
    public static void HammerBlow(Easel e)
    {
        var t = e.Moment;
        const float up = -30, down = 36;
        // The angle eases from 0 to -30 until .45, swings to 36 by .58, rests there until .7 and
        // returns to 0 at the end, so the run can be repeated without a jump. At .515, halfway
        // through the blow, it is 3 degrees.
        var angle = t < .45f ? up * MathF.Sin(t / .45f * MathF.PI * .5f) : t < .58f ? up + (t - .45f) / .13f * (down - up) : down * (1 - MathF.Max(0, t - .7f) / .3f);
        var spot = new SKPoint(e.Width * .68f, e.Height * .87f);
        // The flash begins at .54, just before the hammer is fully down at .58, and is painted
        // before the hammer so that it lies behind it.
        if (t is > .54f and < .96f)
        {
            var fade = 1 - (t - .54f) / .42f;
            e.Glow(spot.X, spot.Y, e.Width * .3f * fade, Warm.WithAlpha((byte)(240 * fade)));
            Burst(e, spot, e.Width * (.12f + .24f * (1 - fade)), 12, .2f, (byte)(250 * fade));
        }

        e.Canvas.Save();
        e.Canvas.Translate(e.Width * .2f, e.Height * .82f);
        e.Canvas.RotateDegrees(angle);
        e.Canvas.Scale(e.Width / 640);
        // The calls act on the drawing from last to first: the point 60, 340 of the hammer's
        // picture of 400 is moved to the origin, scaled, turned, and set down at .2 and .82 of the
        // picture. That point is therefore the pivot of the swing.
        e.Canvas.Translate(-60, -340);
        Things.Tools.Hammer(e with { Width = 400, Height = 400, Line = 1.8f, Row = e.Row.With("tone", "#6a7484") });
        e.Canvas.Restore();
    }

    /// <summary>Clear water runs over a thing.</summary>
    public static void Washing(Easel e)
    {
        for (var i = 0; i < 3; i++)
        {
            // Three rings a third of a life apart. A ring is transparent when its age reaches 1,
            // so its restart in the middle does not show.
            var age = (e.Moment + i / 3f) % 1;
            using var ring = Paint.Line(new SKColor(0x8a, 0xe0, 0xff).WithAlpha((byte)(210 * (1 - age))), 7 * (1 - age) + 1);
            e.Canvas.DrawOval(e.Centre.X, e.Centre.Y + e.Height * .2f, e.Width * .48f * age, e.Height * .18f * age, ring);
        }

        for (var i = 0; i < 16; i++)
        {
            // A drop rises from .95 to .05 of the height in one life, swelling from radius 3 to 7
            // halfway and shrinking again.
            var age = (e.Moment + i * .217f) % 1;
            var (x, y) = (e.Width * (.1f + i * 43 % 80 / 100f), e.Height * (.95f - age * .9f));
            using var drop = Paint.Glow(new(x - 2, y - 2), 9, SKColors.White, new(0x6a, 0xc8, 0xff), new SKColor(0x3a, 0x90, 0xe0).WithAlpha(120));
            e.Canvas.DrawCircle(x, y, 3 + 4 * MathF.Sin(age * MathF.PI), drop);
        }
    }

    /// <summary>
    /// Draws a star of leaves round a point, with the turn in radians. Every second leaf gets .7 of
    /// the radius, so an even count keeps long and short alternating all the way round. A radius
    /// below 1, zero and negative ones included, draws nothing.
    /// </summary>
    static void Burst(Easel e, SKPoint middle, float radius, int count, float turn, byte alpha)
    {
        if (radius < 1) return;
        using var path = new SKPathBuilder();
        for (var i = 0; i < count; i++) Cut.Leaf(path, middle.X, middle.Y, i * MathF.Tau / count + turn, radius * .16f, radius * (i % 2 == 0 ? 1 : .7f), radius * .045f);
        using var star = path.Detach();
        using var light = Paint.Glow(middle, radius, SKColors.White.WithAlpha(alpha), Warm.WithAlpha(alpha), Warm.WithAlpha(0));
        e.Canvas.DrawPath(star, light);
    }

    /// <summary>
    /// Throws petals outward from near towards far. The easing happens in here, so callers pass the
    /// plain moment. The step of 2.399 radians, about 137.5 degrees, keeps petals from lining up in
    /// spokes. The last factor lies between .55 and .99, so the spread stops short of far, and the
    /// squared moment then adds a fall of up to 40.
    /// </summary>
    static void Petals(Easel e, SKPoint middle, int count, float near, float far, float moment, float size)
    {
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.399f);
            var reach = near + (far - near) * Out(moment) * (.55f + i * 29 % 45 / 100f);
            Petal(e, middle.X + cos * reach, middle.Y + sin * reach + moment * moment * 40, size * (1 - moment * .5f), i * 71 + moment * 300, i, (byte)(255 * (1 - moment)));
        }
    }

    static void Petal(Easel e, float x, float y, float size, float turn, int kind, byte alpha)
    {
        // The shape reaches from -10 to 10, so size is half the petal's length.
        var petal = e.At(x, y, turn, size / 10);
        petal.Fill("M0 -10 C7 -6 8 4 0 10 C-8 4 -7 -6 0 -10z", (kind % 3) switch { 0 => new SKColor(0xff, 0xb0, 0x50).WithAlpha(alpha), 1 => new SKColor(0xff, 0x70, 0x60).WithAlpha(alpha), _ => Palette.Light.WithAlpha(alpha) });
    }

    // Fast at first, then slow.
    static float Out(float share) => 1 - (1 - share) * (1 - share) * (1 - share);
}
