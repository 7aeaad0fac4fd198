/*
 * Draws blunt weapons, plus a torch, a ball and a shield. Most methods draw around the hand at (0,
 * 0) through InFront, InBack or InBoth, with negative y pointing up the handle. Things that should
 * hang or rest upright first undo the hand's tilt with a turn of minus Grip. Shield differs: its
 * face goes on a layer of its own and is placed from the hand's position on the figure. Order
 * matters throughout, as later pieces cover the ends of earlier ones.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Weapons;

static partial class Arms
{
    public static void Hammer(Figure f) => InFront(f, () =>
    {
        // Full room of 130 gives exactly 96, and the head rises 30 above that, to 126. The head's
        // outline and cuts are written from top, so they slide down together when room is short.
        var top = Math.Min(96, f.Room(true, true, 130) - 34);
        Shaft(f, top, 52, Palette.Wood, 5.5f);
        f.Piece($"M-46 {-top - 30} L46 {-top - 30} L50 {-top - 24} L50 {-top + 16} L46 {-top + 22} L-46 {-top + 22} L-50 {-top + 16} L-50 {-top - 24}z", Palette.Iron.Lit(.15f), Cut.Join(Cut.Blossom(0, -top - 4, 14, 8), Cut.Row(-36, -top - 18, -36, -top + 10, 3, 2.6f), Cut.Row(36, -top - 18, 36, -top + 10, 3, 2.6f)));
    });

    public static void Ladle(Figure f)
    {
        InFront(f, () =>
        {
            Shaft(f, 110, 40, Palette.Wood, 4.5f);
            f.Piece("M-30 -126 C-30 -96 34 -96 34 -126 C20 -134 -16 -134 -30 -126z", Palette.Iron.Lit(.25f));
            f.Piece("M-28 -128 C-22 -142 -8 -138 0 -144 C10 -148 26 -140 32 -128 C16 -120 -14 -120 -28 -128z", Palette.Lamp);
        });
        InBack(f, () =>
        {
            // This is the other hand, with a tilt of its own, so BackGrip is cancelled here and
            // not Grip.
            f.At(0, 0, -f.Pose.BackGrip, 1, () =>
            {
                f.Ball(-6, -4, 52, Palette.Iron.Lit(.12f));
                Loop(f, -6, -4, 40, Palette.Iron.Lit(.4f), 3);
                f.Pin(-6, -4, 9);
            });
        });
    }

    public static void Torch(Figure f) => InFront(f, () =>
    {
        Shaft(f, 70, 46, Palette.Wood, 5);
        // The glow comes before the flame, which would otherwise be washed over by it.
        Aura(f, -112, 92, Palette.Lamp);
        f.Piece("M-14 -66 C-44 -90 -28 -124 -18 -136 C-16 -122 -10 -120 -6 -122 C-14 -146 4 -160 4 -180 C28 -156 24 -136 18 -124 C24 -124 28 -132 28 -138 C46 -106 34 -78 14 -66z", new(0xe8, 0x6a, 0x20), Motif.Draw("flames", 4, -104, 17));
        // Drawn last to cover both the shaft's end at -70 and the foot of the flame at -66.
        f.Piece("M-14 -70 L14 -70 L9 -50 L-9 -50z", Palette.Iron);
    });

    public static void TwinMaces(Figure f) => InBoth(f, () =>
    {
        Shaft(f, 66, 34, Palette.Gold.Deep(.2f), 5);
        // The head reaches down to -56 and the shaft up to -66, so the 10 they share leaves no
        // gap. The petals sit at -93, halfway between the head's ends at -130 and -56.
        f.Piece("M0 -130 C12 -126 20 -132 28 -124 C30 -112 40 -108 38 -96 C34 -86 40 -76 30 -68 C18 -66 14 -56 0 -56 C-14 -56 -18 -66 -30 -68 C-40 -76 -34 -86 -38 -96 C-40 -108 -30 -112 -28 -124 C-20 -132 -12 -126 0 -130z", f.Third(), Cut.Join(Cut.Petals(0, -93, 19, 8)));
    });

    public static void ChainBall(Figure f) => InFront(f, () => f.At(0, 0, -f.Pose.Grip, 1, () =>
    {
        using (var chain = Cut.Svg("M0 0 C20 -70 60 -100 96 -60"))
        using (var links = new SKPathBuilder())
        {
            // The measure reads from chain, so chain has to outlive it; being declared in the
            // inner block, the measure is disposed first.
            using var measure = new SKPathMeasure(chain);
            // Nine links, since both ends count: i = 0 falls on the hand and i = 8 on the chain's
            // end at (96, -60). Dividing the measured length spaces them evenly along the curve.
            for (var i = 0; i <= 8; i++)
            {
                var at = measure.GetPosition(measure.Length * i / 8);
                Loop(f, at.X, at.Y, 6.5f, Palette.Iron.Lit(.4f), 3);
            }
        }

        f.Piece("M104 -84 L112 -62 L134 -66 L130 -44 L150 -32 L132 -18 L138 4 L116 2 L104 22 L90 4 L68 8 L74 -14 L56 -28 L74 -42 L70 -64 L92 -62z", Palette.Iron.Lit(.1f));
        // The last link's centre is about 31 from this ball's centre, within its radius of 32, so
        // the ball covers the join.
        f.Ball(103, -30, 32, Palette.Iron.Lit(.22f));
        using var marks = Cut.Petals(103, -30, 17, 8);
        using var light = Paint.Fill(f.Third().Lit(.3f));
        f.Canvas.DrawPath(marks, light);
    }));

    public static void Log(Figure f) => InFront(f, () =>
    {
        var top = Carried(f, 190);
        // The narrow grip widens up to -60 and the trunk goes on from there to -top, so the shape
        // holds only while top is more than 60.
        f.Piece($"M-10 50 L-12 -20 L-32 -60 L-34 {-top} C-20 {-top - 10} 20 {-top - 10} 34 {-top} L32 -60 L12 -20 L10 50z", Palette.Wood.Lit(.1f));
        // The sawn end bulges 12 above -top against the trunk's 10, so it fully hides the trunk's
        // upper edge.
        f.Piece($"M-34 {-top} C-20 {-top - 12} 20 {-top - 12} 34 {-top} C20 {-top + 12} -20 {-top + 12} -34 {-top}z", Palette.Bone);
        // The grain lines start at fixed heights but end relative to top. At 190 the first runs
        // from -70 to -160; near 100 the lines shrink to nothing.
        f.Stroke($"M-20 -70 L-20 {-top + 30} M4 -60 L4 {-top + 40} M20 -76 L22 {-top + 26}", Palette.Wood.Deep(.5f), 2.6f);
        f.Piece("M-13 -24 L13 -24 L12 -6 L-12 -6z", f.Main.Deep(.2f));
    });

    public static void Pestle(Figure f) => InFront(f, () =>
    {
        Shaft(f, 90, 60, Palette.Jade.Deep(.1f), 7);
        f.Piece("M-10 -84 C-30 -96 -30 -142 -22 -154 C-10 -162 10 -162 22 -154 C30 -142 30 -96 10 -84z", Palette.Jade.Lit(.2f), Cut.Join(Cut.Cloud(0, -120, 15), Cut.Row(-16, -144, 16, -144, 5, 2)));
    });

    public static void Fists(Figure f) => InBoth(f, () => f.At(0, 0, -f.Pose.Grip, 1, () =>
    {
        f.Piece("M-34 -18 C-30 -38 -6 -44 14 -38 C38 -34 44 -10 38 10 C32 32 6 38 -14 32 C-36 26 -40 0 -34 -18z", f.Main.Lit(.1f), Cut.Row(-20, -8, 24, -8, 5, 2.4f));
        f.Stroke("M30 -18 L10 -16 M36 0 L12 0 M32 16 L10 14", f.Main.Deep(.7f), 3);
    }));

    public static void Ball(Figure f) => InFront(f, () => f.At(0, 0, -f.Pose.Grip, 1, () =>
    {
        f.Ball(16, -26, 36, f.Second.Lit(.1f));
        // The marks are painted on in gold, so they are joined into one path and disposed here.
        using var marks = Cut.Join(Cut.Petals(16, -26, 15, 8), Cut.Row(-10, -36, -10, -16, 3, 2.4f), Cut.Row(42, -36, 42, -16, 3, 2.4f));
        using var light = Paint.Fill(Palette.PaleGold);
        f.Canvas.DrawPath(marks, light);
        f.Piece("M12 8 C0 30 8 46 -4 66 L12 62 L22 70 C24 46 26 28 22 8z", f.Third());
    }));

    public static void Shield(Figure f)
    {
        f.On(Layer.Top, () =>
        {
            // This layer is not drawn from the hand, so the hand's position is taken relative to
            // Hips. A hand 30 to the right of the hips and 50 above them puts the shield's centre
            // at (34, -36).
            var (x, y) = (f.FrontHand.X - f.Hips.X + 4, f.FrontHand.Y - f.Hips.Y + 14);
            f.At(x, y, 4, 1, () =>
            {
                f.Piece("M-64 -100 C-30 -116 30 -116 64 -100 C74 -40 66 50 0 118 C-66 50 -74 -40 -64 -100z", f.Main.Deep(.1f), Cut.Join(Cut.Row(-50, -84, 50, -84, 10, 3), Cut.Row(-44, 40, -8, 88, 5, 2.8f), Cut.Row(44, 40, 8, 88, 5, 2.8f)));
                f.Piece("M-42 -60 C-20 -78 20 -78 42 -60 C54 -30 44 20 0 52 C-44 20 -54 -30 -42 -60z", f.Second.Lit(.2f));
                f.Fill("M-34 -44 C-22 -54 -10 -48 -6 -38 C-16 -32 -28 -34 -34 -44z M34 -44 C22 -54 10 -48 6 -38 C16 -32 28 -34 34 -44z", Palette.Light);
                // Two half arcs of radius 5 make each pupil, centred at (-15, -42) and (15, -42).
                // They go over the light shapes drawn just before.
                f.Fill("M-20 -42 a5 5 0 1 0 10 0 a5 5 0 1 0 -10 0 M10 -42 a5 5 0 1 0 10 0 a5 5 0 1 0 -10 0", Palette.Outline);
                f.Stroke("M-40 -58 L-10 -50 M40 -58 L10 -50 M-8 -14 C-4 -8 4 -8 8 -14", Palette.Outline, 5);
                f.Piece("M-26 0 C-10 -8 10 -8 26 0 C22 22 -22 22 -26 0z", f.Main.Deep(.4f));
                f.Piece("M-20 0 L-8 -3 L-14 12z M20 0 L8 -3 L14 12z", Palette.Bone);
                f.Pin(-52, -92);
                f.Pin(52, -92);
                f.Pin(0, 102);
            });
        });
        InBack(f, () =>
        {
            f.Piece("M-7 -12 C-12 -60 -6 -100 18 -136 C20 -90 20 -50 9 -12z", Palette.Silver);
            Hilt(f, Palette.Gold, f.Main);
        });
    }
}
