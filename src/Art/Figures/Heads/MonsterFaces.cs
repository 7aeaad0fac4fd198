/*
 * Draws whole heads for monsters, working from back to front so that each shape hides the joins of
 * those before it. Boar and Ogre hand Beast a coat colour, a number and a callback, and the
 * callback paints with the colour it is given. Wisp, Mushroom and OldUmbrella set f.Skin
 * themselves and then draw through In. That assignment stays on the figure after the method
 * returns, so later drawing that reads Skin gets the new colour.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Heads;

/// <summary>Heads of those that only ever stand on the other side.</summary>
static partial class Faces
{
    /// <summary>
    /// The mane comes first so the head overlaps its front edge, and the snout, ear and tusk are
    /// then laid over the head.
    /// </summary>
    public static void Boar(Figure f) => Beast(f, new(0x7c, 0x58, 0x50), 1.8f, fur =>
    {
        f.Piece("M60 0 C46 -30 10 -34 -6 -14 C-14 -20 -26 -16 -30 -6 C-24 0 -28 8 -38 12 C-26 20 -28 30 -38 36 C-24 42 -26 52 -32 60 L20 60z", new(0x40, 0x2a, 0x34));
        f.Piece("M0 44 C2 6 44 -8 76 12 C92 24 110 44 136 56 C144 66 142 88 132 94 C112 98 92 108 76 110 C50 118 18 110 8 90 C0 76 -2 60 0 44z", fur);
        f.Piece("M126 52 C140 50 150 64 148 78 C146 94 134 98 126 94 C120 82 120 62 126 52z", new(0xe0, 0x98, 0x88));
        // Each nostril is an ellipse made of two half arcs: from (134, 62) the first runs 8 right
        // and the second 8 back, giving a centre of (138, 62).
        f.Fill("M134 62 a4 5 0 1 0 8 0 a4 5 0 1 0 -8 0 M132 82 a4 5 0 1 0 8 0 a4 5 0 1 0 -8 0", Nose);
        f.Piece("M4 30 C-18 16 -14 -14 0 -30 C24 -24 42 -8 42 12 C28 14 14 20 4 30z", fur);
        EyeOf(f, 80, 44, .8f, new(0xf0, 0x50, 0x28), 14);
        f.Stroke("M60 30 C74 26 88 32 96 42", Nose, 6);
        f.Piece("M96 92 C92 70 104 54 118 46 C114 62 116 78 112 94z", Palette.Bone);
        // Drawn after the tusk, so the mouth line runs across its root.
        f.Stroke("M122 92 C106 98 92 96 82 88", Nose, 3);
    });

    public static void Ogre(Figure f) => Beast(f, new(0x50, 0x88, 0x90), 1.8f, skin =>
    {
        f.Piece("M30 4 C0 -30 -30 -20 -46 -40 C-44 -10 -30 0 -40 20 C-28 30 -30 50 -44 62 C-24 70 -20 90 -28 108 L40 90z", new(0x9c, 0x28, 0x30));
        f.Piece("M4 40 C6 4 44 -8 74 4 C94 14 98 32 98 46 C108 54 116 64 112 72 C106 78 102 78 100 80 C108 96 100 116 80 120 C50 122 20 110 12 92 C2 76 0 60 4 40z", skin);
        f.Piece("M54 2 C50 -18 58 -40 76 -50 C78 -34 82 -18 78 4z", Palette.Bone, Cut.Row(66, -8, 70, -28, 2, 2.4f));
        f.Piece("M20 12 C8 -6 8 -30 22 -44 C28 -28 38 -14 42 0z", Palette.Bone, Cut.Row(26, -8, 22, -26, 2, 2.4f));
        f.Piece("M24 52 C8 34 -10 34 -18 26 C-18 52 0 72 24 74z", skin);
        EyeOf(f, 76, 50, 1.05f, new(0xf8, 0xd0, 0x20), 10);
        // Painted after the eye so the heavy brow cuts into its upper part. It repeats the colour
        // of the hair behind the head.
        f.Piece("M50 34 C64 24 84 30 98 44 C96 50 88 48 80 46 C70 42 60 40 50 34z", new(0x9c, 0x28, 0x30));
        f.Fill("M60 92 C72 84 90 82 102 86 C102 100 86 108 72 106 C64 104 60 98 60 92z", new(0x58, 0x10, 0x18));
        // The fangs need the dark mouth beneath them. Their tips, at y 76 and y 72, rise above its
        // upper edge.
        f.Piece("M64 98 L68 76 L76 96z M92 96 L98 72 L102 94z", SKColors.White);
        f.Dot(88, 18, 5, new(0xd0, 0x28, 0x28));
    });

    public static void Wisp(Figure f)
    {
        f.Skin = new(0x8c, 0xe0, 0xe8);
        In(f, () =>
        {
            // The gradient and the circle share centre and radius 130, and the last colour has
            // alpha 0, so the light fades out with no visible edge. It must come first to stay
            // behind the flame.
            using (var glow = Paint.Glow(new(50, 40), 130, new SKColor(0x90, 0xf0, 0xff, 190), new SKColor(0x40, 0xb0, 0xf0, 70), new SKColor(0x40, 0xa0, 0xf0, 0))) f.Canvas.DrawCircle(50, 40, 130, glow);
            f.Piece("M46 130 C-10 130 -30 80 -8 40 C0 52 8 54 14 50 C4 10 30 -20 34 -70 C66 -50 74 -20 70 4 C80 0 84 -10 84 -22 C112 10 120 50 108 84 C96 116 74 130 46 130z", new(0x48, 0xb8, 0xe0));
            f.Piece("M48 122 C14 122 2 90 18 62 C26 70 34 68 36 60 C32 36 46 20 50 -6 C68 14 68 34 66 46 C76 44 80 38 82 30 C98 56 96 84 86 102 C78 116 64 122 48 122z", new(0xb0, 0xf4, 0xf8));
            f.Fill("M36 70 a9 12 0 1 0 18 0 a9 12 0 1 0 -18 0 M70 70 a8 11 0 1 0 16 0 a8 11 0 1 0 -16 0", Palette.Ink);
            // The glints sit up and to the right of the eye centres: (49, 64) against (45, 70) for
            // the first eye.
            f.Fill("M46 64 a3 4 0 1 0 6 0 a3 4 0 1 0 -6 0 M78 64 a3 4 0 1 0 6 0 a3 4 0 1 0 -6 0", SKColors.White);
            f.Fill("M50 94 C58 102 70 102 78 94 C76 112 54 112 50 94z", Palette.Ink);
        });
    }

    public static void Mushroom(Figure f)
    {
        f.Skin = new(0xf4, 0xe2, 0xc0);
        In(f, () =>
        {
            f.Piece("M16 30 C10 70 8 110 24 136 L74 136 C94 110 94 70 88 30z", f.Skin);
            // The cap follows the stem and hides its top, which starts at y 30, above the cap's
            // lower edge.
            f.Piece("M-46 40 C-50 -20 0 -66 52 -66 C106 -64 148 -20 142 38 C112 54 -14 58 -46 40z", f.Main.Lit(.15f));
            foreach (var (x, y, r) in (ReadOnlySpan<(int, int, int)>)[(-10, 4, 14), (36, -34, 17), (82, -20, 13), (114, 14, 12), (44, 18, 12)]) f.Ball(x, y, r, Palette.Bone.Lit(.5f));
            f.Stroke("M-30 46 C10 58 90 58 130 44", f.Main.Deep(.6f), 4);
            Eye(f, 66, 78, .9f, Palette.Outline);
            Eye(f, 36, 79, .7f, Palette.Outline);
            f.Stroke("M44 102 C54 110 68 108 76 100", Palette.Outline, 3);
        });
    }

    /// <summary>An old umbrella that has come to life, with one eye and a long tongue.</summary>
    public static void OldUmbrella(Figure f)
    {
        f.Skin = new(0xd8, 0xa0, 0x6c);
        In(f, () =>
        {
            // One string serves as both the painted canopy and the shape given to Hide.Folds, so
            // the folds and the cloth edge cannot drift apart.
            const string cloth = "M50 -96 C74 -40 112 40 116 110 C104 102 94 104 86 114 C76 104 62 104 52 116 C42 104 28 104 18 114 C10 104 -2 102 -14 110 C-8 40 26 -40 50 -96z";
            // Goes down before the cloth, which hides its upper end.
            f.Piece("M44 100 L58 100 L56 140 L46 140z", Palette.Bamboo);
            f.Piece(cloth, f.Main, Cut.Join(Cut.Row(20, -4, 80, -4, 6, 2.6f), Motif.Draw("patches", 14, 84, 10)));
            // The three ribs run from the tip at (50, -96) to (18, 114), (52, 116) and (86, 114),
            // the points between the scallops of the hem. Change the hem and these ends must
            // follow.
            using (var shape = Cut.Svg(cloth))
            using (var ribs = Cut.Svg("M50 -96 C40 -30 24 40 18 114 M50 -96 C50 -30 52 40 52 116 M50 -96 C62 -30 80 40 86 114")) Hide.Folds(f.Canvas, shape, ribs, f.Main, 4);
            f.Piece("M50 -96 L46 -122 L54 -122z", Palette.Bamboo);
            f.Ball(64, 36, 25, Palette.Bone.Lit(.6f));
            // Iris, pupil and glint each sit further right than the disc beneath, at x 70, 72 and
            // 76 on a ball centred at 64, which turns the gaze to the right.
            f.Dot(70, 36, 14, new(0xe8, 0x90, 0x20));
            f.Dot(72, 36, 7, Palette.Ink);
            f.Dot(76, 30, 3, SKColors.White);
            f.Piece("M54 78 C66 84 84 84 94 76 C96 88 90 94 84 94 C92 116 100 130 90 150 C78 146 76 116 70 94 C60 92 54 86 54 78z", new(0xd8, 0x40, 0x50));
        });
    }
}
