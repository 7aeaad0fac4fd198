using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Scenes;

/// <summary>Distance: the farther a thing stands behind the paper, the more of the lamp's colour lies over it.</summary>
static class Air
{
    public static void Between(Easel e, float amount, SKColor mist, Action draw)
    {
        var rest = 1 - amount;
        using var veil = new SKPaint();
        veil.ColorFilter = SKColorFilter.CreateColorMatrix(
        [
            rest, 0, 0, 0, amount * mist.Red / 255f,
            0, rest, 0, 0, amount * mist.Green / 255f,
            0, 0, rest, 0, amount * mist.Blue / 255f,
            0, 0, 0, 1, 0,
        ]);
        e.Canvas.SaveLayer(veil);
        draw();
        e.Canvas.Restore();
    }

    /// <summary>Lets the lower edge of what was drawn sink into mist.</summary>
    public static void FadeFoot(Easel e, float from, float to)
    {
        using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn };
        fade.Shader = SKShader.CreateLinearGradient(new(0, from), new(0, to), [SKColors.White, SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp);
        e.Canvas.DrawRect(0, 0, e.Width, e.Height, fade);
    }

    public static void Ground(Easel e, float top, params SKColor[] colours)
    {
        using var ground = Paint.Gradient(new(0, top), new(0, e.Height), colours);
        e.Canvas.DrawRect(0, top, e.Width, e.Height - top, ground);
    }
}
