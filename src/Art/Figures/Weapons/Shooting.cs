/*
 * Draws weapons and toys worked with both hands. The first three bind themselves to the pose by
 * taking BackHand minus FrontHand, which gives the rear hand in coordinates that start at the
 * front grip, and pull a string or band to that point. Kite instead splits its parts between the
 * two hand layers.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Weapons;

static partial class Arms
{
    public static void Bow(Figure f) => InFront(f, () =>
    {
        // With the rear hand at (-60, 4) the string runs from (-16, -128) through (-60, 4) to
        // (-16, 128), and the arrow starts 10 behind the hand, at x = -70. Both are drawn before
        // the bow, so its gold grip covers the arrow where they cross.
        var string1 = f.BackHand - f.FrontHand;
        f.Stroke($"M-16 -128 L{string1.X} {string1.Y} L-16 128", Palette.Light, 2);
        f.Stroke($"M{string1.X - 10} {string1.Y} L44 -2", Palette.Outline, 6);
        f.Stroke($"M{string1.X - 10} {string1.Y} L44 -2", Palette.Bone, 3);
        f.Piece("M42 -10 L68 -1 L42 8 L48 -1z", Palette.Silver);
        f.Piece("M-22 -138 C-12 -144 -6 -134 -8 -124 C24 -100 16 -50 10 -22 L10 22 C16 50 24 100 -8 124 C-6 134 -12 144 -22 138 C-10 112 6 80 -4 24 L-4 -24 C6 -80 -10 -112 -22 -138z", f.Third(), Cut.Join(Cut.Row(6, -40, 6, -104, 5, 2.2f), Cut.Row(6, 40, 6, 104, 5, 2.2f)));
        f.Piece("M-6 -20 L11 -20 L11 20 L-6 20z", Palette.Gold);
    });

    public static void Crossbow(Figure f) => InFront(f, () =>
    {
        var back = f.BackHand - f.FrontHand;
        // The string is drawn back only two fifths of the way to the rear hand, and 8 higher: a
        // hand at (-80, 20) puts it at (-32, 0).
        f.Stroke($"M34 -62 L{back.X * .4f} {back.Y * .4f - 8} L34 58", Palette.Light, 2);
        f.Piece($"M{back.X - 24} {back.Y - 6} L{back.X - 20} {back.Y + 18} L{back.X + 26} {back.Y + 10} L52 8 L58 -8 L{back.X + 20} {back.Y - 10}z", Palette.Wood, Cut.Row(back.X * .5f, back.Y * .5f, 30, 0, 5, 2.2f));
        f.Piece("M26 -70 C54 -56 60 -30 58 -2 C60 26 54 52 26 66 C40 44 46 20 46 -2 C46 -26 40 -48 26 -70z", Palette.Iron.Lit(.2f));
        f.Piece("M52 -14 L92 -3 L52 6 L60 -4z", Palette.Silver);
    });

    public static void Slingshot(Figure f) => InFront(f, () =>
    {
        var back = f.BackHand - f.FrontHand;
        f.Stroke($"M-18 -52 L{back.X} {back.Y} L22 -52", Palette.Outline, 4.4f);
        f.Stroke($"M-18 -52 L{back.X} {back.Y} L22 -52", new(0xc0, 0x54, 0x38), 2.4f);
        f.Piece("M-6 34 L-6 -12 C-22 -22 -28 -40 -24 -60 L-12 -62 C-12 -44 -6 -32 2 -26 C10 -32 16 -44 16 -62 L28 -60 C32 -40 24 -22 8 -12 L8 34z", Palette.Wood.Lit(.15f));
        f.Ball(back.X - 4, back.Y - 2, 9, new(0xf0, 0x90, 0x70));
    });

    public static void Kite(Figure f)
    {
        InFront(f, () =>
        {
            f.Stroke("M10 0 C30 -60 50 -90 70 -130", Palette.Light, 1.8f);
            f.At(84, -190, 24, 1.5f, () =>
            {
                f.Piece("M0 -52 C14 -34 18 -26 58 -30 C66 -10 44 4 16 0 C14 22 22 34 30 44 L0 30 L-30 44 C-22 34 -14 22 -16 0 C-44 4 -66 -10 -58 -30 C-18 -26 -14 -34 0 -52z", f.Second.Lit(.1f), Cut.Join(Cut.Row(-46, -20, -20, -16, 3, 3), Cut.Row(46, -20, 20, -16, 3, 3), Cut.Petals(0, -10, 12, 6)));
                f.Stroke("M-10 36 C-20 60 0 70 -14 96 M10 36 C22 56 6 74 18 96", f.Third(), 4.6f);
            });
        });
        // The reel needs a layer of its own, because it sits in the other hand.
        InBack(f, () => f.Piece("M-20 -16 L20 -16 L14 0 L20 16 L-20 16 L-14 0z", Palette.Wood, Cut.Row(-8, 0, 8, 0, 3, 2)));
    }
}
