/*
 * Draws the soft headwear of a figure: ribbons, cloths, veils, flowers and leaves, as layered
 * cut-paper shapes. Each public method is a complete dress or ornament that takes its colours from
 * the Figure, and trailing parts go to the HeadBack layer while the rest is drawn over the head.
 * Knot, Crown and Flower are shared with the helmets in the same partial class. They do not choose
 * a layer, so their caller must already be inside Faces.In. Within a layer later pieces cover
 * earlier ones, and many joints are hidden that way.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Heads;

/// <summary>Soft things on heads: knots, cloths, flowers, hair ornaments.</summary>
static partial class HeadDresses
{
    public static void None(Figure f) { }

    public static void Topknot(Figure f) => Faces.In(f, () => Knot(f, f.Accent));

    /// <summary>
    /// The loops and the tail are drawn first, and the small lighter knot last, to cover the place
    /// where they meet.
    /// </summary>
    public static void RibbonKnot(Figure f) => Faces.In(f, () =>
    {
        f.Piece("M0 22 C-30 -4 -50 4 -44 22 C-52 36 -34 46 0 34z", f.Accent, Cut.Row(-34, 20, -14, 26, 3, 2.2f));
        f.Piece("M-4 30 C-30 44 -40 70 -66 84 C-44 92 -18 70 4 38z", f.Accent);
        f.Piece("M4 16 C12 14 14 40 6 42 C-4 42 -6 20 4 16z", f.Accent.Lit(.4f));
    });

    public static void Headband(Figure f)
    {
        // The loose ends go to HeadBack, so that the band and the head cover their roots.
        Faces.In(f, () => f.Piece("M2 34 C-24 30 -44 46 -74 34 C-60 52 -40 58 -24 54 C-40 66 -50 78 -68 84 C-40 88 -14 72 6 48z", f.Accent), Layer.HeadBack);
        Faces.In(f, () => f.Piece("M-6 30 C16 24 56 14 86 14 L88 28 C58 28 18 38 -6 46z", f.Accent, Cut.Row(8, 34, 78, 21, 7, 2)));
    }

    public static void SilverBand(Figure f) => Faces.In(f, () =>
    {
        // The knot comes first because the band and its plaque must lie over the hair.
        Knot(f, Palette.Silver);
        f.Piece("M-6 34 C16 26 56 17 86 17 L88 28 C58 28 18 38 -6 46z", Palette.Silver);
        f.Piece("M78 12 L90 20 L82 36 L70 24z", f.Accent.Lit(.3f));
    });

    public static void ClothCap(Figure f)
    {
        Faces.In(f, () => f.Piece("M4 40 C-14 50 -22 76 -44 90 C-20 96 2 78 14 56z", f.Accent), Layer.HeadBack);
        Faces.In(f, () =>
        {
            // The dome is drawn before the band, which hides its lower edge.
            f.Piece("M86 18 C88 -6 70 -28 38 -26 C4 -24 -16 6 -8 46 C16 34 56 22 86 18z", f.Accent, Cut.Row(6, 8, 60, -8, 6, 2.2f));
            f.Piece("M-10 40 C16 24 56 14 88 12 L90 26 C58 28 18 40 -8 54z", f.Accent.Deep(.18f));
            f.Stroke("M20 -14 C12 0 10 12 12 26 M44 -20 C38 -8 36 4 38 16", f.Accent.Deep(.7f).WithAlpha(140), 2);
        });
    }

    public static void Kerchief(Figure f) => Faces.In(f, () =>
    {
        f.Piece("M4 78 C-20 76 -34 92 -54 90 C-42 104 -22 108 -6 98 C-8 112 -16 122 -24 128 C-2 126 14 108 16 90z", f.Accent);
        // The cloth covers the roots of the knotted ends drawn above. A piece takes a single set
        // of holes, so the petals and the row are joined into one.
        f.Piece("M86 18 C84 -4 66 -16 44 -15 C8 -14 -16 16 -12 54 C-8 74 2 90 20 92 C30 78 30 66 36 56 C46 38 66 24 86 18z", f.Accent,
            Cut.Join(Cut.Petals(18, 20, 9, 6), Cut.Petals(46, 4, 8, 6), Cut.Petals(8, 56, 8, 6), Cut.Row(28, 72, 80, 20, 10, 1.9f)));
    });

    public static void Turban(Figure f) => Faces.In(f, () =>
    {
        f.Piece("M6 50 C-16 60 -22 92 -40 108 C-12 112 10 90 20 62z", f.Accent.Deep(.1f));
        // The inner bulge and the tail lie under the main wrap, which hides their lower edges. The
        // plume follows the wrap, and the pin goes last to cover the plume's root near (77, -2).
        f.Piece("M20 -12 C30 -44 68 -40 74 -8z", f.Second);
        f.Piece("M90 20 C96 2 82 -14 60 -12 C30 -18 -6 -6 -14 24 C-20 44 -4 58 12 52 C40 42 66 36 90 20z", f.Accent);
        f.Stroke("M84 8 C56 6 20 16 -6 40 M70 -6 C42 -8 10 4 -10 26 M88 16 C60 22 26 34 4 50", f.Accent.Deep(.7f), 2.4f);
        f.Piece("M70 -8 C62 -36 72 -60 94 -70 C92 -50 94 -28 82 -6z", Palette.Bone, Cut.Row(78, -18, 86, -52, 4, 2));
        f.Pin(77, -2, 8);
    });

    public static void ScholarCap(Figure f)
    {
        // One outline makes both ribbons: it runs down to (-48, 124), returns to (6, 60) and goes
        // down again to (-16, 146).
        Faces.In(f, () => f.Piece("M2 20 C-22 44 -24 90 -48 124 C-26 126 -2 92 6 60 C4 96 -4 124 -16 146 C8 138 20 90 20 40z", f.Second.Deep(.2f)), Layer.HeadBack);
        Faces.In(f, () =>
        {
            // The cut-out motif follows the hero's own Pattern, so the same cap differs from one
            // hero to the next.
            f.Piece("M84 16 L78 -34 C50 -44 12 -40 -12 -26 L-10 42 C16 28 54 18 84 16z", f.Second.Deep(.25f), Cut.Join(Motif.Draw(f.Hero.Pattern, 34, -12, 11)));
            f.Piece("M-12 34 C16 18 54 8 85 7 L87 20 C56 22 18 34 -10 48z", f.Accent, Cut.Row(4, 30, 76, 14, 8, 1.9f));
        });
    }

    public static void Flowers(Figure f) => Faces.In(f, () =>
    {
        f.Stroke("M-6 34 L-46 26 M-4 42 L-40 50", Palette.Gold, 3.4f);
        f.Stroke("M-44 28 L-46 62 M-38 50 L-40 80", Palette.Gold, 1.8f);
        // Each bead is centred 4 units below the end of its thread, such as y 66 under a thread
        // ending at y 62, so a thread and its bead must be moved together.
        f.Pin(-46, 66, 4.5f);
        f.Pin(-40, 84, 4.5f);
        Flower(f, 16, 6, 22, f.Second.Lit(.3f));
        Flower(f, -4, 30, 17, f.Accent.Lit(.35f));
        Flower(f, 42, -8, 15, f.Second.Lit(.55f));
    });

    public static void Hairpins(Figure f) => Faces.In(f, () =>
    {
        // The knot has to be down before the gold pin, which crosses in front of it. The two
        // pendants start close to the pin's far end, and their beads hang just below them.
        Knot(f, f.Accent);
        f.Stroke("M14 -34 L84 -12", Palette.Gold, 4);
        Flower(f, 20, -32, 11, f.Accent.Lit(.4f));
        f.Stroke("M82 -12 L84 8 M74 -14 L75 2", Palette.Gold, 1.8f);
        f.Pin(84, 12, 4);
        f.Pin(75, 5, 3.4f);
    });

    public static void TwinBuns(Figure f) => Faces.In(f, () =>
    {
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(2, -10), (62, -18)])
        {
            // The bun is drawn around its own origin and placed by At, so both sides share one set
            // of shapes. The hair tint comes from Hairs.Colour to match the cap.
            f.At(x, y, 0, 1, () =>
            {
                f.Piece("M-20 10 C-32 -8 -18 -28 0 -28 C20 -28 32 -8 20 10 C10 20 -12 20 -20 10z", Hairs.Colour(f));
                f.Stroke("M-12 4 C-18 -8 -8 -18 2 -18 C12 -18 16 -6 8 0 C2 4 -4 0 -2 -6", Hairs.Colour(f).Lit(.6f), 2);
                f.Piece("M-18 6 C-6 16 8 16 20 6 L24 16 C8 28 -10 28 -22 16z", f.Accent);
            });
        }

        f.Piece("M-16 0 C-36 12 -36 40 -52 54 C-32 56 -14 34 -6 8z", f.Accent);
    });

    public static void Tufts(Figure f) => Faces.In(f, () =>
    {
        foreach (var (x, y, turn) in (ReadOnlySpan<(int, int, int)>)[(18, -4, -24), (60, -8, 16)])
        {
            // The two tufts tilt opposite ways, -24 and 16, so that they spread apart; the light
            // band covers the base of each.
            f.At(x, y, turn, 1, () =>
            {
                f.Piece("M-8 2 C-22 -14 -16 -34 -4 -44 C-2 -34 4 -36 8 -46 C18 -30 18 -12 8 2z", Hairs.Colour(f));
                f.Piece("M-10 -2 L10 -2 L12 8 L-12 8z", f.Accent.Lit(.2f));
            });
        }
    });

    public static void Shaven(Figure f) => Faces.In(f, () =>
    {
        // A nearly transparent tint, with alpha 48 of 255, shades the scalp and lets the skin show
        // through. Hairs.None leaves out the cap for this head.
        f.Fill("M82 18 C72 2 44 -4 22 12 C8 24 2 46 8 66 C16 78 28 80 36 74 C28 50 48 26 82 18z", new SKColor(0x50, 0x50, 0x70).WithAlpha(48));
        // Each mark is a circle of radius 3 built from two half arcs, because one arc cannot
        // return to its own start. For (52, 12) the path runs from x 49 to 55 and back.
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(52, 12), (64, 16), (42, 18), (54, 24), (66, 27), (44, 30)])
            f.Fill($"M{x - 3} {y} a3 3 0 1 0 6 0 a3 3 0 1 0 -6 0", f.Skin.Deep(.75f));
    });

    public static void Hood(Figure f) => Faces.In(f, () =>
        f.Piece("M90 12 C88 -18 60 -34 34 -28 C-10 -20 -30 20 -24 70 C-22 100 -34 124 -44 146 L58 146 C36 124 34 92 42 66 C50 44 70 30 92 26z", f.Main.Deep(.1f),
            Cut.Row(44, 66, 84, 20, 7, 2.2f)));

    public static void BridalVeil(Figure f)
    {
        // The veil hangs in HeadBack, so the crown drawn afterwards sits in front of its upper
        // edge.
        Faces.In(f, () =>
            f.Piece("M60 -26 C20 -50 -50 -20 -60 40 C-66 90 -96 130 -104 190 C-60 204 -10 196 22 170 C10 120 20 60 60 30z", f.Main, Cut.Join(Cut.Blossom(-34, 70, 15, 6), Cut.Blossom(-50, 136, 16, 6), Cut.Row(-96, 180, 14, 164, 13, 2.4f))), Layer.HeadBack);
        Faces.In(f, () =>
        {
            Crown(f, Palette.Gold, f.Main);
            f.Stroke("M84 10 L88 40 M76 12 L78 34 M68 14 L69 30", Palette.Gold, 2);
            // Each bead sits 2 units below the end of one of the strings stroked above, for
            // example (88, 42) under (88, 40).
            foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(88, 42), (78, 36), (69, 32)]) f.Pin(x, y, 3.6f);
        });
    }

    public static void Antennae(Figure f) => Faces.In(f, () =>
    {
        // Both feelers grow from the same point and differ only in turn; the flower drawn last
        // reaches over their shared root.
        foreach (var turn in (ReadOnlySpan<float>)[-34, 8])
        {
            f.At(56, -4, turn, 1, () =>
            {
                f.Piece("M0 0 C-6 -30 4 -62 34 -86 C44 -80 50 -70 50 -62 C30 -48 14 -26 6 0z", Palette.Bone.Mix(f.Accent, .3f), Cut.Row(8, -26, 36, -70, 6, 2.2f));
                f.Stroke("M2 0 C2 -30 14 -60 42 -76", f.Main.Deep(.6f), 2.6f);
            });
        }

        Flower(f, 44, -2, 13, f.Accent.Lit(.3f));
    });

    public static void LotusLeaf(Figure f) => Faces.In(f, () =>
    {
        f.Piece("M-44 24 C-40 -8 -10 -36 40 -38 C86 -38 120 -14 122 16 C110 10 104 18 98 22 C88 12 78 16 70 24 C58 14 46 20 38 28 C26 18 14 22 4 32 C-8 22 -26 20 -44 24z", f.Second);
        // The veins fan out from one point near the top of the leaf, and the bud drawn next rises
        // from there.
        f.Stroke("M40 -34 C10 -20 -10 0 -24 20 M40 -34 C34 -14 32 4 36 24 M40 -34 C60 -20 76 -4 82 16 M40 -34 C80 -26 104 -8 112 10", f.Second.Deep(.55f), 2.4f);
        f.Piece("M40 -36 C24 -50 30 -70 44 -82 C58 -70 60 -48 46 -36z", f.Main.Lit(.3f));
        f.Stroke("M43 -40 C38 -54 40 -66 44 -74", f.Main.Deep(.5f), 2);
    });

    public static void LeafCrown(Figure f) => Faces.In(f, () =>
    {
        // Seven leaves follow an arch: the first is at about (-2, 15) turned -52, the fourth at
        // (38.5, -4) turned 2, the last at (79, 17) turned 56. The lambda reads the loop variable
        // i, which the iterations share, so the alternating tint depends on At running it before
        // the loop moves on.
        for (var i = 0; i < 7; i++)
            f.At(-2 + i * 13.5f, 22 - MathF.Sin((i + .6f) / 7 * MathF.PI) * 26, -52 + i * 18, 1, () =>
            {
                f.Piece("M0 8 C-12 -4 -10 -22 0 -34 C10 -22 12 -4 0 8z", i % 2 == 0 ? f.Second : f.Second.Lit(.25f));
                f.Stroke("M0 4 L0 -24", f.Second.Deep(.6f), 1.8f);
            });
    });

    /// <summary>
    /// Size is roughly the petal length, as the petal is drawn 21 units long and scaled by size /
    /// 20: a size of 11 gives a scale of .55 and petals of about 11.5. Five petals stand 72 degrees
    /// apart, and the centre pin goes last to cover their meeting point; it scales with the flower.
    /// </summary>
    public static void Flower(Figure f, float x, float y, float size, SKColor colour) => f.At(x, y, 0, size / 20, () =>
    {
        for (var i = 0; i < 5; i++) f.At(0, 0, i * 72 + 10, 1, () => f.Piece("M0 0 C-13 -6 -12 -22 0 -21 C12 -22 13 -6 0 0z", colour));
        f.Pin(0, 0, 6);
    });

    /// <summary>
    /// The hair always takes the hero's own tint and only the band varies, so callers pass a metal,
    /// jade or the accent. The band is drawn last to hide the base of the knot.
    /// </summary>
    static void Knot(Figure f, SKColor band)
    {
        var hair = Hairs.Colour(f);
        f.Piece("M32 -2 C18 -26 30 -48 48 -46 C68 -46 74 -22 58 -2z", hair);
        f.Stroke("M38 -8 C30 -24 38 -36 48 -36 M50 -6 C58 -18 58 -30 50 -36", hair.Lit(.6f), 1.9f);
        f.Piece("M28 -10 C38 -4 54 -4 62 -10 L64 0 C54 6 36 6 27 0z", band);
    }

    /// <summary>A low crown of pointed leaves around the front of the head.</summary>
    static void Crown(Figure f, SKColor metal, SKColor gem)
    {
        // The lower edge curves from (88, 16) back to (-4, 20) to follow the brow, so ornaments
        // added by callers can be placed against it.
        f.Piece("M-4 20 C-12 4 -10 -12 -4 -22 C2 -14 8 -12 12 -12 C10 -28 18 -42 26 -50 C32 -38 36 -30 42 -26 C44 -42 54 -54 62 -60 C66 -44 68 -32 70 -24 C76 -32 84 -36 92 -36 C92 -18 92 0 88 16 C58 6 24 8 -4 20z", metal,
            Cut.Join(Cut.Blossom(26, -16, 11, 6), Cut.Blossom(60, -22, 12, 6), Cut.Row(6, 8, 82, 4, 9, 2)));
        f.Piece("M54 -4 C54 -14 68 -14 68 -4 C68 6 54 6 54 -4z", gem.Lit(.3f));
    }
}
