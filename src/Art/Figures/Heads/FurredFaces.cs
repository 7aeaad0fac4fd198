/*
 * Draws animal heads in the same box as the human ones, as further faces that Figure.Draw can
 * call. Each hands Beast a coat colour, a neck thickness and a drawing; Beast swaps in the hero's
 * Hide dye if one is named, sets the figure's skin and queues neck and head. The drawings work
 * broadly from back to front: far ear or horn, skull, pale muzzle, near ear, then the features.
 * Shades derived from the fur argument follow the dye, while fixed colours such as Cream and Nose
 * do not.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Heads;

/// <summary>Heads of beasts with fur.</summary>
static partial class Faces
{
    /// <summary>
    /// Shared by the beasts and independent of the dye; Nose also serves for mouth lines, stripes
    /// and the line of the eyelid.
    /// </summary>
    static readonly SKColor Amber = new(0xe8, 0xa0, 0x20), Cream = new(0xfa, 0xec, 0xd4), Nose = new(0x2c, 0x14, 0x18);

    public static void Fox(Figure f) => Beast(f, new(0xe0, 0x74, 0x2c), 1, fur =>
    {
        // The far ear comes first and darker, so the skull covers its root and it seems to lie
        // further back.
        f.Piece("M50 12 C54 -20 66 -40 80 -50 C88 -26 86 -2 78 18z", fur.Deep(.25f));
        f.Piece("M18 32 C32 8 62 2 80 20 C92 34 108 52 134 66 C138 71 136 78 129 80 C114 86 98 94 86 100 C70 112 48 110 34 100 C20 108 2 106 -14 116 C-4 102 -4 92 0 86 C-10 88 -20 86 -28 90 C-14 76 2 62 8 50 C10 42 14 36 18 32z", fur);
        // Lies over the skull along the lower jaw and repeats part of its outline, so a change to
        // that edge must be made in both.
        f.Piece("M130 80 C114 86 98 94 86 100 C70 112 48 110 34 100 C20 108 2 106 -14 116 C-4 102 0 96 10 92 C30 90 44 76 62 78 C88 82 110 70 130 80z", Cream);
        f.Piece("M16 38 C6 2 18 -34 34 -52 C52 -34 62 -4 58 18 C46 16 30 24 16 38z", fur);
        // Inside the near ear, so it has to follow the ear's own piece.
        f.Fill("M26 22 C22 -4 26 -22 34 -36 C44 -22 50 -4 48 12 C40 12 32 16 26 22z", Nose.Mix(fur, .3f));
        f.Fill("M84 20 C80 28 80 36 84 42 C90 38 92 30 84 20z", new(0xc0, 0x1c, 0x2c));
        // The negative turn lifts the front corner of the eye; wolf and tiger use a positive one,
        // which lowers it towards the nose.
        EyeOf(f, 82, 55, .98f, Amber, -8);
        f.Stroke("M128 80 C118 86 108 87 101 84", Nose, 2.6f);
        f.Piece("M126 62 C134 58 142 66 138 73 C132 78 124 72 126 62z", Nose);
    });

    public static void Wolf(Figure f) => Beast(f, new(0x8a, 0x92, 0xa8), 1.2f, fur =>
    {
        f.Piece("M50 12 C56 -14 68 -30 80 -38 C86 -18 84 2 78 18z", fur.Deep(.3f));
        f.Piece("M16 30 C32 4 64 2 82 20 C94 32 112 46 134 56 C142 62 140 74 132 78 C128 88 112 98 92 100 C80 112 60 112 48 108 C44 122 30 126 22 138 C20 126 14 122 6 126 C6 114 -4 110 -16 112 C-8 100 -12 92 -24 88 C-10 80 -8 72 -18 62 C-4 60 10 44 16 30z", fur);
        // The pale coat is mixed with the fur, so it stays in tune with a dyed hide.
        f.Piece("M134 74 C124 88 108 98 92 100 C80 112 60 112 48 108 C44 122 30 126 22 138 C20 126 14 122 6 126 C12 108 40 84 62 82 C88 84 112 68 134 74z", Cream.Mix(fur, .25f));
        f.Piece("M14 36 C6 4 18 -26 34 -42 C50 -26 58 -2 56 16 C44 14 28 24 14 36z", fur);
        f.Fill("M24 22 C22 0 26 -14 33 -26 C42 -12 46 -2 46 10 C38 10 30 14 24 22z", fur.Deep(.7f));
        EyeOf(f, 84, 50, .84f, new(0xd8, 0xe8, 0x40), 8);
        // A heavy brow that falls towards the nose, painted after the eye so that it covers the
        // upper lid.
        f.Stroke("M68 40 C78 36 90 40 98 48", fur.Deep(.8f), 5);
        f.Stroke("M132 78 C118 86 104 86 94 80", Nose, 2.8f);
        f.Piece("M108 82 L112 96 L118 80z", SKColors.White);
        f.Piece("M130 52 C140 50 146 60 140 67 C132 70 126 62 130 52z", Nose);
        f.Stroke("M76 66 L92 58 M80 72 L96 64", new(0xb0, 0x30, 0x30), 2.6f);
    });

    public static void Tiger(Figure f) => Beast(f, new(0xec, 0x94, 0x34), 1.5f, fur =>
    {
        f.Piece("M62 -2 C66 -22 88 -24 92 -4 C94 8 84 16 76 14z", fur.Deep(.2f));
        f.Piece("M6 38 C8 4 40 -12 70 -2 C90 4 98 22 104 38 C120 42 130 54 128 68 C128 82 118 94 104 98 C94 114 66 120 46 112 C36 124 18 122 8 132 C8 120 2 114 -10 116 C-4 104 -8 96 -20 94 C-8 84 -8 76 -16 68 C-4 64 4 54 6 38z", fur);
        f.Piece("M128 68 C128 82 118 94 104 98 C94 114 66 120 46 112 C36 124 18 122 8 132 C14 108 44 100 58 92 C70 76 90 70 104 68 C112 64 122 62 128 68z", Cream);
        f.Piece("M4 28 C-10 0 10 -30 36 -22 C48 -14 46 4 36 12 C22 12 12 18 4 28z", fur);
        f.Fill("M10 14 C4 -4 16 -18 30 -12 C36 -6 34 2 28 6 C20 6 14 10 10 14z", Cream);
        // Six stripes, filled after the skull and the pale jaw so that neither hides them. They
        // are flat fills and not pieces of hide.
        foreach (var stripe in (ReadOnlySpan<string>)["M48 -6 C50 6 56 14 62 18 C58 8 56 0 58 -6z", "M70 -4 C72 6 76 12 82 16 C82 8 80 2 80 -2z", "M2 50 C16 50 26 54 34 62 C22 62 10 60 0 60z", "M-4 74 C12 70 26 74 36 80 C22 84 8 84 -6 82z", "M0 98 C12 90 28 90 40 94 C28 102 16 106 4 106z", "M50 34 C58 30 66 32 72 36 C64 38 56 38 50 34z"])
            f.Fill(stripe, Nose);
        f.Stroke("M84 14 L94 18 M82 22 L94 26 M82 30 L96 34 M89 15 L88 33", Nose, 3.4f);
        EyeOf(f, 86, 52, .9f, new(0xf0, 0xd8, 0x30), 10);
        f.Piece("M116 50 C128 48 134 56 128 64 C120 66 114 60 116 50z", new(0xd0, 0x50, 0x48));
        f.Stroke("M124 66 C122 76 112 84 98 82 C94 82 90 80 88 78", Nose, 3);
        f.Piece("M104 82 L110 98 L116 78z", SKColors.White);
        f.Stroke("M100 72 L98 74 M108 72 L107 75 M96 64 L94 66", Nose, 2.6f);
    });

    public static void Ox(Figure f) => Beast(f, new(0x8c, 0x58, 0x38), 1.6f, hide =>
    {
        f.Piece("M56 6 C80 2 96 -18 92 -54 C114 -28 110 10 74 24z", Palette.Bone.Deep(.2f));
        f.Piece("M10 30 C24 2 62 0 80 20 C94 36 108 52 124 66 C136 78 134 100 118 108 C102 114 86 108 76 100 C60 114 34 110 24 92 C12 76 2 50 10 30z", hide);
        f.Piece("M100 58 C120 56 138 76 132 96 C124 112 102 112 90 102 C86 84 88 68 100 58z", Cream.Mix(hide, .35f));
        f.Piece("M10 34 C-14 24 -34 34 -40 46 C-24 58 0 58 16 50z", hide.Deep(.15f));
        // The near horn goes over the skull and the ear. Its row of cuts is disposed of by Piece.
        f.Piece("M28 20 C-2 18 -24 -8 -16 -52 C-2 -26 20 -12 50 -6 C52 6 42 20 28 20z", Palette.Bone, Cut.Row(4, -8, 28, 6, 3, 2.4f));
        f.Piece("M44 -6 C56 -18 78 -10 82 8 C86 24 78 34 70 36 C72 26 66 22 58 24 C50 18 42 8 44 -6z", hide.Deep(.45f));
        EyeOf(f, 78, 54, .84f, new(0x70, 0x38, 0x14), 6);
        f.Fill("M116 74 C122 72 128 78 126 84 C120 84 114 80 116 74z", Nose);
        f.Stroke("M126 98 C116 102 106 102 96 96", Nose, 2.8f);
        // The ring is stroked twice along one path: the wide dark line leaves a rim of 1.7 on both
        // sides of the gold, (8 - 4.6) / 2.
        f.Stroke("M122 84 C136 90 132 108 120 104", Palette.Outline, 8);
        f.Stroke("M122 84 C136 90 132 108 120 104", Palette.Gold, 4.6f);
    });

    public static void Horse(Figure f)
    {
        // The mane goes into HeadBack, which Figure.Draw runs before the body, so it falls behind
        // neck and shoulders. Its colour is fixed and does not take the hide's dye.
        In(f, () => f.Piece("M30 -10 C0 -20 -20 -10 -44 -24 C-36 0 -40 10 -60 14 C-44 30 -44 44 -66 56 C-44 66 -40 84 -58 104 C-34 104 -24 120 -30 142 L40 136z", new(0x38, 0x20, 0x24)), Layer.HeadBack);
        Beast(f, new(0xa8, 0x5c, 0x34), 1.5f, hide =>
        {
            f.Piece("M46 0 C46 -22 54 -38 62 -46 C72 -30 72 -10 66 6z", hide.Deep(.25f));
            f.Piece("M14 20 C28 -6 60 -4 76 18 C92 40 116 62 134 82 C142 94 136 110 120 112 C108 114 98 108 90 100 C78 92 66 96 58 106 C50 120 40 128 30 134 C10 110 2 50 14 20z", hide);
            f.Piece("M112 78 C130 76 142 94 134 106 C124 118 104 112 96 104 C96 92 102 82 112 78z", hide.Deep(.5f));
            f.Piece("M74 16 C86 32 100 50 114 64 C106 66 98 64 92 58 C80 46 70 32 66 20z", Cream);
            f.Piece("M20 14 C14 -10 22 -34 34 -46 C46 -30 48 -8 44 8z", hide);
            // The forelock repeats the mane's colour, so the two must be changed together.
            f.Piece("M40 -8 C56 -20 76 -12 84 4 C90 16 92 28 88 36 C82 26 74 26 68 28 C66 16 54 8 40 -8z", new(0x38, 0x20, 0x24));
            f.Stroke("M22 46 C44 58 52 74 54 94 M54 78 C74 74 92 76 108 84", Palette.Outline, 8);
            // The bridle takes the hero's second dye. The same path under it, 3.2 wider, forms the
            // outline.
            f.Stroke("M22 46 C44 58 52 74 54 94 M54 78 C74 74 92 76 108 84", f.Second.Lit(.1f), 4.8f);
            // Sits where the second strap begins on the first, so it has to come after both.
            f.Pin(54, 78, 7);
            EyeOf(f, 76, 44, .86f, new(0x58, 0x28, 0x10), 12);
            f.Fill("M122 88 C128 86 132 92 130 96 C124 96 120 92 122 88z", Palette.Outline);
            f.Stroke("M128 104 C118 106 110 104 104 98", Palette.Outline, 2.6f);
        });
    }

    public static void Monkey(Figure f) => Beast(f, new(0xb0, 0x74, 0x34), 1.1f, fur =>
    {
        f.Piece("M2 44 C-2 4 38 -18 72 -4 C94 4 100 26 98 44 C110 54 112 70 104 82 C96 104 70 116 46 108 C34 116 20 112 10 120 C12 108 4 102 -8 102 C0 92 -4 84 -14 80 C-2 72 2 58 2 44z", fur);
        // Bare skin laid over the fur; eye, nostril and mouth are then painted on it. It keeps its
        // colour whatever the hide.
        f.Piece("M98 40 C90 30 78 28 70 34 C60 30 50 38 50 50 C50 62 56 68 56 78 C56 96 72 106 86 102 C104 98 116 84 112 72 C110 64 102 62 98 58 C100 52 100 46 98 40z", new(0xf4, 0xb8, 0x90));
        f.Piece("M28 46 C10 38 2 54 8 66 C14 78 28 78 32 68z", new(0xf4, 0xb8, 0x90));
        f.Stroke("M22 54 C14 54 14 64 20 66", fur.Deep(.5f), 2);
        EyeOf(f, 84, 52, .8f, new(0x88, 0x48, 0x10), 0);
        f.Stroke("M68 42 C76 34 90 36 98 44", fur.Deep(.6f), 5);
        f.Fill("M100 64 C104 62 108 66 106 69 C102 70 99 68 100 64z", Nose);
        f.Stroke("M110 80 C100 92 84 92 72 82", Nose, 2.8f);
        f.Stroke("M38 -8 C44 -22 52 -26 60 -24 M50 -10 C56 -20 64 -22 72 -18", fur.Deep(.2f), 5);
    });

    public static void Deer(Figure f)
    {
        // The far antler is queued in HeadBack so that the head covers its root.
        In(f, () => HeadDresses.Branch(f, 64, 4, 22, Palette.Wood.Lit(.1f)), Layer.HeadBack);
        Beast(f, new(0xd0, 0x90, 0x58), .95f, hide =>
        {
            f.Piece("M22 28 C34 4 64 4 78 22 C90 40 108 58 124 70 C130 80 124 92 110 94 C96 96 84 92 74 92 C62 102 44 106 32 96 C18 84 14 50 22 28z", hide);
            f.Piece("M124 82 C118 94 96 96 74 92 C62 102 44 106 32 96 C44 88 60 80 78 82 C94 84 110 80 124 82z", Cream);
            f.Piece("M24 36 C0 24 -28 28 -44 16 C-38 44 -12 62 18 58z", hide);
            f.Fill("M14 42 C-4 34 -20 34 -30 28 C-24 44 -6 52 14 50z", new(0xf0, 0xb8, 0xa0));
            // Each spot is a circle of radius 3 made of two half arcs, starting at its left end:
            // (44, 22) starts at 41.
            foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(44, 22), (56, 18), (38, 34), (50, 32), (34, 74), (46, 70), (38, 86)]) f.Fill($"M{x - 3} {y} a3 3 0 1 0 6 0 a3 3 0 1 0 -6 0", Cream);
            EyeOf(f, 78, 50, 1.02f, new(0x60, 0x2c, 0x18), 0, true);
            f.Piece("M118 66 C128 66 132 76 126 80 C118 80 114 74 118 66z", Nose);
            f.Stroke("M120 84 C110 88 102 86 96 84", Nose, 2.2f);
        });
        // Queued after Beast and into the same layer, so the near antler and the two flowers come
        // over the finished head. The flowers take the strongest dye in two degrees of lightness.
        In(f, () =>
        {
            HeadDresses.Branch(f, 36, 6, -16, Palette.Wood.Lit(.3f));
            HeadDresses.Flower(f, 34, 8, 15, f.Third().Lit(.3f));
            HeadDresses.Flower(f, 54, 4, 12, f.Third().Lit(.5f));
        });
    }

    public static void Bear(Figure f) => Beast(f, new(0x80, 0x50, 0x34), 1.7f, fur =>
    {
        f.Piece("M60 0 C62 -20 86 -24 92 -6 C94 8 84 16 74 14z", fur.Deep(.2f));
        f.Piece("M2 44 C2 4 40 -12 70 0 C90 8 98 26 102 42 C116 46 126 56 124 70 C122 86 110 94 98 98 C84 114 54 116 36 108 C10 104 0 72 2 44z", fur);
        // The muzzle covers the front of the skull and must come before the eye, nose and mouth
        // that overlap it.
        f.Piece("M98 46 C116 46 128 56 124 72 C120 90 100 98 84 94 C76 84 78 56 98 46z", Cream.Mix(fur, .2f));
        f.Piece("M2 30 C-14 8 4 -24 32 -18 C46 -10 44 8 34 14 C20 14 10 20 2 30z", fur);
        f.Fill("M10 16 C2 0 14 -12 28 -8 C34 -2 32 4 26 8 C18 8 14 12 10 16z", new(0xe0, 0xa8, 0x80));
        EyeOf(f, 80, 46, .74f, new(0x30, 0x18, 0x10), 0);
        f.Piece("M112 46 C124 44 130 54 124 62 C114 62 108 56 112 46z", Nose);
        f.Stroke("M120 64 C118 78 106 82 94 78", Nose, 3);
        f.Fill("M92 84 C96 92 104 90 106 84 C102 80 96 80 92 84z", new(0xe8, 0xa8, 0x28));
    });

    public static void Cat(Figure f) => Beast(f, new(0x44, 0x36, 0x54), .95f, fur =>
    {
        f.Piece("M56 8 C60 -18 76 -34 90 -40 C94 -18 92 4 86 20z", fur.Deep(.2f));
        f.Piece("M4 50 C2 14 34 -4 66 2 C90 8 102 28 104 48 C114 54 118 62 112 72 C106 90 84 106 58 106 C40 112 22 108 6 114 C10 104 4 98 -8 96 C0 88 -2 82 -10 74 C0 68 4 60 4 50z", fur);
        f.Piece("M96 58 C108 54 118 62 112 74 C104 86 90 88 82 82 C78 72 84 62 96 58z", Cream.Mix(fur, .1f));
        f.Piece("M8 38 C-6 6 4 -26 18 -42 C38 -28 50 -8 52 8 C36 8 18 20 8 38z", fur);
        f.Fill("M14 20 C6 0 12 -18 19 -28 C32 -18 40 -6 42 4 C30 6 20 12 14 20z", new(0xe8, 0x88, 0x90));
        EyeOf(f, 82, 48, 1.08f, new(0xf8, 0xd0, 0x28), -8);
        f.Piece("M108 58 C114 56 118 62 114 66 C108 66 106 62 108 58z", new(0xf0, 0x80, 0x80));
        f.Stroke("M112 66 C110 74 102 76 96 72", Nose, 2.4f);
        // The whiskers start on the muzzle and run backwards over the cheek, so they come after
        // both.
        f.Stroke("M96 70 L60 66 M96 74 L58 78 M98 78 L64 90", Cream, 1.8f);
        f.Pin(40, 112, 8);
    });

    public static void Rat(Figure f) => Beast(f, new(0x98, 0x90, 0x94), .9f, fur =>
    {
        f.Piece("M58 10 C56 -18 86 -30 96 -8 C98 10 86 22 74 22z", fur.Deep(.2f));
        f.Piece("M12 46 C18 14 54 6 76 22 C94 36 116 56 138 70 C142 76 138 84 130 84 C114 92 92 100 72 102 C50 112 24 104 14 88 C8 74 8 58 12 46z", fur);
        f.Piece("M6 44 C-26 20 -10 -32 28 -28 C58 -22 62 12 46 28 C32 30 18 34 6 44z", fur);
        f.Fill("M10 30 C-10 12 0 -20 27 -17 C46 -12 48 8 38 18 C28 20 18 24 10 30z", new(0xf0, 0xa8, 0xa0));
        EyeOf(f, 82, 52, .74f, new(0x38, 0x10, 0x10), 6);
        f.Piece("M132 66 C140 62 148 70 142 77 C134 80 128 74 132 66z", new(0xf0, 0x88, 0x88));
        // The tooth starts at the edge of the jaw and hangs below it, so it is painted over the
        // fur.
        f.Piece("M122 84 L124 98 L132 98 L132 82z", SKColors.White);
        f.Stroke("M118 76 L86 74 M118 80 L84 86 M120 84 L90 98", Palette.Outline, 1.8f);
    });

    public static void Rabbit(Figure f) => Beast(f, new(0xf4, 0xea, 0xe4), .9f, fur =>
    {
        f.Piece("M50 8 C50 -40 66 -86 90 -98 C102 -66 90 -20 74 14z", fur.Deep(.2f));
        f.Piece("M6 52 C4 16 36 0 66 6 C90 12 100 32 102 50 C114 56 118 66 112 76 C104 94 82 106 58 106 C26 108 6 84 6 52z", fur);
        // The ears rise about 100 above the top of the box, nearly doubling the height of the
        // head.
        f.Piece("M14 28 C-14 -18 -26 -70 -8 -102 C22 -80 44 -30 48 8 C36 10 24 18 14 28z", fur);
        f.Fill("M18 12 C-2 -22 -12 -60 -3 -84 C16 -62 34 -24 38 2 C30 4 24 8 18 12z", new(0xf4, 0xa0, 0xa0));
        // A soft blush that fades to full transparency at 18. It goes straight to the canvas,
        // which already has the head's transform while the layer runs.
        using (var blush = Paint.Glow(new(72, 76), 18, new SKColor(0xf0, 0x60, 0x60, 150), new SKColor(0xf0, 0x60, 0x60, 0))) f.Canvas.DrawCircle(72, 76, 18, blush);
        EyeOf(f, 80, 50, 1.02f, new(0xd0, 0x20, 0x38), 0, true);
        f.Stroke("M62 32 C74 28 84 34 92 42", fur.Deep(.7f), 4);
        f.Piece("M108 58 C114 56 118 62 114 66 C108 66 106 62 108 58z", new(0xf0, 0x70, 0x78));
        f.Stroke("M112 68 C110 76 102 78 94 74", Nose, 2.4f);
        f.Piece("M100 77 L101 88 L109 87 L108 75z", SKColors.White);
    });

    public static void Bat(Figure f) => Beast(f, new(0x6c, 0x48, 0x70), .95f, fur =>
    {
        f.Piece("M54 8 C58 -34 80 -66 104 -74 C108 -40 102 -6 86 20z", fur.Deep(.25f));
        f.Piece("M6 48 C4 14 38 -2 68 6 C90 12 100 30 102 48 C112 52 116 62 110 72 C100 96 78 106 56 104 C44 112 28 112 16 120 C18 106 4 100 -6 100 C2 86 6 66 6 48z", fur);
        f.Piece("M12 36 C-16 -6 -20 -50 -8 -82 C24 -58 48 -22 52 8 C38 10 22 20 12 36z", fur);
        f.Fill("M14 18 C-4 -14 -8 -42 -3 -62 C20 -42 38 -16 42 4 C32 6 22 10 14 18z", new(0xc8, 0x80, 0x98));
        EyeOf(f, 80, 46, .9f, new(0xf0, 0x60, 0x30), 10);
        f.Stroke("M62 32 C74 26 88 32 96 42", new(0xd8, 0xd0, 0xd0), 5);
        f.Piece("M100 48 C108 42 116 50 110 58 L102 60z", new(0xd8, 0x90, 0xa0));
        f.Stroke("M108 70 C100 78 88 78 78 72", Nose, 2.8f);
        // Two fangs in one path, so they are drawn as a single piece.
        f.Piece("M98 74 L101 90 L106 72z M86 76 L87 88 L92 77z", SKColors.White);
        f.Stroke("M88 92 C84 104 86 116 92 124", new(0xd8, 0xd0, 0xd0), 4);
    });

    public static void Lion(Figure f) => Beast(f, new(0x58, 0xa4, 0xa0), 1.7f, stone =>
    {
        // The mane takes the second dye, so a dyed hide leaves it unchanged.
        var mane = f.Second.Lit(.05f);
        // Balls of the mane as centre and radius, laid down in this order, so later ones overlap
        // earlier ones. They come before the face, which hides the inner ones in part.
        foreach (var (x, y, r) in (ReadOnlySpan<(int, int, int)>)[(-22, 96, 24), (-28, 56, 25), (-20, 16, 25), (4, -16, 24), (40, -28, 23), (74, -22, 20), (4, 118, 23), (18, 40, 28), (12, 82, 26), (38, 4, 24)])
        {
            f.Ball(x, y, r, mane);
            // The curl is measured in radii and so grows with its ball: with r 24 it starts 12
            // left of the centre and 4.8 below.
            f.Stroke($"M{x - r * .5f} {y + r * .2f} C{x - r * .6f} {y - r * .6f} {x + r * .6f} {y - r * .6f} {x + r * .5f} {y + r * .1f} C{x + r * .3f} {y + r * .5f} {x - r * .2f} {y + r * .4f} {x - r * .1f} {y}", Palette.PaleGold, 2.6f);
        }

        f.Piece("M34 40 C38 8 72 0 92 14 C106 26 112 38 116 48 C130 52 136 64 130 76 C126 92 110 100 92 102 C74 114 46 106 38 88 C32 74 32 56 34 40z", stone);
        f.Piece("M108 46 C126 42 138 56 132 70 C124 80 108 78 100 70 C98 58 100 50 108 46z", stone.Lit(.4f));
        f.Piece("M60 26 C72 14 94 20 102 34 C92 34 84 38 80 42 C72 36 66 32 60 26z", Palette.Gold);
        EyeOf(f, 88, 50, 1.1f, new(0xf0, 0xb0, 0x20), 0);
        // The open mouth comes before the teeth, which are set on its red.
        f.Piece("M126 76 C118 90 92 92 72 82 C78 102 112 106 126 76z", new(0x98, 0x20, 0x28));
        f.Piece("M116 82 L120 96 L110 88z M86 86 L90 98 L96 88z", SKColors.White);
        f.Piece("M118 46 C128 42 136 50 130 57 C122 58 116 54 118 46z", Nose);
    });

    /// <summary>
    /// Common frame of the beasts. The neck thickness scales the human neck: 1 gives an upper end
    /// from x 34 to 67, the lion's 1.7 from about 23 to 79.
    /// </summary>
    static void Beast(Figure f, SKColor fur, float neck, Action<SKColor> draw)
    {
        // A hide named by the hero replaces the beast's own colour. This must precede the lines
        // below, which pass the final colour on.
        if (f.Hero.Hide != "none") fur = Dyes.Named(f.Hero.Hide);
        // Makes hands and neck match the coat. Pieces in the plain fur colour also get the full
        // thickness that Figure.Piece keeps for skin.
        f.Skin = fur;
        Neck(f, neck);
        In(f, () => draw(fur));
    }

    /// <summary>
    /// Turns the eye about its own centre: At moves and turns, then Eye scales around the same
    /// point, hence its zeros. The lid line is Nose for beasts.
    /// </summary>
    static void EyeOf(Figure f, float x, float y, float size, SKColor iris, float turn, bool lashes = false) =>
        f.At(x, y, turn, 1, () => Eye(f, 0, 0, size, Nose, lashes, iris));
}
