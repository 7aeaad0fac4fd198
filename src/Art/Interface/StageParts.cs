/*
 * Draws single parts for a fight's stage: a rod, a round plate, a half-lit moon and a ring of
 * light. Each method works alone from the easel's size; the round ones take their radius from the
 * shorter side, so they stay circles in an oblong picture. Soft shades and grounds are painted
 * first and the sharp ring or line last, to cover their edges.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Interface;

/// <summary>What stands around the stage of a fight.</summary>
static class StageParts
{
    /// <summary>The rod that a figure is moved with; it fades into the dark below.</summary>
    public static void PuppetRod(Easel e)
    {
        using var rod = new SKPaint { IsAntialias = true, StrokeWidth = e.Width * .5f, StrokeCap = SKStrokeCap.Round };
        // The last colour has an alpha of 0, so the rod is gone by the lower edge and its round
        // end there is not seen.
        rod.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, e.Height), [new(0x2a, 0x16, 0x10, 0xd0), new(0x5a, 0x36, 0x22, 0xc0), new(0x2a, 0x16, 0x10, 0)], [0, .5f, 1], SKShaderTileMode.Clamp);
        e.Canvas.DrawLine(e.Centre.X, 2, e.Centre.X, e.Height - 2, rod);
    }

    /// <summary>A round plate for a word or a picture.</summary>
    public static void RoundPlate(Easel e)
    {
        // The 3 units left free give room to the ring and to the shade, which is shifted by 1 and
        // 2.
        var radius = Math.Min(e.Width, e.Height) / 2 - 3;
        var tone = e.Tone(otherwise: "#1c2344");
        using (var shade = Paint.Soft(SKColors.Black.WithAlpha(150), 1.8f)) e.Canvas.DrawCircle(e.Centre.X + 1, e.Centre.Y + 2, radius, shade);
        using (var fill = Paint.Glow(new(e.Centre.X, e.Centre.Y - radius * .4f), radius * 1.5f, tone.Lit(.3f), tone, tone.Deep(.4f))) e.Canvas.DrawCircle(e.Centre, radius, fill);
        Buttons.Ring(e.Canvas, e.Centre, radius, radius * .11f, Palette.Gold);
    }

    /// <summary>A disc whose right half is a lit moon and whose left half is night.</summary>
    public static void WaxingMoon(Easel e)
    {
        var radius = Math.Min(e.Width, e.Height) / 2 - 4;
        using (var night = Paint.Glow(e.Centre, radius, new(0x1c, 0x23, 0x44), new(0x14, 0x18, 0x30), new(0x0a, 0x0c, 0x1c))) e.Canvas.DrawCircle(e.Centre, radius, night);
        e.Canvas.Save();
        // Lets only the right half through, so full circles can be drawn for the light. The
        // Restore has to come before the ring, or that would be halved too.
        e.Canvas.ClipRect(new SKRect(e.Centre.X, 0, e.Width, e.Height));
        using (var light = Paint.Glow(e.Centre, radius, new(0xff, 0xf4, 0xc8), new(0xff, 0xd2, 0x70), new(0xd8, 0x7a, 0x28))) e.Canvas.DrawCircle(e.Centre, radius, light);
        using (var crater = Paint.Fill(new(0xb8, 0x6a, 0x28, 0x50)))
            foreach (var (x, y, size) in new[] { (.3f, -.5f, .14f), (.55f, -.05f, .18f), (.28f, .42f, .11f), (.6f, .5f, .08f) })
                e.Canvas.DrawCircle(e.Centre.X + x * radius, e.Centre.Y + y * radius, size * radius, crater);
        e.Canvas.Restore();
        Buttons.Ring(e.Canvas, e.Centre, radius, 4, Palette.Gold);
    }

    /// <summary>A ring of light around something round.</summary>
    public static void RingOfLight(Easel e)
    {
        // Well below half the side, to leave room for the glow: at 100 the ring is at 36, its
        // stroke reaches 40, and 10 remain for the blur.
        var radius = Math.Min(e.Width, e.Height) * .36f;
        using (var glow = Paint.Soft(e.Tone(otherwise: "#ffb040").WithAlpha(210), 4))
        {
            // Without this the soft paint could fill the whole disc instead of a band along its
            // rim.
            glow.Style = SKPaintStyle.Stroke;
            glow.StrokeWidth = 8;
            e.Canvas.DrawCircle(e.Centre, radius, glow);
        }

        using var line = Paint.Line(new(0xff, 0xf2, 0xc8), 2.4f);
        e.Canvas.DrawCircle(e.Centre, radius, line);
    }
}
