/*
 * Draws fire from lists of Tongue values. The effects work out foot, width, height and lean of
 * each tongue from picture.Moment, mostly by hand or through Row, and pass the list to Burn, which
 * paints them in nested colours and fades their feet. Explosion is built from circles instead and
 * doesn't use Burn. Nothing is kept between calls.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using static Sixfold.Art.Fights.Lamplit;

namespace Sixfold.Art.Fights;

/// <summary>Fire as the stage cuts it: tongues of red, orange and yellow paper, one before the other, the lamp behind all of them.</summary>
static class Flames
{
    static readonly SKColor Red = new(0xd8, 0x30, 0x14);
    static readonly SKColor Orange = new(0xff, 0x84, 0x18);
    static readonly SKColor Yellow = new(0xff, 0xda, 0x58);

    /// <summary>One tongue: where its foot is, how wide and high, and how far it leans.</summary>
    public readonly record struct Tongue(float X, float Foot, float Half, float Height, float Sway);

    /// <summary>One card burns from its feet up.</summary>
    public static void FireOnOne(Easel picture)
    {
        var e = Middle(picture);
        var t = picture.Moment;
        var strength = Beat(t, .55f, 1, 1.05f, .95f, .88f, .7f, .45f, .2f);
        if (t == 0) e.Glow(0, 10, 96, SKColors.White.WithAlpha(220));
        e.Glow(0, 20, 98, Orange.WithAlpha((byte)(190 * Math.Min(1, strength))));
        // Strength goes above 1 for the height, but must be capped for Burn, where it becomes an
        // alpha: 245 times 1.68 would no longer fit a byte.
        Burn(e, Row(8, -70, 70, 88, 15, 128 * strength, t * 2, 1), Math.Min(1, strength * 1.6f));
        Embers(e.At(0, 80), 14, t, 140, 180, Orange, 5);
    }

    /// <summary>The flame of somebody's rage leaps up on both sides of him.</summary>
    public static void RageBreaksOut(Easel picture)
    {
        var e = Middle(picture);
        var t = picture.Moment;
        var strength = Beat(t, .6f, 1.1f, 1, .75f, .5f, .3f);
        var tongues = new List<Tongue>();
        for (var i = 0; i < 9; i++)
        {
            // Runs from -1 to 1. Its square makes the flames low in the middle, 34, and high at
            // the sides, 138, and the sway leans them inwards.
            var side = i / 4f - 1;
            tongues.Add(new(side * 70, 90 - 10 * (1 - side * side), 13, (34 + 104 * side * side) * strength * (.85f + .3f * Chance(i)), side * -16 + 10 * MathF.Sin(t * 9 + i)));
        }

        e.Glow(0, 50, 92, Orange.WithAlpha((byte)(170 * Math.Min(1, strength))));
        Burn(e, tongues, Math.Min(1, strength * 1.8f));
        Embers(e.At(0, 80), 12, t, 150, 170, Yellow, 5);
    }

    /// <summary>Fire rolls along a row of cards, from the left to the right.</summary>
    public static void FireRow(Easel picture)
    {
        var e = picture.At(picture.Centre.X, picture.Height, 0, picture.Width / 640);
        var t = picture.Moment;
        // The crest of the fire: from -380, left of the row, to 520, well past its right end.
        var front = -380 + t * 900;
        var tongues = new List<Tongue>();
        for (var i = 0; i < 26; i++)
        {
            var x = -312 + i * 25f;
            var behind = front - x;
            // Steep before the crest and slow to die behind it: 80 units ahead a tongue has .14 of
            // its height, 80 units behind still .71.
            var height = behind < 0 ? MathF.Exp(behind / 40) : MathF.Exp(-behind / 230);
            height *= .75f + .45f * MathF.Sin(t * 21 + i * 1.9f) * .5f + .2f * Chance(i);
            // Tongues too low to see are left out, so the list can be empty; Burn allows for that.
            // Those ahead of the crest lean further forward.
            if (height > .08f) tongues.Add(new(x, -6 - 8 * Chance(i, 1), 20, 190 * height, 26 * MathF.Sin(i + t * 9) + (behind > 0 ? 18 : 34)));
        }

        e.Glow(Math.Clamp(front, -220, 220), -100, 98, Orange.WithAlpha((byte)(200 * Math.Clamp(1.25f - t, 0, 1))));
        // Full strength until about t = .7, then down to 0 at the end.
        Burn(e, tongues, Math.Clamp((1 - t) * 3.4f, 0, 1));
        Embers(e.At(Math.Clamp(front - 60, -240, 240), -20), 18, t, 240, 210, Orange, 5);
    }

    /// <summary>A whole side stands in flames.</summary>
    public static void FireSea(Easel picture) => Feathered(picture, .06f, .2f, () => Sea(picture));

    /// <summary>
    /// Four rows of fire over a faint wash of light. Each row gets a Burn of its own, so its feet
    /// fade before the next row is laid over them.
    /// </summary>
    static void Sea(Easel picture)
    {
        var e = picture.At(picture.Centre.X, picture.Height, 0, picture.Width / 640);
        var t = picture.Moment;
        var tall = picture.Height * 640 / picture.Width;
        var strength = Beat(t, .35f, .75f, 1, 1, 1.02f, .98f, 1, .94f, .8f, .56f, .3f, .1f);
        var fade = Math.Min(1, strength * 1.5f);
        using (var light = Paint.Gradient(new(0, picture.Height), new(0, picture.Height * .1f), Orange.WithAlpha((byte)(80 * fade)), Red.WithAlpha((byte)(80 * fade)), Red.WithAlpha(0)))
            picture.Canvas.DrawRect(picture.Area, light);
        // From the back to the front: row 3 stands highest, at .68 of the height, with fewer,
        // narrower and lower tongues. Drawn the other way round it would cover the near rows.
        for (var row = 3; row >= 0; row--)
        {
            var foot = -tall * (.14f + row * .18f);
            // Time and salt differ from row to row, so the rows don't flicker alike.
            Burn(e, Row(11 - row, -322, 322, foot, 32 - row * 3, tall * (.43f - row * .045f) * strength, t * 3 + row * .37f, row * 7), fade);
        }

        Embers(e.At(0, -20), 34, t, 600, tall, Yellow, 6);
    }

    /// <summary>Something blows up.</summary>
    public static void Explosion(Easel picture)
    {
        var e = Middle(picture);
        var t = picture.Moment;
        var fade = Math.Clamp((1 - t) * 2.4f, 0, 1);
        e.Glow(0, 0, 100, (t < .1f ? SKColors.White : Orange).WithAlpha((byte)(235 * fade)));
        // Largest and darkest first, so the hotter colours lie on top.
        foreach (var (size, tone, salt) in new[] { (1f, new SKColor(0x6c, 0x20, 0x18), 1), (.86f, Red, 2), (.66f, Orange, 3), (.42f, Yellow, 4) })
        {
            // What is hottest goes out first.
            var left = Math.Clamp((1 - t) * (1 + 2.4f * size) - (1 - size), 0, 1);
            // Left is the share still burning. At t = .5 the outer ball still has 1 and the yellow
            // one .42, which is gone at about t = .71.
            var radius = 84 * size * (.5f + .5f * Slowing(t)) * MathF.Sqrt(left);
            if (radius < 3) continue;
            using var path = new SKPathBuilder();
            for (var i = 0; i < 9; i++)
            {
                var (sin, cos) = MathF.SinCos((i + Chance(i, salt)) * MathF.Tau / 9 + t);
                path.AddCircle(cos * radius * .68f, sin * radius * .68f, radius * (.3f + .2f * Chance(i, salt + 5)));
            }

            path.AddCircle(0, 0, radius * .74f);
            // Joins the ten overlapping circles into one outline, so that the paper's edge doesn't
            // run through the inside of the ball.
            using var ball = path.Detach().Simplify();
            Paper(e, ball, tone, fade, size == 1 ? 8 : 0);
        }

        Scraps(e, 14, t, 110, Red, 9, 0, 180, 31);
    }

    /// <summary>Small flames that sit on a burning card; a circle without a seam.</summary>
    public static void Burning(Easel picture)
    {
        var e = Middle(picture, 120);
        var t = picture.Moment;
        e.Glow(0, 26, 54, Orange.WithAlpha(120));
        // Heights and sways use whole sine waves of t, shifted for each tongue, so t = 1 gives the
        // same flames as t = 0.
        var tongues = new List<Tongue>();
        for (var i = 0; i < 6; i++)
            tongues.Add(new(-44 + i * 17.6f, 54 - MathF.Abs(i - 2.5f) * 2, 8.5f, (34 + 18 * Chance(i, 2)) * (1 + .3f * MathF.Sin(MathF.Tau * (t + Chance(i)))), 8 * MathF.Sin(MathF.Tau * (t + Chance(i, 3)))));
        Burn(e, tongues, .96f);
        Embers(e.At(0, 50), 6, t, 90, 96, Orange, 3.4f);
    }

    /// <summary>Draws all tongues colour by colour, so that they melt into one fire.</summary>
    public static void Burn(Easel e, IReadOnlyList<Tongue> tongues, float strength)
    {
        // Max further down throws on an empty list. Leaving here, before SaveLayer, also keeps the
        // canvas state in balance.
        if (tongues.Count == 0 || strength <= .01f) return;
        // The layer holds the fire apart, so the fade at the end takes away flames and not the
        // picture beneath.
        e.Canvas.SaveLayer();
        // The same tongues at shrinking shares, each colour over the last. All tongues of one
        // colour go into one path, so they show no borders between them.
        foreach (var (share, tone) in new[] { (1f, Red), (.72f, Orange), (.44f, Yellow), (.2f, SKColors.White) })
        {
            using var path = new SKPathBuilder();
            foreach (var tongue in tongues) Add(path, tongue, share);
            using var fire = path.Detach();
            if (share == 1) Paper(e, fire, tone, strength, 8);
            else e.Canvas.DrawPath(Placed(e, fire), Solid(tone, strength));
        }

        // Nobody sees where a flame stands.
        var foot = tongues.Max(tongue => tongue.Foot);
        var half = tongues.Max(tongue => tongue.Half);
        using (var fade = new SKPaint { BlendMode = SKBlendMode.DstIn })
        {
            // DstIn keeps the fire where the gradient is opaque. With foot 90 and half 10 it fades
            // from y = 75 to 93, and Clamp leaves everything above untouched. The lowest foot and
            // the widest tongue set the band for all.
            fade.Shader = SKShader.CreateLinearGradient(e.Place.MapPoint(0, foot - half * 1.5f), e.Place.MapPoint(0, foot + half * .3f), [SKColors.White, SKColors.Transparent], SKShaderTileMode.Clamp);
            e.Canvas.DrawPaint(fade);
        }

        e.Canvas.Restore();
    }

    /// <summary>
    /// Spreads count tongues evenly from left to right. Height is .58 at the ends and full in the
    /// middle, flickers by up to 22 percent and varies by chance; the salt tells rows apart.
    /// </summary>
    static List<Tongue> Row(int count, float left, float right, float foot, float half, float height, float time, int salt)
    {
        var row = new List<Tongue>(count);
        for (var i = 0; i < count; i++)
        {
            // A single tongue goes to the middle, as count - 1 would divide by zero.
            var share = count == 1 ? .5f : i / (count - 1f);
            var arch = .58f + .42f * MathF.Sin(share * MathF.PI);
            var flicker = 1 + .22f * MathF.Sin(time * MathF.Tau + i * 2.4f + salt);
            row.Add(new(left + (right - left) * share, foot - half * .7f * Chance(i, salt + 2), half * (1 + .3f * Chance(i, salt)), height * arch * flicker * (.8f + .35f * Chance(i, salt + 1)), half * 1.3f * MathF.Sin(time * MathF.Tau * .8f + i * 1.3f)));
        }

        return row;
    }

    static void Add(SKPathBuilder path, Tongue tongue, float share)
    {
        // Width shrinks only with the root of share, so inner flames stay plump: a share of .2 has
        // .2 of the height but .45 of the width. Foot and x stay the same, so the colours nest.
        var (x, foot, half, height, sway) = (tongue.X, tongue.Foot, tongue.Half * MathF.Sqrt(share), tongue.Height * share, tongue.Sway * share);
        // Each tongue licks: it swells to one side, draws in, and ends in a curled tip.
        var lick = sway >= 0 ? 1 : -1;
        // One foot corner, up to the tip, down to the other corner, then a shallow bulge back.
        // Lick mirrors the swelling to the side of the lean.
        path.MoveTo(x - half * lick, foot);
        path.CubicTo(x - half * 2.1f * lick, foot - height * .3f, x + half * .9f * lick, foot - height * .5f, x + sway, foot - height);
        path.CubicTo(x + sway * .5f + half * .2f * lick, foot - height * .74f, x + half * 2.5f * lick, foot - height * .5f, x + half * lick, foot);
        path.QuadTo(x, foot + half * .6f, x - half * lick, foot);
        path.Close();
    }

    /// <summary>
    /// Moves the given path itself and returns the same object, so a path may be placed just once.
    /// </summary>
    static SKPath Placed(Easel e, SKPath path)
    {
        path.Transform(e.Place);
        return path;
    }

    static SKPaint Solid(SKColor colour, float strength) => Paint.Fill(colour.WithAlpha((byte)(245 * strength)));
}
