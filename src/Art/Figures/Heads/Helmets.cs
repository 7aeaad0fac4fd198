/*
 * Draws the hard and formal headwear of a figure: helmets, hats, crowns, horns and antlers. Each
 * public method composes one headdress, often by calling a shared base such as Helmet, Straw, Knot
 * or Crown and then adding its own ornaments on top. Pheasant opens its own Faces.In on the
 * HeadBack layer and is called outside any other, whereas Helmet, Straw, Antler and Fluff draw
 * wherever their caller has put them. Coordinates share one head space, with the brow near x 88
 * and the back of the head towards negative x, and order within a layer settles what covers what.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Heads;

/// <summary>Helmets, hats and crowns.</summary>
static partial class HeadDresses
{
    /// <summary>
    /// Shell outline used by Helmet. BrokenHelmet writes out the same curve again with notches in
    /// it, so a change here must be copied there by hand.
    /// </summary>
    const string Dome = "M88 24 C90 -4 70 -24 42 -22 C4 -20 -18 10 -14 46 C-14 62 -10 78 0 94 C12 96 22 94 30 88 C32 74 34 62 44 50 C56 38 72 30 88 24z";

    public static void CrestedHelmet(Figure f) => Faces.In(f, () =>
    {
        Helmet(f, f.Metal);
        // Comes after Helmet so that the crest stands on the dome, with the pin over its root.
        f.Piece("M38 -22 C26 -52 44 -76 76 -88 C70 -68 84 -54 74 -32 C66 -20 52 -16 38 -22z", f.Main.Lit(.15f), Cut.Row(52, -34, 68, -68, 4, 3));
        f.Pin(44, -22, 7);
    });

    public static void PhoenixHelmet(Figure f)
    {
        // Called outside the Faces.In block below because it opens its own, on the HeadBack layer;
        // the helmet then hides the roots of the plumes.
        Pheasant(f, f.Second);
        Faces.In(f, () =>
        {
            Helmet(f, f.Metal);
            f.Piece("M64 -14 C62 -34 74 -48 90 -46 C98 -44 102 -38 110 -36 C102 -32 98 -30 94 -24 C94 -14 92 -4 90 6 C80 0 70 -6 64 -14z", f.Metal.Lit(.3f));
            f.Pin(88, -36, 3);
            f.Piece("M60 -14 C44 -20 34 -36 36 -54 C46 -46 52 -44 56 -46 C54 -58 60 -68 66 -74 C70 -54 74 -34 70 -18z", f.Second.Lit(.2f), Cut.Row(50, -34, 64, -56, 3, 2.2f));
        });
    }

    public static void IronCap(Figure f) => Faces.In(f, () =>
    {
        // The bowl and the brim mix different shares of the second colour into iron, .25 and .35,
        // and the brim is deepened as well, so that the two stay distinct where the brim covers
        // the bowl's edge.
        f.Piece("M84 14 C84 -10 68 -26 42 -26 C8 -24 -12 2 -12 36z", Palette.Iron.Mix(f.Second, .25f), Cut.Row(4, 8, 68, -8, 7, 2.2f));
        f.Piece("M-24 42 C10 18 60 6 100 8 C102 14 102 18 100 22 C62 24 20 36 -18 56z", Palette.Iron.Mix(f.Second, .35f).Deep(.15f));
        f.Piece("M36 -24 C30 -40 46 -50 52 -40 C58 -52 72 -42 62 -30 C56 -24 44 -22 36 -24z", f.Main.Lit(.2f));
    });

    public static void FurHat(Figure f) => Faces.In(f, () =>
    {
        f.Piece("M4 20 C4 -20 24 -52 52 -62 C72 -48 84 -20 84 6z", f.Main, Cut.Join(Cut.Cloud(48, -20, 14), Cut.Row(16, 2, 76, -6, 7, 2)));
        f.Piece("M50 -62 C44 -76 60 -84 64 -72 C68 -64 58 -58 50 -62z", f.Accent);
        // The fur roll covers the lower edge of the hat, and the ear flap drawn after it hangs
        // over the roll.
        Fluff(f, -16, 40, 96, 14, 17, Palette.Bone.Mix(f.Second, .25f));
        f.Piece("M-12 44 C-18 62 -12 84 0 98 C14 98 24 86 28 70 C26 58 22 50 16 42z", Palette.Bone.Mix(f.Second, .3f));
    });

    public static void WingedHelmet(Figure f) => Faces.In(f, () =>
    {
        Helmet(f, f.Metal);
        // The wing goes over the finished helmet, and the pin at (26, 22) covers its root.
        f.Piece("M20 34 C-4 20 -30 -4 -44 -50 C-26 -40 -18 -36 -8 -36 C-16 -50 -20 -62 -20 -76 C0 -60 26 -34 40 8 C38 22 32 32 20 34z", f.Metal.Lit(.45f), Cut.Join(Cut.Row(-22, -24, 12, 12, 5, 2.6f), Cut.Row(-2, -44, 24, -4, 5, 2.6f)));
        f.Pin(26, 22, 7);
        f.Piece("M42 -22 L50 -52 L58 -22z", f.Accent.Lit(.2f));
    });

    public static void Plumes(Figure f)
    {
        // There is no helmet under these plumes; the band and its plaque are what hide their
        // roots.
        Pheasant(f, f.Main);
        Faces.In(f, () =>
        {
            f.Piece("M-6 34 C16 20 56 8 87 8 L89 26 C58 26 18 38 -6 50z", f.Accent, Cut.Row(8, 36, 80, 18, 8, 2.2f));
            f.Piece("M66 14 C58 -10 66 -30 82 -38 C84 -24 96 -14 90 10z", f.Accent.Lit(.3f), Cut.Blossom(79, -6, 8, 5));
            Flower(f, 10, 28, 13, f.Main.Lit(.3f));
        });
    }

    public static void MarshalHelmet(Figure f) => Faces.In(f, () =>
    {
        Helmet(f, f.Metal);
        f.Piece("M0 8 C-8 -30 6 -60 18 -70 C22 -58 28 -52 34 -52 C32 -74 42 -92 48 -100 C56 -90 64 -74 62 -52 C70 -52 78 -60 84 -66 C94 -40 96 -10 88 10 C60 -4 30 -4 0 8z", f.Metal.Lit(.12f),
            Cut.Join(Cut.Blossom(48, -34, 14, 8), Cut.Row(14, -18, 24, -46, 3, 2.6f), Cut.Row(78, -18, 80, -44, 3, 2.6f)));
        // The first three balls sit just above the three spike tips, such as (48, -104) over the
        // tip at (48, -100), and the last two mark the ends of the base. They are placed by hand,
        // so they must follow any change to the outline.
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(18, -72), (48, -104), (84, -68), (4, -8), (92, -6)]) f.Ball(x, y, 9, f.Third().Lit(.2f));
    });

    public static void HornedHelmet(Figure f) => Faces.In(f, () =>
    {
        // The far horn is drawn first and darker, so that Helmet covers its root and it reads as
        // further away. The near horn comes after the helmet for the opposite reason.
        f.Piece("M50 -14 C56 -44 84 -50 104 -82 C116 -50 104 -12 74 2z", Palette.Bone.Deep(.15f));
        // The metal here is the main colour mixed with iron, not the figure's own Metal.
        Helmet(f, f.Main.Mix(Palette.Iron, .4f));
        f.Piece("M28 12 C-2 4 -28 -14 -40 -62 C-20 -40 8 -38 34 -18 C42 -8 40 8 28 12z", Palette.Bone, null);
        f.Stroke("M-24 -34 C-16 -30 -12 -30 -8 -34 M-8 -16 C0 -14 6 -18 8 -24", Palette.OldGold, 2.4f);
        f.Pin(30, 2, 7);
    });

    public static void BrokenHelmet(Figure f) => Faces.In(f, () =>
    {
        // This is the Dome outline with a notch cut down to (52, -4) at the top and a chip up to
        // (8, 82) at the neck. The crack stroked last starts at the bottom of the notch, so the
        // two must move together.
        f.Piece("M88 24 C90 -4 76 -16 62 -20 L52 -4 L42 -22 C4 -20 -18 10 -14 46 C-14 62 -10 78 0 94 L8 82 L18 92 C26 92 28 90 30 88 C32 74 34 62 44 50 C56 38 72 30 88 24z", f.Main, Cut.Row(2, 40, 70, 14, 8, 2.2f));
        f.Piece("M30 -20 C10 -40 -10 -40 -34 -70 C-30 -34 -20 -12 10 -2z", f.Second.Deep(.2f));
        f.Stroke("M52 -4 L46 14 L54 24", Palette.Outline, 2.6f);
    });

    public static void Crest(Figure f) => Faces.In(f, () =>
        f.Piece("M26 -20 C6 -44 20 -74 50 -88 C46 -70 62 -60 54 -36 C50 -24 38 -16 26 -20z", f.Second.Lit(.2f), Cut.Row(34, -34, 44, -66, 4, 2.6f)));

    public static void FlameCrown(Figure f) => Faces.In(f, () =>
    {
        // The flames and the lower band are one outline, whose bottom edge follows the brow as
        // Crown's does; the gem is drawn last, over the band.
        f.Piece("M-4 22 C-20 0 -14 -20 -22 -38 C-6 -32 0 -22 4 -14 C4 -40 18 -56 16 -80 C34 -64 36 -46 36 -34 C44 -54 60 -66 62 -96 C80 -70 78 -48 74 -32 C84 -40 90 -50 90 -62 C102 -36 98 -4 88 16 C58 6 24 8 -4 22z", f.Accent,
            Cut.Join(Motif.Draw("flames", 28, -20, 14), Motif.Draw("flames", 62, -28, 18), Cut.Row(6, 10, 82, 4, 9, 2)));
        f.Piece("M50 0 C50 -14 68 -14 68 0 C68 12 50 12 50 0z", f.Main.Lit(.4f));
    });

    public static void StrawHat(Figure f) => Faces.In(f, () => Straw(f));

    public static void VeilHat(Figure f)
    {
        // The veil goes to HeadBack, where the straw brim drawn afterwards hides its top edge.
        Faces.In(f, () => f.Piece("M-40 24 C-62 56 -62 100 -94 146 C-66 146 -44 160 -18 148 C6 158 30 150 46 134 L40 20z", f.Second.Lit(.2f), Cut.Row(-80, 138, 36, 130, 13, 2.2f)), Layer.HeadBack);
        Faces.In(f, () => Straw(f));
    }

    public static void MerchantHat(Figure f) => Faces.In(f, () =>
    {
        f.Piece("M86 14 C86 -16 66 -34 42 -34 C8 -32 -14 0 -12 40 C16 24 56 14 86 14z", f.Accent.Deep(.15f));
        // The seams fan out from the top of the cap. The band drawn next covers their lower ends,
        // and the final pin covers their meeting point.
        f.Stroke("M42 -32 C20 -16 8 8 4 32 M42 -32 C40 -12 38 6 40 22 M44 -32 C60 -20 68 -4 70 14", f.Accent.Deep(.75f), 2.2f);
        f.Piece("M-14 32 C16 14 56 4 87 4 L89 18 C58 18 18 30 -12 46z", f.Second, Cut.Row(4, 29, 66, 14, 7, 2));
        f.Piece("M74 2 L88 2 L90 20 L76 22z", Palette.Jade);
        f.Pin(42, -36, 8);
    });

    public static void OfficialHat(Figure f)
    {
        // The long wing lies in HeadBack, so its inner end disappears behind the cap.
        Faces.In(f, () => f.Piece("M0 18 C-40 6 -76 0 -104 6 C-110 12 -110 22 -104 28 C-70 32 -34 32 2 34z", f.Main.Deep(.5f), Cut.Row(-94, 17, -20, 25, 6, 2.4f)), Layer.HeadBack);
        Faces.In(f, () =>
        {
            // The raised back of the hat comes first and slightly deeper in tone, .5 against .42,
            // so that the lower front part drawn over it stands out.
            f.Piece("M16 12 C6 -30 24 -54 48 -54 C70 -52 76 -30 74 6z", f.Main.Deep(.5f), Cut.Blossom(48, -28, 12, 6));
            f.Piece("M86 14 C84 -12 62 -18 40 -16 C6 -14 -16 6 -12 42 C16 24 56 14 86 14z", f.Main.Deep(.42f));
            f.Piece("M-14 34 C16 16 56 6 87 6 L89 18 C58 18 18 30 -12 46z", f.Accent, Cut.Row(4, 30, 78, 13, 8, 2));
            f.Piece("M78 -2 L92 0 L92 20 L80 22z", Palette.Jade);
        });
    }

    public static void JadeCrown(Figure f) => Faces.In(f, () =>
    {
        // The knot is drawn in full and then mostly hidden by the jade crown. The gold pin crosses
        // both, with a bead at its left end and a pointed head at its right.
        Knot(f, Palette.Jade);
        f.Piece("M24 -8 C18 -34 28 -58 46 -66 C64 -58 74 -34 68 -8 C54 0 38 0 24 -8z", Palette.Jade, Cut.Join(Cut.Cloud(46, -26, 15), Cut.Row(32, -46, 60, -46, 4, 2)));
        f.Stroke("M4 -16 L90 -26", Palette.Gold, 4.4f);
        f.Pin(4, -16, 5);
        f.Piece("M88 -34 L104 -28 L90 -18z", Palette.Gold);
    });

    public static void LotusCap(Figure f) => Faces.In(f, () =>
    {
        f.Piece("M88 14 C94 -20 70 -42 40 -44 C0 -40 -20 -4 -12 42 C16 26 56 16 88 14z", f.Second.Deep(.1f));
        // Only this front panel carries the hero's own Pattern.
        f.Piece("M40 -42 C20 -28 14 0 20 26 C34 20 46 18 60 16 C66 -8 60 -30 40 -42z", f.Second.Lit(.25f), Motif.Draw(f.Hero.Pattern, 40, -8, 10));
        f.Piece("M-14 34 C16 16 56 6 87 6 L90 20 C58 20 18 32 -12 48z", f.Accent, Cut.Row(4, 31, 78, 14, 8, 2));
    });

    public static void LotusCrown(Figure f) => Faces.In(f, () =>
    {
        Knot(f, Palette.Gold);
        // The petals are listed from the outside in, so each inner one overlaps its neighbours and
        // the upright one, at turn 0, ends up on top in a lighter gold. The base piece follows and
        // hides the roots they share.
        foreach (var turn in (ReadOnlySpan<float>)[-56, 56, -28, 28, 0])
            f.At(46, -14, turn, 1, () => f.Piece("M0 4 C-14 -10 -14 -36 0 -56 C14 -36 14 -10 0 4z", turn == 0 ? Palette.Gold.Lit(.3f) : Palette.Gold, Cut.Row(0, -14, 0, -34, 2, 2.2f)));
        f.Piece("M20 -12 C36 -4 58 -4 74 -12 L72 2 C58 8 36 8 22 2z", f.Second);
    });

    public static void WaveCrown(Figure f) => Faces.In(f, () =>
    {
        f.Piece("M-6 22 C-14 -2 -8 -26 10 -36 C4 -24 10 -16 18 -16 C18 -42 36 -62 58 -62 C46 -52 48 -38 58 -34 C66 -48 82 -52 96 -46 C84 -40 84 -30 90 -24 C94 -10 92 4 88 16 C58 6 24 8 -6 22z", f.Accent.Mix(f.Second, .25f),
            Cut.Join(Motif.Draw("waves", 30, -8, 11), Motif.Draw("waves", 64, -12, 12), Cut.Row(6, 10, 82, 4, 9, 2)));
        // The pearls sit on or just above the three wave crests, for example (10, -38) over (10,
        // -36), so they have to move with the outline.
        f.Ball(58, -62, 8, Palette.Bone);
        f.Ball(10, -38, 6, Palette.Bone);
        f.Ball(96, -48, 6, Palette.Bone);
    });

    public static void DivinerCap(Figure f) => Faces.In(f, () =>
    {
        // The motif is fixed to "trigrams" here and does not follow the hero's Pattern.
        f.Piece("M86 12 L92 -44 C60 -52 20 -46 -14 -30 L-12 40 C16 24 56 14 86 12z", f.Accent.Lit(.06f), Motif.Draw("trigrams", 42, -18, 15));
        f.Piece("M-14 32 C16 14 56 4 87 4 L89 18 C58 18 18 30 -12 46z", f.Main, Cut.Row(4, 29, 78, 12, 8, 2));
    });

    public static void TallHat(Figure f) => Faces.In(f, () =>
    {
        f.Piece("M84 10 L78 -92 C56 -104 24 -100 4 -88 L-8 36 C16 22 56 12 84 10z", f.Main.Deep(.2f), Cut.Join(Motif.Draw("eyes", 40, -44, 17), Cut.Row(12, -78, 70, -84, 7, 2.2f)));
        // The brim must follow the tall body to cover its lower edge, and the band comes last so
        // that it lies over the brim.
        f.Piece("M-26 44 C10 18 60 4 104 6 C106 12 106 16 104 22 C62 24 20 38 -20 58z", f.Main.Deep(.1f));
        f.Piece("M-8 26 C16 12 56 2 84 0 L85 12 C56 14 18 26 -8 38z", f.Second);
    });

    public static void SilverHorns(Figure f) => Faces.In(f, () =>
    {
        // Both horns and the plate between them are one outline. It is filled with the figure's
        // accent colour, not with Palette.Silver.
        f.Piece("M14 14 C-34 -6 -54 -58 -34 -108 C-28 -66 0 -44 42 -42 C84 -44 108 -68 112 -108 C134 -62 112 -10 74 8z", f.Accent, Cut.Join(Cut.Row(-30, -58, 18, -24, 7, 2.6f), Cut.Row(66, -24, 110, -60, 7, 2.6f), Cut.Blossom(42, -22, 14, 8)));
        f.Piece("M-8 34 C16 4 56 -10 87 -6 L89 24 C58 24 18 36 -8 52z", f.Accent.Lit(.2f), Cut.Join(Cut.Petals(22, 20, 7, 6), Cut.Petals(44, 10, 7, 6), Cut.Petals(68, 6, 7, 6)));
        for (var i = 0; i < 6; i++)
        {
            // The six pendants follow the slope of the band: x grows by 13 while y falls by 3.4,
            // from (14, 40) to (79, 23). Each thread runs from 8 above that point to 4 below it,
            // and the bead is centred 7 below, so the first thread spans y 32 to 44 with its bead
            // at 47.
            var (x, y) = (14 + i * 13, 40 - i * 3.4f);
            f.Stroke($"M{x} {y - 8} L{x} {y + 4}", f.Accent, 2);
            f.Pin(x, y + 7, 3.2f);
        }
    });

    public static void PeltHood(Figure f) => Faces.In(f, () =>
    {
        var fur = f.Main;
        // The hanging pelt is drawn first so that the animal's head, drawn next, covers its upper
        // edge. Eye, nose, teeth and fur strokes then go on top of the head.
        f.Piece("M-10 60 C-30 90 -30 120 -44 150 C0 160 30 150 46 138 C30 110 30 84 38 62z", fur.Deep(.15f));
        f.Piece("M106 8 C110 -6 100 -16 84 -18 C76 -36 58 -44 46 -42 C42 -56 26 -60 18 -50 C16 -44 18 -38 22 -34 C-8 -22 -22 12 -16 58 C-12 74 2 84 18 88 C30 78 30 66 36 56 C48 38 78 30 106 8z", fur);
        f.Fill("M60 -16 C66 -24 76 -22 80 -14 C74 -10 66 -10 60 -16z", Palette.Dark);
        f.Fill("M100 -6 C108 -8 110 2 104 6 C98 4 96 -2 100 -6z", Palette.Dark);
        f.Piece("M92 14 L96 30 L84 20z M80 20 L80 34 L70 26z", Palette.Bone);
        f.Stroke("M0 20 L-10 26 M6 40 L-6 46 M20 0 L10 4 M10 60 L0 68", fur.Deep(.6f), 2.4f);
    });

    public static void Antlers(Figure f)
    {
        // The far antler goes to HeadBack in a darker wood; the near one is lighter and stays in
        // front, which gives depth from a single shape.
        Faces.In(f, () => Antler(f, 66, -10, 20, Palette.Wood.Deep(.15f)), Layer.HeadBack);
        Faces.In(f, () =>
        {
            Antler(f, 30, -8, -18, Palette.Wood.Lit(.25f));
            // A leaf garland on an arch like LeafCrown's, a little wider, drawn after the near
            // antler to cover its base. The tint again reads the shared loop variable inside the
            // lambda, so At has to run it at once.
            for (var i = 0; i < 7; i++)
                f.At(-2 + i * 14, 24 - MathF.Sin((i + .6f) / 7 * MathF.PI) * 26, -56 + i * 18, .95f, () => f.Piece("M0 8 C-11 -4 -10 -20 0 -32 C10 -20 11 -4 0 8z", i % 2 == 0 ? f.Main.Lit(.2f) : f.Second));
        });
    }

    public static void SpiderCrown(Figure f) => Faces.In(f, () =>
    {
        Knot(f, Palette.Silver);
        // The legs are stroked twice along the same path: 6.4 wide in the outline colour, then 3
        // wide in silver, which leaves a dark edge of 1.7 on each side. The two strings must stay
        // identical, and the body drawn last hides the leg roots.
        f.Stroke("M70 0 C50 -30 40 -20 26 -34 M72 -4 C62 -40 56 -46 40 -64 M78 -6 C82 -34 90 -44 92 -66 M84 -2 C98 -20 108 -20 118 -36", Palette.Outline, 6.4f);
        f.Stroke("M70 0 C50 -30 40 -20 26 -34 M72 -4 C62 -40 56 -46 40 -64 M78 -6 C82 -34 90 -44 92 -66 M84 -2 C98 -20 108 -20 118 -36", Palette.Silver, 3);
        f.Piece("M62 2 C62 -14 88 -18 92 0 C92 18 66 20 62 2z", f.Main.Lit(.4f), Cut.Petals(77, 1, 7, 5));
    });

    public static void PhoenixCrown(Figure f)
    {
        // As in PhoenixHelmet, the plumes come first and in a Faces.In of their own, so the crown
        // covers their roots.
        Pheasant(f, f.Main);
        Faces.In(f, () =>
        {
            Crown(f, f.Metal.Lit(.1f), f.Third());
            f.Piece("M60 -40 C62 -70 78 -84 94 -80 C102 -78 106 -72 114 -70 C104 -66 102 -62 98 -56 C94 -48 86 -40 74 -36z", f.Metal.Lit(.35f), null);
            f.Pin(94, -70, 3);
            f.Piece("M4 18 C-16 24 -26 46 -24 70 C-10 60 4 48 14 30z", f.Main.Lit(.2f), Cut.Row(-14, 56, 4, 30, 4, 2.2f));
        });
    }

    /// <summary>
    /// Builds the helmet from back to front: neck guard, dome, brow band, cheek piece, each
    /// covering an edge of what came before. Callers must be inside Faces.In and add their
    /// ornaments afterwards, or the dome will hide them. The four tones all derive from the one
    /// metal passed in.
    /// </summary>
    static void Helmet(Figure f, SKColor metal)
    {
        f.Piece("M-10 58 C-22 84 -22 106 -32 124 C-10 134 18 130 34 118 C28 104 28 94 32 82z", metal.Deep(.22f), Cut.Scales(SKRect.Create(-34, 66, 70, 60), 13));
        f.Piece(Dome, metal, Cut.Join(Cut.Blossom(26, 6, 13, 6), Cut.Row(36, 62, 86, 28, 8, 2.1f)));
        f.Piece("M-14 40 C14 14 56 0 90 4 L91 22 C58 22 18 36 -12 58z", metal.Lit(.25f), Cut.Row(2, 36, 80, 13, 9, 2));
        f.Piece("M34 56 C46 62 56 76 54 94 C44 92 36 84 33 74z", metal.Deep(.08f), Cut.Row(42, 70, 47, 84, 2, 2.2f));
    }

    /// <summary>
    /// Draws two long tail plumes that sweep back from the head. Each outline is paired with its
    /// own list of eye spots, cut as holes of radius 4; the points are placed by hand inside the
    /// outline, so a plume and its list must be edited together.
    /// </summary>
    static void Pheasant(Figure f, SKColor colour) => Faces.In(f, () =>
    {
        foreach (var (shape, eyes) in (ReadOnlySpan<(string, (float, float)[])>)[
            ("M58 -10 C50 -70 0 -120 -86 -116 C-110 -112 -118 -100 -116 -92 C-60 -108 0 -90 34 -4z", [(-78, -108), (-50, -106), (-22, -96), (4, -78)]),
            ("M70 -10 C74 -70 34 -132 -30 -146 C-50 -148 -62 -138 -62 -130 C-10 -124 40 -80 50 -8z", [(-32, -138), (-6, -126), (18, -106), (38, -80)])])
        {
            using var holes = new SKPathBuilder();
            foreach (var (x, y) in eyes) holes.AddCircle(x, y, 4);
            f.Piece(shape, colour.Lit(.15f), holes.Detach());
        }
    }, Layer.HeadBack);

    static void Straw(Figure f)
    {
        var straw = new SKColor(0xd8, 0xa8, 0x54);
        f.Piece("M-62 40 C-30 0 10 -36 44 -52 C80 -42 112 -14 134 12 C80 34 0 48 -62 40z", straw);
        // This repeats the outline filled just above, and the two must match for the folds to fit
        // the hat. The ribs radiate from the peak at (44, -52), with three curves running across
        // them. Both paths are disposed as soon as Folds returns, so it must be done with them by
        // then.
        using (var hat = Cut.Svg("M-62 40 C-30 0 10 -36 44 -52 C80 -42 112 -14 134 12 C80 34 0 48 -62 40z"))
        using (var ribs = Cut.Svg("M44 -52 L-40 42 M44 -52 L0 46 M44 -52 L40 44 M44 -52 L80 34 M44 -52 L112 22 M10 -26 C36 -18 62 -22 82 -32 M-20 0 C20 14 76 8 108 -10 M-44 22 C10 36 90 24 124 4"))
            Hide.Folds(f.Canvas, hat, ribs, straw, 2.6f);
        f.Pin(44, -50, 6);
    }

    /// <summary>
    /// Draws an antler at 80% size with its root still at the given point: scaling x up by 1.25
    /// cancels the .8, so 40 becomes 50 and lands at 40 again. No layer is chosen here; the caller
    /// decides where it is drawn.
    /// </summary>
    public static void Branch(Figure f, float x, float y, float turn, SKColor colour) => f.At(0, 0, 0, .8f, () => Antler(f, x * 1.25f, y * 1.25f, turn, colour));

    /// <summary>
    /// The shape has its root at the origin and grows towards negative y, so At places and tilts it
    /// about its base.
    /// </summary>
    static void Antler(Figure f, float x, float y, float turn, SKColor colour) => f.At(x, y, turn, 1, () =>
        f.Piece("M-7 10 C-10 -20 -24 -34 -48 -44 C-56 -50 -52 -58 -44 -56 C-32 -52 -22 -48 -14 -42 C-16 -64 -28 -82 -40 -98 C-42 -106 -34 -110 -28 -104 C-16 -90 -6 -76 -2 -60 C4 -76 10 -96 8 -116 C10 -124 20 -124 20 -116 C22 -96 16 -74 10 -56 C20 -62 28 -72 32 -82 C36 -88 44 -84 42 -76 C36 -56 22 -40 10 -28 C8 -14 8 -2 9 10z", colour, Cut.Row(1, -8, 0, -50, 4, 2)));

    /// <summary>
    /// Lays ten circles, not nine, because the loop includes both ends. From (-16, 40) to (96, 14)
    /// they stand about 12 apart with radii of 17 and 14.6 in turn, so neighbours overlap. The sine
    /// term lifts the middle by up to about 6 and leaves the ends in place.
    /// </summary>
    static void Fluff(Figure f, float x0, float y0, float x1, float y1, float size, SKColor fur)
    {
        using var path = new SKPathBuilder();
        const int count = 9;
        for (var i = 0; i <= count; i++) path.AddCircle(x0 + (x1 - x0) * i / count, y0 + (y1 - y0) * i / count - MathF.Sin(i * MathF.PI / count) * 6, size * (i % 2 == 0 ? 1 : .86f));
        using var all = path.Detach();
        // Merges the overlapping circles into one scalloped outline; without it their inner arcs
        // would remain in the path. Both paths are disposed when the method ends, so Piece must
        // finish with the merged one before it returns.
        using var merged = all.Simplify();
        f.Piece(merged, fur);
    }
}
