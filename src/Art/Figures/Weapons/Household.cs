/*
 * Draws everyday things carried as weapons, from an umbrella and a teapot to silk and puppets.
 * Most are drawn around the front hand at (0, 0), and several add a second part for the back hand.
 * Where one thing links both hands or reaches the mouth, the target's position minus FrontHand
 * gives its place as seen from the hand. Painted details use paths that are created and disposed
 * in the method, while cuts are handed to Piece.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Weapons;

static partial class Arms
{
    public static void Umbrella(Figure f) => InFront(f, () =>
    {
        const float top = 300;
        Shaft(f, top, 60, Palette.Bamboo, 4);
        // The canopy's peak is at -10 in its own coordinates, so at this scale it ends up about
        // 304 above the hand, just past the shaft's end at 300.
        f.At(0, -top + 8, 0, 1.16f, () =>
        {
            const string canopy = "M-150 96 C-136 30 -70 -6 0 -10 C70 -6 136 30 150 96 C130 84 112 84 98 94 C82 80 62 80 48 92 C32 78 -32 78 -48 92 C-62 80 -82 80 -98 94 C-112 84 -130 84 -150 96z";
            f.Piece(canopy, f.Second.Lit(.12f), Cut.Join(Motif.Draw(f.Hero.Pattern, -72, 52, 18), Motif.Draw(f.Hero.Pattern, 0, 40, 18), Motif.Draw(f.Hero.Pattern, 72, 52, 18)));
            using var shape = Cut.Svg(canopy);
            // The ribs end on the points between the scallops, such as (-98, 94) and (48, 92) in
            // canopy, so the two paths have to be changed together.
            using var ribs = Cut.Svg("M0 -10 C-60 10 -90 50 -98 94 M0 -10 C-30 20 -44 56 -48 92 M0 -10 C30 20 44 56 48 92 M0 -10 C60 10 90 50 98 94");
            Hide.Folds(f.Canvas, shape, ribs, f.Second, 3);
            f.Pin(0, -12, 7);
        });
    });

    public static void Vase(Figure f) => InFront(f, () => f.At(16, -14, 0, 1, () =>
    {
        f.Piece("M-12 -104 L14 -104 C18 -98 12 -92 12 -84 C12 -66 44 -52 42 -16 C40 12 22 22 20 34 L-18 34 C-20 22 -38 12 -40 -16 C-42 -52 -10 -66 -10 -84 C-10 -92 -16 -98 -12 -104z", Palette.Bone.Lit(.6f));
        f.Fill("M-38 -30 C-20 -22 20 -22 40 -30 L41 -24 C20 -16 -20 -16 -39 -24z M-30 14 C-10 20 12 20 32 14 L28 20 C10 26 -8 26 -26 20z", f.Second);
        using var flower = Cut.Join(Cut.Blossom(0, -2, 16, 6), Cut.Row(-26, 4, -20, -8, 2, 3), Cut.Row(26, 4, 20, -8, 2, 3));
        // Whatever the local's name suggests, the colour is the figure's second one, the same as
        // in the bands above.
        using var blue = Paint.Fill(f.Second);
        f.Canvas.DrawPath(flower, blue);
    }));

    public static void Teapot(Figure f)
    {
        InFront(f, () =>
        {
            // The other hand as seen from this one. The stream aims at its (10, -18), which is the
            // middle of the cup drawn below and 8 under its rim: with the hand at (-80, 60) the
            // stream ends at (-70, 42).
            var cup = f.BackHand - f.FrontHand;
            f.Piece("M-18 6 C-40 -2 -40 -40 -12 -44 L16 -44 C40 -40 42 -2 20 6z", new(0xb8, 0x70, 0x34), Cut.Petals(2, -19, 12, 8));
            f.Piece("M-8 -44 C-6 -56 12 -56 12 -44z", Palette.Gold);
            f.Piece("M30 -14 C70 -14 80 -60 124 -78 L128 -70 C90 -50 84 0 30 2z", new(0xb8, 0x70, 0x34));
            f.Stroke($"M126 -74 C150 -40 {cup.X + 46} {cup.Y - 60} {cup.X + 10} {cup.Y - 18}", new(0xe8, 0xb8, 0x58), 4);
        });
        InBack(f, () => f.Piece("M-14 -26 L34 -26 C34 -8 24 0 10 0 C-4 0 -14 -8 -14 -26z", Palette.Bone.Lit(.6f), Cut.Row(0, -14, 20, -14, 3, 2)));
    }

    public static void Coins(Figure f) => InFront(f, () => f.At(0, 0, -f.Pose.Grip, 1, () =>
    {
        foreach (var (x, y, size) in (ReadOnlySpan<(int, int, int)>)[(12, -24, 25), (-10, -62, 19), (34, -70, 21), (10, -104, 16), (44, -112, 12)])
        {
            f.Ball(x, y, size, Palette.Gold);
            Loop(f, x, y, size * .72f, Palette.Gold.Lit(.3f), 2.4f);
            // A square hole with a side of half the coin's size, centred by starting a quarter
            // back on both axes: size 25 at (12, -24) starts at (5.75, -30.25) with a side of
            // 12.5.
            f.Piece($"M{x - size * .25f} {y - size * .25f} h{size * .5f} v{size * .5f} h{-size * .5f}z", Palette.Ember);
        }
    }));

    public static void Hoops(Figure f) => InBoth(f, () => f.At(0, 0, 0, 1, () =>
    {
        // Radius and offset are both 44, so the ring passes through the hand.
        Loop(f, 0, -44, 44, f.Third().Lit(.2f), 9);
        // Starting at 45 keeps the flames off the bottom of the ring, where the hand holds it.
        // Their feet at -50 rest on the ring's dark outer edge, at 50.5.
        foreach (var angle in (ReadOnlySpan<int>)[45, 135, 225, 315])
            f.At(0, -44, angle, 1, () => f.Piece("M-7 -50 C-10 -62 0 -66 2 -78 C12 -66 10 -56 6 -50z", Palette.Gold));
    }));

    public static void Gourd(Figure f) => InFront(f, () => f.At(0, 0, -f.Pose.Grip, 1, () =>
    {
        var mouth = f.Mouth - f.FrontHand;
        // The mouth's offset is measured without tilt, so the enclosing turn by minus Grip is
        // needed for it to land correctly. Taking 26 off the angle tips the gourd away from the
        // straight line to the hand.
        f.At(mouth.X + 3, mouth.Y, Towards(mouth) - 26, 1.5f, () =>
        {
            // The helper puts the stopper at -48, so this shift brings it to the origin, at the
            // mouth. Nothing here undoes the shift; that is left to the enclosing At.
            f.Canvas.Translate(0, 48);
            Gourd(f, 0, 0, 1, new(0xcc, 0x8a, 0x34));
        });
    }));

    public static void Pinwheel(Figure f) => InFront(f, () =>
    {
        Shaft(f, 92, 50, Palette.Bamboo, 3);
        // Sails half a turn apart share a colour, since i and i + 3 give the same remainder. The
        // lambda captures the loop's single i, so At must run it at once: run after the loop, it
        // would see 6 for all the sails.
        for (var i = 0; i < 6; i++) f.At(0, -98, i * 60, 1, () => f.Piece("M0 0 C-4 -26 14 -48 34 -46 C36 -30 26 -14 0 0z", i % 3 == 0 ? f.Second : i % 3 == 1 ? f.Accent : Palette.Gold));
        f.Pin(0, -98, 6);
    });

    public static void Cane(Figure f) => InFront(f, () =>
    {
        Shaft(f, 20, f.Room(true, false, 300), f.Main.Deep(.5f), 4.5f);
        f.Piece("M-8 -8 C-24 -30 2 -48 20 -38 C34 -34 40 -22 36 -14 C26 -22 16 -22 8 -8z", Palette.Gold, Cut.Row(6, -28, 22, -28, 3, 2.2f));
    });

    public static void Spindle(Figure f) => InFront(f, () => f.At(0, 0, -f.Pose.Grip, 1, () =>
    {
        f.Stroke("M34 4 L34 70", Palette.Light, 1.8f);
        f.Piece("M30 70 L38 70 L37 160 L34 172 L31 160z", Palette.Silver);
        f.Piece("M34 84 C60 92 60 130 34 140 C8 130 8 92 34 84z", f.Third().Lit(.3f));
        f.Stroke("M16 100 C28 108 42 108 52 100 M14 112 C28 120 42 120 54 112 M18 124 C28 130 42 130 50 124", f.Third().Deep(.5f), 2);
        // The thread's control points lie at 30% and 70% of the way across and lower than the
        // hands, which makes it sag. With the back hand at (-100, 20) they are (-30, 40) and (-70,
        // 50).
        var back = f.BackHand - f.FrontHand;
        f.Stroke($"M34 6 C{back.X * .3f} 40 {back.X * .7f} {back.Y + 30} {back.X} {back.Y}", Palette.Light, 1.6f);
    }));

    public static void RedSilk(Figure f)
    {
        f.On(Layer.Behind, () =>
        {
            // The silk starts and ends at the hands but is drawn on a layer behind the figure, so
            // both points are taken relative to Neck.
            var (front, back) = (f.FrontHand - f.Neck, f.BackHand - f.Neck);
            var over = $"M{front.X} {front.Y} C{front.X + 60} -180 -60 -240 -190 -120 C-250 -60 -180 20 {back.X} {back.Y}";
            // Three strokes of one path, widest first: 29 under 24 leaves a dark edge of 2.5 on
            // both sides, and the last adds a centre line.
            f.Stroke(over, Palette.Outline, 29);
            f.Stroke(over, f.Main.Lit(.1f), 24);
            f.Stroke(over, f.Main.Deep(.3f), 4);
            using var line = Cut.Svg(over);
            using var holes = Cut.Along(line, 26, 3, 30);
            using var light = Paint.Fill(Palette.Light);
            f.Canvas.DrawPath(holes, light);
        });
        InBoth(f, () => f.At(0, 0, -20, 1, () => f.Piece("M-9 -6 C-30 40 10 70 -16 130 C0 126 6 132 16 138 C34 80 0 50 12 -6z", f.Main.Lit(.1f), Cut.Row(2, 40, 4, 118, 5, 2.6f))));
    }

    public static void Puppets(Figure f)
    {
        // Draws one puppet hanging from its crossbar at the hand. The strings come before the
        // body, so that the sleeves and head cover their lower ends.
        void Puppet(SKColor colour, SKColor trim) => f.At(0, 0, 0, 1.5f, () =>
        {
            f.Piece("M-40 -6 L40 -6 L40 2 L-40 2z M-4 -18 L4 -18 L4 14 L-4 14z", Palette.Wood);
            f.Stroke("M-34 2 L-24 74 M34 2 L26 66 M0 12 L0 50", Palette.Light, 1.6f);
            f.Piece("M-12 62 C-24 66 -32 72 -34 82 L-24 86 L-12 78z M12 62 C24 60 32 58 36 66 L26 76 L12 76z", colour);
            f.Piece("M-13 68 L13 68 L22 118 C8 126 -8 126 -22 118z", colour, Cut.Join(Cut.Petals(0, 92, 7, 6), Cut.Row(-14, 112, 14, 112, 5, 1.8f)));
            f.Piece("M-13 120 L-3 122 L-4 144 L-14 144z M3 122 L13 120 L16 144 L5 144z", trim);
            f.Ball(0, 54, 14, Palette.Skin);
            f.Piece("M-15 52 C-14 32 14 32 15 50 C6 44 -6 44 -15 52z", trim);
            f.Fill("M4 54 a2 2 0 1 0 4 0 a2 2 0 1 0 -4 0", Palette.Outline);
        });
        InFront(f, () => Puppet(f.Second, Palette.Blue));
        InBack(f, () => Puppet(Palette.Green, Palette.Gold));
    }
}
