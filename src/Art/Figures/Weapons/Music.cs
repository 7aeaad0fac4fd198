/*
 * Draws musical instruments. Flute and Horn are placed at the mouth and turned by Towards so that
 * they run through the front hand; Lute, Zither and the body of Drum sit on the chest layer at
 * fixed places, whatever the hands do. Gong and Bell hang from the hand with its tilt undone.
 * Beaters and sticks are drawn separately in the hands that hold them.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Weapons;

static partial class Arms
{
    public static void Flute(Figure f) => InFront(f, () => f.At(0, 0, -f.Pose.Grip, 1, () =>
    {
        // Mouth and hand are compared in the figure's upright directions, so the enclosing turn by
        // minus Grip has to stay.
        var mouth = f.Mouth - f.FrontHand;
        // From here y runs from the mouth to the hand. A mouth straight above the hand, at (0,
        // -60), needs no turn; one level with it on the left, at (-60, 0), gives -90, which points
        // the flute to the right.
        f.At(mouth.X, mouth.Y, Towards(mouth), 1, () =>
        {
            f.Piece("M-6 4 L6 4 L7 190 L-7 190z", Palette.Jade, Cut.Row(0, 36, 0, 150, 7, 2.8f));
            f.Piece("M-8 12 h16 v7 h-16z M-9 170 h18 v7 h-18z", Palette.Gold);
            Tassel(f, 0, 190, f.Third(), .6f);
        });
    }));

    public static void Horn(Figure f) => InFront(f, () => f.At(0, 0, -f.Pose.Grip, 1, () =>
    {
        var mouth = f.Mouth - f.FrontHand;
        f.At(mouth.X, mouth.Y, Towards(mouth), 1, () =>
        {
            // The narrow end starts at the mouth and the bell curves off to one side, so only the
            // upper part follows the line to the hand.
            f.Piece("M-4 2 L5 2 C12 50 30 80 66 96 L50 128 C10 108 -10 60 -4 2z", Palette.Bone, Cut.Row(4, 44, 30, 92, 4, 2.4f));
            f.Piece("M72 88 C66 100 58 116 46 134 C40 124 58 90 72 88z", Palette.Gold);
        });
    }));

    /// <summary>
    /// The neck, head and pegs come before the body, which covers the neck's lower end. The strings
    /// are last because they cross the body, the bridge and the neck.
    /// </summary>
    public static void Lute(Figure f) => f.On(Layer.Chest, () => f.At(2, -84, 42, 1.3f, () =>
    {
        f.Piece("M-7 -40 L-6 -122 L7 -122 L8 -40z", Palette.Wood.Deep(.2f));
        f.Piece("M-8 -118 C-14 -136 -26 -140 -30 -152 C-14 -158 6 -148 10 -118z", Palette.Wood);
        foreach (var y in (ReadOnlySpan<int>)[-112, -124, -134]) f.Piece($"M8 {y} h14 v6 h-14z", Palette.Gold);
        f.Piece("M0 -54 C24 -34 46 0 42 30 C36 62 -36 62 -42 30 C-46 0 -24 -34 0 -54z", new(0xc8, 0x80, 0x3c), Cut.Join(Cut.Petals(-20, 4, 8, 6), Cut.Petals(20, 4, 8, 6)));
        f.Piece("M-18 30 h36 v8 h-36z", Palette.Wood.Deep(.3f));
        f.Stroke("M-6 32 L-4 -118 M-2 32 L-1 -118 M2 32 L2 -118 M6 32 L5 -118", Palette.Light, 1.1f);
    }));

    public static void Zither(Figure f) => f.On(Layer.Chest, () => f.At(36, -38, 4, 1, () =>
    {
        f.Piece("M-136 -14 C-90 -22 90 -24 142 -12 L146 10 C90 20 -90 20 -138 10z", Palette.Wood.Deep(.25f), Cut.Row(-118, 11, 126, 11, 13, 2.6f));
        f.Stroke("M-128 -10 L136 -8 M-128 -6 L136 -4 M-128 -2 L136 0 M-128 2 L136 4", Palette.Light, 1.3f);
        f.Piece("M118 -22 h10 v34 h-10z", Palette.Jade);
        f.Piece("M-116 14 L-104 14 L-108 40 L-120 40z M112 14 L124 14 L128 40 L116 40z", Palette.Wood);
        Tassel(f, -130, 10, f.Third().Lit(.2f), .6f);
    }));

    public static void Drum(Figure f)
    {
        f.On(Layer.Chest, () => f.At(20, -20, 0, 1.1f, () =>
        {
            f.Piece("M-56 -34 C-70 -10 -70 24 -56 44 L56 44 C70 24 70 -10 56 -34z", f.Third().Lit(.1f), Cut.Join(Cut.Row(-48, -20, 48, -20, 9, 2.6f), Cut.Row(-48, 32, 48, 32, 9, 2.6f), Cut.Cloud(0, 8, 22)));
            // The skin goes over the top edge of the body, so it has to follow it.
            f.Piece("M-58 -36 C-40 -50 40 -50 58 -36 C40 -22 -40 -22 -58 -36z", Palette.Bone);
            f.Pin(-62, 4, 6);
            f.Pin(62, 4, 6);
        }));
        InBoth(f, () =>
        {
            f.Piece("M-4 30 L-3 -50 L4 -50 L4 30z", Palette.Wood);
            f.Ball(0, -58, 11, f.Third().Lit(.2f));
        });
    }

    public static void Gong(Figure f)
    {
        // Scaling happens about the hand, so the cords still start there while the disc, centred
        // 62 below, ends up 77.5 below.
        InFront(f, () => f.At(0, 0, -f.Pose.Grip, 1.25f, () =>
        {
            f.Stroke("M-4 0 L-14 24 M6 0 L22 24", Palette.Outline, 3.4f);
            f.Ball(4, 62, 46, Palette.Gold);
            Loop(f, 4, 62, 34, Palette.Gold.Lit(.3f), 3);
            using var sun = Cut.Blossom(4, 62, 26, 12);
            using var light = Paint.Fill(Palette.Light);
            f.Canvas.DrawPath(sun, light);
        }));
        InBack(f, () =>
        {
            f.Piece("M-4 30 L-4 -40 L4 -40 L4 30z", Palette.Wood);
            // The ball reaches down to -35 and so hides the stick's end at -40.
            f.Ball(0, -50, 15, Palette.Red);
        });
    }

    public static void Bell(Figure f) => InFront(f, () => f.At(0, 0, -f.Pose.Grip, 1, () =>
    {
        f.Piece("M-8 2 C-10 -14 14 -14 12 2 L8 12 L-4 12z", Palette.Gold);
        f.Piece("M-20 14 C-8 4 12 4 24 14 C34 40 34 74 46 100 C20 112 -16 112 -42 100 C-30 74 -30 40 -20 14z", new(0xa8, 0x7a, 0x3a), Cut.Join(Cut.Row(-28, 90, 32, 90, 9, 2.8f), Cut.Fret(-24, 40, 52, 13), Cut.Petals(2, 70, 9, 8)));
        // Drawn after the bell and centred at 112, on the level of the rim's lowest control
        // points, so the clapper shows in front of the rim and below it.
        f.Ball(2, 112, 9, Palette.OldGold);
    }));

    /// <summary>The turn that lets a thing drawn downwards from the mouth run through the hand at (0, 0).</summary>
    static float Towards(SKPoint mouth) => MathF.Atan2(-mouth.Y, -mouth.X) * 180 / MathF.PI - 90;
}
