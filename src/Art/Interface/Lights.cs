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
            var half = i % 2 == 0 ? .1f : .055f;
            path.MoveTo(e.Centre);
            path.LineTo(e.Centre.X + MathF.Cos(angle - half) * radius, e.Centre.Y + MathF.Sin(angle - half) * radius);
            path.LineTo(e.Centre.X + MathF.Cos(angle + half) * radius, e.Centre.Y + MathF.Sin(angle + half) * radius);
            path.Close();
        }

        using var wheel = path.Detach();
        using var light = Paint.Glow(e.Centre, radius, colour.Shade(.5f).WithAlpha(230), colour.WithAlpha(130), colour.WithAlpha(45), colour.WithAlpha(0));
        light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, radius * .012f);
        e.Canvas.DrawPath(wheel, light);
        e.Glow(e.Centre.X, e.Centre.Y, radius * .6f, colour.Shade(.5f).WithAlpha(150));
    }

    /// <summary>A shaft of light from above.</summary>
    public static void Beam(Easel e)
    {
        var colour = e.Tone(otherwise: "#ffe0a0");
        using var shaft = Cut.Svg(FormattableString.Invariant($"M{e.Width * .3f} 0 L{e.Width * .7f} 0 L{e.Width * .94f} {e.Height} L{e.Width * .06f} {e.Height}z"));
        using var light = Paint.Gradient(new(0, 0), new(0, e.Height), colour.WithAlpha(190), colour.WithAlpha(90), colour.WithAlpha(0));
        light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, e.Width * .05f);
        e.Canvas.DrawPath(shaft, light);
    }

    /// <summary>A round soft light.</summary>
    public static void Halo(Easel e) => e.Glow(e.Centre.X, e.Centre.Y, Math.Min(e.Width, e.Height) / 2, e.Tone(otherwise: "#ffe0a0").WithAlpha(225));

    /// <summary>A lit rim around a chosen cell.</summary>
    public static void ChosenRim(Easel e)
    {
        var colour = e.Tone(otherwise: "#ffd86a");
        var area = e.Area;
        area.Inflate(-10, -10);
        using (var wide = Paint.Line(colour.WithAlpha(170), 8))
        {
            wide.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4);
            e.Canvas.DrawRoundRect(area, 13, 13, wide);
        }

        using var line = Paint.Line(colour.Shade(.6f), 2.6f);
        e.Canvas.DrawRoundRect(area, 13, 13, line);
    }
}
