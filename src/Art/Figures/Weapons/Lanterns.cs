/*
 * Draws lanterns and a candle held in the front hand, one with a second piece in the back hand.
 * The light-giving parts are turned by minus Grip, so they hang or stand upright however the hand
 * tilts. Glows are painted first, beneath the parts they light.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Weapons;

static partial class Arms
{
    public static void Lantern(Figure f) => InFront(f, () => f.At(8, 4, -f.Pose.Grip, 1.15f, () => Lamp(f, Palette.Red, 1)));

    public static void PaperLantern(Figure f)
    {
        InFront(f, () =>
        {
            f.Piece("M-4 30 L-3 -46 C4 -60 24 -60 40 -50 L38 -44 C24 -52 8 -50 4 -42 L4 30z", Palette.Bamboo);
            // The origin moves to the tip of the bent pole, and only from there is the tilt
            // undone: the pole follows the hand while the lantern hangs straight.
            f.At(38, -46, -f.Pose.Grip, 1, () =>
            {
                Aura(f, 46, 84, Palette.Light);
                f.Piece("M-20 14 L20 14 L28 76 L-28 76z", Palette.Bone.Lit(.5f));
                f.Stroke("M-8 30 L10 30 M0 26 L0 62 M-10 46 L12 46 M-8 60 L8 60", Palette.Ink, 4.4f);
                f.Piece("M-24 8 h48 v7 h-48z M-31 75 h62 v7 h-62z", Palette.Wood);
            });
        });
        InBack(f, () => f.Piece("M-8 -34 L8 -34 L8 12 L-8 12z", Palette.Bamboo));
    }

    public static void Candle(Figure f) => InFront(f, () => f.At(6, 0, -f.Pose.Grip, 1, () =>
    {
        Aura(f, -64, 74, Palette.Light);
        f.Piece("M-28 -8 C-20 6 20 6 28 -8 L20 -14 L-20 -14z", Palette.Gold);
        f.Piece("M-10 -12 L-10 -46 C-4 -50 4 -50 10 -46 L10 -12z", Palette.Red.Lit(.2f));
        f.Piece("M0 -50 C-14 -60 -6 -76 2 -92 C8 -78 16 -62 0 -50z", Palette.PaleGold);
    }));

    public static void LotusLantern(Figure f) => InFront(f, () => f.At(14, -8, -f.Pose.Grip, 1, () =>
    {
        Aura(f, -30, 88, Palette.Light);
        // Outer petals come first so that the inner ones overlap them, with the upright one on
        // top. Turns under 30, here -24, 24 and 0, get the lighter tint.
        foreach (var turn in (ReadOnlySpan<float>)[-72, 72, -48, 48, -24, 24, 0])
            f.At(0, 4, turn, 1, () => f.Piece("M0 4 C-20 -10 -20 -40 0 -62 C20 -40 20 -10 0 4z", f.Main.Lit(MathF.Abs(turn) < 30 ? .45f : .2f)));
        f.Piece("M0 -18 C-12 -28 -6 -42 2 -56 C8 -42 12 -28 0 -18z", Palette.PaleGold);
        // Covers the petals' feet, which meet near (0, 8).
        f.Piece("M-36 0 C-20 12 20 12 36 0 C26 20 -26 20 -36 0z", f.Second);
    }));
}
