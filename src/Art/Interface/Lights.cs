/*
 * Draws lights and drifting petals or leaves around the middle of the easel, or along its edge for
 * the chosen rim. The glowing ones take a tone from the row, with a warm colour to fall back on,
 * and build light from a wide soft layer and a brighter one or from a single glow. Nothing is kept
 * between calls.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Interface;

/// <summary>Light without a thing: rays, glows, sparks, ripples. Where the picture is an animation, the moment moves them.</summary>
static class Lights
{
    /// <summary>A wheel of rays, to be turned slowly behind something precious.</summary>
    public static void RayWheel(Easel e)
    {
        var colour = e.Tone(otherwise: "#ffd27a");
        var radius = Math.Min(e.Width, e.Height) / 2;
        using var path = new SKPathBuilder();
        for (var i = 0; i < 14; i++)
        {
            var angle = i * MathF.Tau / 14;
            // Wide and narrow rays alternate, .2 and .11 radians across. Rays start about .449
            // apart, so gaps of about .29 stay open between them.
            var half = i % 2 == 0 ? .1f : .055f;
            path.MoveTo(e.Centre);
            path.LineTo(e.Centre.X + MathF.Cos(angle - half) * radius, e.Centre.Y + MathF.Sin(angle - half) * radius);
            path.LineTo(e.Centre.X + MathF.Cos(angle + half) * radius, e.Centre.Y + MathF.Sin(angle + half) * radius);
            path.Close();
        }

        using var wheel = path.Detach();
        // The colour reaches zero alpha exactly at the rays' length, so their straight outer ends
        // fade out instead of showing as cuts.
        using var light = Paint.Glow(e.Centre, radius, colour.Shade(.5f).WithAlpha(230), colour.WithAlpha(130), colour.WithAlpha(45), colour.WithAlpha(0));
        light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, radius * .012f);
        e.Canvas.DrawPath(wheel, light);
        e.Glow(e.Centre.X, e.Centre.Y, radius * .6f, colour.Shade(.5f).WithAlpha(150));
    }

    /// <summary>A round soft light.</summary>
    public static void Halo(Easel e) => e.Glow(e.Centre.X, e.Centre.Y, Math.Min(e.Width, e.Height) / 2, e.Tone(otherwise: "#ffe0a0").WithAlpha(225));

    /// <summary>A lit rim around a chosen cell.</summary>
    public static void ChosenRim(Easel e)
    {
        var colour = e.Tone(otherwise: "#ffd86a");
        var area = e.Area;
        // The inset leaves room for the blurred line, which spreads beyond its own 8 units.
        area.Inflate(-10, -10);
        using (var wide = Paint.Line(colour.WithAlpha(170), 8))
        {
            wide.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4);
            e.Canvas.DrawRoundRect(area, 13, 13, wide);
        }

        using var line = Paint.Line(colour.Shade(.6f), 2.6f);
        e.Canvas.DrawRoundRect(area, 13, 13, line);
    }

    /// <summary>What drifts down over the town: a petal or a leaf.</summary>
    public static void Drift(Easel e)
    {
        // The shapes are drawn around zero on a grid 32 wide, so they turn about their own middle;
        // a width of 64 doubles them.
        var small = (e with { Line = .55f }).At(e.Centre.X, e.Centre.Y, e.Row.Number("turn"), e.Width / 32);
        // Any other value, not just a leaf's name, gives the leaf.
        if (e.Row.Text("what") == "petal")
        {
            small.Hide("M0 13 C-11 6 -12 -6 -5 -12 C-3 -13 -1 -12 0 -9 C1 -12 3 -13 5 -12 C12 -6 11 6 0 13z", e.Tone());
            small.Ink("M0 9 L0 -4", e.Tone().Deep(.35f), 1.2f);
        }
        else
        {
            small.Hide("M0 14 C-10 6 -9 -6 0 -14 C9 -6 10 6 0 14z", e.Tone());
            small.Ink("M0 14 L0 -9 M0 4 L-4 0 M0 0 L4 -4", e.Tone().Deep(.45f), 1.2f);
        }
    }
}
