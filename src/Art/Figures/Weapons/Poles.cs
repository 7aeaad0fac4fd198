/*
 * Draws polearms, staffs and other long things, and holds the helpers Loop, Aura, Lamp and Gourd
 * that other weapons share. Apart from SignPole and Rod, the weapons get top and bottom from Pole,
 * the distances above and below the hand at (0, 0), so a shaft runs from y = -top to y = bottom.
 * Heads are mostly drawn in an At block moved to (0, -top), which lets their paths use the joint
 * as origin. Whatever hangs from a pole undoes the hand's tilt at the point it hangs from.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Weapons;

static partial class Arms
{
    public static void Spear(Figure f) => InFront(f, () =>
    {
        // The number given to Pole goes with the height of the head above the shaft, here 74 for a
        // tip at -76. The other polearms pair them in the same way, so a taller head needs a
        // larger number.
        var (top, bottom) = Pole(f, 74);
        Shaft(f, top, bottom, Palette.Wood);
        f.At(0, -top, 0, 1, () =>
        {
            Tassel(f, 0, 2, f.Main.Lit(.1f));
            f.Piece("M-6 4 L-7 -14 C-20 -34 -12 -58 0 -76 C12 -58 20 -34 7 -14 L6 4z", Palette.Silver, Cut.Svg("M0 -58 L4 -34 L0 -22 L-4 -34z"));
        });
    });

    public static void FireSpear(Figure f) => InFront(f, () =>
    {
        var (top, bottom) = Pole(f, 96);
        Shaft(f, top, bottom, f.Main.Deep(.3f));
        f.At(0, -top, 0, 1, () =>
        {
            // The outer flame is drawn first and the pale core over it; the core's foot at 12 also
            // covers the end of the shaft.
            f.Piece("M-8 10 C-40 -6 -34 -36 -22 -52 C-20 -40 -16 -36 -12 -36 C-18 -66 0 -80 2 -104 C22 -82 22 -62 16 -46 C24 -46 28 -54 28 -62 C46 -34 36 0 8 10z", f.Second.Lit(.2f), Motif.Draw("flames", 2, -30, 18));
            f.Piece("M-6 12 L-6 -8 C-14 -24 -8 -44 0 -58 C8 -44 14 -24 6 -8 L6 12z", Palette.PaleGold);
        });
    });

    public static void Lance(Figure f) => InFront(f, () =>
    {
        var (top, bottom) = Pole(f, 20);
        // The wood stops 20 above the hand because the cone takes over from -16, and the overlap
        // hides the join.
        Shaft(f, 20, bottom, Palette.Wood);
        // The point lies 20 beyond -top, matching the 20 given to Pole. Only this end moves with
        // top, so the cone stretches while its base stays at the hand.
        f.Piece($"M-11 -16 L-3 {-top} L0 {-top - 20} L3 {-top} L11 -16z", f.Second, null);
        // These stripes keep fixed heights up to 110 above the hand and lean on the cone being
        // longer than that.
        f.Stroke($"M-8 -40 L7 -52 M-7 -70 L6 -82 M-6 -100 L5 -110", Palette.PaleGold, 3);
        // The guard covers the base of the cone, so it comes after it.
        f.Piece("M-20 -12 C-12 -26 12 -26 20 -12 C12 -4 -12 -4 -20 -12z", f.Accent);
        f.Piece($"M3 {-top + 34} L58 {-top + 44} L34 {-top + 58} L56 {-top + 76} L4 {-top + 70}z", f.Second.Lit(.2f));
    });

    public static void Glaive(Figure f) => InFront(f, () => GlaiveHead(f, Palette.Silver, false));

    public static void BrokenGlaive(Figure f) => InFront(f, () => GlaiveHead(f, Palette.Iron.Lit(.2f), true));

    /// <summary>
    /// Draws both glaives, which differ only in steel and blade. Pole gets the same numbers for
    /// both, so the shafts match and the broken weapon simply ends lower, at -76 instead of -120
    /// from the joint.
    /// </summary>
    static void GlaiveHead(Figure f, SKColor steel, bool broken)
    {
        var (top, bottom) = Pole(f, 118, 250);
        Shaft(f, top, bottom, f.Main.Deep(.4f));
        f.At(0, -top, 0, 1, () =>
        {
            // The broken blade gets no cuts, because the row runs up to -82, past its jagged edge.
            f.Piece(broken
                ? "M-6 6 L-8 -20 C-20 -36 -22 -52 -20 -66 L-8 -58 L-2 -74 L8 -62 L18 -76 C26 -50 22 -20 8 0z"
                : "M-6 6 L-8 -20 C-24 -40 -26 -84 -8 -120 C-8 -100 0 -92 10 -84 C32 -60 28 -20 8 0z", steel, broken ? null : Cut.Row(-2, -26, -4, -82, 4, 3));
            f.Piece("M8 -16 C24 -12 30 -24 40 -22 C34 -8 24 2 8 4z", steel.Deep(.1f));
            // The collar covers the feet of the blade and the spur, and the tassel then hangs from
            // it.
            f.Piece("M-12 -4 L12 -4 L9 16 L-9 16z", Palette.Gold, Cut.Row(-5, 5, 5, 5, 2, 2));
            Tassel(f, 0, 14, f.Second.Lit(.1f), .7f);
        });
    }

    public static void Halberd(Figure f) => InFront(f, () =>
    {
        var (top, bottom) = Pole(f, 96, 280);
        Shaft(f, top, bottom, f.Main.Deep(.4f), 5);
        f.At(0, -top, 0, 1, () =>
        {
            // One path serves both axe blades: multiplying the x values by side mirrors them, so
            // the upper point at 14 becomes -14 on the left.
            foreach (var side in (ReadOnlySpan<int>)[1, -1])
                f.Piece($"M{side * 5} -6 L{side * 20} -8 C{side * 24} -24 {side * 22} -34 {side * 14} -46 C{side * 46} -38 {side * 52} 12 {side * 18} 34 C{side * 24} 22 {side * 24} 14 {side * 20} 8 L{side * 5} 8z", Palette.Silver, Cut.Row(side * 31, -16, side * 32, 8, 3, 2.2f));
            // Drawn after the side blades, whose inner edges start 5 from the middle, so the 7 it
            // extends to either side covers them.
            f.Piece("M-7 6 L-7 -30 C-16 -50 -10 -78 0 -98 C10 -78 16 -50 7 -30 L7 6z", Palette.Silver, Cut.Svg("M0 -76 L4 -50 L0 -36 L-4 -50z"));
            f.Piece("M-12 0 L12 0 L10 18 L-10 18z", Palette.Gold);
            Tassel(f, 0, 18, f.Accent, .9f);
        });
    });

    public static void Trident(Figure f) => InFront(f, () =>
    {
        var (top, bottom) = Pole(f, 84, 240);
        Shaft(f, top, bottom, f.Main.Deep(.3f));
        // The three prongs are a single outline, with the side ones ending at -66 and the middle
        // one at -86. Both halves mirror each other about x = 0, so a point moved on one side
        // needs its twin moved too.
        f.At(0, -top, 0, 1, () => f.Piece("M-5 8 L-5 -8 C-34 -8 -40 -34 -36 -66 C-30 -60 -26 -58 -20 -58 C-26 -38 -18 -24 -6 -24 L-7 -56 L0 -86 L7 -56 L6 -24 C18 -24 26 -38 20 -58 C26 -58 30 -60 36 -66 C40 -34 34 -8 5 -8 L5 8z", f.Accent.Lit(.2f), Cut.Row(0, -14, 0, -56, 4, 2)));
    });

    public static void Banner(Figure f) => InFront(f, () =>
    {
        var (top, bottom) = Pole(f, 34, 330);
        Shaft(f, top, bottom, Palette.Wood, 5);
        // The tilt is undone at the top of the pole, so the cloth hangs straight while the pole
        // leans with the hand.
        f.At(0, -top, -f.Pose.Grip, 1, () =>
        {
            f.Piece("M-6 6 L0 -34 L6 6z", Palette.Gold);
            const string cloth = "M4 8 C40 -8 70 26 112 8 C104 40 118 70 108 104 C124 120 120 146 104 164 C96 146 84 140 70 146 C44 154 22 132 4 148z";
            f.Piece(cloth, f.Main, Cut.Join(Cut.Cloud(62, 112, 24), Cut.Petals(58, 62, 25, 10)));
            using var flag = Cut.Svg(cloth);
            // The same outline as cloth but left open, so the trim skips the side along the pole,
            // from (4, 148) up to (4, 8). A change to one string has to be made in the other.
            using var edge = Cut.Svg("M4 8 C40 -8 70 26 112 8 C104 40 118 70 108 104 C124 120 120 146 104 164 C96 146 84 140 70 146 C44 154 22 132 4 148");
            Hide.Trim(f.Canvas, flag, edge, 9, f.Accent, default, 0);
        });
    });

    public static void RingStaff(Figure f) => InFront(f, () =>
    {
        var (top, bottom) = Pole(f, 70, 300);
        Shaft(f, top, bottom, Palette.Wood);
        f.At(0, -top, 0, 1, () =>
        {
            // Radius and offset are both 30, so the ring's lowest point sits on the shaft's end.
            Loop(f, 0, -30, 30, Palette.Gold, 7);
            f.Piece("M-4 4 L-4 -56 L0 -72 L4 -56 L4 4z", Palette.Gold);
            // Four loose rings in mirrored pairs around the lower half of the large one, drawn
            // last so that they appear threaded over it.
            foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-30, -14), (30, -14), (-24, 4), (24, 4)]) Loop(f, x, y, 8, Palette.Gold.Lit(.2f), 3);
        });
    });

    public static void Crook(Figure f) => InFront(f, () =>
    {
        var (top, bottom) = Pole(f, 60, 230);
        // Shaft and hook are one outline: up the left side, round the outside of the hook to its
        // tip, then back along the inside. The hook's points are offsets from -top, so it keeps
        // its size when the shaft gets shorter or longer.
        f.Piece($"M-6 {bottom} L-5 {-top} C-6 {-top - 40} 26 {-top - 66} 44 {-top - 40} C54 {-top - 20} 34 {-top - 4} 22 {-top - 16} C30 {-top - 20} 34 {-top - 30} 26 {-top - 36} C14 {-top - 40} 6 {-top - 20} 6 {-top} L6 {bottom}z", Palette.Wood.Lit(.15f), Cut.Row(0, -top + 20, 0, 40, 6, 2));
        // At half size the stopper lies 24 above the point given, at -top - 14, right beside the
        // hook's tip at (22, -top - 16).
        Gourd(f, 30, -top + 10, .5f, f.Second);
    });

    public static void GourdStaff(Figure f) => InFront(f, () =>
    {
        var (top, bottom) = Pole(f, 30, 230);
        // The points at half of top keep the bend midway between the hand and the upper end at any
        // length.
        f.Piece($"M-6 {bottom} L-4 {-top * .5f} L-8 {-top} C0 {-top - 30} 12 {-top - 20} 6 {-top} L5 {-top * .5f} L6 {bottom}z", Palette.Wood.Lit(.1f));
        f.Stroke($"M0 {-top + 6} L24 {-top + 22}", Palette.Outline, 3);
        // Drawn after the cord, so the gourd hides the cord's end at (24, -top + 22).
        Gourd(f, 26, -top + 46, .9f, new(0xc8, 0x88, 0x38));
    });

    public static void HerbStaff(Figure f) => InFront(f, () =>
    {
        var (top, bottom) = Pole(f, 70, 250);
        // The control points are shares of top and bottom, so the wave stretches with the staff.
        // The right side repeats the left one shifted by 8 to 10, which keeps the thickness nearly
        // even.
        f.Piece($"M-5 {bottom} C2 {bottom * .4f} -8 {-top * .3f} -3 {-top} L5 {-top} C0 {-top * .3f} 10 {bottom * .4f} 5 {bottom}z", Palette.Wood.Lit(.2f));
        f.At(0, -top, 0, 1, () =>
        {
            f.Piece("M-4 6 C-8 -10 -20 -12 -24 -24 L-16 -28 C-8 -20 0 -14 5 6z", Palette.Wood.Lit(.2f));
            f.Piece("M-52 -22 C-52 -44 -30 -52 -14 -42 C-2 -36 0 -24 -8 -20 C-22 -24 -36 -26 -52 -22z", f.Third(), Cut.Row(-40, -32, -14, -31, 4, 2.4f));
            // The larger cap comes second and overlaps the smaller one on the left.
            f.Piece("M-28 -34 C-30 -66 4 -80 30 -66 C50 -54 50 -36 40 -28 C20 -38 -6 -40 -28 -34z", f.Third().Lit(.1f), Cut.Join(Cut.Row(-14, -48, 34, -42, 6, 2.6f), Cut.Row(-2, -60, 24, -58, 4, 2.2f)));
        });
    });

    public static void RootStaff(Figure f) => InFront(f, () =>
    {
        var (top, bottom) = Pole(f, 90, 300);
        // Unlike the shafts made by Shaft, this one bends and thickens towards the foot, from 16
        // wide at the top to 22 at the bottom.
        f.Piece($"M-10 {bottom} C-2 {bottom * .5f} -12 0 -5 {-top * .5f} L-8 {-top} L8 {-top} L7 {-top * .5f} C14 0 4 {bottom * .5f} 12 {bottom}z", Palette.Wood);
        f.At(0, -top, 0, 1, () =>
        {
            f.Piece("M-8 6 C-14 -14 -44 -18 -42 -50 C-40 -78 -10 -92 6 -90 C-14 -78 -26 -66 -24 -48 C-22 -34 -4 -30 2 -22 C8 -32 26 -36 26 -54 C26 -64 18 -70 10 -70 C32 -84 50 -64 44 -42 C38 -20 14 -16 8 6z", Palette.Wood.Lit(.12f), Cut.Row(-34, -44, -26, -64, 3, 2));
            // Fills the opening of the twisted root, so it follows the root's outline.
            f.Ball(2, -50, 14, Palette.Jade.Lit(.3f));
            // Position and turn of the leaves. They are drawn upwards from their stalks, so the
            // turn points them outwards: -70 leans one to the left, 60 another to the right.
            foreach (var (x, y, turn) in (ReadOnlySpan<(int, int, int)>)[(-42, -40, -70), (44, -44, 60), (4, -92, 10), (-30, -10, -110)])
                f.At(x, y, turn, .8f, () => f.Piece("M0 6 C-12 -4 -10 -22 0 -34 C10 -22 12 -4 0 6z", f.Main.Lit(.3f)));
        });
    });

    public static void PearlStaff(Figure f) => InFront(f, () =>
    {
        var (top, bottom) = Pole(f, 84, 300);
        Shaft(f, top, bottom, Palette.Gold.Deep(.2f), 6);
        f.At(0, -top, 0, 1, () =>
        {
            // Order makes the effect: the glow at the back, then the prongs, then the pearl
            // between them.
            Aura(f, -44, 70, Palette.PaleGold);
            f.Piece("M-8 8 C-14 -6 -44 -14 -44 -48 C-42 -66 -34 -76 -24 -84 C-28 -60 -26 -30 0 -20 C26 -30 28 -60 24 -84 C34 -76 42 -66 44 -48 C44 -14 14 -6 8 8z", Palette.Gold, Cut.Join(Cut.Row(-36, -50, -16, -18, 4, 2.4f), Cut.Row(36, -50, 16, -18, 4, 2.4f)));
            f.Ball(0, -46, 20, Palette.PaleGold);
        });
    });

    public static void SignPole(Figure f)
    {
        // The only pole here held in the back hand alone, so Room gets false as its first argument
        // where front-hand weapons pass true. The second argument is true for the length above the
        // hand and false for the length below.
        InBack(f, () =>
        {
            var top = f.Room(false, true, 260);
            Shaft(f, top, f.Room(false, false, 300), Palette.Bamboo, 4);
            // The cloth hangs from -top + 8, and its lower edge is notched by 14 in the middle.
            // The strokes that follow are offsets from the same -top, so they stay on it.
            f.Piece($"M-26 {-top + 8} L26 {-top + 8} L24 {-top + 170} L0 {-top + 156} L-24 {-top + 170}z", Palette.Bone, null);
            f.Stroke($"M-10 {-top + 40} L-10 {-top + 120} M-10 {-top + 70} L14 {-top + 88} M-18 {-top + 20} L18 {-top + 20}", Palette.Ink, 8);
        });
    }

    public static void LanternPole(Figure f) => InFront(f, () =>
    {
        var (top, bottom) = Pole(f, 20, 230);
        Shaft(f, top, bottom, Palette.Wood.Deep(.2f));
        f.Piece($"M-6 {-top + 4} C-4 {-top - 22} 30 {-top - 22} 52 {-top - 4} L48 {-top + 4} C30 {-top - 10} 8 {-top - 8} 6 {-top + 4}z", Palette.Wood);
        // The lamp's hook goes on the arm's lower corner at (48, -top + 4). Undoing the tilt there
        // lets the lamp hang straight from a leaning pole.
        f.At(48, -top + 4, -f.Pose.Grip, 1, () => Lamp(f, f.Third(), 1));
    });

    public static void Oar(Figure f) => InFront(f, () =>
    {
        var (top, bottom) = Pole(f, 10, 240);
        // Here the working end is at the bottom: the blade takes up the last 110 of the shaft, so
        // a bottom of 200 starts it 90 below the hand. A bottom under 110 would bring it above the
        // hand.
        f.Piece($"M-5 {-top} L5 {-top} L6 {bottom - 110} C20 {bottom - 90} 20 {bottom - 10} 12 {bottom} L-12 {bottom} C-20 {bottom - 10} -20 {bottom - 90} -6 {bottom - 110}z", Palette.Wood.Lit(.15f));
        f.Stroke($"M0 {bottom - 94} L0 {bottom - 12}", Palette.Wood.Deep(.5f), 2.4f);
        f.Piece($"M-14 {-top - 4} h28 v12 h-28z", Palette.Wood);
    });

    public static void Rod(Figure f) => InFront(f, () =>
    {
        f.Piece("M-5 60 L-3 -90 C10 -170 40 -210 84 -232 L88 -228 C48 -204 22 -166 5 -90 L5 60z", Palette.Bamboo);
        // The line starts at (86, -230), the middle of the rod's cut tip, and its lower end is
        // hidden by the fish drawn next.
        f.Stroke("M86 -230 C92 -160 92 -100 88 -30", Palette.Light, 1.8f);
        f.Piece("M66 -16 C76 -34 98 -34 106 -18 L118 -28 L118 0 L106 -10 C98 4 76 4 66 -16z", Palette.Silver.Mix(f.Main, .4f), Cut.Row(78, -18, 96, -18, 3, 2));
    });

    /// <summary>
    /// Draws a ring in three passes. The dark one is 4 wider and shows 2 on both sides. The shine
    /// is moved up and to the left by a quarter of the width in all and is 0.3 of it wide, so it
    /// reaches 0.4 from the middle line and stays within the ring's half width.
    /// </summary>
    static void Loop(Figure f, float x, float y, float radius, SKColor colour, float width)
    {
        using (var edge = Paint.Line(Palette.Outline, width + 4)) f.Canvas.DrawCircle(x, y, radius, edge);
        using (var ring = Paint.Line(colour, width)) f.Canvas.DrawCircle(x, y, radius, ring);
        using (var shine = Paint.Line(colour.Lit(.7f), width * .3f)) f.Canvas.DrawCircle(x - width * .15f, y - width * .2f, radius, shine);
    }

    /// <summary>
    /// Paints a round glow centred on x = 0, so a caller that wants it elsewhere has to move the
    /// origin first. WithAlpha replaces any alpha that colour brings. The last stop is fully clear
    /// at the radius of the circle, which leaves no visible rim.
    /// </summary>
    static void Aura(Figure f, float y, float radius, SKColor colour)
    {
        using var glow = Paint.Glow(new(0, y), radius, colour.WithAlpha(210), colour.WithAlpha(90), colour.WithAlpha(0));
        f.Canvas.DrawCircle(0, y, radius, glow);
    }

    /// <summary>A hanging lantern; its hook is at (0, 0).</summary>
    static void Lamp(Figure f, SKColor colour, float size) => f.At(0, 0, 0, size, () =>
    {
        // The glow is centred near the middle of the body, which spans 24 to 72, and is painted
        // first so that it stays behind.
        Aura(f, 46, 80, Palette.Light);
        f.Stroke("M0 0 L0 16", Palette.Outline, 3.4f);
        f.Piece("M-14 16 L14 16 L16 24 L-16 24z", Palette.Gold);
        f.Piece("M-16 24 C-44 34 -44 62 -16 72 L16 72 C44 62 44 34 16 24z", colour.Lit(.35f), Cut.Petals(0, 48, 14, 8));
        f.Stroke("M-10 26 C-22 40 -22 58 -10 70 M10 26 C22 40 22 58 10 70", colour.Deep(.4f).WithAlpha(180), 2.2f);
        // The lower cap covers the body's bottom edge, and the tassel hangs from the cap's end at
        // 80.
        f.Piece("M-16 72 L16 72 L14 80 L-14 80z", Palette.Gold);
        Tassel(f, 0, 80, colour, .6f);
    });

    /// <summary>
    /// The point (x, y) is close to the waist, not the top: the gourd reaches from the stopper at
    /// -48 down to 42, times size. To hang it by the stopper, a caller has to allow for 48 times
    /// size.
    /// </summary>
    static void Gourd(Figure f, float x, float y, float size, SKColor colour) => f.At(x, y, 0, size, () =>
    {
        f.Piece("M-4 -36 C-18 -34 -20 -14 -10 -8 C-32 0 -34 40 0 42 C34 40 32 0 10 -8 C20 -14 18 -34 4 -36 L4 -46 L-4 -46z", colour, Cut.Petals(0, 18, 10, 6));
        // The red band hides the narrow waist where the two bulbs meet.
        f.Piece("M-12 -10 C-4 -4 4 -4 12 -10 L12 -4 C4 2 -4 2 -12 -4z", Palette.Red);
        f.Pin(0, -48, 5);
    });
}
