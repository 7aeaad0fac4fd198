using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Interface;

/// <summary>Darkness behind texts that stand on pictures.</summary>
static class Veils
{
    /// <summary>Full at the left, gone at the right.</summary>
    public static void Veil(Easel e)
    {
        var tone = e.Tone(otherwise: "#0c0f1e");
        using var band = Paint.Gradient(new(0, 0), new(e.Width, 0), tone.WithAlpha(226), tone.WithAlpha(214), tone.WithAlpha(130), tone.WithAlpha(0));
        e.Canvas.DrawRect(e.Area, band);
    }
}
