/*
 * Draws the pieces of games of chance, each method a complete picture of its own that shares no
 * state with the others. The round pieces take their middle and radii from the easel's size, while
 * FateArc works in fixed coordinates. Colours and variants come from the easel's row. Within a
 * method the order is from back to front: glow or shade, body, then metal and signs.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Interface;

/// <summary>Balls of fate and the wheel of fortune.</summary>
static class Fortune
{
    /// <summary>A lantern ball with a sign in it.</summary>
    public static void FateBall(Easel e)
    {
        var tone = e.Tone();
        var radius = e.Width * .4f;
        // A dim ball loses only its glow; the ball, ring and sign stay as they are.
        if (!e.Row.Has("dim")) e.Glow(e.Centre.X, e.Centre.Y, e.Width * .5f, tone.Lit(.4f).WithAlpha(210));
        // The light sits up and to the left, half a radius from the middle. The far rim is thus
        // 1.5 radii away, just inside the gradient's 1.6, so the shading runs on across the whole
        // ball.
        using (var ball = Paint.Glow(new(e.Centre.X - radius * .3f, e.Centre.Y - radius * .4f), radius * 1.6f, tone.Lit(1), tone.Lit(.2f), tone.Deep(.5f))) e.Canvas.DrawCircle(e.Centre, radius, ball);
        Buttons.Ring(e.Canvas, e.Centre, radius + 1, e.Width * .05f, Palette.Gold);
        Buttons.CutSign(e, Signs.Shape(e.Row.Text("sign"), e.Centre.X, e.Centre.Y, radius * 1.1f), tone);
    }

    /// <summary>The path of the balls across the sky, with small stars on it.</summary>
    public static void FateArc(Easel e)
    {
        const string path = "M-80 190 C60 110 120 14 320 14 C520 14 580 110 720 190";
        // The widest pass is the faintest, and the thin bright line comes last on top.
        foreach (var (width, alpha) in new[] { (30f, 34), (16f, 50), (3f, 220) }) e.Ink(path, Palette.Gold.Lit(.3f).WithAlpha((byte)alpha), width);
        // The stars are set by hand to lie by the curve, mirrored about x = 320; a change to the
        // path means moving them too.
        foreach (var (x, y) in new[] { (112f, 70f), (238f, 24f), (402f, 24f), (528f, 70f) })
        {
            e.Glow(x, y, 14, Palette.Light.WithAlpha(190));
            e.Rivet(x, y, 4);
        }
    }

    /// <summary>Eight fields or as many as "count" says, in two dyes, an eye for the pointer.</summary>
    public static void FortuneWheel(Easel e)
    {
        var (centre, radius) = (e.Centre, e.Width * .47f);
        // An even count keeps neighbouring fields in different dyes. With 0 the loop is skipped
        // and only the glow, ring, rivets and eye remain.
        var count = e.Row.Number("count", 8);
        var angle = 360f / count;
        e.Glow(centre.X, centre.Y, e.Width * .5f, new(0xff, 0xb0, 0x50, 160));
        for (var i = 0; i < count; i++)
        {
            using var field = new SKPathBuilder();
            field.MoveTo(centre);
            field.ArcTo(new SKRect(centre.X - radius, centre.Y - radius, centre.X + radius, centre.Y + radius), (i - .5f) * angle - 90, angle, false);
            field.Close();
            using var shape = field.Detach();
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count - MathF.PI / 2);
            Hide.Draw(e.Canvas, shape, i % 2 == 0 ? new(0x9c, 0x34, 0x2c) : new(0x3a, 0x44, 0x74), Cut.Cloud(centre.X + cos * radius * .34f, centre.Y + sin * radius * .34f, radius * .1f), .9f);
        }

        Buttons.Ring(e.Canvas, centre, radius + 6, e.Width * .036f, Palette.Gold.Lit(.1f));
        for (var i = 0; i < 24; i++) e.Rivet(centre.X + MathF.Cos(i * MathF.Tau / 24) * (radius - 2), centre.Y + MathF.Sin(i * MathF.Tau / 24) * (radius - 2), 4);
        using var eye = Cut.Blossom(centre.X, centre.Y, radius * .2f, 12);
        Hide.Draw(e.Canvas, eye, Palette.Gold, null, .8f);
    }

    /// <summary>Points up from the wheel's middle.</summary>
    public static void WheelPointer(Easel e)
    {
        // The origin is the middle of the round eye, .42 of the width above the lower edge. Both
        // shapes are drawn about it in units of a 120th of the width.
        var hand = (e with { Line = .8f }).At(e.Width / 2, e.Height - e.Width * .42f, 0, e.Width / 120);
        hand.Hide("M0 -98 C10 -64 26 -40 30 -18 L-30 -18 C-26 -40 -10 -64 0 -98z", new(0xd8, 0x34, 0x24), Cut.Row(0, -66, 0, -34, 3, 4));
        hand.Hide("M0 -42 C24 -42 42 -24 42 0 C42 24 24 42 0 42 C-24 42 -42 24 -42 0 C-42 -24 -24 -42 0 -42z", Palette.Gold, Cut.Blossom(0, 0, 27, 8));
    }

    /// <summary>In the middle of a wheel, to be touched: a gilded blossom round a field of the row's "tone".</summary>
    public static void StartPlate(Easel e)
    {
        var (centre, tone) = (e.Centre, e.Tone());
        var (blossom, field) = (e.Width * .47f, e.Width * .36f);
        using (var shade = Paint.Soft(SKColors.Black.WithAlpha(150), 2.4f)) e.Canvas.DrawCircle(centre.X, centre.Y + 2, field + 6, shade);
        // A dim plate gets iron for its petals and its ring, but the field keeps its tone. The
        // field is painted over the blossom, which leaves only the outer petals to be seen.
        using (var petals = Cut.Blossom(centre.X, centre.Y, blossom, 16)) Hide.Draw(e.Canvas, petals, e.Row.Has("dim") ? Palette.Iron : Palette.Gold, null, .8f);
        using (var light = Paint.Glow(new(centre.X, centre.Y - field * .35f), field * 1.5f, tone.Lit(.45f), tone, tone.Deep(.45f))) e.Canvas.DrawCircle(centre, field, light);
        Buttons.Ring(e.Canvas, centre, field, e.Width * .03f, e.Row.Has("dim") ? Palette.Iron.Lit(.2f) : Palette.Gold.Lit(.2f));
    }

    /// <summary>The mark of what is missing.</summary>
    public static void Cross(Easel e)
    {
        using var mark = Cut.Svg("M6 10 L12 5 L20 14 L29 4 L35 10 L26 20 L35 30 L29 36 L20 26 L11 36 L5 30 L14 20z");
        // The mark is drawn for a square of 40 and scaled separately each way, so it stretches
        // with a picture that is not square.
        mark.Transform(SKMatrix.CreateScale(e.Width / 40, e.Height / 40));
        Hide.Draw(e.Canvas, mark, new(0xe0, 0x3a, 0x28), null, .5f);
    }
}
