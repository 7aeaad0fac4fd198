namespace Sixfold.Art.Drawing;

/// <summary>The lamplit paper behind the figures, with ink mountains in mist.</summary>
static class Paper
{
    /// <summary>Fills the area with paper that a lamp lights from behind.</summary>
    /// <param name="tint">The paper's dye; <see cref="Palette.Lamp"/> for plain paper.</param>
    public static void Lamplight(SKCanvas canvas, SKRect area, SKPoint lamp, SKColor tint)
    {
        var reach = MathF.Max(area.Width, area.Height) * .62f;
        using (var light = new SKPaint())
        {
            light.Shader = SKShader.CreateRadialGradient(lamp, reach,
                [Palette.Light.Mix(tint, .12f), tint.Lit(.12f), tint.Mix(Palette.Ember, .55f).Deep(.2f), Palette.Ink.Mix(tint, .1f)],
                [0, .36f, .72f, 1], SKShaderTileMode.Clamp);
            canvas.DrawRect(area, light);
        }

        using var fibres = new SKPaint { Shader = SKShader.CreatePerlinNoiseFractalNoise(.012f, .35f, 3, 7), BlendMode = SKBlendMode.SoftLight, Color = SKColors.White.WithAlpha(90) };
        canvas.DrawRect(area, fibres);
    }

    /// <summary>One range of ink mountains whose feet dissolve in mist.</summary>
    /// <param name="foot">Height of the valley; the peaks rise up to <paramref name="height"/> above it.</param>
    public static void Mountains(SKCanvas canvas, SKRect area, float foot, float height, int seed, SKColor ink)
    {
        using var outline = new SKPathBuilder();
        outline.MoveTo(area.Left, area.Bottom);
        var zoom = 640 / area.Width;
        for (var x = area.Left; x <= area.Right + 2; x += 2) outline.LineTo(x, foot - Ridge((x - area.Left) * zoom + seed * 431, seed) * height);
        outline.LineTo(area.Right, area.Bottom);
        outline.Close();
        using var path = outline.Detach();
        using var fill = Paint.Gradient(new(0, foot - height), new(0, foot + height * .55f), ink, ink.Faded(.16f));
        canvas.Save();
        canvas.ClipRect(area);
        canvas.DrawPath(path, fill);
        canvas.Restore();
    }

    /// <summary>Three ranges, the near one darkest.</summary>
    public static void Landscape(SKCanvas canvas, SKRect area, float horizon, int seed, SKColor ink)
    {
        for (var range = 0; range < 3; range++)
            Mountains(canvas, area, horizon + area.Height * .1f * range, area.Height * (.22f - range * .035f), seed + range, ink.Faded(.3f + range * .2f));
    }

    static float Ridge(float x, int seed)
    {
        float height = 0, weight = .5f, frequency = 1;
        for (var octave = 0; octave < 5; octave++, weight *= .5f, frequency *= 2.1f)
            height += weight * MathF.Abs(MathF.Sin(x * frequency * .0071f + seed * 17.13f) * MathF.Cos(x * frequency * .0043f + seed * 29.1f));
        return height;
    }
}
