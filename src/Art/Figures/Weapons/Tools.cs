using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Weapons;

/// <summary>Shapes that many weapons share. All things in hands are drawn with the grip at (0, 0) and their head upwards.</summary>
static partial class Arms
{
    public static void None(Figure f) { }

    static void InFront(Figure f, Action draw) => f.On(Layer.FrontHand, draw);

    static void InBack(Figure f, Action draw) => f.On(Layer.BackHand, draw);

    static void InBoth(Figure f, Action draw)
    {
        InFront(f, draw);
        InBack(f, draw);
    }

    static void Shaft(Figure f, float top, float bottom, SKColor colour, float half = 4.5f)
    {
        f.Piece($"M{-half} {-top} L{half} {-top} L{half} {bottom} L{-half} {bottom}z", colour);
        for (var y = -top + 60; y < bottom - 20; y += 70) f.Piece($"M{-half - 1.5f} {y} h{half * 2 + 3} v7 h{-half * 2 - 3}z", Palette.Gold);
    }

    /// <summary>The top and bottom of a pole that stands on the ground, or is held near its end.</summary>
    static (float Top, float Bottom) Pole(Figure f, float head, float above = 300)
    {
        var upright = MathF.Abs(f.Pose.Grip) < 20;
        return (f.Room(true, true, above + head) - head, f.Room(true, false, upright ? 400 : 150));
    }

    /// <summary>How far the head of a short tool stands from the hand: far enough to look out behind a shoulder that carries it.</summary>
    static float Carried(Figure f, float length) => f.Pose.Behind ? length + 96 : length;

    static void Tassel(Figure f, float x, float y, SKColor colour, float size = 1) => f.At(x, y, 0, size, () =>
        f.Piece("M-6 0 C-18 20 -14 40 -24 58 C-12 56 -8 50 -4 42 C-4 52 -2 60 4 68 C8 58 8 50 8 42 C12 50 18 56 28 56 C18 40 20 18 6 0z", colour));

    static void Blade(Figure f, float length, float half, SKColor steel)
    {
        f.Piece($"M{-half} -14 L{-half} {-length + 24} L0 {-length} L{half} {-length + 24} L{half} -14z", steel);
        f.Stroke($"M0 -18 L0 {-length + 16}", steel.Deep(.5f), 2);
    }

    static void Hilt(Figure f, SKColor metal, SKColor grip)
    {
        f.Piece("M-5 -20 L5 -20 L5 26 L-5 26z", grip);
        f.Piece("M-22 -31 C-10 -24 10 -24 22 -31 L20 -18 C8 -15 -8 -15 -20 -18z", metal, Cut.Row(-10, -22, 10, -22, 3, 1.8f));
        f.Pin(0, 28, 6);
    }
}
