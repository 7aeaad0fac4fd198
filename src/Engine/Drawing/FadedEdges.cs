/*
 * Multiplies what the canvas already holds by an alpha ramp at the opening's upper and lower edge,
 * so the content must be drawn first.
 */
using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>Takes what a canvas layer holds away towards the edges of its opening.</summary>
sealed class FadedEdges
{
    static readonly SKRect one = new(0, 0, 1, 1);

    /// <summary>
    /// Under DstIn only the gradient's alpha counts; its black never shows.
    /// </summary>
    readonly SKPaint paint = new()
    {
        BlendMode = SKBlendMode.DstIn,
        Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 1), [SKColors.Transparent, SKColors.Black], SKShaderTileMode.Clamp),
    };

    public void Draw(SKCanvas canvas, Opening opening)
    {
        Draw(canvas, opening.Box, opening.Box.Top, opening.FadeAbove);
        // Negative, so the ramp runs upwards: with the bottom at 500 and a fade of 40, alpha is 0
        // at 500 and full at 460.
        Draw(canvas, opening.Box, opening.Box.Bottom, -opening.FadeBelow);
    }

    /// <summary>From an edge inwards.</summary>
    void Draw(SKCanvas canvas, in SKRect box, float edge, float inwards)
    {
        if (inwards == 0)
            return;
        canvas.Save();
        canvas.Translate(box.Left, edge);
        canvas.Scale(box.Width, inwards);
        canvas.DrawRect(one, paint);
        canvas.Restore();
    }
}
