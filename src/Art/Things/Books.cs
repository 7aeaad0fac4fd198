/*
 * Draws books in the colours of their quality, and loose notes and scriptures. Book looks up one
 * of four forms by quality and has Pieces carry out the drawing; Volume and Scripture share the
 * bound book in Bound and differ in colours and worth. Shapes are laid from back to front, mostly
 * in coordinates around the middle of a turned easel.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Things;

/// <summary>Books of war and what is noted beside them.</summary>
static class Books
{
    /// <summary>
    /// Indexed by quality less one, two qualities to a form: 1 and 2 are slips, 3 and 4 volumes, 5
    /// and 6 scrolls, 7 and 8 metal leaves. A quality outside 1 to 8 would fail here.
    /// </summary>
    static readonly Action<Easel, Suit>[] Kinds = [Slips, Slips, Volume, Volume, Scroll, Scroll, Leaves, Leaves];

    public static void Book(Easel e)
    {
        if (e.Quality >= 7) e.Glow(200, 200, 195, Suit.Of(e.Quality).Gem.WithAlpha(120));
        // The form must draw on the easel handed in, not on e, which just supplies the quality.
        Pieces.Draw(e, easel => Kinds[e.Quality - 1](easel, Suit.Of(e.Quality)));
    }

    /// <summary>A sheaf of loose notes.</summary>
    public static void Notes(Easel e)
    {
        var suit = Suit.Of(e.Quality);
        // From the darkest sheet at the bottom to the undarkened one on top; tone 0 marks that
        // last sheet, the one that gets writing.
        foreach (var (turn, tone) in new[] { (-16f, .3f), (12f, .16f), (-3f, 0f) })
        {
            var sheet = e.At(200, 200, turn);
            sheet.Hide("M-112 -152 C-60 -160 60 -146 112 -154 C106 -60 116 60 110 150 C60 158 -60 146 -112 154 C-106 60 -116 -60 -112 -152z", Palette.Bone.Deep(tone));
            if (tone == 0) sheet.Ink("M-76 -110 L-76 110 M-40 -110 L-40 70 M-4 -110 L-4 118 M32 -110 L32 40 M70 -110 L70 96", Palette.Dark.WithAlpha(190), 9);
        }

        e.Hide("M76 174 L326 162 L328 206 L78 218z", suit.Cloth, Cut.Row(100, 194, 304, 184, 8, 7));
        Weapons.Gem(e, 200, 190, 22, suit.Gem);
    }

    /// <summary>A worn stitched book with a sign on its cover: experience.</summary>
    public static void Scripture(Easel e) => Bound(e, e.Tone(), Palette.Bone, e.Row.Name[^1] is >= '1' and <= '9' ? e.Row.Name[^1] - '0' : 1);

    /// <summary>Bamboo slips, half unrolled.</summary>
    static void Slips(Easel e, Suit suit)
    {
        var bamboo = e.Quality == 1 ? new SKColor(0xb8, 0x98, 0x5c) : new SKColor(0x8c, 0xa4, 0x54);
        for (var i = 0; i < 8; i++)
        {
            // Each slip stands 31 further right and 3 higher than the last, from (112, 206) to
            // (329, 185), which gives the sheaf its slant.
            var slip = e.At(112 + i * 31, 206 - i * 3, -4);
            slip.Hide("M-13 -140 L13 -140 L13 140 L-13 140z", bamboo.Lit(i % 2 * .12f), i % 2 == 0 ? Cut.Row(0, -66, 0, 60, 6, 6) : Cut.Row(0, -60, 0, 20, 4, 6));
        }

        e.Stroke("M98 130 C170 112 270 116 340 102 M98 296 C170 284 270 286 342 270", suit.Cloth.Lit(.15f), 10);
        // The rolled-up part covers the left ends of the cords, which start at x 98, so it has to
        // follow them.
        e.Hide("M52 66 C52 48 104 44 108 62 L118 344 C114 362 64 366 60 348z", bamboo.Deep(.1f), Cut.Row(84, 100, 90, 316, 6, 8));
        e.Hide("M50 186 L114 180 L116 220 L54 226z", suit.Cloth, Cut.Row(66, 206, 102, 202, 3, 6));
        Weapons.Tassel(e, 84, 222, suit.Cloth, 1.2f);
    }

    static void Volume(Easel e, Suit suit) => Bound(e, suit.Cloth, suit.Trim, e.Quality);

    /// <summary>
    /// Draws back cover, pages and front cover, each shifted so that the one below shows at the
    /// right and bottom. Worth is the quality for a volume, and for a scripture the digit from 1 to
    /// 9 that ends its name, or 1 without one. Gold corners come at 3, a gem at 4.
    /// </summary>
    static void Bound(Easel picture, SKColor cover, SKColor trim, int worth)
    {
        var e = picture.At(200, 200, -9);
        e.Hide("M-118 -138 L146 -138 L146 168 L-118 168z", cover.Deep(.45f));
        e.Hide("M-122 -146 L138 -146 L138 158 L-122 158z", Palette.Bone);
        // Short strokes for the page edges, in the strip from 122 to 138 that the cover leaves
        // open. The invariant format keeps the path readable under any culture.
        for (var y = -130; y < 156; y += 12) e.Ink(FormattableString.Invariant($"M124 {y} L138 {y + 4}"), Palette.Ember.WithAlpha(130), 3);
        e.Hide("M-132 -160 L122 -160 L122 144 L-132 144z", cover, Cut.Blossom(30, 50, 46, 8), Cut.Row(-62, 120, 100, 120, 8, 6), Cut.Row(-62, -136, 100, -136, 8, 6));
        e.Hide("M-58 -112 L2 -112 L2 -10 L-58 -10z", Palette.Bone.Lit(.2f));
        e.Ink("M-40 -94 L-18 -94 M-28 -100 L-28 -70 M-42 -70 L-16 -70 M-40 -50 L-16 -50 M-28 -58 L-28 -26 M-42 -30 L-14 -28", Palette.Dark, 8);
        for (var i = 0; i < 4; i++) e.Ink(FormattableString.Invariant($"M-132 {-118 + i * 74} L-96 {-118 + i * 74}"), trim.Lit(.3f), 7);
        e.Ink("M-96 -158 L-96 142", trim.Lit(.3f), 6);
        // Covers the two right-hand corners; the sign of y tells the upper from the lower and
        // flips shape and hole.
        if (worth >= 3) foreach (var (x, y) in new[] { (122f, -160f), (122f, 144f) }) e.At(x, y, 0, 1).Hide(y < 0 ? "M-48 0 L0 0 L0 48 C-8 22 -24 8 -48 0z" : "M-48 0 L0 0 L0 -48 C-8 -22 -24 -8 -48 0z", Palette.Gold, Cut.Row(-11, y < 0 ? 11 : -11, -11, y < 0 ? 11 : -11, 1, 5));
        if (worth >= 4) Weapons.Gem(e, 30, 50, 14, trim);
    }

    static void Scroll(Easel picture, Suit suit)
    {
        var e = picture.At(200, 200, -14);
        e.Hide("M-96 -120 L96 -120 L96 128 L-96 128z", Palette.Bone, Cut.Cloud(30, 70, 44));
        e.Ink("M-64 -96 L-64 60 M-34 -96 L-34 92 M-4 -96 L-4 36 M26 -96 L26 30 M58 -96 L58 46", Palette.Dark.WithAlpha(205), 10);
        e.Fill("M44 78 h30 v30 h-30z", Palette.Red);
        // The rods lie over the ends of the sheet at −120 and 128; their knobs are drawn once and
        // mirrored.
        foreach (var y in new[] { -134f, 138 })
        {
            e.Hide(FormattableString.Invariant($"M-124 {y - 26} L124 {y - 26} L124 {y + 26} L-124 {y + 26}z"), suit.Cloth, Cut.Row(-100, y, 100, y, 9, 7));
            foreach (var side in new[] { false, true })
                e.At(0, y, 0, 1, side).Hide("M-122 -18 L-146 -18 C-150 -30 -170 -30 -172 -12 L-172 12 C-170 30 -150 30 -146 18 L-122 18z", suit.Metal, Cut.Row(-158, 0, -158, 0, 1, 6));
        }

        Weapons.Tassel(e, 100, 160, suit.Cloth.Lit(.2f), .8f);
        // A suit may come without a gem colour, and then the rod stays bare.
        if (suit.Gem != default) Weapons.Gem(e, 0, -134, 15, suit.Gem);
    }

    /// <summary>An open book of metal leaves.</summary>
    static void Leaves(Easel e, Suit suit)
    {
        foreach (var side in new[] { false, true })
        {
            var half = e.At(200, 204, 0, 1, side);
            // Runs 4 units past the middle, so that the two mirrored halves overlap and leave no
            // slit; the spine then covers the seam.
            half.Hide("M4 -96 C-50 -140 -130 -134 -186 -100 L-186 126 C-130 96 -50 96 4 136z", suit.Cloth.Deep(.1f), Cut.Row(-172, 108, -172, -70, 7, 6));
            half.Hide("M2 -104 C-46 -144 -116 -140 -164 -112 L-164 102 C-116 78 -46 80 2 116z", suit.Metal, Cut.Blossom(-84, 54, 24, 8));
            half.Ink("M-136 -92 L-136 20 M-108 -102 L-108 14 M-80 -106 L-80 12 M-52 -98 L-52 18 M-26 -84 L-26 60", suit.Cloth.Deep(.5f), 8);
        }

        e.Hide("M188 92 L212 92 L212 352 L200 336 L188 352z", suit.Trim, Cut.Row(200, 120, 200, 310, 7, 5));
        Weapons.Gem(e, 200, 96, 20, suit.Trim);
        foreach (var (x, y) in new[] { (66f, 52f), (334f, 60f), (200f, 28f) })
            e.At(x, y).Fill("M0 -26 L5 -5 L26 0 L5 5 L0 26 L-5 5 L-26 0 L-5 -5z", SKColors.White.WithAlpha(220));
    }
}
