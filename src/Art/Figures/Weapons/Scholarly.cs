/*
 * Draws the things of study and leisure that a figure holds, from a brush to a hand mirror. Each
 * public method passes a drawing action to InFront, which puts it on the front hand's layer;
 * GoBoard alone also uses the top layer. Inside an action the grip is (0, 0) and negative y leads
 * to the head. Later calls paint over earlier ones, so whatever hides a joint comes last.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Weapons;

static partial class Arms
{
    public static void Brush(Figure f) => InFront(f, () =>
    {
        // The shaft shortens with the room above the hand and stops at 150. With a room of 190,
        // top is 140 and the head starts at y = -140; with 90 below, Shaft sets its bands at -80,
        // -10 and 60.
        var top = Math.Min(150, f.Room(true, true, 190) - 50);
        Shaft(f, top, f.Room(true, false, 90), Palette.Bamboo, 6);
        f.At(0, -top, 0, 1, () =>
        {
            f.Piece("M-11 8 L11 8 L13 -8 L-13 -8z", Palette.Gold);
            f.Piece("M-13 -8 C-24 -36 -8 -60 4 -92 C10 -60 24 -36 13 -8z", Palette.Ink.Lit(.1f));
            f.Stroke("M-5 -14 C-8 -36 0 -54 3 -72", Palette.Silver.WithAlpha(150), 2);
        });
    });

    /// <summary>
    /// Taking Pose.Grip off the angle counters the turn of the hand, so the book keeps a tilt of
    /// its own of 6 degrees.
    /// </summary>
    public static void Book(Figure f) => InFront(f, () => f.At(-2, -8, -f.Pose.Grip + 6, 1.1f, () =>
    {
        f.Piece("M-4 -52 C14 -62 36 -62 52 -54 L50 14 C34 6 12 6 -4 16z", f.Main.Deep(.2f));
        f.Piece("M-4 -52 C-18 -62 -38 -62 -52 -52 L-48 16 C-34 6 -18 8 -4 16z", Palette.Bone);
        f.Stroke("M-14 -46 L-13 4 M-22 -48 L-21 2 M-30 -48 L-29 2 M-38 -46 L-37 4", Palette.Ink.WithAlpha(190), 2.6f);
        f.Piece("M10 -48 L26 -50 L25 -14 L10 -12z", Palette.Bone);
        f.Stroke("M17 -44 L17 -18", Palette.Ink, 3);
    }));

    public static void Tablet(Figure f) => InFront(f, () => f.At(0, 0, 8, 1, () =>
        f.Piece("M-11 24 C-13 -40 -10 -84 0 -108 C16 -108 20 -60 13 24z", Palette.Bone, Cut.Row(2, -20, 4, -80, 5, 2))));

    public static void Abacus(Figure f) => InFront(f, () => f.At(22, -26, 14, 1, () =>
    {
        // The inner rectangle runs the opposite way round to the outer one, which keeps the frame
        // open under a nonzero winding fill.
        f.Piece("M-52 -44 L62 -44 L62 36 L-52 36z M-42 -34 L-42 26 L52 26 L52 -34z", Palette.Wood);
        f.Stroke("M-42 -12 L52 -12", Palette.Wood.Deep(.3f), 6);
        for (var i = 0; i < 7; i++)
        {
            var x = -34 + i * 13;
            f.Stroke($"M{x} -34 L{x} 26", Palette.OldGold, 2);
            // One bead sits above the bar at y = -12 and three below, shifted by i so that
            // neighbouring rods differ. For i = 3 the rod is at x = 5 and the beads at -21, 4, 15
            // and 20.
            foreach (var y in (ReadOnlySpan<int>)[-28 + i % 2 * 7, -2 + i * 5 % 9, 9 + i * 5 % 9, 20 - i % 3]) f.Ball(x, y, 5.2f, i % 2 == 0 ? Palette.Gold : f.Third().Lit(.2f));
        }
    }));

    public static void GoBoard(Figure f)
    {
        // Hand minus hips gives the hand as an offset from the hips; the board lies 22 to the
        // right of that and 70 below.
        f.On(Layer.Top, () => f.At(f.FrontHand.X - f.Hips.X + 22, f.FrontHand.Y - f.Hips.Y + 70, 0, 1, () =>
        {
            f.Piece("M-78 -14 L60 -14 L84 14 L-54 14z", new(0xe0, 0xb0, 0x68));
            f.Piece("M-54 14 L84 14 L84 34 L-54 34z", Palette.Wood);
            f.Stroke("M-58 -9 L-34 12 M-40 -12 L-16 12 M-20 -12 L4 12 M0 -12 L24 12 M20 -12 L44 12 M40 -12 L64 12 M-72 -6 L66 -6 M-64 2 L74 2 M-58 8 L80 8", Palette.OldGold, 1.4f);
            foreach (var (x, y, dark) in (ReadOnlySpan<(int, int, bool)>)[(-44, -6, true), (-24, -6, false), (-8, 2, true), (14, 2, false), (30, -6, true), (52, 6, false), (-32, 7, false), (40, 7, true)])
                f.Piece($"M{x - 8} {y} C{x - 8} {y - 7} {x + 8} {y - 7} {x + 8} {y} C{x + 8} {y + 6} {x - 8} {y + 6} {x - 8} {y}z", dark ? Palette.Ink.Lit(.1f) : Palette.Bone.Lit(.5f));
            f.Piece("M-46 34 h14 v30 h-14z M60 34 h14 v30 h-14z", Palette.Wood.Deep(.2f));
        }));
        InFront(f, () => f.Ball(40, 6, 9, Palette.Ink.Lit(.2f)));
    }

    public static void Fan(Figure f) => InFront(f, () =>
    {
        // Nine leaves turn from -72 to 72 degrees in steps of 18. A leaf spans about 21 degrees at
        // its rim, so each overlaps the one before; a larger step would open gaps.
        for (var i = 0; i < 9; i++)
            f.At(0, 0, -72 + i * 18, 1, () => f.Piece("M-3 0 L-17 -92 C-10 -102 10 -102 17 -92 L3 0z", i % 2 == 0 ? f.Main.Lit(.15f) : f.Second.Lit(.2f), Cut.Join(Cut.Row(0, -86, 0, -86, 1, 4), Cut.Row(0, -58, 0, -70, 2, 2.6f))));
        f.Pin(0, 0, 6);
        Tassel(f, 0, 6, f.Third(), .7f);
    });

    public static void FeatherFan(Figure f) => InFront(f, () =>
    {
        // Goes from the outer feathers inwards, so the middle one, i = 3 at 0 degrees, lies on top
        // and the overlap is even on both sides.
        foreach (var i in (ReadOnlySpan<int>)[0, 6, 1, 5, 2, 4, 3])
            f.At(0, -14, -60 + i * 20, 1, () =>
            {
                f.Piece("M-3 0 C-24 -40 -22 -84 0 -112 C22 -84 24 -40 3 0z", Palette.Bone.Lit(.5f));
                f.Piece("M-10 -96 C-6 -104 -4 -108 0 -112 C4 -108 6 -104 10 -96 C4 -90 -4 -90 -10 -96z", Palette.Ink.Lit(.15f));
                f.Stroke("M0 -6 L0 -88", Palette.Iron, 1.8f);
            });
        f.Piece("M-12 -26 C-6 -34 6 -34 12 -26 L6 28 L-6 28z", f.Third(), Cut.Row(0, -18, 0, 14, 3, 2));
    });

    public static void Whisk(Figure f) => InFront(f, () =>
    {
        f.Piece("M-5 46 L-4 -46 L4 -46 L5 46z", Palette.Wood);
        // Minus Pose.Grip undoes the tilt of the handle, so the hair hangs down however the whisk
        // is held.
        f.At(0, -48, -f.Pose.Grip, 1, () =>
        {
            f.Piece("M-8 -6 C10 -30 60 -26 84 10 C102 44 92 92 112 126 C84 126 70 110 64 90 C62 108 52 116 42 120 C46 80 30 40 -4 12z", Palette.Bone.Lit(.6f));
            f.Stroke("M2 0 C40 -10 66 20 78 60 C82 84 88 104 100 118 M0 4 C36 4 56 40 62 76", Palette.Iron.WithAlpha(170), 2);
        });
        f.Piece("M-9 -56 L9 -56 L7 -40 L-7 -40z", Palette.Jade);
    });

    public static void Mirror(Figure f) => InFront(f, () =>
    {
        Aura(f, -66, 92, new(0xc8, 0xf0, 0xff));
        f.Ball(0, -66, 46, Palette.Silver);
        f.Ball(0, -66, 34, new(0xbc, 0xe8, 0xf4));
        f.Stroke("M-18 -72 C-12 -88 4 -92 14 -86 M-14 -56 C-4 -48 12 -50 20 -62", SKColors.White, 4);
        f.Piece("M-8 -22 L8 -22 L6 30 L-6 30z", Palette.Silver, Cut.Row(0, -12, 0, 20, 4, 2));
        Tassel(f, 0, 32, f.Second.Lit(.1f), .6f);
    });
}
